/*
 * Keeps the state behind an experience's page and announces each change to it. A request action
 * marks its entry as loading and notes what was asked for; answers about the experience, its times
 * and its days are stored only while they still fit what is held, so a slow answer cannot replace
 * newer data. The record's success also fills the available days, which later answers from the
 * agendas may renew. Suggestions stand apart, in a map by experience id, and are stored without
 * that check.
 */
import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import type { AvailabilityByHost, StartingTimesByHost } from 'core/records/agenda';
import type { Experience, MovedExperience } from 'core/records/experience';
import type { LoadEntry } from 'core/store/load-entry';
import { Store, type ActionPayloads } from 'core/store/store-set';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';

const { INITIAL, LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;

/** The id or short id that was asked for, and the language: an answer to an earlier question is dropped. */
export interface ExperienceQuestion {
  id: string;
  lang: string;
}
interface OfExperience {
  experienceId: string;
}
interface OfDay extends OfExperience {
  date: DateString;
}

/**
 * Merges these actions into the interface that the store set declares, so that each handler bound
 * below gets the payload type belonging to its action name.
 */
declare module 'core/store/store-set' {
  interface ActionPayloads {
    FETCH_EXPERIENCE: OfExperience & { lang: string };
    FETCH_EXPERIENCE_SUCCESS: ExperienceQuestion & { experience: Experience };
    FETCH_EXPERIENCE_REDIRECT: ExperienceQuestion & MovedExperience;
    FETCH_EXPERIENCE_NOT_FOUND: ExperienceQuestion;
    FETCH_EXPERIENCE_FAILED: ExperienceQuestion;
    /** The days as the agendas have them by now; those of the experience's own record may be older. */
    FETCH_AVAILABLE_DATES_SUCCESS: OfExperience & { availableDates: DateString[] };
    FETCH_AVAILABLE_TIMES: OfDay;
    FETCH_AVAILABLE_TIMES_SUCCESS: OfDay & { availableTimes: StartingTimesByHost };
    FETCH_AVAILABLE_TIMES_FAILED: OfDay;
    /** Others may have booked meanwhile: who shows times asks for them anew. */
    FORGET_AVAILABLE_TIMES: void;
    FETCH_AVAILABLE_DATES_PER_HOST: OfExperience;
    FETCH_AVAILABLE_DATES_PER_HOST_SUCCESS: OfExperience & { availableDates: AvailabilityByHost };
    FETCH_AVAILABLE_DATES_PER_HOST_FAILED: OfExperience;
    FETCH_SUGGESTIONS: OfExperience;
    FETCH_SUGGESTIONS_SUCCESS: OfExperience & { response: Experience[] };
    FETCH_SUGGESTIONS_FAIL: OfExperience;
  }
}

/** What can come of asking for an experience. */
type Outcome = `FETCH_EXPERIENCE_${'SUCCESS' | 'REDIRECT' | 'NOT_FOUND' | 'FAILED'}`;

/**
 * The id tells whose data this is, and answers are compared with it. It is null until the first
 * data or request for an experience.
 */
type Available<Data> = LoadEntry<Data | null> & { experienceId: string | null };

interface State {
  /** What its page shows. */
  experience: LoadEntry<Experience | null> & { id: string | null; lang?: string };
  /** The path of the experience that stands in place of the asked one. */
  redirectUrl: string | null;
  /**
   * Holds the days of one experience at a time, so an entry needs only its date as key.
   */
  availableTimes: {
    experienceId: string | null;
    /** Each host's starting times, on the days that were asked for. */
    days: Record<DateString, LoadEntry<StartingTimesByHost | null>>;
  };
  availableDates: Available<DateString[]>;
  availableDatesPerHost: Available<AvailabilityByHost['availability']>;
}

const NO_EXPERIENCE = { id: null, status: INITIAL, data: null };
/**
 * Starts as loading rather than initial: before anything is asked, a reader sees days that are
 * still to come, not an empty agenda.
 */
const NO_DATES = { experienceId: null, status: LOADING, data: null };

/** "9:00" becomes "09:00". */
const withLeadingZero = (time: string): TimeString => time.padStart(5, '0');
/**
 * Times are handled as strings, and as a string "9:00" sorts after "10:00" and differs from
 * "09:00". Five-character times such as "10:00" pass unchanged.
 */
const withLeadingZeros = (times: StartingTimesByHost): StartingTimesByHost =>
  Object.fromEntries(Object.entries(times).map(([host, starts]) => [host, starts.map(withLeadingZero)]));

/** The experience on its page, with the days and times at which it can be booked; and what else a guest may like. */
export class ExperienceStore extends Store {
  private state: State = {
    experience: NO_EXPERIENCE,
    redirectUrl: null,
    availableTimes: { experienceId: null, days: {} },
    availableDates: NO_DATES,
    availableDatesPerHost: NO_DATES,
  };
  /**
   * Stays outside the state because no getter shows it. It is null until the first
   * FETCH_EXPERIENCE.
   */
  private question: ExperienceQuestion | null = null;
  /**
   * Changed in place, unlike the state, so whoever writes to it has to call changed() as well.
   */
  private readonly suggestions = new Map<string, LoadEntry<Experience[]>>();

  constructor() {
    super();
    this.bindExperience();
    this.bindTimes();
    this.bindDates();
    const suggest = (experienceId: string, entry: LoadEntry<Experience[]>) => {
      this.suggestions.set(experienceId, entry);
      this.changed();
    };
    this.bind('FETCH_SUGGESTIONS', ({ experienceId }) => suggest(experienceId, { status: LOADING, data: [] }));
    this.bind('FETCH_SUGGESTIONS_SUCCESS', ({ experienceId, response }) =>
      suggest(experienceId, { status: LOADED, data: response }),
    );
    this.bind('FETCH_SUGGESTIONS_FAIL', ({ experienceId }) => suggest(experienceId, { status: FAILED, data: [] }));
  }

  getExperience = () => this.state.experience;
  getExperienceLang = () => this.state.experience.lang;
  getExperienceData = () => this.state.experience.data;
  getExperienceStatus = () => this.state.experience.status;
  getExperienceIsLoading = () => isPending(this.state.experience.status);
  getRedirectUrl = () => this.state.redirectUrl;
  getAvailableTimes = () => this.state.availableTimes;
  getAvailableDates = () => this.state.availableDates;
  getAvailableDatesPerHost = () => this.state.availableDatesPerHost;
  /**
   * Gives undefined for an experience whose suggestions were never asked for, which differs from
   * an empty list that is loading, loaded or failed.
   */
  getSuggestions = (experienceId: string) => this.suggestions.get(experienceId);

  /**
   * Merges one level deep: a key that is passed replaces its whole entry, so handlers must hand
   * over complete entries. The others keep their identity.
   */
  private set(changes: Partial<State>) {
    this.state = { ...this.state, ...changes };
    this.changed();
  }

  private bindExperience() {
    /** Binds what can come of the question that was asked last. */
    const bindOutcome = <Type extends Outcome>(type: Type, stateAfter: (outcome: ActionPayloads[Type]) => Partial<State>) =>
      this.bind(type, (outcome) => {
        // Without a question the outcome is compared with itself and so accepted. After asking for
        // "b" in "en", an answer for "a" is dropped, and so is one for "b" in "nl".
        const asked = this.question ?? outcome;
        if (asked.id === outcome.id && asked.lang === outcome.lang) this.set(stateAfter(outcome));
      });

    // Empties the record and the redirect at once, so nothing of the previous experience shows
    // under the new id. The available days stay until the record comes; their own experienceId
    // tells whose they are.
    this.bind('FETCH_EXPERIENCE', ({ experienceId: id, lang }) => {
      this.question = { id, lang };
      this.set({ experience: { id, lang, status: LOADING, data: null }, redirectUrl: null });
    });
    // Two ids are at play: the entry keeps the id that was asked for, which may be a short one,
    // while the days go under the record's own id. Later answers about days must carry the latter.
    bindOutcome('FETCH_EXPERIENCE_SUCCESS', ({ id, lang, experience }) => ({
      experience: { id, lang, status: LOADED, data: experience },
      availableDates: { experienceId: experience.id, status: LOADED, data: experience.availabledates },
    }));
    // The status falls back to INITIAL and the language is dropped, so a reader has to look at the
    // redirect path before the status.
    bindOutcome('FETCH_EXPERIENCE_REDIRECT', ({ id, redirectUrl }) => ({
      experience: { ...NO_EXPERIENCE, id },
      redirectUrl,
    }));
    bindOutcome('FETCH_EXPERIENCE_NOT_FOUND', ({ id }) => ({ experience: { id, status: NOT_FOUND, data: null } }));
    bindOutcome('FETCH_EXPERIENCE_FAILED', ({ id, lang }) => ({ experience: { id, lang, status: FAILED, data: null } }));
  }

  /** The days of one experience are kept side by side; those of another one take their place. */
  private bindTimes() {
    type Day = LoadEntry<StartingTimesByHost | null>;
    // With 4 July of "x" held, a request for 5 July of "x" leaves both days; one for 5 July of "y"
    // leaves that day alone.
    const setDay = ({ experienceId, date }: OfDay, entry: Day) => {
      const days = this.showsTimesOf(experienceId) ? this.state.availableTimes.days : {};
      this.set({ availableTimes: { experienceId, days: { ...days, [date]: entry } } });
    };
    // Only a request may switch to another experience. The two answers below check first, since
    // setDay would otherwise throw away the days now held in favour of a late answer.
    this.bind('FETCH_AVAILABLE_TIMES', (day) => setDay(day, { status: LOADING, data: null }));
    this.bind('FETCH_AVAILABLE_TIMES_SUCCESS', (answer) => {
      if (!this.showsTimesOf(answer.experienceId)) return;
      setDay(answer, { status: LOADED, data: withLeadingZeros(answer.availableTimes) });
    });
    this.bind('FETCH_AVAILABLE_TIMES_FAILED', (day) => {
      if (this.showsTimesOf(day.experienceId)) setDay(day, { status: FAILED, data: null });
    });
    // Clearing the id matters as much as clearing the days: an answer still under way then matches
    // no experience and is dropped, unless a new request names its experience again.
    this.bind('FORGET_AVAILABLE_TIMES', () => this.set({ availableTimes: { experienceId: null, days: {} } }));
  }

  private showsTimesOf(experienceId: string) {
    return this.state.availableTimes.experienceId === experienceId;
  }

  private bindDates() {
    // Takes effect only once the days held belong to this experience, which the record's success
    // brings about. An answer that comes before the record is ignored.
    this.bind('FETCH_AVAILABLE_DATES_SUCCESS', ({ experienceId, availableDates: data }) => {
      if (this.state.availableDates.experienceId === experienceId) {
        this.set({ availableDates: { experienceId, status: LOADED, data } });
      }
    });
    // Asking again for the same experience keeps the days it had, so LOADING can come with data.
    // For another experience the data starts at null.
    this.bind('FETCH_AVAILABLE_DATES_PER_HOST', ({ experienceId }) => {
      const held = this.state.availableDatesPerHost;
      const data = held.experienceId === experienceId ? held.data : null;
      this.set({ availableDatesPerHost: { experienceId, status: LOADING, data } });
    });
    this.bind('FETCH_AVAILABLE_DATES_PER_HOST_SUCCESS', ({ experienceId, availableDates }) => {
      if (this.state.availableDatesPerHost.experienceId !== experienceId) return;
      this.set({ availableDatesPerHost: { experienceId, status: LOADED, data: availableDates.availability } });
    });
    this.bind('FETCH_AVAILABLE_DATES_PER_HOST_FAILED', ({ experienceId }) => {
      if (this.state.availableDatesPerHost.experienceId !== experienceId) return;
      // Keeps the days that were held, so a failed renewal changes only the status.
      this.set({ availableDatesPerHost: { ...this.state.availableDatesPerHost, status: FAILED } });
    });
  }
}
