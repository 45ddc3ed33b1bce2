/*
 * Lays out the results part of a landing page: the top picks, then the title, the choice of
 * category and the list. splitTopResults divides the loaded list between the top picks and the
 * list below. The top picks are left out once a category or tag is chosen.
 */
import { findOnlineList } from 'modules/online/online-categories';
import { splitTopResults } from 'modules/online/online-paging';
import type { GrowingOnlineList } from 'modules/online/use-online-list';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { ALL_EXPERIENCES, TOP_EXPERIENCES } from './anchors';
import { DiscountBadge } from './DiscountBadge';
import { OnlineCategorySelector } from './OnlineCategorySelector';
import styles from './OnlineResults.module.css';
import { OnlineResultsList } from './OnlineResultsList';
import { OnlineTopPicks } from './OnlineTopPicks';

interface Props {
  list: GrowingOnlineList;
  topTitle?: string;
  showOfflineExperiencesLink?: boolean;
}

/** The favourites, and below them the list with the choice of its kind. */
export function OnlineResults({ list, topTitle, showOfflineExperiencesLink }: Props) {
  const { categoryOrTag, held, hasFailed } = list;
  const { topResults, experiences } = splitTopResults(list);
  // A failed first load is not waiting, so the parts below get what splitTopResults returns
  // instead of undefined, which stands for still loading.
  const isWaiting = !held && !hasFailed;
  // Without a choice this is the general title. A known choice gives its own title, and an unknown
  // one is shown as it came.
  const title = categoryOrTag ? (findOnlineList(categoryOrTag)?.title ?? categoryOrTag) : 'All online experiences';
  // Both anchors stand outside any condition, so a link to the top experiences finds its target
  // even when the top picks are not drawn.
  return (
    <>
      <div id={TOP_EXPERIENCES} className={styles.Anchor} />
      {!categoryOrTag && <OnlineTopPicks experiences={isWaiting ? undefined : topResults} title={topTitle} />}
      <div id={ALL_EXPERIENCES} className={styles.Anchor} />
      <PageContainer className={styles.Title}>
        <h1>{title}</h1>
        <DiscountBadge />
      </PageContainer>
      <OnlineCategorySelector categoryOrTag={categoryOrTag} />
      <OnlineResultsList
        list={list}
        experiences={isWaiting ? undefined : experiences}
        showOfflineExperiencesLink={showOfflineExperiencesLink}
      />
    </>
  );
}
