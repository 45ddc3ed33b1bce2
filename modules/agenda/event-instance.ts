import type ICAL from 'ical.js';
import { isSameDay, startOfDay } from 'date-fns';
import type { EventTime } from 'core/records/agenda';
import type { Event } from './event';
import { toWallClock } from './wall-clock';

/** What an event is on one day. */
export type AgendaEventType = 'experienceblock' | 'booking' | 'fullday' | 'partial';

const DAY_IN_MINUTES = 24 * 60;
const minuteOfDay = (time: Date) => time.getHours() * 60 + time.getMinutes();

/** One occurrence of an event. */
export class EventInstance {
  readonly start: Date;
  readonly end: Date;
  /** The event's id, a point, and the start in milliseconds. */
  readonly id: string;

  constructor(
    readonly event: Event,
    private readonly time: ICAL.Time,
  ) {
    const end = time.clone();
    end.addDuration(event.duration);
    this.start = toWallClock(time);
    this.end = toWallClock(end);
    this.id = `${event.id}.${this.start.getTime()}`;
  }

  /**
   * The start by which changes name it to the backend: as the series counts it, also in the night in which the clocks go
   * forward and skip that hour.
   */
  get from(): EventTime {
    const [day, clock = '00:00'] = this.time.toString().split('T');
    return `${day}T${clock.slice(0, 5)}:00.000`;
  }

  /** For lists by start. */
  compare(other: EventInstance) {
    return Math.sign(this.start.getTime() - other.start.getTime());
  }

  /** What ends at midnight leaves the next day free. */
  isOnDay(day: Date) {
    return isSameDay(this.start, day) || (this.start < day && startOfDay(day) < this.end);
  }

  /** The first and the last minute that it takes of a day. */
  minutesOfDayBlocked(day: Date): [first: number, last: number] {
    return [
      isSameDay(this.start, day) ? minuteOfDay(this.start) : 0,
      isSameDay(this.end, day) ? minuteOfDay(this.end) : DAY_IN_MINUTES,
    ];
  }

  /** The last minute may be missing. */
  isFullDay(day: Date) {
    const [first, last] = this.minutesOfDayBlocked(day);
    return last - first >= DAY_IN_MINUTES - 1;
  }

  eventType(day: Date): AgendaEventType | undefined {
    if (!this.isOnDay(day)) return undefined;
    if (this.event.experienceId) return 'experienceblock';
    if (this.event.isBooking) return 'booking';
    return this.isFullDay(day) ? 'fullday' : 'partial';
  }
}
