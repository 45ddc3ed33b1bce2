import ICAL from 'ical.js';
import type { AgendaEntry, EventRecurrence } from 'core/records/agenda';
import { EventInstance } from './event-instance';
import { toIcalTime, toWallClock } from './wall-clock';

const RECURRENCES: readonly string[] = ['DAILY', 'WEEKLY', 'MONTHLY', 'YEARLY'] satisfies EventRecurrence[];

interface NewEvent {
  title: string;
  begin: Date;
  end: Date;
  recurrence?: EventRecurrence;
  id?: string;
  experienceId?: string | null;
}

/** One event of the agenda, with all its occurrences. Its values are read from the VEVENT. */
export class Event {
  private readonly view: ICAL.Event;

  constructor(private readonly component: ICAL.Component) {
    this.view = new ICAL.Event(component);
  }

  /** The event of one VEVENT, with what the backend keeps beside it. */
  static fromEntry({ ical, experienceId, ...moments }: AgendaEntry) {
    const component = ICAL.Component.fromString(ical!);
    for (const name of ['created_at', 'last_modified_at', 'deleted_at'] as const)
      if (moments[name]) component.addPropertyWithValue(`x-${name}`, moments[name]);
    if (experienceId) component.addPropertyWithValue('x-experienceid', experienceId);
    return new Event(component);
  }

  static create({ title, begin, end, recurrence = '', id = crypto.randomUUID(), experienceId }: NewEvent) {
    const component = new ICAL.Component('vevent');
    component.addPropertyWithValue('uid', id);
    if (experienceId) component.addPropertyWithValue('x-experienceid', experienceId);
    component.addPropertyWithValue('dtstamp', toIcalTime(new Date()));
    component.addPropertyWithValue('dtstart', toIcalTime(begin));
    component.addPropertyWithValue('dtend', toIcalTime(end));
    component.addPropertyWithValue('summary', title);
    if (RECURRENCES.includes(recurrence)) component.addPropertyWithValue('rrule', ICAL.Recur.fromData({ freq: recurrence }));
    return new Event(component);
  }

  /** The first value of a property that only we know. */
  private own(name: string) {
    const value = this.component.getFirstPropertyValue(`x-${name}`);
    const text = value === null || value === undefined ? '' : String(value);
    return text === '' || text === 'null' || text === 'undefined' ? undefined : text;
  }

  get id() {
    return this.view.uid;
  }
  get summary() {
    return this.view.summary ?? '';
  }
  get location() {
    return this.view.location || undefined;
  }
  get start() {
    return toWallClock(this.view.startDate);
  }
  get end() {
    return toWallClock(this.view.endDate);
  }
  /** Seconds by the clock on the wall. */
  get duration() {
    return this.view.endDate.subtractDate(this.view.startDate).toSeconds();
  }
  get bookingId() {
    return this.own('tripid');
  }
  get isBooking() {
    return this.bookingId !== undefined;
  }
  get persons() {
    const persons = parseInt(this.own('trippersons') ?? '', 10);
    return Number.isNaN(persons) ? undefined : persons;
  }
  get guestName() {
    return this.own('tripguest');
  }
  get experienceId() {
    return this.own('experienceid');
  }
  get created_at() {
    return this.own('created_at');
  }
  get last_modified_at() {
    return this.own('last_modified_at');
  }
  get deleted_at() {
    return this.own('deleted_at');
  }
  get recurrence(): EventRecurrence {
    const rule = this.component.getFirstPropertyValue('rrule') as ICAL.Recur | null;
    return (this.isRecurring() ? (rule?.freq ?? '') : '') as EventRecurrence;
  }
  get ical() {
    return this.component.toString();
  }

  isRecurring() {
    return this.view.isRecurring();
  }

  /**
   * The occurrences within a range, both ends included: those of a series by their start, as no series spans midnight, and
   * an event that happens once by what it shares with the range. Events that make no sense have none.
   */
  instancesList(from: Date, to: Date): EventInstance[] {
    try {
      if (this.isRecurring()) return this.startsWithin(from, to).map((start) => new EventInstance(this, start));
      const { start, end } = this;
      return start <= end && start < to && end > from ? [new EventInstance(this, start)] : [];
    } catch (failure) {
      console.error('Event.instancesList', this.id, failure);
      return [];
    }
  }

  private startsWithin(from: Date, to: Date) {
    const starts: Date[] = [];
    const series = this.view.iterator();
    for (let next = series.next(); next; next = series.next()) {
      const start = toWallClock(next);
      if (start > to) break;
      if (start >= from) starts.push(start);
    }
    return starts;
  }
}
