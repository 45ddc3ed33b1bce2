/*
 * Turns typed text into suggestions of places, and the id of a chosen suggestion into an address
 * with coordinates. Both exported functions first wait for the maps library, then wrap one of its
 * callbacks in a promise and translate the answer into the plain shapes declared here, so that
 * callers never handle the library's own objects.
 */
import { serviceSettings } from 'core/settings/services';
import { loadScript } from './load-script';

/** A place that may be meant by what somebody has typed so far. */
export interface SuggestedPlace {
  id: string;
  /** With its city and country. */
  description: string;
  name: string;
  types: readonly string[];
}

/** The parts of an address by the service's own names, the usual ones by shorter names. */
export interface PlaceAddress {
  street?: string;
  housenumber?: string;
  postalcode?: string;
  city?: string;
  country?: string;
  [part: string]: string | undefined;
}

interface Prediction {
  place_id: string;
  description: string;
  structured_formatting?: { main_text?: string };
  types?: string[];
}
interface Geocoded {
  address_components: { types: string[]; long_name: string }[];
  geometry: { location: { lat(): number; lng(): number } };
}
interface Library {
  places: {
    AutocompleteService: new () => {
      getPlacePredictions(
        question: { input: string; types: string[]; componentRestrictions?: { country: string }; language: string },
        callback: (found: Prediction[] | null) => void,
      ): void;
    };
  };
  Geocoder: new () => {
    geocode(question: { placeId: string }, callback: (results: Geocoded[] | null, status: string) => void): void;
  };
}

async function loadLibrary() {
  await loadScript(serviceSettings.placesScript);
  // The script leaves its library on the window, so this can be read only after the wait above.
  return (window as unknown as { google: { maps: Library } }).google.maps;
}

export interface PlaceSearch {
  /** "(cities)", "address", or kinds of places. */
  types: readonly string[];
  /** Two letters of the country to stay in. */
  countryCode?: string;
}

export async function suggestPlaces(input: string, { types, countryCode }: PlaceSearch): Promise<SuggestedPlace[]> {
  const { places } = await loadLibrary();
  // An empty country code counts as none, and the search then isn't held to a country.
  const componentRestrictions = countryCode ? { country: countryCode } : undefined;
  const question = { input, types: [...types], componentRestrictions, language: 'en' };
  const found = await new Promise<Prediction[] | null>((resolve) =>
    new places.AutocompleteService().getPlacePredictions(question, resolve),
  );
  // Null becomes an empty list instead of a rejection. A suggestion whose main text is missing or
  // empty goes by its whole description.
  return (found ?? []).map(({ place_id, description, structured_formatting, types: own = [] }) => ({
    id: place_id,
    description,
    name: structured_formatting?.main_text || description,
    types: own,
  }));
}

const SHORT_NAMES: Readonly<Record<string, string>> = {
  route: 'street',
  street_number: 'housenumber',
  postal_code: 'postalcode',
  locality: 'city',
};

/** Where a suggested place is. */
export async function locatePlace(placeId: string) {
  const { Geocoder } = await loadLibrary();
  const { results, status } = await new Promise<{ results: Geocoded[] | null; status: string }>((resolve) =>
    new Geocoder().geocode({ placeId }, (found, how) => resolve({ results: found, status: how })),
  );
  const place = results?.[0];
  // The promise above resolves on failure too, so the status has to be looked at here; an empty
  // list of results also ends in this error.
  if (status !== 'OK' || !place) throw new Error(`Geocode was not successful for the following reason: ${status}`);
  // Only the first type of a part counts: "locality" with "Utrecht" becomes city: "Utrecht", while
  // "country" isn't in the table and keeps its name. Of two parts with the same name, the later
  // one stays.
  const parts = place.address_components.map(({ types: [type = ''], long_name }) => [SHORT_NAMES[type] ?? type, long_name]);
  const { location } = place.geometry;
  return { address: Object.fromEntries(parts) as PlaceAddress, lat: location.lat(), lng: location.lng() };
}
