/*
 * Answers a search for experiences with everything its page shows: a page of hits, the counts
 * beside the filters, the texts, and what else the place has. The offers are narrowed in steps,
 * from those at the place to those that fit and those that pass all filters, and each part of the
 * answer starts from the step it needs. Sorting comes before paging, so all pages are cut from one
 * order. Without a known sort order, closeness to the query goes before popularity.
 */
import type { Experience } from 'core/records/experience';
import type { Facet, SearchHit } from 'core/records/hits';
import type { ExperienceSearchResult, SearchFacets } from 'core/records/search';
import { pageOf } from '../paging';
import { countValues } from './facets';
import { isFree, languagesOf, passes, readSearch, transportOf, type FilterName, type Search } from './filters';
import { hostFacets, hostsOfOffers } from './host-search';
import { market, present, type Offer } from './market';
import { pricePerPerson } from './prices';
import { byPopularity, mixed } from './ranking';
import { searchTexts, sectionTitle } from './search-texts';
import { translationOf } from './translations';

/**
 * The sort value is the popularity, whichever order the hits are in.
 */
export const hitsOf = (offers: readonly Offer[], query: URLSearchParams): SearchHit<Experience>[] =>
  offers.map((offer) => ({
    _id: offer.experience.id,
    _index: 'experiences',
    _type: 'experience',
    _score: null,
    _source: present(offer, query.get('lang')),
    sort: [offer.popularity],
  }));

/** The placewide counts, whatever else is chosen. */
export const placeFacets = (offers: readonly Offer[]) => ({
  subcategories: countValues(offers.map(({ experience }) => [experience.subCategoryFormatted])),
  transport_mode: countValues(offers.map(transportOf)),
  languages: countValues(offers.map(({ experience }) => languagesOf(experience.hosts))),
});
/**
 * The same count is given under two keys, 'T' and 1; without any family-friendly offer there are
 * no buckets, rather than buckets of zero.
 */
export const familyFacet = (offers: readonly Offer[]): Facet => {
  const doc_count = offers.filter(({ experience }) => experience.is_family_friendly).length;
  return { buckets: doc_count > 0 ? ['T', 1].map((key) => ({ key, doc_count })) : [] };
};

function facetsOf(search: Search, fitting: readonly Offer[], found: readonly Offer[], atPlace: readonly Offer[]): SearchFacets {
  // Starts from the fitting offers, not the found ones: there the facet's own filter has been
  // applied already, and the alternatives to a chosen value would be gone from the counts.
  const facet = (name: FilterName) =>
    countValues(fitting.filter((offer) => passes(search, offer, name)).map(search.filters[name].valuesOf));
  const yes = (offers: readonly Offer[]): Facet => ({
    buckets: offers.length > 0 ? [{ key: 'T', doc_count: offers.length }] : [],
  });
  const subcategories = facet('subcategories');
  // Serves both the count of each subcategory and the tags within it, so that the two are about
  // the same offers.
  const byTag = fitting.filter((offer) => passes(search, offer, 'tags'));
  return {
    experienceTypes: facet('experienceTypes'),
    subcategories,
    tags: facet('tags'),
    tagsBySubCategory: {
      buckets: countValues(byTag.map(search.filters.subcategories.valuesOf)).buckets.map(({ key, doc_count }) => ({
        key: String(key),
        doc_count,
        tags: countValues(
          byTag.filter(({ experience }) => experience.subCategoryFormatted === key).map(({ experience }) => experience.tags),
        ),
      })),
    },
    cuisines: facet('cuisines'),
    languages: facet('languages'),
    transport_mode: facet('transport_mode'),
    durationRanges: facet('durationRanges'),
    priceRanges: facet('priceRanges'),
    family_friendly: facet('family_friendly'),
    is_family_friendly: familyFacet(fitting.filter((offer) => passes(search, offer, 'family_friendly'))),
    is_available_now: yes(found.filter((offer) => isFree(offer, 'now'))),
    is_available_today: yes(found.filter((offer) => isFree(offer, 'today'))),
    global: { location_filtered: placeFacets(atPlace) },
  };
}

function sorted(offers: readonly Offer[], query: URLSearchParams, { payersOf, closenessOf }: Search): Offer[] {
  const titleOf = ({ experience }: Offer) => translationOf(experience, query.get('lang'))?.title ?? experience.title;
  // Anything but "asc" sorts downwards, a missing value too.
  const way = query.get('sortorder') === 'asc' ? 1 : -1;
  const orders: Readonly<Record<string, (a: Offer, b: Offer) => number>> = {
    popularity: (a, b) => way * (a.popularity - b.popularity),
    // The number of payers is asked per offer, as the same party needn't pay for equally many
    // everywhere.
    price: (a, b) => way * (pricePerPerson(a.experience, payersOf(a)) - pricePerPerson(b.experience, payersOf(b))),
    // On equal ratings more reviews win, in either direction: with 4.8 each, 30 reviews come
    // before 12 even when ascending.
    rating: (a, b) =>
      way * (a.experience.aggregates.average_rating - b.experience.aggregates.average_rating) ||
      b.experience.reviews_count - a.experience.reviews_count,
    alphabetical: (a, b) => way * titleOf(a).localeCompare(titleOf(b)),
  };
  const sort = query.get('sort') ?? '';
  // A plain lookup would also find what objects inherit, so that "toString" would pass for an
  // order.
  const order = Object.hasOwn(orders, sort) ? orders[sort] : undefined;
  if (order) return [...offers].sort((a, b) => order(a, b) || byPopularity(a, b));
  // Offers are mixed within one closeness at a time, so popularity can't lift one above a closer
  // match: closeness 2, 1, 2 gives the ranks 2 and 1, and both offers of 2 come first.
  const ranks = [...new Set(offers.map(closenessOf))].sort((a, b) => b - a);
  return ranks.flatMap((rank) => mixed(offers.filter((offer) => closenessOf(offer) === rank)));
}

/** What else the place has: kinds of experience that the shown page lacks, several of each. */
function otherThingsToDo(atPlace: readonly Offer[], page: readonly Offer[], query: URLSearchParams) {
  // 'other' counts as shown from the start, which keeps it from getting a section.
  const shown = new Set(['other', ...page.map(({ experience }) => experience.subCategoryFormatted)]);
  const sections = new Map<string, Offer[]>();
  // A map keeps the order of insertion, so the sections stand in the order in which their
  // best-ranked offers come up.
  for (const offer of mixed(atPlace)) {
    const kind = offer.experience.subCategoryFormatted;
    if (!shown.has(kind)) sections.set(kind, [...(sections.get(kind) ?? []), offer]);
  }
  // Kinds with a single offer go before the cut, so they don't take up a place: of kinds with 1,
  // 5, 4 and 2 offers, the last three are shown.
  return [...sections]
    .filter(([, offers]) => offers.length > 1)
    .slice(0, 3)
    .map(([kind, offers]) => ({
      title: sectionTitle(query, kind),
      results: { hits: { hits: hitsOf(offers.slice(0, 6), query) } },
    }));
}

export function searchExperiences(query: URLSearchParams): ExperienceSearchResult {
  const search = readSearch(query);
  const atPlace = market().offers.filter(search.isAt);
  const fitting = atPlace.filter(search.fits);
  const found = fitting.filter((offer) => passes(search, offer));
  const page = pageOf(query, 15).cut(sorted(found, query, search));
  const aggregations = facetsOf(search, fitting, found, atPlace);
  // Taken from the whole place, so the links to other kinds remain when filters leave few results.
  const kinds = aggregations.global.location_filtered.subcategories.buckets.map(({ key }) => String(key));
  // Leaves out all that was found, on later pages too, whereas otherThingsToDo looks at the shown
  // page alone.
  const left = mixed(atPlace.filter((offer) => !found.includes(offer))).slice(0, 9);
  return {
    ...searchTexts(query, found.length, kinds),
    all: { hits: { hits: hitsOf(page, query), total: found.length }, aggregations },
    ...(left.length > 0 ? { otherBySubcategory: { hits: { hits: hitsOf(left, query) } } } : {}),
    otherThingsToDo: otherThingsToDo(atPlace, page, query),
    hosts: hostFacets(hostsOfOffers(found)),
  };
}
