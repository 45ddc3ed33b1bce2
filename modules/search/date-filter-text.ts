/*
 * Turns date filters into short texts in the current language. Raw filter values go through
 * readDay first, and what it can't read counts as not chosen. getDateText checks for immediate
 * availability before it leaves the wording to getDaysText, while getChosenDays names the plain
 * days without words such as "today".
 */
import { addDays } from 'date-fns';
import { dateText } from 'core/i18n/date-text';
import { Translator } from 'core/i18n/translator';
import { toDateString } from 'core/time/days';
import { readDay } from './guests-and-dates';
import { Availability, findFilter, type SearchFilter, type SearchFilters } from './search-filters';

const short = (day: string) =>
  dateText(day, 'short', Translator.getLanguageCode(), Translator.singleton.dateLocale$.value ?? undefined);

/** What a button for dates says: the days that were chosen, or that it is about dates. */
export function getDaysText(from?: SearchFilter['value'], to?: SearchFilter['value']) {
  const start = readDay(String(from ?? ''));
  const end = readDay(String(to ?? ''));
  // An end without a start is ignored and gives the general label.
  if (!start) return Translator.translateText('CheckoutPage.BookingDetails.date');
  // Comes before the checks for today and tomorrow, so a range that starts today still shows both
  // of its days.
  if (end) return `${short(start)} - ${short(end)}`;
  if (start === toDateString(new Date())) return Translator.translateText('SearchPage.DateFilter.availabilityToday');
  if (start === toDateString(addDays(new Date(), 1)))
    return Translator.translateText('SearchPage.DateFilter.availabilityTomorrow');
  return short(start);
}

/** The days that a search is about, such as "12 Feb - 14 Feb"; empty without any. */
export function getChosenDays({ activeFilters }: Pick<SearchFilters, 'activeFilters'>) {
  const uids = ['date.from', 'date.to'] as const;
  // The empty array makes flatMap drop a missing day, so one date alone leaves no dangling dash.
  const days = uids.flatMap((uid) => readDay(String(findFilter(activeFilters, uid)?.value ?? '')) ?? []);
  // The set works on the finished texts: from and to on 12 Feb give "12 Feb" once.
  return [...new Set(days.map(short))].join(' - ');
}

export function getDateText({ activeFilters }: SearchFilters) {
  // Availability "now" wins over any dates that are set as well.
  const availability = findFilter(activeFilters, 'other.availability.items[]');
  if (availability?.subOptions.some(({ value }) => value === Availability.NOW)) {
    return Translator.translateText('SearchPage.DateFilter.availabilityNow');
  }
  return getDaysText(findFilter(activeFilters, 'date.from')?.value, findFilter(activeFilters, 'date.to')?.value);
}
