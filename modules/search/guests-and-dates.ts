import { Translator } from 'core/i18n/translator';
import { toDateString, type DateString } from 'core/time/days';
import { AVAILABILITY_FILTER, filled } from './catalogue/guest-filters';
import { GUESTS_AND_DATES, getRememberedDate, toAdults, toChildren, type Remembered } from './remembered-search';
import { emptied, findFilter, putFilter, type FilterUid, type SearchFilter, type SearchFilters } from './search-filters';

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

/** A search without days that are over: the program stays open for days, and addresses are kept for longer. */
export function withoutPastDays<Filters extends SearchFilters>(filters: Filters): Filters {
  const { activeFilters } = filters;
  const dayOf = (uid: FilterUid) => String(findFilter(activeFilters, uid)?.value ?? '');
  const [from, to] = [dayOf('date.from'), dayOf('date.to')];
  if (!isPast(from) && !isPast(to)) return filters;
  const { dateFrom, dateTo } = normalizeDateRange(from, to);
  const changed = [filled('date.from', dateFrom), filled('date.to', dateTo), emptied(AVAILABILITY_FILTER)];
  const isThere = ({ uid }: SearchFilter) => findFilter(activeFilters, uid);
  return { ...filters, activeFilters: changed.filter(isThere).reduce(putFilter, activeFilters) };
}

/** For whom and when the device remembers that its guest wants to go. */
export function recallGuestsAndDates(): SearchFilter[] {
  const { dateFrom, dateTo } = normalizeDateRange(getRememberedDate('date.from'), getRememberedDate('date.to'));
  const guests = [filled('adults', toAdults()), filled('children', toChildren())];
  return [...guests, filled('date.from', dateFrom), filled('date.to', dateTo)];
}

/**
 * What an address asks for, with remembered guests and dates where it names none. An address that names some of them means the
 * same for everybody: what it leaves out is as usual, and not as the reader's own last search was.
 */
export function mergeStoredGuestsAndDates(parsed: SearchFilters, stored: Pick<SearchFilters, 'activeFilters'>): SearchFilters {
  const { lang, country, city, page, activeFilters } = withoutPastDays(parsed);
  const named = activeFilters.filter(({ value, subOptions }) => value || subOptions.length);
  const missing = GUESTS_AND_DATES.filter((uid) => !findFilter(named, uid));
  const isForEverybody = missing.length < GUESTS_AND_DATES.length;
  const added = missing.flatMap((uid) =>
    isForEverybody ? filled(uid, USUAL_PARTY[uid]) : (findFilter(stored.activeFilters, uid) ?? []),
  );
  return { lang: lang || Translator.getLanguageCode(), country, city, page, activeFilters: [...named, ...added] };
}
