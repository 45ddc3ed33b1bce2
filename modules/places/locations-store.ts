/*
 * Holds three lists, top destinations, countries and approved locations, each with its loading
 * status. The actions at the end fetch a list and dispatch the outcome; the handlers bound in the
 * constructor turn it into a new entry, and the getters hand that out. Approved locations are
 * brought into one searchable form on the way in. A failed renewal doesn't throw away data that is
 * already there.
 */
import { answerOrNothing } from 'core/api/answer-or-nothing';
import { getApprovedLocations, getCountries, getTopLocations } from 'core/api/locations';
import { storageCache } from 'core/browser/storage-cache';
import { STORAGE_KEYS } from 'core/constants/device-keys';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Country } from 'core/records/country';
import type { ApprovedLocation, TopLocationCount } from 'core/records/location';
import type { LoadEntry } from 'core/store/load-entry';
import { load } from 'core/store/load';
import { Store, type Dispatcher } from 'core/store/store-set';

export type TopDestination = TopLocationCount;

/** An approved location with its names in lower case, as searches have them. */
export interface KnownLocation extends ApprovedLocation {
  /**
   * Worked out when the list arrives and not again, so it keeps its value for as long as that list
   * is held.
   */
  isComingSoon: boolean;
}

interface Lists {
  /**
   * No action marks the start of this fetch, so the entry is INITIAL until the first answer or
   * failure.
   */
  topDestinations: LoadEntry<TopDestination[]>;
  countries: LoadEntry<Country[]>;
  /** INITIAL while they are on their way: addresses of searches can't be read before they are LOADED. */
  approvedLocations: LoadEntry<KnownLocation[]>;
}

/**
 * Ties each action to its payload, which gives the handlers below their types. `void` stands for
 * an action that carries nothing.
 */
declare module 'core/store/store-set' {
  interface ActionPayloads {
    FETCH_TOP_DESTINATIONS: TopDestination[];
    FETCH_TOP_DESTINATIONS_ERROR: void;
    FETCH_COUNTRIES: void;
    FETCH_COUNTRIES_SUCCESS: Country[];
    FETCH_COUNTRIES_ERROR: void;
    FETCH_APPROVED_LOCATIONS: void;
    FETCH_APPROVED_LOCATIONS_SUCCESS: ApprovedLocation[];
    FETCH_APPROVED_LOCATIONS_ERROR: void;
  }
}

const { INITIAL, LOADING, LOADED, FAILED } = LOADING_STATUS;
/**
 * One object shared by several entries: handlers must replace an entry, not change it in place.
 */
const nothing = { status: INITIAL, data: [] };

/** A list that is there stays when it can't be renewed. */
const failed = <List>(entry: LoadEntry<List>): LoadEntry<List> =>
  entry.status === LOADED ? entry : { ...entry, status: FAILED };

/**
 * Anything but a string becomes empty, so the checks in `toKnownLocation` treat it as missing.
 */
const inLowerCase = (name: unknown) => (typeof name === 'string' ? name.toLowerCase() : '');

/** Nothing for a record that doesn't say where it is: nobody could search there. */
function toKnownLocation(location: ApprovedLocation): KnownLocation[] {
  // "Poland" with area "Krakow" and no city gives "poland", "krakow" and an empty string; the city
  // is then filled from the area.
  const [country, area, city] = [location.country, location.area, location.city].map(inLowerCase) as [string, string, string];
  // Without a date the place counts as open. So it does with an unreadable one, as a comparison
  // with an invalid date is false.
  const isComingSoon = !!location.launch_date && new Date(location.launch_date) > new Date();
  // Older records name the city in one field only.
  return country && (area || city) ? [{ ...location, country, area: area || city, city: city || area, isComingSoon }] : [];
}

const byName = (a: Country, b: Country) => a.name.localeCompare(b.name);

/** Destinations and countries. */
export class LocationsStore extends Store {
  /**
   * Approved locations start from the entry in the device's storage if there is one, the other two
   * from nothing.
   */
  private lists: Lists = {
    topDestinations: nothing,
    countries: nothing,
    approvedLocations: storageCache.get(STORAGE_KEYS.LOCATION.APPROVED_LOCATIONS) ?? nothing,
  };

  constructor() {
    super();
    this.bind('FETCH_TOP_DESTINATIONS', (data) => this.set({ topDestinations: { status: LOADED, data } }));
    this.bind('FETCH_TOP_DESTINATIONS_ERROR', () => this.set({ topDestinations: failed(this.lists.topDestinations) }));

    // The old data stays in place while loading. An error after this finds the status LOADING, so
    // the entry ends as FAILED, still with that data.
    this.bind('FETCH_COUNTRIES', () => this.set({ countries: { ...this.lists.countries, status: LOADING } }));
    // Sorts a copy, because `sort` works in place and the payload is not the store's to reorder.
    this.bind('FETCH_COUNTRIES_SUCCESS', (countries) =>
      this.set({ countries: { status: LOADED, data: [...countries].sort(byName) } }),
    );
    this.bind('FETCH_COUNTRIES_ERROR', () => this.set({ countries: failed(this.lists.countries) }));

    // A LOADED list keeps its status during a renewal, so addresses of searches stay readable
    // meanwhile. Only FAILED goes back to INITIAL, which tells views that an answer is on its way
    // again.
    this.bind('FETCH_APPROVED_LOCATIONS', () => {
      if (this.lists.approvedLocations.status === FAILED) this.set({ approvedLocations: nothing });
    });
    // `flatMap` lets a record vanish when `toKnownLocation` returns an empty array for it.
    this.bind('FETCH_APPROVED_LOCATIONS_SUCCESS', (locations) =>
      this.set({ approvedLocations: { status: LOADED, data: locations.flatMap(toKnownLocation) } }),
    );
    this.bind('FETCH_APPROVED_LOCATIONS_ERROR', () => this.set({ approvedLocations: failed(this.lists.approvedLocations) }));
  }

  getTopDestinations() {
    return this.lists.topDestinations;
  }

  getCountries() {
    return this.lists.countries;
  }

  getApprovedLocations() {
    return this.lists.approvedLocations;
  }

  /**
   * All handlers go through here. Entries that are not in `changes` remain the same objects, and
   * `changed` is called once the new lists are in place, so whoever reads then gets them.
   */
  private set(changes: Partial<Lists>) {
    this.lists = { ...this.lists, ...changes };
    this.changed();
  }
}

/** After a failure, the same action tries again. */
export const locationsActions = ({ dispatch }: Dispatcher) => ({
  fetchCountries: () => load(dispatch, 'FETCH_COUNTRIES', null, getCountries(), 'ERROR'),
  fetchApprovedLocations: () => load(dispatch, 'FETCH_APPROVED_LOCATIONS', null, getApprovedLocations(), 'ERROR'),
  // Success and failure are told apart by whether there is an answer at all: an empty array is
  // still an answer and is stored as LOADED.
  async fetchTopDestinations() {
    const destinations = await answerOrNothing(getTopLocations(), 'fetchTopDestinations');
    if (destinations) dispatch('FETCH_TOP_DESTINATIONS', destinations);
    else dispatch('FETCH_TOP_DESTINATIONS_ERROR');
  },
});
