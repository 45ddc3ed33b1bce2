/*
 * Shows links for dates, languages and, where hosts offer it, family friendliness, each opening a
 * dialog through the page's address. The active filters decide the texts and highlights, while the
 * search's aggregates decide whether the family link appears. Nothing is chosen here: the links
 * merely change the query, and the bar follows the filters when they change.
 */
import clsx from 'clsx';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { SubNavbar } from 'modules/page/components/SubNavbar';
import { FAMILY_FRIENDLY, getLocalsDateText, optionsOf } from 'modules/search/locals/locals-filters';
import { useLocalsSearch } from 'modules/search/locals/use-locals-search';
import { useLocalsSearchFilters } from 'modules/search/locals/use-locals-search-filters';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import styles from './FilterButton.module.css';

/** The filters of the search for hosts, where its page has no room for a column with them. */
export default function LocalsFiltersSubnavbar() {
  // The width is asked outside Bar because hooks cannot be called conditionally: this way the
  // filter and search hooks in Bar do not run while the bar is hidden.
  return useIsMobile(993) && <Bar />;
}

function Bar() {
  const { t } = useTranslation();
  const filters = useLocalsSearchFilters();
  const { aggregates } = useLocalsSearch(filters);
  const { activeFilters } = filters;
  // Picks the wording as well as the highlight: 0 gives the plain label, 1 the key ending in
  // "Number1", and 3 the key ending in "Numbers".
  const nr = optionsOf(activeFilters, 'languages').length;
  // Missing aggregates count as no such hosts, so the link stays away until a bucket with the
  // numeric key 1 is there.
  const hasFamilyFriendly = !!aggregates?.family_friendly?.buckets.some(({ key }) => key === 1);
  const isFamilyFriendly = activeFilters.some(({ options }) => options.some(({ value }) => value === FAMILY_FRIENDLY));
  return (
    <SubNavbar transparent={false}>
      <LocalsFilterLink
        name="date-filter"
        active={activeFilters.some(({ uid }) => uid === 'date.from' || uid === 'date.to')}
        text={getLocalsDateText(filters)}
      />
      <LocalsFilterLink
        name="language-filter"
        active={nr > 0}
        text={
          nr === 0
            ? t('LocalSearch.Filter.languages')
            : t(`LocalSearch.Filter.languagesWithNumber${nr === 1 ? '1' : 's'}`, { nr })
        }
      />
      {hasFamilyFriendly && (
        <LocalsFilterLink name="family-friendly-filter" active={isFamilyFriendly} text={t('LocalSearch.Filter.familyFriendly')} />
      )}
    </SubNavbar>
  );
}

/** Opens one of the page's own dialogs. */
function LocalsFilterLink({ name, active, text }: { name: string; active: boolean; text: string }) {
  const { pathname, search } = useLocation();
  const query = new URLSearchParams(search);
  // Setting replaces an earlier modal and keeps the rest of the query: "?page=2&modal=date-filter"
  // becomes "?page=2&modal=language-filter".
  query.set('modal', name);
  return (
    <NavigationButton
      to={{ pathname, search: `?${query}` }}
      className={clsx(styles.FilterButton, active && styles.FilterButtonIsActive)}
    >
      {text}
    </NavigationButton>
  );
}
