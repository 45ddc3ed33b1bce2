/*
 * Holds the current search and its mode, and keeps guests and dates on the device as well.
 * Dispatched actions reach the private handlers, which first remember what should last and then
 * replace the filters object and announce the change. Reading goes through getFilters, which makes
 * the filters at the first call and removes days that have passed since the last one. Handlers
 * therefore build on what getFilters returns and not on the field itself.
 */
import { addDays } from 'date-fns';
import { watchReturns } from 'core/browser/watch-returns';
import { Translator } from 'core/i18n/translator';
import { Store, type Dispatcher } from 'core/store/store-set';
import { toDateString, type DateString } from 'core/time/days';
import { AVAILABILITY_FILTER, filled } from './catalogue/guest-filters';
import { normalizeDateRange, recallGuestsAndDates, withoutPastDays } from './guests-and-dates';
import { GUESTS_AND_DATES, GUESTS_OR_DATES, getRememberedDate, remember, toAdults, toChildren } from './remembered-search';
import {
  Availability,
  SearchMode,
  emptied,
  findFilter,
  putFilter,
  type FilterUid,
  type SearchFilter,
  type SearchFilters,
} from './search-filters';

const AVAILABILITY = 'other.availability.items[]';

interface Guests {
  nrOfAdults: number;
  nrOfChildren: number;
}

interface Place {
  country: string | null;
  city: string | null;
}

interface Dates {
  selectedFrom?: DateString | null;
  selectedTo?: DateString | null;
}

declare module 'core/store/store-set' {
  interface ActionPayloads {
    'FILTER:SET_GUESTS': Guests;
    'FILTER:SET_LOCATION': Place;
    'FILTER:FLUSH_FILTERS': void;
    'FILTER:SET_DATES': Dates;
    'FILTER:SET_AVAILABILITY_FILTER': { availability: Availability };
    'FILTER:RESET_DATES': void;
    'FILTERS:SET_FILTERS': { filters: SearchFilters };
    'FILTERS:SET_LANG': string;
    'FILTERS:SET_SEARCH_MODE': SearchMode;
  }
}

/**
 * A value equal to the filter's default doesn't count as chosen. Both are compared as text, since
 * a value may be a number while the default is a string.
 */
const isChosen = (filter?: SearchFilter) => !!filter?.value && String(filter.value) !== filter.defaultValue;

/** What the guest is looking for. Guests and dates outlive the run of the program. */
export class FiltersStore extends Store {
  /** Made when first asked for, once there are texts to name them with. */
  private filters?: SearchFilters;
  private searchMode: SearchMode = SearchMode.ALL;

  constructor() {
    super();
    // The cleaned range is written back at once: a stay remembered from yesterday to tomorrow is
    // stored as starting today, and one that is over is cleared.
    const { dateFrom, dateTo } = normalizeDateRange(getRememberedDate('date.from'), getRememberedDate('date.to'));
    remember('date.from', dateFrom);
    remember('date.to', dateTo);

    this.bind('FILTER:SET_GUESTS', this.setGuests);
    this.bind('FILTER:SET_LOCATION', this.setLocation);
    this.bind('FILTER:FLUSH_FILTERS', this.flushFilters);
    this.bind('FILTER:SET_DATES', this.setDates);
    this.bind('FILTER:SET_AVAILABILITY_FILTER', this.setAvailabilityFilter);
    this.bind('FILTER:RESET_DATES', this.resetDates);
    this.bind('FILTERS:SET_FILTERS', this.setFilters);
    this.bind('FILTERS:SET_LANG', this.setLang);
    this.bind('FILTERS:SET_SEARCH_MODE', this.setSearchMode);
    this.bind('ACCOUNT_LEFT', () => {
      for (const uid of GUESTS_AND_DATES) remember(uid, null);
      // If no filters were made yet there is nothing to empty: the first getFilters will read the
      // memory that has just been cleared.
      if (this.filters) this.change({ activeFilters: [] });
    });
    // Who comes back after days sees none that are over.
    watchReturns(() => this.changed());
  }

  /**
   * The result may differ from the last call without any action in between, because the day may
   * have changed.
   */
  getFilters(): SearchFilters {
    this.filters ??= {
      lang: Translator.getLanguageCode(),
      country: null,
      city: null,
      activeFilters: recallGuestsAndDates(),
    };
    // The result is stored, so a removed day stays removed. While no day has passed,
    // withoutPastDays returns the same object and its identity is kept.
    return (this.filters = withoutPastDays(this.filters));
  }

  /**
   * Without an adults filter toAdults gets undefined, the same call with which
   * recallGuestsAndDates obtains the remembered number.
   */
  getAdults() {
    return toAdults(this.find('adults')?.value);
  }

  getChildren() {
    return toChildren(this.find('children')?.value);
  }

  getSearchMode() {
    return this.searchMode;
  }

  private find(uid: FilterUid) {
    return findFilter(this.getFilters().activeFilters, uid);
  }

  /**
   * Makes a new object instead of altering the old one, so a search handed out earlier stays as it
   * was. Fields that aren't named in the changes are kept.
   */
  private change(changes: Partial<SearchFilters>) {
    this.filters = { ...this.getFilters(), ...changes };
    this.changed();
  }

  private put(...filters: SearchFilter[]) {
    const { lang, activeFilters } = this.getFilters();
    // The language may be missing, as flushFilters leaves it out, and is filled in again here. The
    // filters are put in one after the other, with a single announcement at the end.
    this.change({ lang: lang || Translator.getLanguageCode(), activeFilters: filters.reduce(putFilter, activeFilters) });
  }

  private setGuests({ nrOfAdults, nrOfChildren }: Guests) {
    remember('adults', nrOfAdults);
    remember('children', nrOfChildren);
    this.put(filled('adults', nrOfAdults), filled('children', nrOfChildren));
  }

  private setLocation({ country, city }: Place) {
    this.change({ country, city });
  }

  /**
   * Leaves place and guests and drops the rest, including language and page. The remembered dates
   * are not touched.
   */
  private flushFilters() {
    const { country, city } = this.getFilters();
    // A guest filter that isn't there becomes an empty list, which flat removes.
    const guests = [this.find('adults') ?? [], this.find('children') ?? []].flat();
    // Assigned directly, because change would merge the old language and page back in.
    this.filters = { country, city, activeFilters: guests };
    this.changed();
  }

  private setDates({ selectedFrom, selectedTo }: Dates) {
    remember('date.from', selectedFrom);
    remember('date.to', selectedTo);
    // Chosen days replace an availability such as "tomorrow". It is emptied only where the search
    // has one, so that no empty filter is added.
    const availability = this.find(AVAILABILITY) ? [emptied(AVAILABILITY_FILTER)] : [];
    this.put(...availability, filled('date.from', selectedFrom), filled('date.to', selectedTo));
  }

  /** For this search only: the remembered dates stay. */
  private setAvailabilityFilter({ availability }: { availability: Availability }) {
    // For TOMORROW the search starts one day ahead, for the other availabilities today.
    const start = addDays(new Date(), availability === Availability.TOMORROW ? 1 : 0);
    // The matching option is cloned below, so that the search doesn't share objects with the
    // catalogue's AVAILABILITY_FILTER.
    const subOptions = AVAILABILITY_FILTER.subOptions.filter(({ value }) => value === availability);
    this.put(filled('date.from', toDateString(start)), filled('date.to', null), {
      ...AVAILABILITY_FILTER,
      subOptions: structuredClone(subOptions),
    });
  }

  private resetDates() {
    remember('date.from', null);
    remember('date.to', null);
    this.put(filled('date.from', null), filled('date.to', null), emptied(AVAILABILITY_FILTER));
  }

  /** Guests or dates of which nothing was chosen stay remembered. */
  private setFilters({ filters }: { filters: SearchFilters }) {
    const find = (uid: FilterUid) => findFilter(filters.activeFilters, uid);
    for (const pair of GUESTS_OR_DATES) {
      // Guests and dates are remembered as pairs: if one of the two is chosen, both are written.
      // An address with a start date alone thus clears the remembered end, which would otherwise
      // belong to another stay.
      if (pair.some((uid) => isChosen(find(uid)))) for (const uid of pair) remember(uid, find(uid)?.value);
    }
    // The new search replaces the old one whole, with nothing merged from it.
    this.filters = filters;
    this.changed();
  }

  /**
   * The comparison avoids an announcement when the language is the same.
   */
  private setLang(lang: string) {
    if (lang !== this.getFilters().lang) this.change({ lang });
  }

  private setSearchMode(mode: SearchMode) {
    this.searchMode = mode;
    this.changed();
  }
}

/**
 * Turns calls into dispatched actions, passing on just the named fields where a payload is taken
 * apart. None of these functions touches the store directly.
 */
export const filtersActions = ({ dispatch }: Dispatcher) => ({
  setGuests: (guests: Guests) => dispatch('FILTER:SET_GUESTS', guests),
  setLocation: ({ city, country }: Place) => dispatch('FILTER:SET_LOCATION', { city, country }),
  setSearchMode: (mode: SearchMode) => dispatch('FILTERS:SET_SEARCH_MODE', mode),
  setFilters: (filters: SearchFilters) => dispatch('FILTERS:SET_FILTERS', { filters }),
  flushFilters: () => dispatch('FILTER:FLUSH_FILTERS'),
  setDates: ({ selectedFrom, selectedTo }: Dates) => dispatch('FILTER:SET_DATES', { selectedFrom, selectedTo }),
  setAvailabilityFilter: ({ availability }: { availability: Availability }) =>
    dispatch('FILTER:SET_AVAILABILITY_FILTER', { availability }),
  resetDates: () => dispatch('FILTER:RESET_DATES'),
  setFilterLang: (code: string) => dispatch('FILTERS:SET_LANG', code),
});
