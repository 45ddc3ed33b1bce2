import deepEqual from 'fast-deep-equal';
import { importWithRetry } from 'core/browser/import-with-retry';
import type { AgendaEntry, AgendaItem, AgendaItemMap } from 'core/records/agenda';
import type { Calendar } from './calendar';

export interface Period {
  begin: Date;
  end: Date;
}

/** What is known of the agenda: nothing before the first answer. */
interface Known {
  accountId?: string;
  items?: AgendaItemMap;
  hasFailed: boolean;
}
export type Change = (before: Known) => Known;

export interface AgendaState {
  calendar?: Calendar;
  /** The last period that was asked for couldn't be read. */
  hasFailed: boolean;
}

export const NOTHING: Known = { hasFailed: false };

export const byId = (items: readonly AgendaItem[]): AgendaItemMap =>
  Object.fromEntries(items.map(({ id, ...entry }) => [id, entry]));
/** What hasn't changed stays the same record, so that it isn't read anew. */
const laidOver = (before: AgendaItemMap, items: AgendaItemMap): AgendaItemMap => ({
  ...before,
  ...Object.fromEntries(Object.entries(items).map(([id, entry]) => [id, deepEqual(entry, before[id]) ? before[id]! : entry])),
});

/** What reads calendars is large. It comes while the first answer is on its way. */
export const loadCalendar = () => importWithRetry(() => import('./calendar'));

export const mark =
  (hasFailed: boolean): Change =>
  (known) => ({ ...known, hasFailed });
export const learn =
  (accountId: string, items: AgendaItemMap): Change =>
  (known) => ({ accountId, items: laidOver(known.items ?? {}, items), hasFailed: false });

/** All events of a period. What was known of it and isn't among them has been removed or called off elsewhere. */
export async function learnPeriod(accountId: string, { begin, end }: Period, items: AgendaItemMap): Promise<Change> {
  const { isWithin } = await loadCalendar();
  const isLeft = ([id, entry]: [string, AgendaEntry]) => Object.hasOwn(items, id) || !isWithin(entry, begin, end);
  return (known) => {
    const left = Object.fromEntries(Object.entries(known.items ?? {}).filter(isLeft));
    return learn(accountId, items)({ ...known, items: left });
  };
}

const calendars = new WeakMap<AgendaItemMap, Calendar>();

export async function toState({ accountId, items, hasFailed }: Known): Promise<AgendaState> {
  if (!accountId || !items) return { hasFailed };
  const { Calendar } = await loadCalendar();
  const entries = Object.values(items).filter((entry: AgendaEntry) => entry.ical);
  const calendar = calendars.get(items) ?? Calendar.fromIcalStrings(accountId, entries);
  calendars.set(items, calendar);
  return { calendar, hasFailed };
}
