/*
 * Holds a fixed list of passions and offers those for which a place has something. The counts
 * found at the place go through `getMoreFiltersModel`, whose values are compared with the `needs`
 * of each passion; what remains gets an address made of the place and the passion's own path. A
 * separate helper shortens the texts that go with them.
 */
import type { SearchFacets } from 'core/records/search';
import type { TextKey } from 'core/i18n/translator';
import { slugify } from 'core/text/slugify';
import { getMoreFiltersModel } from 'modules/search/more-filters-model';

/** What is counted at a place. */
export type PlaceAggregations = Pick<SearchFacets, 'global' | 'is_family_friendly'>;

/**
 * An entry without `needs` is offered by the count of family-friendly experiences instead. One
 * that gets other needs should have them match its path, or its link leads to an empty search.
 */
interface Passion {
  /** As it is counted, in every language. */
  name: string;
  title: TextKey;
  text: TextKey;
  image: string;
  /** Its search, behind the place, as that address is written in the end. */
  path: string;
  /** Sub-categories of which one has to be there, so that the search finds something. */
  needs?: readonly string[];
}

/** Kinds of travellers, with what each is looking for. */
const PASSION_CATEGORIES: readonly Passion[] = [
  {
    name: 'Foodies',
    title: 'SearchPage.PassionNames.foodies',
    text: 'SearchPage.PassionCategories.foodies',
    image: 'Foodies-optimized',
    path: 'tours/food-tours/?category[]=activities&subcategory[]=home-dinners&subcategory[]=wine-beer-tours&subcategory[]=cooking-classes&subcategory[]=food-drink-tastings',
    needs: ['food-tours', 'wine-beer-tours', 'food-drink-tastings', 'cooking-classes', 'home-dinners'],
  },
  {
    name: 'Families',
    title: 'SearchPage.PassionNames.families',
    text: 'SearchPage.PassionCategories.families',
    image: 'Family-optimized',
    path: 'family-friendly/',
  },
  {
    name: 'Night owls',
    title: 'SearchPage.PassionNames.nightOwls',
    text: 'SearchPage.PassionCategories.nightOwls',
    image: 'Night_owls-optimized',
    path: 'tours/night-tours/',
    needs: ['night-tours'],
  },
  {
    name: 'History buffs',
    title: 'SearchPage.PassionNames.historyBuffs',
    text: 'SearchPage.PassionCategories.historyBuffs',
    image: 'History_Buffs-optimized',
    path: 'tours/city-tours/',
    needs: ['city-tours'],
  },
  {
    name: 'Newbies',
    title: 'SearchPage.PassionNames.newbies',
    text: 'SearchPage.PassionCategories.newbies',
    image: 'Newbies-optimized',
    path: 'tours/skip-the-line-tours/?subcategory[]=city-tours',
    needs: ['city-tours', 'skip-the-line-tours'],
  },
  {
    name: 'Style icons',
    title: 'SearchPage.PassionNames.styleIcons',
    text: 'SearchPage.PassionCategories.styleIcons',
    image: 'Style_icons-optimized',
    path: 'tours/shopping-tours/',
    needs: ['shopping-tours'],
  },
  {
    name: 'Adventurers',
    title: 'SearchPage.PassionNames.adventurers',
    text: 'SearchPage.PassionCategories.adventurers',
    image: 'Adventure-optimized',
    path: 'tours/day-trips/?category[]=activities&subcategory[]=multi-day-trips&subcategory[]=wildlife-nature',
    needs: ['day-trips', 'multi-day-trips', 'wildlife-nature'],
  },
  {
    name: 'Art lovers',
    title: 'SearchPage.PassionNames.artLovers',
    text: 'SearchPage.PassionCategories.artLovers',
    image: 'Art_lovers-optimized',
    path: 'tours/art-culture-tours/',
    needs: ['art-culture-tours'],
  },
  {
    name: 'Explorers',
    title: 'SearchPage.PassionNames.explorers',
    text: 'SearchPage.PassionCategories.explorers',
    image: 'Explorers-optimized',
    path: 'tours/off-the-beaten-track/',
    needs: ['off-the-beaten-track'],
  },
  {
    name: 'Sporties',
    title: 'SearchPage.PassionNames.sporties',
    text: 'SearchPage.PassionCategories.sporties',
    image: 'Sporties-optimized',
    path: 'activities/sports-leisure/',
    needs: ['sports-leisure'],
  },
];

/**
 * Leaves out `path` and `needs`, which serve only to choose a passion and to build its `url`.
 */
export interface PassionCategory extends Pick<Passion, 'name' | 'title' | 'text' | 'image'> {
  url: string;
}

/** The passions for which a place has something, by what was found there. */
export function getPassionCategories(country: string, city: string | null, aggregations: PlaceAggregations): PassionCategory[] {
  // `needs` is compared with the values of this model, not with the raw keys of the counts, which
  // can differ from them.
  const { toursSubcategoriesFilters, activitiesSubcategoriesFilters } = getMoreFiltersModel(aggregations)!;
  // One passion may need sub-categories of tours and of activities, so both go into one set.
  const present = new Set([...toursSubcategoriesFilters, ...activitiesSubcategoriesFilters].map(({ value }) => value));
  // Only the bucket with key 1 and a count above 0 will do. Without this aggregation the result is
  // undefined, and Families is left out.
  const hasFamilies = aggregations.is_family_friendly?.buckets.some(({ key, doc_count }) => key === 1 && doc_count > 0);
  // A missing city becomes an empty part and is dropped, so that no double slash arises: 'south
  // africa' without a city gives '/s/south-africa'.
  const place = ['/s', slugify(country), slugify(city ?? '')].filter(Boolean).join('/');
  // One of the `needs` is enough. The order of the list is kept.
  return PASSION_CATEGORIES.filter(({ needs }) => (needs ? needs.some((value) => present.has(value)) : hasFamilies)).map(
    ({ name, title, text, image, path }) => ({ name, title, text, image, url: `${place}/${path}` }),
  );
}

/**
 * Where the search for a space begins, not a strict limit: a shortened text can be longer than
 * this.
 */
const LONGEST = 40;

/** Long texts end at a word's end, with dots. */
export function shortenPassionText(text: string) {
  // Looks for the first space from index 40 on. In 'Home Dinners • Local Delicacies • Food Markets
  // • Beer & Wine' it is at 46, so the text ends after 'Markets'. A text of 42 characters whose
  // last word runs across index 40 has no such space and stays whole.
  const end = text.length > LONGEST ? text.indexOf(' ', LONGEST) : -1;
  return end < 0 ? text : `${text.slice(0, end)}...`;
}
