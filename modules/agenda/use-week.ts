/*
 * Gives calendar views the week in the reader's locale: which day comes first, the seven dates
 * around a day, and short day names.
 */
import { addDays, format, startOfWeek } from 'date-fns';
import { useTranslation } from 'core/i18n/use-translation';
import { isSundayFirst } from 'modules/ui/components/dates/calendar';

/** How the reader's weeks are laid out. */
export function useWeek() {
  const { dateLocale } = useTranslation();
  const sundayFirst = isSundayFirst(dateLocale);
  return {
    sundayFirst,
    // With Monday first, a Sunday comes last, after the six days before it.
    daysAround(day: Date) {
      const first = startOfWeek(day, { weekStartsOn: sundayFirst ? 0 : 1 });
      return Array.from({ length: 7 }, (_day, column) => addDays(first, column));
    },
    nameOf: (day: Date) => format(day, 'EE', { locale: dateLocale }),
  };
}
