import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import { fetchInTime } from 'core/http/fetch-in-time';
import type { Country } from 'core/records/country';
import type { ListReply, Related } from 'core/records/list-reply';
import type {
  ApprovedLocation,
  CallerLocation,
  LocationArea,
  LocationVideos,
  NearbyLocation,
  TopLocationCount,
} from 'core/records/location';
import { approvedLocationsAddress } from './start-requests';

export const getCountries = () => apiClient(address`/api/v1/countries`).get<Country[]>();

export const getApprovedLocations = () => apiClient(approvedLocationsAddress()).get<ApprovedLocation[]>();

type TopLocations = ListReply<TopLocationCount, Related<'location_area', Pick<TopLocationCount, 'location'>>>;

/** The most popular destinations. */
export const getTopLocations = () =>
  apiClient(
    withQueryValues(address`/api/v3/location-areas/top`, { include: 'location_area', desired_num_results: 10 }),
  ).get<TopLocations>();

/** Places near a point, or near the caller when the point isn't known. */
export async function getClosestCities(point?: { latitude: number; longitude: number }) {
  const url = point
    ? address`/api/v1/geocode/closest-cities/${point.latitude}/${point.longitude}/100`
    : address`/api/v1/geocode/closest-cities`;
  // Without the session: the answer is the same for everybody.
  return (await (await fetchInTime(url)).json()) as NearbyLocation[];
}

/** The places of a country, by its name. */
export const getLocationAreas = (country: string) => apiClient(address`/api/v2/location-areas/${country}`).get<LocationArea[]>();

/** Where the caller's network is. */
export const fetchLocationByIp = () => apiClient(address`/api/v2/location-by-ip`).get<CallerLocation>();

/** The films that pages show of their places, by the path of the page. */
export const getLocationVideos = (language: string) =>
  apiClient(withQueryValues(address`/api/v1/locations/videos`, { lang: language })).get<LocationVideos>();
