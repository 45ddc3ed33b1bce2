import { searchOf } from 'core/navigation/paths';
import type { DateString } from 'core/time/days';
import { isPast, readDay } from 'modules/search/guests-and-dates';

/** When the guest travels; an end stands behind a start only. */
interface SearchDates {
  from?: DateString | null;
  to?: DateString | null;
}

/** The days in the query of an address. What is no day, is over or ends before it begins is none. */
export function readSearchDates(search: string): SearchDates {
  const query = new URLSearchParams(search);
  const from = readDay(query.get('date.from'));
  const to = readDay(query.get('date.to'));
  if (!from || isPast(from) || (to && to < from)) return { from: null, to: null };
  return { from, to };
}

/** The query with other days. All else in it stays, but for the dialog that is open. */
export function withSearchDates(search: string, { from, to }: SearchDates) {
  const query = new URLSearchParams(search);
  for (const name of ['date.from', 'date.to', 'modal']) query.delete(name);
  if (from) query.set('date.from', from);
  if (from && to) query.set('date.to', to);
  return searchOf(query);
}
