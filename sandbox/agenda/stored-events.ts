/*
 * Keeps the time that hosts have blocked, in one map by event id for each world. The map starts
 * out with planned events whose days count from today in the host's time zone; `storeEvent` adds
 * to it, `eventsOfHost` reads what still stands, and `entryOf` gives an entry the form of an
 * agenda record. A removed event stays in the map with `event` set to null.
 */
import type { Context } from 'hono';
import type { AgendaEntry } from 'core/records/agenda';
import { PLANNED_EVENTS, type PlannedEvent } from '../data/agenda';
import { addDays, localTime } from '../market/clock';
import { idOf } from '../market/ids';
import { findHost, market } from '../market/market';
import { worldState } from '../world';
import { VEvent, timeOf } from './vevent';

export interface StoredEvent {
  readonly id: string;
  readonly hostId: string;
  /** Null once it is gone. */
  event: VEvent | null;
  /**
   * Null blocks the host's time for every experience.
   */
  experienceId: string | null;
  readonly created: string;
  /**
   * Also serves as the time of deletion once `event` is null, so it has to be set whenever `event`
   * is cleared.
   */
  modified: string | null;
}

/** A moment in UTC that doesn't say so. */
export const momentOf = (at = Date.now()) => new Date(at).toISOString().slice(0, 19);

function toEvent(hostId: string, plan: PlannedEvent): StoredEvent {
  const { summary, from = '00:00', to, recurrence, until, except } = plan;
  const today = localTime(findHost(hostId)?.place.timeZone ?? 'Europe/Rome').day;
  const day = addDays(today, plan.day);
  const lastDay = addDays(today, plan.lastDay ?? plan.day);
  const id = idOf(`event/${hostId}/${plan.day}/${summary}`);
  // Without times a plan covers whole days: day 2 with last day 4 runs from 00:00 on day 2 to
  // 23:59:59 on day 4.
  const event = VEvent.create({ id, begin: `${day}T${from}`, end: `${lastDay}T${to ?? '23:59:59'}`, summary, recurrence });
  // The series ends one second before this midnight, so with `until` 21 the last possible day is
  // day 20. This does nothing to a plan without a recurrence.
  if (until !== undefined) event.endBefore(`${addDays(today, until)}T00:00`);
  // Counts in weeks from the first day: day 3 with `except` 2 leaves out day 17. The time must be
  // that of the start, or no occurrence would match.
  if (except !== undefined) event.except(timeOf(`${addDays(day, 7 * except)}T${from}`));
  // A plan that names no experience finds no offer and so blocks everything.
  const offer = market().offers.find(({ experience }) => experience.title === plan.experience);
  const created = momentOf(Date.now() - 50 * 24 * 60 * 60 * 1000);
  return { id, hostId, event, experienceId: offer?.experience.id ?? null, created, modified: null };
}

/** What hosts have blocked, by id. */
export const storedEvents = worldState(() => {
  const events = Object.entries(PLANNED_EVENTS).flatMap(([hostId, plans]) => plans.map((plan) => toEvent(hostId, plan)));
  return new Map(events.map((event) => [event.id, event]));
});

/** Blocks a host's time, for one experience or for all of them. */
export function storeEvent(c: Context, hostId: string, event: VEvent, experienceId: string | null) {
  const stored: StoredEvent = { id: event.id, hostId, event, experienceId, created: momentOf(), modified: null };
  storedEvents(c).set(stored.id, stored);
  return stored;
}

/**
 * Removed events are left out here, which is why `blockedStarts` may read `event` without a check.
 */
export const eventsOfHost = (c: Context, hostId: string) =>
  [...storedEvents(c).values()].filter((event) => event.hostId === hostId && event.event);

export const entryOf = ({ event, experienceId, created, modified }: StoredEvent): AgendaEntry => ({
  ical: event?.ical ?? null,
  experienceId,
  created_at: created,
  last_modified_at: modified,
  deleted_at: event ? null : modified,
});
