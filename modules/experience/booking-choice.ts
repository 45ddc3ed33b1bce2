import type { StartingTimesByHost } from 'core/records/agenda';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import type { DateString } from 'core/time/days';
import { getOnlineHost } from './online-host';
import { sortTimes, type TimeString } from 'core/time/times';

/**
 * Whom a booking is made with: the host the guest came for, else one chosen among the hosts, else the one who leads. Online
 * there is no choice.
 */
export function getBookingHost(
  experience: Pick<Experience, 'hosts' | 'account' | 'is_originals' | 'experienceType'>,
  preferredHost?: ExperienceHost,
  selectedHost?: Pick<ExperienceHost, 'id'> | null,
) {
  const { hosts, account, experienceType } = experience;
  if (experienceType === 'online') return getOnlineHost(experience);
  return preferredHost ?? hosts.find(({ id }) => id === selectedHost?.id) ?? account;
}

/** The starting times of a day: those of one host, or of all of them while none is chosen. */
export function getAvailableTimes(times: StartingTimesByHost | null | undefined, hostId?: string): TimeString[] {
  if (!times) return [];
  return sortTimes([...new Set(hostId ? times[hostId] : Object.values(times).flat())]);
}

/** How many hosts are free at a time, or at any time of the day. */
export const countFreeHosts = (times: StartingTimesByHost, time?: TimeString | null) =>
  Object.values(times).filter((own) => (time ? own.includes(time) : own.length > 0)).length;

interface Choice {
  date: DateString;
  time: TimeString;
  adults: number;
  children: number;
}

/** What is booked, under the names that the checkout's address has for it. */
export function getBookingDetails(
  { id, is_family_friendly }: Pick<Experience, 'id' | 'is_family_friendly'>,
  hostId: string,
  { date, time, adults, children }: Choice,
) {
  return {
    experienceId: id,
    hostId,
    date,
    time,
    nrOfAdults: adults,
    nrOfChildren: children,
    /** Children join family-friendly experiences free and don't count. */
    nrOfPeople: is_family_friendly ? adults : adults + children,
  };
}
export type BookingDetails = ReturnType<typeof getBookingDetails>;
