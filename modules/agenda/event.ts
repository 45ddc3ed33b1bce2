import { endOfDay, startOfDay } from 'date-fns';
import deepEqual from 'fast-deep-equal';
import ICAL from 'ical.js';
import type { AgendaEntry, EventChange, EventRecurrence } from 'core/records/agenda';
import { EventInstance } from './event-instance';
import { toEventTime } from './event-time';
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

/** The first value of a property that only we know. */
function own(component: ICAL.Component, name: string) {
  const value = component.getFirstPropertyValue(`x-${name}`);
  const text = value === null || value === undefined ? '' : String(value);
  return text === '' || text === 'null' || text === 'undefined' ? undefined : text;
}

function numberOf(text: string | undefined) {
  const number = parseInt(text ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}

/** One event of the agenda, with all its occurrences, as its VEVENT tells it. */
export class Event {
  readonly id: string;
  readonly summary: string;
  readonly location?: string;
  readonly start: Date;
  readonly end: Date;
  /** By the clock on the wall. */
  readonly duration: ICAL.Duration;
  readonly bookingId?: string;
  readonly persons?: number;
  readonly guestName?: string;
  readonly experienceId?: string;
  readonly created_at?: string;
  readonly last_modified_at?: string;
  readonly deleted_at?: string;
  readonly recurrence: EventRecurrence;

  private readonly view: ICAL.Event;
  /** How far the series has been expanded; nobody counts it twice from its beginning. */
  private readonly instances: EventInstance[] = [];
  private series?: ReturnType<ICAL.Event['iterator']>;
  private isOver = false;

  constructor(private readonly component: ICAL.Component) {
    this.view = new ICAL.Event(component);
    const { uid, summary, location, startDate, endDate } = this.view;
    this.id = uid;
    this.summary = summary ?? '';
    this.location = location || undefined;
    this.start = toWallClock(startDate);
    this.end = toWallClock(endDate);
    this.duration = endDate.subtractDate(startDate);
    this.bookingId = own(component, 'tripid');
    this.persons = numberOf(own(component, 'trippersons'));
    this.guestName = own(component, 'tripguest');
    this.experienceId = own(component, 'experienceid');
    this.created_at = own(component, 'created_at');
    this.last_modified_at = own(component, 'last_modified_at');
    this.deleted_at = own(component, 'deleted_at');
    const rule = component.getFirstPropertyValue('rrule') as ICAL.Recur | null;
    this.recurrence = (rule?.freq ?? '') as EventRecurrence;
  }

  /** The event of one VEVENT, with what the backend keeps beside it. */
  static fromEntry({ ical, experienceId, ...moments }: AgendaEntry) {
    const component = ICAL.Component.fromString(ical!);
    for (const name of ['created_at', 'last_modified_at', 'deleted_at'] as const)
      component.addPropertyWithValue(`x-${name}`, String(moments[name]));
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

  get isBooking() {
    return this.bookingId !== undefined;
  }
  get ical() {
    return this.component.toString();
  }

  /** What turns the event that is stored under its id into this one. */
  get change(): EventChange & { id: string } {
    const { id, start, end, recurrence, summary, experienceId } = this;
    const [begin, last] = [toEventTime(start), toEventTime(end)];
    return { id, begin, end: last, recurrence, summary, experienceId, dateStart: start.toISOString() };
  }

  /** Whether the backend has it just so. */
  isLike(entry: AgendaEntry) {
    return deepEqual(Event.fromEntry(entry).change, this.change);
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
      if (this.isRecurring()) return this.seriesWithin(from, to);
      const { start, end } = this;
      return start <= end && start < to && end > from ? [new EventInstance(this, this.view.startDate)] : [];
    } catch (failure) {
      console.error('Event.instancesList', this.id, failure);
      return [];
    }
  }

  /**
   * The occurrence that begins at a moment, or the one to which a changed series has moved it on its day. What happens once is
   * found wherever it has been moved to.
   */
  instanceAt(time: Date): EventInstance | undefined {
    if (!this.isRecurring()) return new EventInstance(this, this.view.startDate);
    return this.instancesList(time, time)[0] ?? this.instancesList(startOfDay(time), endOfDay(time))[0];
  }

  private seriesWithin(from: Date, to: Date) {
    this.series ??= this.view.iterator();
    while (!this.isOver && (this.instances.at(-1)?.start ?? from) <= to) {
      const next = this.series.next();
      if (next) this.instances.push(new EventInstance(this, next));
      else this.isOver = true;
    }
    return this.instances.filter(({ start }) => start >= from && start <= to);
  }
}
