import { Translator } from 'core/i18n/translator';
import { toDateString, type DateString } from 'core/time/days';
import { filled } from './catalogue/guest-filters';
import { GUESTS_AND_DATES, type Remembered } from './remembered-search';
import { findFilter, type SearchFilters } from './search-filters';

/** Who travels when nobody says so. */
const USUAL_PARTY: Partial<Record<Remembered, number>> = { adults: 4, children: 0 };

const today = () => toDateString(new Date());

/** Whether a text is a day of the calendar, so neither "soon" nor "2030-02-31". */
function isDay(text?: string | null): text is DateString {
  const date = new Date(/^\d{4}-\d\d-\d\d$/.test(text ?? '') ? text! : NaN);
  return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(text!);
}

/** A day from an address: "yyyy-MM-dd", or "dd-MM-yyyy" in old links. Whatever else stands there is no day. */
export function readDay(text?: string | null): DateString | null {
  const day = text?.replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$2-$1');
  return isDay(day) ? day : null;
}

/** A text that is no day is not past. */
export const isPast = (day?: DateString | null) => isDay(day) && day < today();
const isToCome = (day?: DateString | null): day is DateString => isDay(day) && !isPast(day);

/** Makes dates of an earlier search fit for a new one: a stay that has begun starts today, one that is over is dropped. */
export function normalizeDateRange(dateFrom?: DateString | null, dateTo?: DateString | null) {
  const end = isToCome(dateTo) ? dateTo : '';
  if (!dateFrom) return { dateFrom: '', dateTo: '' };
  if (isToCome(dateFrom)) return { dateFrom, dateTo: end };
  return { dateFrom: end && today(), dateTo: end };
}

/**
 * What an address asks for, with the guests and dates of the last search where it names none. An address that names some of
 * them means the same for everybody: what it leaves out is as usual, and not as the reader's own last search was.
 */
export function mergeStoredGuestsAndDates(parsed: SearchFilters, stored: SearchFilters): SearchFilters {
  const { lang, country, city, page, activeFilters } = structuredClone(parsed);
  const missing = GUESTS_AND_DATES.filter((uid) => !findFilter(activeFilters, uid));
  const isForEverybody = missing.length < GUESTS_AND_DATES.length;
  const added = missing.flatMap((uid) =>
    isForEverybody ? filled(uid, USUAL_PARTY[uid]) : (findFilter(stored.activeFilters, uid) ?? []),
  );
  return {
    lang: lang || Translator.getLanguageCode(),
    country,
    city,
    page,
    activeFilters: [...activeFilters, ...structuredClone(added)],
  };
}
