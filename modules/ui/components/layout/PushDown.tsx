import { platformTests } from 'platform/device';
import styles from './PushDown.module.css';

/** Keeps the end of a page clear of the app's bottom navigation. */
export const PushDown = () => (platformTests.isAppBuild() ? <div className={styles.PushDown} /> : null);
