import type { Experience } from './experience';
import type { Facet, SearchHit, SearchHits } from './hits';
import type { FoundHost, HostFacets } from './host';

/** Counted over the place alone, whatever else is chosen. */
export interface PlaceFacets {
  subcategories: Facet;
  transport_mode: Facet;
  /** By the language's own name in lower case. */
  languages: Facet;
}

/** How many experiences each value of a filter would find, the other filters staying as they are. */
export interface SearchFacets {
  /** "tours", "activities", "online" */
  experienceTypes: Facet;
  subcategories: Facet;
  tags: Facet;
  /** The tags within each sub-category. */
  tagsBySubCategory: { buckets: { key: string; doc_count: number; tags: Facet }[] };
  cuisines: Facet;
  /** By the language's own name in lower case. */
  languages: Facet;
  transport_mode: Facet;
  durationRanges: Facet;
  priceRanges: Facet;
  /** By "T" and "F". */
  family_friendly: Facet;
  /** The friendly ones are counted twice: by the number 1 and by "T". */
  is_family_friendly: Facet;
  /** By "T". */
  is_available_now: Facet;
  is_available_today: Facet;
  global: { location_filtered: PlaceFacets };
}

/** The texts of the search page, in the asked language. Beside some stand the keys of the text table they come from. */
export interface SearchTexts {
  title: string;
  titleKeys: string[];
  titleAboveSearchResults: string;
  titleAboveSearchResultsKeys: string[];
  seeAllForCurrent: string;
  /** Of the browser's window. */
  pagetitle: string;
  description: string;
  seapage: {
    title: string;
    subtitle: string;
    subtitleKeys: string[];
    image: string;
    imageKeys: string[];
    titleLandingPageHeader: string;
    titleLandingPageHeaderKeys: string[];
  };
  /** Paragraphs are parted by the two characters "\" and "n". */
  seoContentBlock: { title: string; content: string };
  categoryBlockTitle: string;
  categoryBlockDescription: string;
  /** Related searches: a filter, its value and the text of the link. */
  interlinks: { name: string; value: string; label: string }[];
  /** "Top {nrOfResults} tours in Paris": the reader puts the number in. */
  topSearchesTitle: string;
  topSearchesTitleKeys: string[];
}

export interface ExperienceSearchResult extends SearchTexts {
  all: { hits: SearchHits<Experience>; aggregations: SearchFacets };
  /** What else the place has; absent when everything there was found. */
  otherBySubcategory?: { hits: { hits: SearchHit<Experience>[] } };
  otherThingsToDo: { title: string; results: { hits: { hits: SearchHit<Experience>[] } } }[];
  hosts: HostFacets;
}

/** The best of one sub-category. */
export interface TopTours {
  buckets: { key: string; doc_count: number; top_tours_hits: { hits: { hits: SearchHit<Experience>[] } } }[];
}

/** Everything that the overview of a destination draws. */
export interface OverviewSearchResult {
  experiences: {
    hits: SearchHits<Experience>;
    aggregations: Pick<SearchFacets, 'global' | 'is_family_friendly'> & {
      top_tours: TopTours;
      top_second_subcategory_tours: TopTours;
    };
  };
  hosts: { hits: SearchHits<FoundHost> };
  content: { headerTitle?: string; description?: string; headerImage?: string };
}
