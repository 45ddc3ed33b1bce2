import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { TopSkeleton } from '../top/TopSkeleton';
import { ResultsSkeleton } from './ResultsSkeleton';
import styles from './SearchPageSkeleton.module.css';

/** Looks like a page of results that is on its way. */
export const SearchPageSkeleton = () => (
  <div aria-busy>
    <TopSkeleton />
    <PageContainer className={styles.Results}>
      <i className={styles.Title} />
      <ResultsSkeleton count={6} />
    </PageContainer>
  </div>
);
