import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import { approvedLocationsAddress } from './first-addresses';
import type { Country } from 'core/records/country';
import type { ListReply, Related } from 'core/records/list-reply';
import type { ApprovedLocation, TopLocationCount } from 'core/records/location';

export const getCountries = () => apiClient(address`/api/v1/countries`).get<Country[]>();

export const getApprovedLocations = () => apiClient(approvedLocationsAddress()).get<ApprovedLocation[]>();

type TopLocations = ListReply<TopLocationCount, Related<'location_area', Pick<TopLocationCount, 'location'>>>;

/** The most popular destinations. */
export const getTopLocations = () =>
  apiClient(
    withQueryValues(address`/api/v3/location-areas/top`, { include: 'location_area', desired_num_results: 10 }),
  ).get<TopLocations>();
