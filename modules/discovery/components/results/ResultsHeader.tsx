import { memo } from 'react';
import { useHeadingId } from 'modules/page/components/PageBody';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './ResultsHeader.module.css';
import { SortingControl } from './SortingControl';

/** What the results are, and in which order. */
export const ResultsHeader = memo(function ResultsHeader({ title }: { title: string }) {
  const id = useHeadingId();
  return (
    title && (
      <PageContainer className={styles.Header}>
        <h1 id={id} className={styles.Title}>
          {title}
        </h1>
        <SortingControl />
      </PageContainer>
    )
  );
});
