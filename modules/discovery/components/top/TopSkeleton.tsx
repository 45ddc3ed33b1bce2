import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './TopSkeleton.module.css';

/** Holds the room of the top things to do. */
export const TopSkeleton = () => (
  <PageContainer className={styles.TopSkeleton} aria-hidden>
    <i className={styles.Title} />
    <div className={styles.Cards}>
      <i />
      <i />
      <i />
    </div>
  </PageContainer>
);
