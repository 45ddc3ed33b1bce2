/*
 * Answers searches for hosts with one page of hits, facet counts and texts. The query is narrowed
 * in steps: place and leave first, then family friendliness and free days, and the language last.
 * The facets are counted before that last step, the hits and totals after it. What a host offers
 * is looked up in the market each time, through the experiences that hold their record.
 */
import type { FoundHost, HostFacets, HostSearchResult } from 'core/records/host';
import { isOnLeave } from '../accounts/host-status';
import { isDay } from './clock';
import { countValues } from './facets';
import { isAtPlace, languagesOf } from './filters';
import type { Host } from './hosts';
import { agendaOf, market, type Offer } from './market';
import { localsTexts } from './locals-texts';
import { wordsOfHost } from './translations';

const HOSTS_PER_PAGE = 18;

/**
 * `includes` compares by identity, so experiences must hold the very record object of the host,
 * not a copy.
 */
const offersOf = (host: Host) => market().offers.filter(({ experience }) => experience.hosts.includes(host.record));
const isFamilyFriendly = (host: Host) => offersOf(host).some(({ experience }) => experience.is_family_friendly);

/**
 * Hosts come back in the order of the market, each once, however many of the offers they lead.
 */
export const hostsOfOffers = (offers: readonly Offer[]) => {
  const records = new Set(offers.flatMap(({ experience }) => experience.hosts));
  return market().hosts.filter(({ record }) => records.has(record));
};

/**
 * The rating is divided by 20, so a `host_rating` of 90 is shown as 4.5.
 */
const foundHost = ({ record }: Host, language: string | null): FoundHost => ({
  id: record.id,
  name: record.name,
  firstName: record.firstName,
  personal_title: wordsOfHost(record.personal_title, language),
  photo: record.photo,
  pretty_url: record.pretty_url,
  spoken_languages: record.spokenLanguages,
  average_rating: record.host_rating / 20,
  reviews_count: record.reviews_count,
  languages: record.languages,
  address: record.address!,
});

export function hostFacets(hosts: readonly Host[]): HostFacets {
  // Every host falls into exactly one of the two buckets, and an empty bucket is dropped.
  const friendly = hosts.filter(isFamilyFriendly).length;
  return {
    languages: countValues(hosts.map(({ record }) => languagesOf([record]))),
    family_friendly: {
      buckets: [
        { key: 1, doc_count: friendly },
        { key: 'F', doc_count: hosts.length - friendly },
      ].filter(({ doc_count }) => doc_count > 0),
    },
  };
}

function isFreeBetween(host: Host, from: string, to: string) {
  // Days in the form "yyyy-MM-dd" sort as text just as they do in time, and both ends count. A
  // host without an entry in `byHost` is not free.
  return offersOf(host).some((offer) => agendaOf(offer).byHost[host.record.id]?.some((day) => day >= from && day <= to));
}

export const hostHits = (hosts: readonly Host[], query: URLSearchParams) =>
  hosts.map((host) => ({ _id: host.record.id, _source: foundHost(host, query.get('lang')) }));

/** Hosts of a place who suit a party and are free, and of those the ones who speak an asked language, the best reviewed first. */
function findHosts(query: URLSearchParams) {
  const asked = [...query.getAll('language[]'), ...query.getAll('languages')].map((name) => name.toLowerCase());
  const from = query.get('date.from') ?? '';
  const to = query.get('date.to') ?? '';
  const local = market().hosts.filter(({ place, record }) => isAtPlace(query, place) && !isOnLeave(record.id));
  const fits = (host: Host) =>
    (query.get('other.familyfriendly') !== 'true' || isFamilyFriendly(host)) &&
    (!isDay(from) || isFreeBetween(host, from, isDay(to) ? to : from));
  const speaks = (host: Host) => asked.length === 0 || languagesOf([host.record]).some((name) => asked.includes(name));
  const fitting = local.filter(fits);
  // `fitting` leaves the asked languages out, so choosing one doesn't make the others vanish from
  // the facet. `filter` makes a new array, which lets the sort leave `fitting` as it is.
  return { fitting, found: fitting.filter(speaks).sort((a, b) => b.record.reviews_count - a.record.reviews_count) };
}

export function searchHosts(query: URLSearchParams): HostSearchResult {
  const { fitting, found } = findHosts(query);
  // A missing, unreadable, zero or negative page becomes the first, and 2.7 becomes 2. Page 2
  // covers the positions 18 to 35.
  const page = Math.max(1, Math.floor(Number(query.get('page'))) || 1);
  return {
    results: {
      hits: { hits: hostHits(found.slice((page - 1) * HOSTS_PER_PAGE, page * HOSTS_PER_PAGE), query), total: found.length },
      aggregations: hostFacets(fitting),
    },
    content: localsTexts(query, found.length, ''),
    contentSeo: localsTexts(query, found.length, 'Seo'),
  };
}
/** The same, and those elsewhere in the country. */
export function searchHostsWithOthers(query: URLSearchParams): HostSearchResult {
  // Works on a copy, since the full query is still needed to tell who is elsewhere. If no city was
  // asked for, nobody remains in `others`.
  const country = new URLSearchParams(query);
  country.delete('location.city');
  const elsewhere = findHosts(country).found.filter(({ place }) => !isAtPlace(query, place));
  return {
    ...searchHosts(query),
    others: { hits: { hits: hostHits(elsewhere.slice(0, HOSTS_PER_PAGE), query), total: elsewhere.length } },
  };
}
