import { endOfDay, endOfMonth, startOfDay, startOfMonth } from 'date-fns';
import ICAL from 'ical.js';
import type { AgendaEntry } from 'core/records/agenda';
import { Event } from './event';
import type { EventInstance } from './event-instance';
import { MonthViewModel } from './month-view-model';

/** Reading an event takes a while, and most of them stay as they are from one calendar to the next. */
const known = new WeakMap<AgendaEntry, Event>();
function read(entry: AgendaEntry) {
  const event = known.get(entry) ?? Event.fromEntry(entry);
  known.set(entry, event);
  return event;
}

/** Whether an event, if it can be read, has an occurrence within a range. */
export function isWithin(entry: AgendaEntry, from: Date, to: Date) {
  try {
    return read(entry).instancesList(from, to).length > 0;
  } catch {
    return false;
  }
}

/** The occurrences of one day, in their order. */
export interface DayViewModel {
  events: readonly EventInstance[];
}

const HEAD = ['BEGIN:VCALENDAR', 'CALSCALE:GREGORIAN', 'PRODID:-//Example Inc.//Example Calendar//EN', 'VERSION:2.0'];

/** The agenda of one account at one moment. A change of the agenda makes a new one. */
export class Calendar {
  /** Tells a new calendar from the one that is already on screen. */
  readonly id = crypto.randomUUID();

  private constructor(
    readonly accountId: string,
    readonly events: readonly Event[],
  ) {}

  /** One event that can't be read doesn't take the others with it. */
  static fromIcalStrings(accountId: string, entries: readonly AgendaEntry[]) {
    const events = entries.flatMap((entry) => {
      try {
        return [read(entry)];
      } catch (failure) {
        console.error('Calendar.fromIcalStrings', failure);
        return [];
      }
    });
    return new Calendar(accountId, events);
  }

  /** The whole agenda as the text that other calendars read, and as what a reader makes of it. */
  get icalString() {
    return [...HEAD, ...this.events.map(({ ical }) => ical), 'END:VCALENDAR'].join('\n');
  }
  get ical() {
    return ICAL.Component.fromString(this.icalString);
  }

  /** By their start; of those that start together, the one that was written down last comes first. */
  occurrences(from: Date, to: Date): EventInstance[] {
    return this.events
      .toReversed()
      .flatMap((event) => event.instancesList(from, to))
      .sort((one, other) => one.compare(other));
  }

  onDate(day: Date) {
    return this.occurrences(startOfDay(day), endOfDay(day));
  }

  getDayView(day: Date): DayViewModel {
    return { events: this.onDate(day) };
  }

  getMonthView(day: Date) {
    return new MonthViewModel(startOfMonth(day), this.occurrences(startOfMonth(day), endOfMonth(day)));
  }
}
