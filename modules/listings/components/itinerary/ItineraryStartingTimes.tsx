/*
 * Shows the first and last starting time of the week, or a single time when both read the same.
 */
import { format, isValid, parseISO } from 'date-fns';
import type { Itinerary } from 'core/records/itinerary';

/** "09:30" reads "9:30 AM". What is no time stays as it came. */
function clockText(time: string) {
  // The date merely completes the timestamp. Without an offset it is parsed and formatted in local
  // time, so the hour doesn't shift.
  const moment = parseISO(`1970-01-01T${time}`);
  return isValid(moment) ? format(moment, 'p') : time;
}

export function ItineraryStartingTimes({ startingTimes: { week } }: Pick<Itinerary, 'startingTimes'>) {
  const [start, end] = [week.start, week.end].map(clockText);
  return (
    <section>
      <h2>Starting times</h2>
      <p>{start === end ? start : `Every half hour from ${start} to ${end}`}</p>
    </section>
  );
}
