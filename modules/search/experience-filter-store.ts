/*
 * Holds what is chosen on the page of one experience in a single object that is replaced on every
 * change. Dispatched actions reach the handlers bound in the constructor, which turn them into
 * partial changes for choose to merge and announce. The start values come from the device's memory
 * and the browser's address, so both have to be in place before the store is made or reset. Days
 * that are over are refused at the start and on later choices.
 */
import type { ExperienceHost } from 'core/records/host';
import { Store, type Dispatcher } from 'core/store/store-set';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { isPast, readDay } from './guests-and-dates';
import { getRememberedDate, toAdults, toChildren } from './remembered-search';

interface Choice {
  adults: number;
  children: number;
  date: DateString | null;
  time: TimeString | null;
  /** Of the host. */
  languages: string[];
  host: ExperienceHost | null;
}

interface Guests {
  nrOfAdults: number;
  nrOfChildren: number;
}

interface DateAndTime {
  date?: DateString | null;
  time?: TimeString | null;
}

declare module 'core/store/store-set' {
  interface ActionPayloads {
    'EXPERIENCE_FILTER:SET_GUESTS': Guests;
    'EXPERIENCE_FILTER:SET_DATE_TIME': DateAndTime;
    'EXPERIENCE_FILTER:SET_DATE': Pick<DateAndTime, 'date'>;
    'EXPERIENCE_FILTER:SET_TIME': Pick<Choice, 'time'>;
    'EXPERIENCE_FILTER:SET_SELECTED_HOST': Pick<Choice, 'host'>;
    'EXPERIENCE_FILTER:TOGGLE_LANGUAGE': Pick<Choice, 'languages'>;
    'EXPERIENCE_FILTER:RESET_STORE': void;
  }
}

/** What a guest chooses on the page of an experience, beginning with what the address or the last search says. */
export class ExperienceFilterStore extends Store {
  /**
   * The exclamation mark is needed because reset assigns the field on behalf of the constructor,
   * which TypeScript doesn't follow.
   */
  private choice!: Choice;

  constructor() {
    super();
    this.reset();
    this.bind('EXPERIENCE_FILTER:SET_GUESTS', ({ nrOfAdults, nrOfChildren }) =>
      this.choose({ adults: nrOfAdults, children: nrOfChildren }),
    );
    // What is missing or past is left out of the changes, since a key holding undefined would
    // overwrite the earlier choice. A past date with the time 09:00 changes the time alone.
    this.bind('EXPERIENCE_FILTER:SET_DATE_TIME', ({ date, time }) =>
      this.choose({ ...(date && !isPast(date) && { date }), ...(time && { time }) }),
    );
    // Here null, or no date at all, clears the chosen day: null doesn't count as past and goes
    // through.
    this.bind('EXPERIENCE_FILTER:SET_DATE', ({ date = null }) => {
      if (!isPast(date)) this.choose({ date });
    });
    this.bind('EXPERIENCE_FILTER:SET_TIME', ({ time }) => this.choose({ time }));
    this.bind('EXPERIENCE_FILTER:SET_SELECTED_HOST', ({ host }) => this.choose({ host }));
    // The list replaces the former one whole, whatever the action's name says. The copy keeps
    // later changes to the caller's array out of the store.
    this.bind('EXPERIENCE_FILTER:TOGGLE_LANGUAGE', ({ languages }) => this.choose({ languages: [...languages] }));
    // Called while the page of another experience is being drawn, which reads everything anew anyway.
    this.bind('EXPERIENCE_FILTER:RESET_STORE', this.reset);
  }

  getAdults() {
    return this.choice.adults;
  }

  getChildren() {
    return this.choice.children;
  }

  getDate() {
    return this.choice.date;
  }

  getTime() {
    return this.choice.time;
  }

  getLanguages() {
    return this.choice.languages;
  }

  getSelectedHost() {
    return this.choice.host;
  }

  getFilters(): Readonly<Choice> {
    return this.choice;
  }

  private reset() {
    const query = new URLSearchParams(window.location.search);
    // A remembered day goes before the one in the address even when it is over: with yesterday
    // remembered, ?date=2099-01-02 still ends as null.
    const date = getRememberedDate('date.from') || readDay(query.get('date'));
    // An empty parameter counts as a missing one: "?adults=" hands undefined to toAdults, which
    // then gives the remembered number.
    this.choice = {
      adults: toAdults(query.get('adults') || undefined),
      children: toChildren(query.get('children') || undefined),
      date: isPast(date) ? null : date,
      time: null,
      languages: [],
      host: null,
    };
  }

  private choose(changes: Partial<Choice>) {
    this.choice = { ...this.choice, ...changes };
    this.changed();
  }
}

export const experienceFilterActions = ({ dispatch }: Dispatcher) => ({
  setGuests: (guests: Guests) => dispatch('EXPERIENCE_FILTER:SET_GUESTS', guests),
  setDateTime: ({ date, time }: DateAndTime) => dispatch('EXPERIENCE_FILTER:SET_DATE_TIME', { date, time }),
  setDate: ({ date }: Pick<DateAndTime, 'date'>) => dispatch('EXPERIENCE_FILTER:SET_DATE', { date }),
  setTime: ({ time }: Pick<Choice, 'time'>) => dispatch('EXPERIENCE_FILTER:SET_TIME', { time }),
  setLanguages: ({ languages }: Pick<Choice, 'languages'>) => dispatch('EXPERIENCE_FILTER:TOGGLE_LANGUAGE', { languages }),
  setSelectedHost: ({ host }: Pick<Choice, 'host'>) => dispatch('EXPERIENCE_FILTER:SET_SELECTED_HOST', { host }),
  resetStore: () => dispatch('EXPERIENCE_FILTER:RESET_STORE'),
});
