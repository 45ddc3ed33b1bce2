import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostSearchResult } from 'core/records/host';
import { readHostSearch } from './read-hosts';

export interface HostQuery {
  'location.country'?: string;
  'location.city'?: string;
  'other.familyfriendly'?: 'true';
  /** Each by its own name in lower case. */
  'language[]': string[];
  'date.from'?: string;
  'date.to'?: string;
  lang: string;
}

export const searchHosts = (query: HostQuery, page: number) =>
  apiClient(withQueryValues(address`/api/v1/hosts/search`, { ...query, page }))
    .get<HostSearchResult>()
    .then(readHostSearch);

/** One page of hosts, together with those elsewhere in the country. Days don't count here. */
export const searchHostsWithOthers = (query: HostQuery) =>
  apiClient(withQueryValues(address`/api/v1/hosts/search-with-others`, { ...query }))
    .get<HostSearchResult>()
    .then(readHostSearch);
/** The first page of a country's hosts, whatever is being searched for. `country` is its name in addresses. */
export const searchHostsByCountry = (country: string, lang: string) =>
  apiClient(withQueryValues(address`/api/v1/hosts/search`, { 'location.country': country, page: 1, lang }))
    .get<HostSearchResult>()
    .then(readHostSearch);
