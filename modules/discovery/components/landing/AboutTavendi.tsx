import { PlayTriangleIcon } from '../text/PlayTriangleIcon';
import styles from './AboutTavendi.module.css';

/** The words on whatever opens the film about the product. */
export const AboutTavendi = () => (
  <span className={styles.AboutTavendi}>
    <PlayTriangleIcon width={18} height={16} /> About Tavendi
  </span>
);
