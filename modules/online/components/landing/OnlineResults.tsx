import { LOADING_STATUS } from 'core/constants/loading-status';
import { findOnlineList } from 'modules/online/online-categories';
import { splitTopResults } from 'modules/online/online-paging';
import { useOnlineResults } from 'modules/online/online-results';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { ALL_EXPERIENCES, TOP_EXPERIENCES } from './anchors';
import { DiscountBadge } from './DiscountBadge';
import { OnlineCategorySelector } from './OnlineCategorySelector';
import styles from './OnlineResults.module.css';
import { OnlineResultsList } from './OnlineResultsList';
import { OnlineTopPicks } from './OnlineTopPicks';

interface Props {
  topTitle?: string;
  showOfflineExperiencesLink?: boolean;
}

/** The favourites, and below them the list with the choice of its kind. */
export function OnlineResults({ topTitle, showOfflineExperiencesLink }: Props) {
  const { state } = useOnlineResults();
  const { categoryOrTag, results } = state;
  const { topResults, experiences } = splitTopResults(state);
  const isLoading = !results.data && results.status !== LOADING_STATUS.FAILED;
  const title = categoryOrTag ? (findOnlineList(categoryOrTag)?.title ?? categoryOrTag) : 'All online experiences';
  return (
    <>
      <div id={TOP_EXPERIENCES} className={styles.Anchor} />
      {!categoryOrTag && <OnlineTopPicks experiences={isLoading ? undefined : topResults} title={topTitle} />}
      <div id={ALL_EXPERIENCES} className={styles.Anchor} />
      <PageContainer className={styles.Title}>
        <h1>{title}</h1>
        <DiscountBadge />
      </PageContainer>
      <OnlineCategorySelector categoryOrTag={categoryOrTag} />
      <OnlineResultsList
        experiences={isLoading ? undefined : experiences}
        showOfflineExperiencesLink={showOfflineExperiencesLink}
      />
    </>
  );
}
