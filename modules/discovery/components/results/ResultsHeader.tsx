import { memo } from 'react';
import { useHeadingId } from 'modules/page/components/PageBody';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './ResultsHeader.module.css';
import { SortingControl } from './SortingControl';

interface Props {
  title: string;
  /** Below the page's main heading, where something greets above. */
  headerTag?: 'h1' | 'h2';
}

/** What the results are, and in which order. */
export const ResultsHeader = memo(function ResultsHeader({ title, headerTag: Heading = 'h1' }: Props) {
  const id = useHeadingId();
  return (
    title && (
      <PageContainer className={styles.Header}>
        <Heading id={id} className={styles.Title}>
          {title}
        </Heading>
        <SortingControl />
      </PageContainer>
    )
  );
});
