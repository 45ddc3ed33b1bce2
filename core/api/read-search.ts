/*
 * Completes the answers of the experience search and of the overview of a destination. Both
 * readers first fill gaps from constants, so that the steps after it can map lists and take
 * objects apart, and then pass each group of hits to the readers for experiences or hosts. Facets
 * without an answer end up as empty buckets.
 */
import type { Experience } from 'core/records/experience';
import type { Facet } from 'core/records/hits';
import type { ExperienceSearchResult, OverviewSearchResult, SearchFacets, SearchTexts, TopTours } from 'core/records/search';
import { fillGaps, type Usual } from './fill-gaps';
import { readExperience, readFound } from './read-experience';
import { readFoundHost } from './read-hosts';

const NO_FACET: Facet = { buckets: [] };
/**
 * Many keys share the one `NO_FACET` object, so it must not be changed in place: a bucket pushed
 * into one of them would show up in the others.
 */
const NO_FACETS: SearchFacets = {
  experienceTypes: NO_FACET,
  subcategories: NO_FACET,
  tags: NO_FACET,
  tagsBySubCategory: { buckets: [] },
  cuisines: NO_FACET,
  languages: NO_FACET,
  transport_mode: NO_FACET,
  durationRanges: NO_FACET,
  priceRanges: NO_FACET,
  family_friendly: NO_FACET,
  is_family_friendly: NO_FACET,
  is_available_now: NO_FACET,
  is_available_today: NO_FACET,
  global: { location_filtered: { subcategories: NO_FACET, transport_mode: NO_FACET, languages: NO_FACET } },
};

/** Before the first answer, and where one says nothing. */
export const NO_SEARCH_TEXTS: SearchTexts = {
  title: '',
  titleKeys: [],
  titleAboveSearchResults: '',
  titleAboveSearchResultsKeys: [],
  seeAllForCurrent: '',
  pagetitle: '',
  description: '',
  seapage: {
    title: '',
    subtitle: '',
    subtitleKeys: [],
    image: '',
    imageKeys: [],
    titleLandingPageHeader: '',
    titleLandingPageHeaderKeys: [],
  },
  seoContentBlock: { title: '', content: '' },
  categoryBlockTitle: '',
  categoryBlockDescription: '',
  interlinks: [],
  topSearchesTitle: '',
  topSearchesTitleKeys: [],
};

/**
 * No hits are listed, because `readFound` makes an empty list of missing ones.
 * `otherBySubcategory` has no entry either and so can stay absent.
 */
const NO_SEARCH: Usual<ExperienceSearchResult> = {
  ...NO_SEARCH_TEXTS,
  all: { aggregations: NO_FACETS },
  otherThingsToDo: [],
  hosts: { languages: NO_FACET, family_friendly: NO_FACET },
};

/**
 * Gives back nothing but `hits`, to be spread over a group whose other fields the caller wants to
 * keep. Without a total the hits that remain are counted: one with a `_source` and one without
 * make a total of 1, while a total of 12 that was sent stays 12.
 */
const readExperiences = (found: Parameters<typeof readFound<Experience>>[0]) => ({ hits: readFound(found, readExperience) });

/** What the experience search found. */
export function readSearch(sent: ExperienceSearchResult): ExperienceSearchResult {
  const found = fillGaps<ExperienceSearchResult>(sent, NO_SEARCH);
  const { all, otherBySubcategory, otherThingsToDo } = found;
  // In `all` the read hits come after the spread and replace the raw ones, while its aggregations
  // stay. Entries of `otherThingsToDo` keep only their title and results.
  return {
    ...found,
    all: { ...all, ...readExperiences(all) },
    ...(otherBySubcategory && { otherBySubcategory: readExperiences(otherBySubcategory) }),
    otherThingsToDo: otherThingsToDo.map(({ title, results }) => ({ title, results: readExperiences(results) })),
  };
}

const NO_OVERVIEW: Usual<OverviewSearchResult> = {
  experiences: {
    aggregations: {
      global: NO_FACETS.global,
      is_family_friendly: NO_FACET,
      top_tours: { buckets: [] },
      top_second_subcategory_tours: { buckets: [] },
    },
  },
  content: {},
};

/**
 * Each bucket keeps its own fields; only its tours are replaced by read ones.
 */
const readTops = ({ buckets }: TopTours): TopTours => ({
  buckets: buckets.map((bucket) => ({ ...bucket, top_tours_hits: readExperiences(bucket.top_tours_hits) })),
});

/** Everything that there is to a destination. */
export function readOverview(sent: OverviewSearchResult): OverviewSearchResult {
  const { experiences, hosts, content } = fillGaps<OverviewSearchResult>(sent, NO_OVERVIEW);
  // The two lists of tours hold experiences that must be read, so they are parted from the facets,
  // which pass through as they are.
  const { top_tours, top_second_subcategory_tours, ...counts } = experiences.aggregations;
  return {
    experiences: {
      ...readExperiences(experiences),
      aggregations: {
        ...counts,
        top_tours: readTops(top_tours),
        top_second_subcategory_tours: readTops(top_second_subcategory_tours),
      },
    },
    hosts: { hits: readFound(hosts, readFoundHost) },
    content,
  };
}
