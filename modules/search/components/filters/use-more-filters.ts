/*
 * Keeps a draft of the further filters, starting from the initial ones, and offers the handlers
 * that change, apply or clear it. Each change makes a new selection, from which a search question
 * is derived; the question yields the result count and, when the store lacks an answer, a delayed
 * fetch. Aggregations of the place decide which groups are offered. Applying or clearing computes
 * the difference from the starting point and passes it to applyFilters, after the owner has closed
 * the panel if there is an onClose.
 */
import { useEffect, useMemo, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { usesNewAnalytics } from 'core/analytics/chosen-tracker';
import { useFluxStore } from 'core/store/bindings';
import { applyFilters } from 'modules/search/apply-filters';
import type { CloseSource, OnFilterClose } from 'modules/search/close-source';
import { getMoreFiltersModel } from 'modules/search/more-filters-model';
import {
  addKeyword,
  changesFor,
  hasOption,
  isSameSelection,
  keywordsOf,
  removeKeyword,
  toggleAll,
  toggleCategory,
  toggleOption,
  toggleSubcategory,
  toggleValue,
  type Category,
  type Selection,
} from 'modules/search/more-filters-selection';
import { reportClear, reportClick, reportItem } from 'modules/search/report-filters';
import { findFilter, type FilterOption, type FilterUid, type SearchFilter } from 'modules/search/search-filters';
import { searchLoads, searchStore, useAggregations } from 'modules/search/search-flux';
import { settleFilters } from 'modules/search/address/search-url';
import { useResultCount } from './use-result-count';

/**
 * Left out of the apply report below, though they remain part of the selection.
 */
const HAVE_THEIR_OWN: readonly FilterUid[] = ['adults', 'children', 'date.from', 'date.to'];

/**
 * Flattens the chosen values into one string: sub-options a and b of one filter and c of another
 * are reported as "more: [a, b, c]". The second call to Analytics is made just while the new
 * analytics are not in use.
 */
function reportApply(selection: Selection) {
  const activeFilters = selection.filter(({ uid }) => !HAVE_THEIR_OWN.includes(uid));
  const texts = activeFilters.map(({ subOptions }) => subOptions.map(({ value }) => value).join(', '));
  const value = { filterCategory: 'more', activeFilters };
  reportClick({ subject: 'apply filter', value, valueString: `more: [${texts.join(', ')}]` });
  if (usesNewAnalytics()) return;
  const keywordsFilter = findFilter(selection, 'keywords')?.value ?? '';
  Analytics.track('Search page', 'Filter category', { selectedCategories: selection, keywordsFilter });
}

const valuesOf = (options: readonly FilterOption[]) => options.map(({ value }) => value);

interface Options {
  initialSelectedFilters?: readonly SearchFilter[];
  onClose?: OnFilterClose;
}

/**
 * The panel of further filters without its looks: a choice that belongs to the panel until it is applied, and how much it
 * would find.
 */
export function useMoreFilters({ initialSelectedFilters = [], onClose }: Options) {
  // Kept from the first render. The effect below compares by reference, so a new array from the
  // parent must not replace it.
  const [initial] = useState(initialSelectedFilters);
  const [selection, setSelection] = useState<Selection>(initial);
  const [typed, onType] = useState('');
  const applied = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters());
  const aggregations = useAggregations();
  const model = getMoreFiltersModel(aggregations);

  const { lang, country, city } = applied;
  // Compares content rather than references: an option switched on and off again makes the draft
  // pristine, although selection is by then another array.
  const isPristine = isSameSelection(initial, selection);
  // Memoized on the single fields, so that the question keeps its identity between renders and the
  // effect below does not restart without a reason. An untouched draft asks with the initial
  // filters as they are; a changed one goes through settleFilters first.
  const question = useMemo(
    () => ({ lang, country, city, page: 1, activeFilters: isPristine ? [...initial] : settleFilters(selection) }),
    [lang, country, city, isPristine, initial, selection],
  );
  const { amountOfResults, isLoading, hasFailed } = useResultCount(question);

  useEffect(() => {
    // Opening the panel must not start a search; selection is the very same array until the first
    // change.
    if (selection === initial) return;
    const store = searchStore();
    // What is known stays as it is: the page under the panel may be showing it.
    if (store.getSearchResult(question)?.maxResults !== undefined) return;
    // Deferred so that the cleanup can cancel it: a question replaced before the timer fires, or a
    // panel closed by then, sends no request.
    const soon = setTimeout(() => void searchLoads().fetchSearchResults(question, store.getSorting()));
    return () => clearTimeout(soon);
  }, [selection, initial, question]);

  // With an onClose the owner decides when the callback runs, and FilterButton does so after
  // removing the popover. Without one there is nothing to close, and it runs at once.
  const close = (source: CloseSource, callback: () => void) => (onClose ? onClose(source, callback) : callback());
  const isChosen = (uid: FilterUid, value: string) => hasOption(selection, uid, value);
  /** Tours or activities, which can also be chosen as a whole. */
  const categoryGroup = (category: Category, whole: FilterOption, parts: FilterOption[]) => ({
    name: whole.name,
    options: parts,
    isAllChosen: isChosen('activityType.activity', category),
    // The parts are kept under a different uid than the whole, so a category chosen as a whole is
    // recognised by isAllChosen and not here.
    isChosen: (value: string) => isChosen('subcategory.items[]', value),
    onToggleAll() {
      reportItem('toggle filter item', category);
      setSelection(toggleCategory(selection, category, valuesOf(parts)));
    },
    onToggle(value: string) {
      // Worked out before the report, which depends on the outcome. The values of all parts go
      // along so that the function can tell when the category is complete.
      const next = toggleSubcategory(selection, category, value, valuesOf(parts));
      // Who chooses the last part has chosen the whole.
      reportItem('toggle filter item', hasOption(next, 'activityType.activity', category) ? category : value);
      setSelection(next);
    },
  });
  const optionGroup = ({ uid, name }: SearchFilter, options: FilterOption[]) => ({
    name,
    options,
    isChosen: (value: string) => isChosen(uid, value),
    onToggle(value: string) {
      reportItem('toggle filter item', value);
      setSelection(toggleOption(selection, uid, value));
    },
  });

  return {
    /** Nothing while nobody knows what the place has. */
    groups: model && {
      tours: categoryGroup('tours', model.toursFilter, model.toursSubcategoriesFilters),
      activities: categoryGroup('activities', model.activitiesFilter, model.activitiesSubcategoriesFilters),
      transportModes: {
        ...optionGroup(model.transportMode, model.transportModeSubOptions),
        isAllChosen: model.transportModeSubOptions.every(({ value }) => isChosen(model.transportMode.uid, value)),
        // Unlike the toggle of a category, this one sends no report.
        onToggleAll: () => setSelection(toggleAll(selection, model.transportMode.uid, model.transportModeSubOptions)),
      },
      prices: optionGroup(model.priceFilter, model.priceSubOptions),
      durations: optionGroup(model.durationFilter, model.durationSubOptions),
    },
    /** Null while nobody knows. */
    amountOfResults: isLoading || hasFailed ? null : amountOfResults,
    keywords: keywordsOf(selection),
    typed,
    onType,
    // Comparing the value as well means that a filter present with another value counts as off.
    isOn: ({ uid, value }: SearchFilter) => findFilter(selection, uid)?.value === value,

    onFilterToggle(filter: SearchFilter) {
      reportItem('toggle filter item', filter.uid);
      setSelection(toggleValue(selection, filter));
    },
    onKeywordAdd(text: string) {
      const next = addKeyword(selection, text);
      // The reference tells whether anything was added; a text that leaves the selection as it was
      // is not reported.
      if (next !== selection) reportItem('add filter item keyword', text);
      setSelection(next);
    },
    onKeywordRemove(keyword: string) {
      reportItem('remove filter item keyword', keyword);
      setSelection(removeKeyword(selection, keyword));
    },

    apply(source: CloseSource) {
      // Text still in the field counts as a keyword: someone who types "wine" and presses apply
      // need not add it first.
      const chosen = addKeyword(selection, typed);
      const isSame = isSameSelection(initial, chosen);
      // An unchanged choice closes without a callback, so nothing is applied. Without an onClose
      // the code goes on to applyFilters even then, but skips the report.
      if (isSame && onClose) return onClose(source);
      if (!isSame) reportApply(chosen);
      close(source, () => applyFilters({ filtersToAdd: changesFor(initial, chosen), replace: true }));
    },
    clear() {
      reportClear('more');
      // Initial and drafted filters are both given as the state before, and an empty list as the
      // state after, so the difference covers filters that are in just one of the two.
      close('clear button', () => applyFilters({ filtersToAdd: changesFor([...initial, ...selection], []), replace: true }));
    },
  };
}
