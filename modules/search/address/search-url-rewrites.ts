/*
 * Brings a choice of search filters into the form that its address holds. The list becomes a map
 * from uid to filter, small rules change that map one after the other, and its values come back as
 * a list. `joinSubcategories` trades sub-categories for their whole category and also serves the
 * parser; `rewriteFilters` works through the table of rules. One pass can leave work for the next,
 * so `settle` repeats both until the address stops changing or its rounds run out.
 */
import { addDays } from 'date-fns';
import { toDateString } from 'core/time/days';
import { createEmptyFilter, findFilterSubOption } from '../catalogue/filter-catalogue';
import { ACTIVITY_SUBCATEGORIES, SUBCATEGORY_CATEGORY, TOUR_SUBCATEGORIES } from '../catalogue/subcategories';
import { Availability, type FilterUid, type SearchFilter } from '../search-filters';

const CATEGORY = 'activityType.activity';
const SUBCATEGORY = 'subcategory.items[]';
const TAGS = 'tags.items[]';
const DURATION = 'duration.items[]';
const TRANSPORT = 'other.transport_mode.items[]';
const AVAILABILITY = 'other.availability.items[]';

type Chosen = Map<FilterUid, SearchFilter>;
type Rule = (chosen: Chosen) => void;

const get = (chosen: Chosen, uid: FilterUid) => chosen.get(uid) ?? createEmptyFilter(uid);

/**
 * Puts an option last in its filter. Without a value, or with one that the lookup doesn't find,
 * the filter goes in as it is: `add('family-friendly')` after a delete brings it back as
 * `createEmptyFilter` makes it.
 */
const add =
  (uid: FilterUid, value?: string): Rule =>
  (chosen) => {
    const filter = get(chosen, uid);
    const option = value && findFilterSubOption(uid, value);
    const isNew = option && !filter.subOptions.some((one) => one.value === value);
    // Copies, because the map shares its filter objects with the caller's list. An option that is
    // already there isn't doubled.
    chosen.set(uid, isNew ? { ...filter, subOptions: [...filter.subOptions, option] } : filter);
  };

const clear =
  (uid: FilterUid): Rule =>
  (chosen) =>
    void chosen.delete(uid);

/** Takes an option out, and the filter with its last one. */
const remove =
  (uid: FilterUid, value: string): Rule =>
  (chosen) => {
    const filter = chosen.get(uid);
    const subOptions = filter?.subOptions.filter((option) => option.value !== value);
    if (filter && subOptions?.length) chosen.set(uid, { ...filter, subOptions });
    else chosen.delete(uid);
  };

/**
 * The value is a function because the table of rules is built once, when the module loads, while a
 * day has to be worked out when the rule runs.
 */
const set =
  (uid: FilterUid, value: () => string): Rule =>
  (chosen) =>
    void chosen.set(uid, { ...get(chosen, uid), value: value() });

/**
 * Keeps a category only while one of its own sub-categories is chosen. With "tours" and just
 * "cooking-classes", which belongs to activities, `dropCategoryUnless('tours')` takes "tours" out.
 */
const dropCategoryUnless =
  (category: 'tours' | 'activities'): Rule =>
  (chosen) => {
    const subcategories = chosen.get(SUBCATEGORY)?.subOptions ?? [];
    if (!subcategories.some(({ value }) => SUBCATEGORY_CATEGORY[value] === category)) remove(CATEGORY, category)(chosen);
  };

const tours = (...more: Rule[]) => [add(CATEGORY, 'tours'), ...more];
const activity = (subcategory: string) => [add(CATEGORY, 'activities'), add(SUBCATEGORY, subcategory)];
/**
 * Leaves a single availability with its matching first day and no last day. If both today and
 * tomorrow are chosen, the later one in the list wins, as it clears what the earlier one set.
 */
const available = (availability: Availability, daysAhead = 0) => [
  clear(AVAILABILITY),
  add(AVAILABILITY, availability),
  set('date.from', () => toDateString(addDays(new Date(), daysAhead))),
  clear('date.to'),
];

interface FilterRules {
  /** For a filter that is chosen as a whole. */
  whole?: Rule[];
  /** For each chosen option, before the option's own rules. */
  any?: Rule[];
  options?: Record<string, Rule[]>;
}

/** What old and composite choices stand for today. A rewritten choice stays only when its rules put it back. */
export const SEARCH_URL_REWRITES: Partial<Record<FilterUid, FilterRules>> = {
  [SUBCATEGORY]: {
    options: {
      'food-tours-tastings': [dropCategoryUnless('activities'), add(SUBCATEGORY, 'food-tours')],
      'home-dinners': activity('home-dinners'),
      workshops: [dropCategoryUnless('tours'), add(SUBCATEGORY, 'workshops')],
      'photo-tours': [dropCategoryUnless('activities'), add(SUBCATEGORY, 'photo-tours')],
      'city-tours': [dropCategoryUnless('activities'), add(SUBCATEGORY, 'city-tours')],
    },
  },
  [TAGS]: {
    any: [dropCategoryUnless('tours'), dropCategoryUnless('activities')],
    options: {
      'bike-tours': tours(add(TRANSPORT, 'bike')),
      'boat-tours': tours(add(TRANSPORT, 'boat')),
      'day-tours': tours(add(DURATION, 'full-day')),
      'layover-tours': [add(TAGS, 'layover-tours')],
      'half-day-trips': tours(add(SUBCATEGORY, 'day-trips'), add(DURATION, 'half-day')),
      'music-workshops': activity('workshops'),
      'local-cuisines': activity('home-dinners'),
      surfing: activity('sports-leisure'),
      fishing: activity('wildlife-nature'),
      'skip-the-line': tours(add(SUBCATEGORY, 'skip-the-line-tours')),
      'shopping-tours': tours(add(SUBCATEGORY, 'shopping-tours')),
      'wildlife-tours': activity('wildlife-nature'),
      'adventure-travel': activity('wildlife-nature'),
      highlights: tours(add(SUBCATEGORY, 'city-tours')),
      'nature-tours': activity('wildlife-nature'),
    },
  },
  'family-friendly': { whole: [add('family-friendly'), dropCategoryUnless('activities')] },
  [AVAILABILITY]: {
    options: {
      [Availability.NOW]: available(Availability.NOW),
      [Availability.TODAY]: available(Availability.TODAY),
      [Availability.TOMORROW]: available(Availability.TOMORROW, 1),
    },
  },
};

const PARTS = { tours: Object.keys(TOUR_SUBCATEGORIES), activities: Object.keys(ACTIVITY_SUBCATEGORIES) };

/** All sub-categories of a category are the category itself; some of them stand for themselves, without it. */
const joinParts: Rule = (chosen) => {
  const subcategories = new Set(chosen.get(SUBCATEGORY)?.subOptions.map(({ value }) => value));
  for (const [category, parts] of Object.entries(PARTS)) {
    const found = parts.filter((part) => subcategories.has(part));
    // The category replaces its parts here. With only some of them it goes instead, and the path
    // compiler writes it again as their parent: "food-tours" alone still gives /tours/food-tours/.
    if (found.length === parts.length) {
      add(CATEGORY, category)(chosen);
      for (const part of parts) remove(SUBCATEGORY, part)(chosen);
    } else if (found.length) remove(CATEGORY, category)(chosen);
  }
};

/**
 * Two filters with the same uid would collapse into the later one, so options of one filter have
 * to come together in one entry.
 */
const byUid = (filters: readonly SearchFilter[]): Chosen => new Map(filters.map((filter) => [filter.uid, filter]));

export function joinSubcategories(filters: readonly SearchFilter[]) {
  const chosen = byUid(filters);
  joinParts(chosen);
  return [...chosen.values()];
}

/** Applies the rules once, filter by filter and option by option, each to what those before it left. */
export function rewriteFilters(filters: readonly SearchFilter[]) {
  const chosen = byUid(filters);
  const apply = (rules: Rule[] = []) => rules.forEach((rule) => rule(chosen));
  // Walks the list as it was given, not the map. What a rule adds is therefore looked at in the
  // next round at the earliest.
  for (const { uid, value, subOptions } of filters) {
    const rules = SEARCH_URL_REWRITES[uid];
    if (rules?.whole && value) {
      chosen.delete(uid);
      apply(rules.whole);
    }
    for (const option of subOptions) {
      // Runs for options without rules of their own too. For "wine-tours" before "bike-tours", the
      // second adds "tours" after the first has passed; in the next round "wine-tours" drops it,
      // which leaves /wine-tours/bike/.
      apply(rules?.any);
      const own = rules?.options?.[option.value];
      if (!own) continue;
      // Has to come before the option's own rules, since some of them, like those of "workshops",
      // add the same option again.
      remove(uid, option.value)(chosen);
      apply(own);
    }
  }
  return [...chosen.values()];
}
