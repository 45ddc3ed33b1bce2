import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { TopSkeleton } from '../top/TopSkeleton';
import styles from './LandingSkeleton.module.css';

/** Looks like a landing page that is on its way. */
export const LandingSkeleton = ({ hasHeader }: { hasHeader: boolean }) => (
  <div className={styles.LandingSkeleton} aria-busy>
    {hasHeader && (
      <PageContainer className={styles.Header} aria-hidden>
        <div>
          <i className={styles.Title} />
          <i className={styles.Text} />
        </div>
        <i className={styles.Picture} />
      </PageContainer>
    )}
    <TopSkeleton isRow />
  </div>
);
