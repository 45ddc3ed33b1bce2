import clsx from 'clsx';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PopularDestinations } from './PopularDestinations';
import styles from './TopDestinations.module.css';

/** The most popular places as a section of a page. */
export const TopDestinations = ({ className, noSeeAll }: { className?: string; noSeeAll?: boolean }) => (
  <PageContainer component="section" className={clsx(styles.TopDestinations, className)}>
    <PopularDestinations noSeeAll={noSeeAll} />
  </PageContainer>
);
