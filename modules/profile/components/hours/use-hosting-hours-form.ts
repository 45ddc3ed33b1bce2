import { useState } from 'react';
import type { WeekdayCode } from 'core/records/portfolio';
import { logDispatch } from 'core/store/log-dispatch';
import { usePortfolioForm } from 'modules/profile/use-portfolio-form';
import { incompleteDays, readHostingHours, writeHostingHours, type DayHours } from 'modules/profile/weekly-hours';

export const HOURS_CATEGORY = 'Hosting hours form';

/** The hosting hours of a week. A day that lacks a time is marked instead of saved. */
export function useHostingHoursForm() {
  const form = usePortfolioForm('hosting-hours', {
    category: HOURS_CATEGORY,
    action: 'SET_HOSTING_HOURS',
    open: (blocks) => ({ days: readHostingHours(blocks) }),
    pack: ({ days }) => writeHostingHours(days),
    keyOf: ({ weekday }) => weekday.weekday,
  });
  const [warnings, setWarnings] = useState<readonly WeekdayCode[]>([]);

  /** The day that was changed last stands last. */
  function replace(code: WeekdayCode, day?: DayHours) {
    const others = form.values.days.filter(({ weekday }) => weekday !== code);
    if (warnings.includes(code)) setWarnings([]);
    form.change({ days: day ? [...others, day] : others });
  }
  return {
    ...form,
    warnings,
    setDay(weekday: WeekdayCode, isChecked: boolean) {
      logDispatch('SET_DAY', JSON.stringify({ weekday, isChecked }));
      replace(weekday, isChecked ? { weekday, from: '', to: '' } : undefined);
    },
    setTimes(day: DayHours) {
      logDispatch('SET_TIME', JSON.stringify(day));
      replace(day.weekday, day);
    },
    /** Marks the days that lack a time, and tells whether there are any. */
    warn() {
      const incomplete = incompleteDays(form.values.days);
      setWarnings(incomplete);
      return incomplete.length > 0;
    },
  };
}
