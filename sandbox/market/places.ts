/*
 * Answers questions about places: which there are, what each has on offer, and which lie near a
 * point. The places come from fixed lists, but the counts are taken from the market of whoever is
 * asking, anew at each call, so an experience that its host has taken off there is not counted.
 */
import type { ApprovedLocation, LocationArea, NearbyLocation, TopLocationCount } from 'core/records/location';
import type { ListReply, Related } from 'core/records/list-reply';
import { COMING_PLACES, PLACES, type Place } from '../data/places';
import { placeSlug } from './ids';
import { market } from './market';

/** Where a caller without coordinates is taken to be. */
export const HOME = { lat: 52.3702, lon: 4.8952, countryCode: 'NL' };

const imageOf = ({ slug }: Place) => `${slug}/header.jpg`;
/**
 * Places are compared by identity, so this needs an entry of PLACES itself; a copy would count
 * nothing.
 */
const experienceCount = (place: Place) => market().offers.filter((offer) => offer.place === place).length;
const hostCount = (place: Place) => market().hosts.filter((host) => host.place === place).length;

/**
 * Places still to come are listed too. One without an opening date gets an empty launch_date.
 */
export const approvedLocations = (): ApprovedLocation[] =>
  [...PLACES, ...COMING_PLACES].map((place) => ({
    country: place.country,
    area: place.city,
    city: place.city,
    launch_date: place.opens ? `${place.opens}T00:00:00` : '',
    image: imageOf(place),
  }));

/**
 * Both names go through placeSlug, so spellings with the same slug match. An unknown country gives
 * an empty list.
 */
export const areasOf = (country: string): LocationArea[] =>
  PLACES.filter((place) => placeSlug(place.country) === placeSlug(country)).map((place) => ({
    country: place.country,
    area: place.city,
    image: imageOf(place),
    experienceCount: experienceCount(place),
    hostCount: hostCount(place),
  }));

export function topLocations(
  count: number,
): ListReply<TopLocationCount, Related<'location_area', Pick<TopLocationCount, 'image' | 'location'>>> {
  const places = PLACES.slice(0, count).map((place) => ({
    id: place.slug,
    image: imageOf(place),
    host_count: hostCount(place),
    experience_count: experienceCount(place),
    location: { country: place.country, area: place.city, city: place.city },
  }));
  // Each relation repeats the id of its entry in data, so that the two can be joined.
  return {
    data: places,
    relations: places.map(({ id, image, location }) => ({ id, _id: id, _type: 'location_area', image, location })),
  };
}

/**
 * In metres, which makes the distances metres too.
 */
const RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres along the earth's surface. */
function distance(from: { lat: number; lon: number }, to: { lat: number; lon: number }) {
  // The haversine formula: one part for the difference in latitude, one for longitude, which
  // shrinks towards the poles. One degree due north gives 111,195 metres.
  const rise = Math.sin(radians(to.lat - from.lat) / 2) ** 2;
  const run = Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(radians(to.lon - from.lon) / 2) ** 2;
  return Math.round(2 * RADIUS * Math.asin(Math.sqrt(rise + run)));
}

/** Places within that many kilometres, the closest first. The part of town that leads the list isn't a city of its own. */
export function placesAround(point: { lat: number; lon: number }, kilometres: number): NearbyLocation[] {
  // Taking out country and city leaves the coordinates in the rest, which is what distance needs.
  const around = PLACES.map(({ country, city, ...at }) => ({
    location: { country, city, area: city },
    distanceTo: distance(point, at),
  }))
    .filter(({ distanceTo }) => distanceTo <= kilometres * 1000)
    .sort((a, b) => a.distanceTo - b.distanceTo);
  const [closest] = around;
  if (!closest) return [];
  // The closest place comes twice, first as its old town and then as itself, so the list is one
  // longer than the places found. With Rome alone in range it reads Rome old town, Rome.
  return [{ ...closest, location: { ...closest.location, area: `${closest.location.city} old town` } }, ...around];
}
