import ICAL from 'ical.js';
import type { EventRecurrence } from 'core/records/agenda';
import type { LocalDateTime } from 'core/records/trip';

/** What an event is made of. Times are of the wall clock, "yyyy-MM-dd'T'HH:mm" with or without seconds. */
interface Fields {
  id: string;
  begin: LocalDateTime;
  end: LocalDateTime;
  summary: string;
  recurrence?: EventRecurrence;
  location?: string;
  /** Further properties, by their lower-case names. */
  own?: Record<string, string>;
}

export const timeOf = (text: string) => ICAL.Time.fromDateTimeString(text.length === 16 ? `${text}:00` : text.slice(0, 19));

/** A VEVENT that can be changed; its text is what is stored. */
export class VEvent {
  readonly component: ICAL.Component;
  private readonly view: ICAL.Event;

  constructor(ical: string) {
    this.component = ICAL.Component.fromString(ical);
    this.view = new ICAL.Event(this.component);
    // Reading the times finds out whether there are any.
    if (this.component.name !== 'vevent' || !this.view.uid || this.view.endDate.compare(this.view.startDate) < 0)
      throw new Error('This is no event');
  }

  static create({ id, begin, end, summary, recurrence, location, own = {} }: Fields) {
    const component = new ICAL.Component('vevent');
    const fields = { uid: id, dtstart: timeOf(begin), dtend: timeOf(end), summary, ...(location && { location }) };
    for (const [name, value] of Object.entries(fields)) component.addPropertyWithValue(name, value);
    for (const [name, value] of Object.entries(own)) component.addPropertyWithValue(name, value);
    const event = new VEvent(component.toString());
    event.repeat(recurrence ?? '');
    return event;
  }

  get id() {
    return this.view.uid;
  }
  get start() {
    return this.view.startDate;
  }
  get ical() {
    return this.component.toString();
  }
  private get rule() {
    return this.component.getFirstPropertyValue('rrule') as ICAL.Recur | null;
  }

  change({ begin, end, summary }: Pick<Fields, 'begin' | 'end' | 'summary'>) {
    this.component.updatePropertyWithValue('dtstart', timeOf(begin));
    this.component.updatePropertyWithValue('dtend', timeOf(end));
    this.component.updatePropertyWithValue('summary', summary);
  }

  /** An end that the series has stays. */
  repeat(recurrence: EventRecurrence) {
    const until = this.rule?.until;
    if ((this.rule?.freq ?? '') === recurrence) return;
    this.component.removeAllProperties('rrule');
    if (recurrence)
      this.component.addPropertyWithValue('rrule', ICAL.Recur.fromData({ freq: recurrence, ...(until && { until }) }));
  }

  /** Moves the whole series so that the occurrence at `from` begins at `begin`. */
  changeSeries({ from, begin, end, summary, recurrence }: Fields & { from: LocalDateTime }) {
    const shift = timeOf(begin).subtractDate(timeOf(from));
    const length = timeOf(end).subtractDate(timeOf(begin));
    const exceptions = this.component.getAllProperties('exdate').map((one) => one.getFirstValue() as ICAL.Time);
    const first = recurrence ? this.start.clone() : timeOf(begin);
    if (recurrence) first.addDuration(shift);
    const last = first.clone();
    last.addDuration(length);
    this.change({ begin: first.toString(), end: last.toString(), summary });
    this.repeat(recurrence ?? '');
    this.component.removeAllProperties('exdate');
    if (recurrence) for (const moved of exceptions) this.except(moved, shift);
  }

  except(time: ICAL.Time, shift?: ICAL.Duration) {
    const exception = time.clone();
    if (shift) exception.addDuration(shift);
    this.component.addPropertyWithValue('exdate', exception);
  }

  /** Ends the series before an occurrence. False when none is left. */
  endBefore(from: LocalDateTime) {
    const until = timeOf(from);
    until.addDuration(ICAL.Duration.fromSeconds(-1));
    if (until.compare(this.start) < 0 || !this.rule) return false;
    const { freq } = this.rule;
    this.component.updatePropertyWithValue('rrule', ICAL.Recur.fromData({ freq, until }));
    return true;
  }

  /** The occurrences that begin before `last`, as texts that sort by time. */
  spans(last: LocalDateTime): { start: string; end: string }[] {
    const length = this.view.endDate.subtractDate(this.start);
    const spans = [];
    const series = this.view.iterator();
    for (let start = series.next(); start && start.toString() < last; start = series.next()) {
      const end = start.clone();
      end.addDuration(length);
      spans.push({ start: start.toString(), end: end.toString() });
    }
    return spans;
  }
}
