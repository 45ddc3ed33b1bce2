/*
 * Completes what a host search answers, so that pages can read hits, facets and texts without
 * checking for gaps. Found hosts go through `readFoundHost`, which the experience search uses as
 * well, and facets are brought to one shape whether they came as a list or as an object.
 */
import type { Facet } from 'core/records/hits';
import type { FoundHost, HostFacets, HostSearchResult, LocalsPageContent } from 'core/records/host';
import { fillGaps, type Usual } from './fill-gaps';
import { readFound, withPage } from './read-experience';

/**
 * Without ratings a host has five stars from nobody: 5 on average with 0 reviews.
 */
const NO_FOUND_HOST: Usual<FoundHost> = {
  name: '',
  firstName: '',
  personal_title: '',
  photo: '',
  spoken_languages: [],
  average_rating: 5,
  reviews_count: 0,
  languages: [],
};

/** Before the first answer, and where one says nothing. */
export const NO_LOCALS_TEXTS: LocalsPageContent = {
  headerTitle: null,
  headerTitleKeys: [],
  headerDescription: null,
  headerDescriptionKeys: [],
  headerImage: null,
  headerImageKeys: [],
  searchResultsTitle: null,
  searchResultsTitleKeys: [],
  pageTitle: null,
  pageTitleKeys: [],
  description: null,
  descriptionKeys: [],
};

export const readFoundHost = (host: FoundHost) => withPage(fillGaps<FoundHost>(host, NO_FOUND_HOST));

/** Some answers count in a plain list. */
const readFacet = (facet?: Facet | Facet['buckets'] | null): Facet =>
  Array.isArray(facet) ? { buckets: facet } : { buckets: facet?.buckets ?? [] };

/** The hosts that a search found. */
export function readHostSearch({ results, others, content, contentSeo }: HostSearchResult): HostSearchResult {
  // Without results both facets are undefined here, and `readFacet` turns each into empty buckets.
  const { languages, family_friendly }: Partial<HostFacets> = results?.aggregations ?? {};
  // `others` stays absent if the answer has none, whereas `results` is there even when nothing was
  // found.
  return {
    results: {
      hits: readFound(results, readFoundHost),
      aggregations: { languages: readFacet(languages), family_friendly: readFacet(family_friendly) },
    },
    ...(others && { others: { hits: readFound(others, readFoundHost) } }),
    content: fillGaps<LocalsPageContent>(content, NO_LOCALS_TEXTS),
    contentSeo: fillGaps<LocalsPageContent>(contentSeo, NO_LOCALS_TEXTS),
  };
}
