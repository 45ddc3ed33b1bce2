/*
 * Answers a destination page in one go with its experiences, facets, top tours by kind, hosts and
 * header texts. The offers are first narrowed to the place, then by the remaining filters, and
 * mixed into the order that all later lists keep. Online experiences are left out of the tours but
 * still count towards the hosts.
 */
import type { OverviewSearchResult, TopTours } from 'core/records/search';
import { passes, readSearch } from './filters';
import { hostHits, hostsOfOffers } from './host-search';
import { market, type Offer } from './market';
import { mixed } from './ranking';
import { familyFacet, hitsOf, placeFacets } from './search';
import { headerOf } from './search-texts';

/**
 * doc_count is the full number of a kind, while at most six are sent: 9 tours give a count of 9
 * and 6 hits.
 */
function topTours(offers: readonly Offer[], kinds: readonly string[], query: URLSearchParams): TopTours {
  return {
    buckets: kinds.map((key) => {
      const best = offers.filter(({ experience }) => experience.subCategoryFormatted === key);
      return { key, doc_count: best.length, top_tours_hits: { hits: { hits: hitsOf(best.slice(0, 6), query) } } };
    }),
  };
}

/** One answer for the whole page of a destination. */
export function overviewOf(query: URLSearchParams): OverviewSearchResult {
  const search = readSearch(query);
  // Kept apart from the filtered list because the place facets count before the other filters
  // apply.
  const atPlace = market().offers.filter(search.isAt);
  const all = mixed(atPlace.filter((offer) => search.fits(offer) && passes(search, offer)));
  /** What is told live from there has a page of its own. */
  const found = all.filter(({ experience }) => experience.experienceType !== 'online');
  // Kinds stand in the order they first appear in the mixed list; the first four fill one group of
  // top tours and the next four the other.
  const kinds = [...new Set(found.map(({ experience }) => experience.subCategoryFormatted))];
  const hosts = hostsOfOffers(all);
  return {
    experiences: {
      hits: { hits: hitsOf(found.slice(0, 12), query), total: found.length },
      aggregations: {
        global: { location_filtered: placeFacets(atPlace) },
        is_family_friendly: familyFacet(found),
        top_tours: topTours(found, kinds.slice(0, 4), query),
        top_second_subcategory_tours: topTours(found, kinds.slice(4, 8), query),
      },
    },
    hosts: {
      hits: { hits: hostHits(hosts.slice(0, 12), query), total: hosts.length },
    },
    content: headerOf(query),
  };
}
