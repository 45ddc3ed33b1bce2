/*
 * Puts four filter buttons and a row of removable tags in a bar, all fed by the applied filters.
 * Those filters give the buttons their text and highlighted look, and the date, language and
 * further-filter popovers their starting choice; the guests popover gets just a close handler. The
 * popovers are passed as functions, which FilterButton calls while it is open. On a phone the
 * buttons lead to pages of their own, so no popover is rendered there, and the tags are left out.
 */
import { parseISO } from 'date-fns';
import { lazy } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { SubNavbar } from 'modules/page/components/SubNavbar';
import { countFurtherFilters, getLanguageFilterText } from 'modules/search/chosen-filters';
import { getDateText } from 'modules/search/date-filter-text';
import { getPeopleText } from 'modules/search/people-text';
import { findFilter, type FilterUid } from 'modules/search/search-filters';
import { useAppliedFilters } from 'modules/search/use-applied-filters';
import { FilterButton } from './FilterButton';
import { FilterTags } from './FilterTags';

/**
 * Lazy loading puts off fetching a popover's code until it is first rendered. FilterButton wraps
 * it in Suspense with an empty fallback, so the bar stays visible meanwhile.
 */
const DateFilterPopover = lazy(() => importWithRetry(() => import('./DateFilterPopover')));
const GuestsFilterPopover = lazy(() => importWithRetry(() => import('./GuestsFilterPopover')));
const LanguageFilterPopover = lazy(() => importWithRetry(() => import('./LanguageFilterPopover')));
const MoreFilters = lazy(() => importWithRetry(() => import('./MoreFilters')));

/** The filters of the experience search. They show what is searched for, never what is still being chosen. */
export default function ExperienceFiltersSubnavbar({ transparent }: { transparent: boolean }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Both counts may be missing: the guests button then reckons with 4 adults and 0 children.
  const { filters, adults, children } = useAppliedFilters();
  const { activeFilters } = filters;
  const languages = findFilter(activeFilters, 'languages.items[]');
  // Yields undefined for a filter that is absent or has an empty value, so parseISO is not given
  // nothing to parse.
  const dayOf = (uid: FilterUid) => {
    const day = findFilter(activeFilters, uid)?.value;
    return day ? parseISO(String(day)) : undefined;
  };
  const from = dayOf('date.from');
  // Zero leaves the last button with its bare name and no highlight; with 3 the name gets a colon
  // and the 3 after it.
  const count = countFurtherFilters(activeFilters);
  const name = t('SearchPage.SearchResults.filters');

  return (
    <SubNavbar transparent={transparent}>
      <FilterButton
        text={getDateText(filters)}
        isActive={!!from}
        isMobile={isMobile}
        destination="/filter/date/"
        category="date"
        oldLabel="Filter date"
      >
        {(onClose) => <DateFilterPopover initialDateFrom={from} initialDateTo={dayOf('date.to')} onClose={onClose} />}
      </FilterButton>
      <FilterButton
        isActive
        text={getPeopleText(Number(adults?.value || 4), Number(children?.value || 0))}
        isMobile={isMobile}
        destination="/filter/guests/"
        category="people"
        oldLabel="Filter guests"
      >
        {(onClose) => <GuestsFilterPopover onClose={onClose} />}
      </FilterButton>
      <FilterButton
        text={getLanguageFilterText(languages)}
        isActive={!!languages?.subOptions.length}
        isMobile={isMobile}
        destination="/filter/languages/"
        category="local speaks"
        oldLabel="Filter local speaks"
      >
        {(onClose) => (
          <LanguageFilterPopover initialSelectedLanguages={languages?.subOptions.map(({ id }) => id)} onClose={onClose} />
        )}
      </FilterButton>
      <FilterButton
        text={count ? `${withColon(name)} ${count}` : name}
        isActive={count > 0}
        isMobile={isMobile}
        destination="/filter/more/"
        category="more"
      >
        {(onClose) => <MoreFilters initialSelectedFilters={activeFilters} onClose={onClose} />}
      </FilterButton>
      {!isMobile && <FilterTags activeFilters={activeFilters} />}
    </SubNavbar>
  );
}
