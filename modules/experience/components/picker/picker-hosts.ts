import type { AvailabilityByHost } from 'core/records/agenda';
import type { ExperienceHost } from 'core/records/host';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import type { SortedHost } from 'modules/experience/sort-hosts';

/** One of several hosts, and how the chosen day and time suit them. */
export interface PickerHost extends SortedHost<ExperienceHost> {
  /** On which they can be booked, earliest first. */
  days: readonly DateString[];
  /** At which they can start on the chosen day. */
  times: readonly TimeString[];
  /** At the chosen time of the chosen day. */
  isFree: boolean;
  /** Has no time then, as far as that is known. */
  isAway: boolean;
}

interface Availability {
  days?: AvailabilityByHost['availability'] | null;
  /** Of the chosen day. */
  times: Record<string, readonly TimeString[]>;
  /** They have come. */
  areTimesKnown: boolean;
  time: TimeString | null;
}

export const withAvailability =
  ({ days, times, areTimesKnown, time }: Availability) =>
  (host: SortedHost<ExperienceHost>): PickerHost => {
    const own = times[host.id] ?? [];
    const isFree = time !== null && own.includes(time);
    const isAway = areTimesKnown && !isFree && (time !== null || !own.length);
    return { ...host, days: days?.[host.id] ?? [], times: own, isFree, isAway };
  };
