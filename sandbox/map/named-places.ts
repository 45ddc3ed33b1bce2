/*
 * Answers searches for places with invented but stable ones: each city itself, a fixed set of
 * stations and sights, and the streets where its offers have their addresses. allPlaces builds the
 * list that both exported functions read. suggestPlaces filters it by kind, country and typed
 * words, and findNamedPlace takes an id from those suggestions apart again to give address and
 * position. The id format is therefore a contract between the two.
 */
import { COUNTRIES } from '../data/countries';
import { PLACES, type Place } from '../data/places';
import { managedRecordOf } from '../market/managed';
import { market } from '../market/market';
import { hash } from '../media/pen';
import { once } from '../once';

/** A place in the form in which the search for places suggests it. */
interface NamedPlace {
  /**
   * City slug and hyphenated name, joined by a slash, such as "rome/hotel-central"; a suggestion
   * with a house number adds it as a third part.
   */
  place_id: string;
  description: string;
  structured_formatting: { main_text: string };
  types: readonly string[];
  readonly city: Place;
  /**
   * Set for streets only, which makes it the sign that a house number may be added.
   */
  readonly street?: string;
}

/** What every city has, with what the service calls it. */
const IN_EVERY_CITY: readonly (readonly [name: string, types: readonly string[]])[] = [
  ['Central train station', ['transit_station', 'establishment']],
  ['Old town tram stop', ['transit_station', 'establishment']],
  ['Market square metro station', ['transit_station', 'establishment']],
  ['North bus terminal', ['transit_station', 'establishment']],
  ['City airport', ['transit_station', 'establishment']],
  ['Hotel Central', ['establishment']],
  ['Market hall restaurant', ['establishment']],
  ['Corner cafe', ['establishment']],
  ['City museum', ['establishment']],
  ['Old town viewpoint', ['point_of_interest']],
];

/**
 * Drops a leading "The " before comparing, so "The Netherlands" finds an entry called
 * "Netherlands". A country that isn't found gives undefined and so never passes a country filter.
 */
const codeOf = ({ country }: Place) => COUNTRIES.find(({ name }) => name === country.replace(/^The /, ''))?.countryCode;

function placesOf(city: Place): NamedPlace[] {
  const place = (name: string, types: readonly string[], street?: string): NamedPlace => ({
    place_id: `${city.slug}/${name.toLowerCase().replaceAll(' ', '-')}`,
    description: types[0] === 'locality' ? `${name}, ${city.country}` : `${name}, ${city.city}, ${city.country}`,
    structured_formatting: { main_text: name },
    types,
    city,
    street,
  });
  const offers = market().offers.filter((offer) => offer.place === city);
  // The set keeps a street once even if several offers share it, and offers without a street add
  // nothing.
  const streets = new Set(offers.flatMap((offer) => managedRecordOf(offer).address?.street ?? []));
  return [
    place(city.city, ['locality', 'political', 'geocode']),
    ...IN_EVERY_CITY.map(([name, types]) => place(name, types)),
    ...[...streets].map((street) => place(street, ['route', 'geocode'], street)),
  ];
}
const allPlaces = once(() => PLACES.flatMap(placesOf));

/**
 * Separates letters from their accents and drops the accents, so "Málaga" and "malaga" compare as
 * equal.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
const SHOWN = 5;
/** "(cities)" stands for a kind of search, the others for kinds of places. */
const KINDS: Readonly<Record<string, string>> = { '(cities)': 'locality', address: 'route' };

/** The places of which every typed word begins a word. A number behind a street is that of a house. */
export function suggestPlaces(input: string, types: readonly string[], country?: string) {
  // "Via Roma 12b" gives the house "12b". The number needs a space before it after trimming, so a
  // lone "12" stays a search word.
  const [, house] = / (\d+\w?)$/.exec(input.trim()) ?? [];
  // The house number has to go, because no description contains it and every word must match.
  // Empty input leaves no words, which matches everything.
  const words = plain(input.replace(/ \d+\w?\s*$/, ''))
    .split(/[\s,]+/)
    .filter(Boolean);
  const kinds = types.map((type) => KINDS[type] ?? type);
  return allPlaces()
    .filter(({ types: own }) => kinds.length === 0 || own.some((type) => kinds.includes(type)))
    .filter(({ city }) => !country || codeOf(city) === country.toUpperCase())
    .filter(({ description }) => {
      // Apostrophes split words here too, so "orso" finds "Via dell'Orso".
      const there = plain(description).split(/[\s,'’]+/);
      return words.every((word) => there.some((one) => one.startsWith(word)));
    })
    .slice(0, SHOWN)
    .map(({ city: _city, street, ...place }) => {
      // Stations, sights and cities ignore a typed number; only streets turn it into an address.
      if (!street || !house) return place;
      const name = `${street} ${house}`;
      return {
        ...place,
        place_id: `${place.place_id}/${house}`,
        description: place.description.replace(street, name),
        structured_formatting: { main_text: name },
      };
    });
}

/** A place by its id, as the service gives its address and position. */
export function findNamedPlace(id: string) {
  const [slug, name, house] = id.split('/');
  // Looks up the first two parts only, so an id with a house number still finds its street.
  const found = allPlaces().find(({ place_id }) => place_id === `${slug}/${name}`);
  if (!found) return undefined;
  const { city, street } = found;
  // Gives a list of one or none, so that spreading it leaves out a missing house or street.
  const part = (type: string, long_name?: string) => (long_name ? [{ types: [type, 'political'], long_name }] : []);
  /** Up to about a kilometre from the middle, the same each time. */
  const away = (salt: string) => (found.types[0] === 'locality' ? 0 : ((hash(id + salt) % 200) - 100) / 10_000);
  // The postal code depends on the street alone, but the position on the whole id, so two houses
  // in one street share a code and can still lie apart.
  return {
    address_components: [
      ...part('street_number', house),
      ...part('route', street),
      ...part('locality', city.city),
      ...part('country', city.country),
      ...part('postal_code', street && String(10_000 + (hash(street) % 80_000))),
    ],
    location: { lat: city.lat + away('lat'), lng: city.lon + away('lng') },
  };
}
