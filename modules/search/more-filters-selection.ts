import { createEmptyFilter, findFilterSubOption } from './catalogue/filter-catalogue';
import { findFilter, putFilter, type FilterOption, type FilterUid, type SearchFilter } from './search-filters';

/** What is chosen in a panel but not yet searched for. Each change gives a new one. */
export type Selection = readonly SearchFilter[];
export type Category = 'tours' | 'activities';

const CATEGORY = 'activityType.activity';
const SUBCATEGORY = 'subcategory.items[]';

const optionsOf = (selection: Selection, uid: FilterUid) => findFilter(selection, uid)?.subOptions ?? [];

/** Puts options in the place of the chosen ones; a filter without any goes. */
function putOptions(selection: Selection, uid: FilterUid, subOptions: FilterOption[]): Selection {
  if (subOptions.length === 0) return selection.filter((filter) => filter.uid !== uid);
  return putFilter(selection, { ...(findFilter(selection, uid) ?? createEmptyFilter(uid)), subOptions });
}

export const hasOption = (selection: Selection, uid: FilterUid, value: string) =>
  optionsOf(selection, uid).some((option) => option.value === value);

export function toggleOption(selection: Selection, uid: FilterUid, value: string) {
  const others = optionsOf(selection, uid).filter((option) => option.value !== value);
  return putOptions(selection, uid, hasOption(selection, uid, value) ? others : [...others, findFilterSubOption(uid, value)!]);
}

/** For filters that are either on or off. */
export function toggleValue(selection: Selection, { uid, value }: SearchFilter): Selection {
  const isOn = findFilter(selection, uid)?.value === value;
  return isOn ? selection.filter((filter) => filter.uid !== uid) : putFilter(selection, { ...createEmptyFilter(uid), value });
}

/** All of them, or none when all are chosen. */
export const toggleAll = (selection: Selection, uid: FilterUid, offered: FilterOption[]) =>
  putOptions(selection, uid, optionsOf(selection, uid).length === offered.length ? [] : offered);

const without = (selection: Selection, parts: readonly string[]) =>
  putOptions(
    selection,
    SUBCATEGORY,
    optionsOf(selection, SUBCATEGORY).filter(({ value }) => !parts.includes(value)),
  );

/** A category stands for all its parts, which are no longer chosen one by one. */
export function toggleCategory(selection: Selection, category: Category, parts: readonly string[]) {
  const isWhole = hasOption(selection, CATEGORY, category);
  return toggleOption(isWhole ? selection : without(selection, parts), CATEGORY, category);
}

/** Taking a part from a whole category leaves its other parts; the last missing part makes it whole. */
export function toggleSubcategory(selection: Selection, category: Category, value: string, parts: readonly string[]) {
  if (hasOption(selection, CATEGORY, category)) {
    const rest = parts.filter((part) => part !== value).map((part) => findFilterSubOption(SUBCATEGORY, part)!);
    const others = optionsOf(selection, SUBCATEGORY).filter((option) => !parts.includes(option.value));
    return putOptions(toggleOption(selection, CATEGORY, category), SUBCATEGORY, [...others, ...rest]);
  }
  const next = toggleOption(selection, SUBCATEGORY, value);
  return parts.every((part) => hasOption(next, SUBCATEGORY, part)) ? toggleCategory(selection, category, parts) : next;
}

const keywordText = (selection: Selection) => String(findFilter(selection, 'keywords')?.value ?? '');
export const keywordsOf = (selection: Selection) => keywordText(selection).split(' ').filter(Boolean);

const putKeywords = (selection: Selection, words: readonly string[]): Selection =>
  words.length > 0
    ? putFilter(selection, { ...createEmptyFilter('keywords'), value: words.join(' ').toLowerCase() })
    : selection.filter(({ uid }) => uid !== 'keywords');

/** What is contained already adds nothing. */
export function addKeyword(selection: Selection, text: string) {
  const words = text.split(/\s+/).filter(Boolean);
  return !words.length || keywordText(selection).includes(text)
    ? selection
    : putKeywords(selection, [...keywordsOf(selection), ...words]);
}

export const removeKeyword = (selection: Selection, keyword: string) =>
  putKeywords(
    selection,
    keywordsOf(selection).filter((word) => word !== keyword),
  );

/** Whether both search for the same. */
export const isSameSelection = (one: Selection, other: Selection) => {
  const textOf = (selection: Selection) =>
    selection
      .filter(({ value, subOptions }) => value || subOptions.length)
      .map(
        ({ uid, value, subOptions }) =>
          `${uid} ${value ?? ''} ${subOptions
            .map(({ id }) => id)
            .sort()
            .join()}`,
      )
      .sort()
      .join('\n');
  return textOf(one) === textOf(other);
};

/** What differs between two selections, as changes of the search for `applyFilters`: what is gone is taken away from it. */
export function changesFor(before: Selection, after: Selection): SearchFilter[] {
  const wasThere = (filter: SearchFilter) =>
    isSameSelection(
      [filter],
      before.filter(({ uid }) => uid === filter.uid),
    );
  const gone = before.filter(({ uid }) => !findFilter(after, uid));
  return [...after.filter((filter) => !wasThere(filter)), ...gone.map(({ uid }) => ({ ...createEmptyFilter(uid), value: '' }))];
}
