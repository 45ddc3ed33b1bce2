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

/** What the guest has chosen so far, maybe for another experience, another day or a larger group. */
interface Chosen {
  date: DateString | null;
  time: TimeString | null;
  adults: number;
  children: number;
}

/** What there is to choose from. */
export interface Offer {
  /** The largest group. */
  maxPeople: number;
  today: DateString;
  /** The days that can be booked, earliest first. */
  days?: readonly DateString[];
  /** Those to propose first: of the host for whom the guest came. */
  ownDays?: readonly DateString[];
  /** Each host's times on a day, once they have come. */
  timesOn: (day: DateString) => StartingTimesByHost | null | undefined;
  /** Whose times count; those of all hosts while there is a choice. */
  hostId?: string;
  /** What is proposed in place of a choice: nothing, what is missing, or also what can't be had as it was chosen. */
  proposes?: 'nothing' | 'what is missing' | 'what can be had';
}

/** The next of some days after the one that was wished for, or else the first. */
const findNext = (days: readonly DateString[] = [], wished: DateString | null) =>
  days.find((day) => day >= (wished ?? '')) ?? days[0] ?? null;

/**
 * The day, the time and the group that hold. The store has only what the guest chose; whatever else a page begins with, or
 * puts in its place, is worked out here and kept nowhere.
 */
export function completeChoice(chosen: Chosen, offer: Offer) {
  const { maxPeople, today, days, ownDays, timesOn, hostId, proposes = 'nothing' } = offer;
  const canBeHad = <One>(one: One, all?: readonly One[] | null) => proposes !== 'what can be had' || !all || all.includes(one);

  let date = chosen.date && chosen.date >= today ? chosen.date : null;
  if (proposes !== 'nothing' && (!date || !canBeHad(date, days))) date = findNext(ownDays, date) ?? findNext(days, date);

  const times = date ? timesOn(date) : undefined;
  const offered = getAvailableTimes(times, hostId);
  let { time } = chosen;
  if (proposes !== 'nothing' && times && (!time || !canBeHad(time, offered))) time = offered[0] ?? null;

  const isTooLarge = chosen.adults + chosen.children > maxPeople;
  const group = isTooLarge
    ? { adults: Math.min(maxPeople, 4), children: 0 }
    : { adults: chosen.adults, children: chosen.children };
  return { date, time, ...group, isTooLarge };
}

/** How many hosts are free at a time, or at any time of the day. */
export const countFreeHosts = (times: StartingTimesByHost, time?: TimeString | null) =>
  Object.values(times).filter((own) => (time ? own.includes(time) : own.length > 0)).length;

/** What is booked, under the names that the checkout's address has for it. */
export function getBookingDetails(
  { id, is_family_friendly }: Pick<Experience, 'id' | 'is_family_friendly'>,
  hostId: string,
  { date, time, adults, children }: { date: DateString; time: TimeString; adults: number; children: number },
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
