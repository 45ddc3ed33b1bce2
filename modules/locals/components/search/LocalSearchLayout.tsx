/*
 * Frames a search for hosts: modals, header and selling points on top, then the filter column
 * beside a title and the results passed as children. Content and facets go through useLastAnswer
 * before they are drawn, while the count and the two flags are used as given. The three states of
 * waiting, searching and failed are separate, and each touches a different part of the frame.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { HostFacets, LocalsPageContent } from 'core/records/host';
import { useScrollToResults } from 'modules/locals/use-scroll-to-results';
import { useLastAnswer } from 'modules/locals/use-last-answer';
import { useStickyColumn } from 'modules/locals/use-sticky-column';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LocalSearchModals } from '../filters/LocalSearchModals';
import { LocalsFiltersPanel } from '../filters/LocalsFiltersPanel';
import { LocalSearchHeader } from './LocalSearchHeader';
import styles from './LocalSearchLayout.module.css';
import { LocalSearchUspBlock } from './LocalSearchUspBlock';

interface Props {
  filterObject: LocalsSearchFilters;
  content: LocalsPageContent;
  aggregates: HostFacets | null;
  /** Null until the page has an answer at all. */
  nrOfHosts: number | null;
  /** Nobody has been found yet. */
  isSearching: boolean;
  /** Nobody knows how many there are. */
  hasFailed: boolean;
  children: ReactNode;
}

/** What every search for hosts has: the place, the filters beside the results, and how many there are. */
export function LocalSearchLayout({ filterObject, nrOfHosts, isSearching, hasFailed, children, ...answer }: Props) {
  const { t } = useTranslation();
  // content and aggregates are what the rest parameter gathers into answer. The header and the
  // filters must use the values returned here and not the props, or they would bypass what the
  // hook keeps for the time of a search.
  const { content, aggregates } = useLastAnswer(answer, filterObject, isSearching);
  // The ref sits on the container of both columns, so that is the element the hook works with.
  const results = useScrollToResults<HTMLDivElement>(filterObject);
  const hasFilterColumn = !useIsMobile(993); // below, the navbar has a bar for them
  // A count of null makes the header wait, while 0 is an answer like any other and gets a title.
  // The title is left out after a failure, as no count could be given; during a search it says so,
  // and after that the answer's own title goes before the count.
  return (
    <>
      <LocalSearchModals />
      <LocalSearchHeader filterObject={filterObject} content={content} isWaiting={nrOfHosts === null} />
      <LocalSearchUspBlock />
      <PageContainer ref={results} className={styles.LocalSearchContent}>
        {hasFilterColumn && (
          <aside>
            <FilterColumn filterObject={filterObject} aggregates={aggregates} />
          </aside>
        )}
        <div className={styles.Page}>
          {!hasFailed && (
            <h1 className={styles.Title}>
              {isSearching
                ? `${t('LocalSearch.Title.findingLocals')}...`
                : content.searchResultsTitle || t('LocalSearch.Title.localsFound', { nrOfHosts: nrOfHosts ?? 0 })}
            </h1>
          )}
          {children}
        </div>
      </PageContainer>
    </>
  );
}

/**
 * A component of its own, so that the sticky behaviour is mounted and removed together with the
 * column. Called in the layout, the hook would also run on narrow screens, where there is no
 * column to hold its ref.
 */
const FilterColumn = (panel: Pick<Props, 'filterObject' | 'aggregates'>) => (
  <div ref={useStickyColumn<HTMLDivElement>()} className={styles.Filters}>
    <LocalsFiltersPanel {...panel} />
  </div>
);
