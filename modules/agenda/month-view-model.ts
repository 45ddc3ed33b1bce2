import { format, isSameMonth } from 'date-fns';
import { getMonthMatrix } from 'core/time/days';
import type { EventInstance } from './event-instance';

/** What there is on a day. */
export interface DayAvailability {
  booked: boolean;
  fullday: boolean;
  partial: boolean;
  experience: boolean;
}

export class MonthViewModel {
  constructor(
    readonly firstDay: Date,
    private readonly events: readonly EventInstance[],
  ) {}

  /** Whether another model of the month shows the same. */
  isLike({ firstDay, events }: MonthViewModel) {
    const isSame = ({ event, id }: EventInstance, place: number) => event === events[place]!.event && id === events[place]!.id;
    return +firstDay === +this.firstDay && events.length === this.events.length && this.events.every(isSame);
  }

  isThisMonth(now = new Date()) {
    return isSameMonth(this.firstDay, now);
  }

  /** "March 2027", in English whatever the reader's language is. */
  printMonth() {
    return format(this.firstDay, 'MMMM yyyy');
  }

  /** Day numbers, seven a week, with 0 where a week reaches into another month. */
  weeks(isSundayFirst = true) {
    return getMonthMatrix(this.firstDay.getFullYear(), this.firstDay.getMonth() + 1, isSundayFirst);
  }

  getAvailability(day: Date): DayAvailability {
    const types = new Set(this.events.map((event) => event.eventType(day)));
    return {
      booked: types.has('booking'),
      fullday: types.has('fullday'),
      partial: types.has('partial'),
      experience: types.has('experienceblock'),
    };
  }
}
