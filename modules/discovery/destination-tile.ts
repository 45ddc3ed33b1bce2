/*
 * Turns two differently shaped records of a place, one with snake_case counts and one with
 * camelCase counts, into the same tile, so that what draws tiles needs to know one shape.
 */
import { settings } from 'core/settings';
import type { LocationArea } from 'core/records/location';
import type { TopDestination } from 'modules/places/locations-store';

/** A place to go to. */
export interface DestinationTile {
  country: string;
  area: string;
  /** Empty when the place has no picture. */
  image: string;
  nrOfHosts: number;
  nrOfExperiences: number;
}

/**
 * An empty id is returned as it is; prefixing it would give an address that looks like a picture.
 */
const pictureOf = (id: string) => id && settings.pictures + id;

export const fromTopDestination = ({ location, image, host_count, experience_count }: TopDestination): DestinationTile => ({
  country: location.country,
  area: location.area,
  image: pictureOf(image),
  nrOfHosts: host_count,
  nrOfExperiences: experience_count,
});

export const fromLocationArea = ({ country, area, image, hostCount, experienceCount }: LocationArea): DestinationTile => ({
  country,
  area,
  image: pictureOf(image),
  nrOfHosts: hostCount,
  nrOfExperiences: experienceCount,
});
