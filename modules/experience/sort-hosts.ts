import type { AvailabilityByHost, StartingTimesByHost } from 'core/records/agenda';
import type { ExperienceHost } from 'core/records/host';
import { daySeed, seededRandom } from 'core/text/seeded-random';
import { toDateString, type DateString } from 'core/time/days';
import { compareTimes, type TimeString } from 'core/time/times';

type Sortable = Pick<ExperienceHost, 'id'> & Partial<Pick<ExperienceHost, 'languages'>>;

export interface HostOrder<Host extends Sortable = ExperienceHost> {
  /** Each experience has an order of its own. */
  experienceId?: string;
  hosts?: readonly Host[];
  /** What the guest chose. */
  date?: DateString | null;
  time?: TimeString | null;
  availableTimes?: Record<DateString, { data?: StartingTimesByHost | null }>;
  availableDates?: AvailabilityByHost['availability'];
  /** Hosts who speak it go before the others. */
  language?: string | null;
  /** The id of the host who goes before everybody. */
  highlightedHost?: string | null;
  /** By the earliest opportunity instead of by the daily shuffle. */
  sortByAvailability?: boolean;
}

export type SortedHost<Host extends Sortable = ExperienceHost> = Host & {
  /** On the chosen day, else today. */
  firstAvailableTime?: TimeString;
  /** The day nearest to the chosen one, else to now. */
  firstAvailableDate: DateString | null;
  /** The lot drawn for today. */
  sortValue: number;
};

const midnightOf = (day: DateString) => new Date(`${day}T00:00`);

function nearestDay(days: readonly DateString[] = [], moment: Date) {
  const distance = (day: DateString) => Math.abs(midnightOf(day).getTime() - moment.getTime());
  return days.reduce<DateString | null>((best, day) => (best && distance(best) <= distance(day) ? best : day), null);
}

const byShuffle = (a: SortedHost<Sortable>, b: SortedHost<Sortable>) => a.sortValue - b.sortValue;

function byAvailability(a: SortedHost<Sortable>, b: SortedHost<Sortable>) {
  if (a.firstAvailableTime && b.firstAvailableTime) return compareTimes(a.firstAvailableTime, b.firstAvailableTime);
  const [first, second] = [a, b].map(({ firstAvailableDate }) => firstAvailableDate ?? '') as [string, string];
  return Number(first > second) - Number(first < second);
}

const known = new WeakMap<object, readonly SortedHost<Sortable>[]>();

/**
 * The hosts in the order in which everybody sees them today: shuffled once a day, those who are free at the chosen time
 * first, then those who speak the guest's language. The same question object gets the same list.
 */
export function sortHosts<Host extends Sortable>(question: HostOrder<Host>): readonly SortedHost<Host>[] {
  const before = known.get(question);
  if (before) return before as readonly SortedHost<Host>[];
  const { experienceId = '', hosts = [], date, time, availableTimes, availableDates } = question;
  const { language, highlightedHost, sortByAvailability } = question;

  const draw = seededRandom(`${daySeed()} ${experienceId}`);
  const moment = date ? midnightOf(date) : new Date();
  const timesOfDay = availableTimes?.[date ?? toDateString(new Date())]?.data;
  const chosenTimes = (date && availableTimes?.[date]?.data) || {};
  const asksForTime = !!(date || time) && !!availableTimes;

  const isFree = ({ id }: Host) => {
    const times = chosenTimes[id] ?? [];
    return time ? times.includes(time) : times.length > 0;
  };
  const speaks = ({ languages = [] }: Host) => languages.some(({ language_code }) => language_code === language);
  const rankOf = (host: Host) => {
    if (host.id === highlightedHost) return 0;
    if (asksForTime && !isFree(host)) return 3;
    return language && !speaks(host) ? 2 : 1;
  };

  const otherwise = sortByAvailability ? byAvailability : byShuffle;
  const sorted = hosts
    .map((host): SortedHost<Host> => ({
      ...host,
      firstAvailableTime: timesOfDay?.[host.id]?.[0],
      firstAvailableDate: nearestDay(availableDates?.[host.id], moment),
      sortValue: Math.floor(draw() * Number.MAX_SAFE_INTEGER),
    }))
    .sort((a, b) => {
      const rank = rankOf(a);
      return rank - rankOf(b) || (asksForTime && rank < 3 ? byShuffle : otherwise)(a, b);
    });
  known.set(question, sorted);
  return sorted;
}
