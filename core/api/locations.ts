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
import { fillGaps } from './fill-gaps';
import { approvedLocationsAddress } from './start-requests';

/** Those that have a name: nobody could choose another one. */
export const getCountries = async () => {
  const countries = await apiClient(address`/api/v1/countries`).get<Country[]>();
  return countries
    .map((country) => fillGaps<Country>(country, { name: '', countryCode: '', callingCode: '' }))
    .filter(({ name }) => name);
};

export const getApprovedLocations = () => apiClient(approvedLocationsAddress()).get<ApprovedLocation[]>();

/** Of a place without both names, no page can be opened. */
const isNamed = (place: Partial<Pick<LocationArea, 'country' | 'area'>> | null | undefined) => !!place?.country && !!place.area;

type TopLocations = ListReply<TopLocationCount, Related<'location_area', Pick<TopLocationCount, 'location'>>>;

/** The most popular destinations. */
export async function getTopLocations(): Promise<TopLocationCount[]> {
  const asked = withQueryValues(address`/api/v3/location-areas/top`, { include: 'location_area', desired_num_results: 10 });
  const { data, relations } = await apiClient(asked).get<TopLocations>();
  return relations
    .filter(({ _type }) => _type === 'location_area')
    .map((area) => ({ ...area, ...data.find(({ id }) => id === area._id)! }))
    .filter(({ location }) => isNamed(location));
}

/** Places near a point, or near the caller when the point isn't known. */
export async function getClosestCities(point?: { latitude: number; longitude: number }) {
  const url = point
    ? address`/api/v1/geocode/closest-cities/${point.latitude}/${point.longitude}/100`
    : address`/api/v1/geocode/closest-cities`;
  // Without the session: the answer is the same for everybody.
  const found = (await (await fetchInTime(url)).json()) as NearbyLocation[];
  return found.filter(({ location }) => isNamed(location));
}

/** The places of a country, by its name. */
export const getLocationAreas = async (country: string) =>
  (await apiClient(address`/api/v2/location-areas/${country}`).get<LocationArea[]>()).filter(isNamed);

/** Where the caller's network is. */
export const fetchLocationByIp = () => apiClient(address`/api/v2/location-by-ip`).get<CallerLocation>();

/** The films that pages show of their places, by the path of the page. */
export const getLocationVideos = (language: string) =>
  apiClient(withQueryValues(address`/api/v1/locations/videos`, { lang: language })).get<LocationVideos>();
