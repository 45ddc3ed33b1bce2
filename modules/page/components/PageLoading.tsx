import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './PageLoading.module.css';

/** Holds the place of a page that is on its way. */
export const PageLoading = () => <LoadingDots className={styles.PageLoading} />;
