import { isSameDay, startOfDay } from 'date-fns';
import type { Event } from './event';
import { addSeconds } from './event-time';

/** What an event is on one day. */
export type AgendaEventType = 'experienceblock' | 'booking' | 'fullday' | 'partial';

const DAY_IN_MINUTES = 24 * 60;
const minuteOfDay = (time: Date) => time.getHours() * 60 + time.getMinutes();

/** One occurrence of an event. */
export class EventInstance {
  readonly end: Date;
  /** The event's id, a point, and the start in milliseconds. */
  readonly id: string;

  constructor(
    readonly event: Event,
    readonly start: Date,
  ) {
    this.end = addSeconds(start, event.duration);
    this.id = `${event.id}.${start.getTime()}`;
  }

  isOnDay(day: Date) {
    return startOfDay(this.start) <= day && startOfDay(day) <= this.end;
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
