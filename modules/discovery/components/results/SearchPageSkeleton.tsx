import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { ResultsSkeleton } from './ResultsSkeleton';
import styles from './SearchPageSkeleton.module.css';

/** Looks like a page of results that is on its way: the top things to do, a heading, and the first cards. */
export const SearchPageSkeleton = () => (
  <div role="status" aria-busy>
    <PageContainer className={styles.Top}>
      <i className={styles.Title} />
      <div className={styles.Cards}>
        <i />
        <i />
        <i />
      </div>
    </PageContainer>
    <PageContainer className={styles.Results}>
      <i className={styles.Title} />
      <ResultsSkeleton count={6} />
    </PageContainer>
  </div>
);
