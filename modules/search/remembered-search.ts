import { storageCache } from 'core/browser/storage-cache';
import type { DateString } from 'core/time/days';

/** Filters that the device remembers for the next search, with the keys that they are kept under. */
const REMEMBERED = { adults: 'adults', children: 'children', 'date.from': 'date_from', 'date.to': 'date_to' } as const;
export type Remembered = keyof typeof REMEMBERED;
export const GUESTS_AND_DATES = Object.keys(REMEMBERED) as Remembered[];
/** What belongs together: who names one of a pair means both. */
export const GUESTS_OR_DATES = [GUESTS_AND_DATES.slice(0, 2), GUESTS_AND_DATES.slice(2)];

export function remember(uid: Remembered, value?: string | number | null) {
  if (value === undefined || value === null || value === '') storageCache.remove(REMEMBERED[uid]);
  else storageCache.set(REMEMBERED[uid], value);
}

const toWholeNumber = (text: unknown) => Math.max(parseInt(String(text), 10) || 0, 0);

/** The number of adults in a text, or else the remembered one. Nobody travels without adults: then it is the usual four. */
export const toAdults = (text?: unknown) => toWholeNumber(text ?? storageCache.get(REMEMBERED.adults)) || 4;
export const toChildren = (text?: unknown) => toWholeNumber(text ?? storageCache.get(REMEMBERED.children));
export const getRememberedDate = (uid: 'date.from' | 'date.to') => storageCache.get<DateString>(REMEMBERED[uid]);
