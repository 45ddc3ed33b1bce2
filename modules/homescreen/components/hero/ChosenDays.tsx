/*
 * Writes the days in short form with a dash between them; the default export suits lazy loading.
 */
import { useDateText } from 'core/i18n/date-text';
import type { DateString } from 'core/time/days';

/** "12 Feb - 14 Feb" */
export default function ChosenDays({ days }: { days: readonly DateString[] }) {
  const writeDate = useDateText();
  return days.map((day) => writeDate(day, 'short')).join(' - ');
}
