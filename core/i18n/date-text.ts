import { format, isValid, parseISO, type Locale } from 'date-fns';
import type { LocalDateTime } from 'core/records/trip';
import type { DateString } from 'core/time/days';
import type { Language } from './languages';
import { useTranslation } from './use-translation';

/**
 * How screens write a day: "16 Jan", "16 January", "16 Jan 2027", "06 Jan 2027", "16 January 2027", "Saturday, 16 January",
 * "Saturday 16 January 2027", "Saturday 06 February 2027", "Sat 06 February 2027", "Saturday January 16th, 2027",
 * "January 2027", "January".
 */
const FORMS = {
  short: 'd MMM',
  day: 'd MMMM',
  'short with year': 'd MMM yyyy',
  'short and two digits': 'dd MMM yyyy',
  'day with year': 'd MMMM yyyy',
  weekday: 'cccc, d MMMM',
  'weekday with year': 'cccc d MMMM yyyy',
  'weekday and two digits': 'cccc dd MMMM yyyy',
  'short weekday with year': 'ccc dd MMMM yyyy',
  'in full': 'cccc MMMM do, yyyy',
  month: 'MMMM yyyy',
  'month alone': 'LLLL',
} as const;
export type DateForm = keyof typeof FORMS;

/** What some languages put between the parts. */
const inLanguage: Partial<Record<Language, (pattern: string) => string>> = {
  de: (pattern) => pattern.replace('c d', 'c, d').replace('d ', 'd. '),
  es: (pattern) => pattern.replace('c d', 'c, d').replace('d MMMM', "d 'de' MMMM").replace('MMMM yyyy', "MMMM 'de' yyyy"),
};

/** Empty for what is no date. */
export function dateText(date: Date | DateString | LocalDateTime, form: DateForm, language: Language, locale?: Locale) {
  const day = typeof date === 'string' ? parseISO(date) : date;
  if (!isValid(day)) return '';
  // Only in English does the month come first.
  const wanted = FORMS[form === 'in full' && language !== 'en' ? 'weekday with year' : form];
  const pattern = inLanguage[language]?.(wanted) ?? wanted;
  return format(day, pattern, { locale });
}

/** Writes days in the current language: `const writeDate = useDateText()`, then `writeDate(trip.trip_date, 'short')`. */
export function useDateText() {
  const { language, dateLocale } = useTranslation();
  return (date: Date | DateString | LocalDateTime, form: DateForm) => dateText(date, form, language, dateLocale);
}
