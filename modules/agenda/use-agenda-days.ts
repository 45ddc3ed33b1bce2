import { addDays } from 'date-fns';
import { useEffect, useState } from 'react';
import { agendaStore } from './agenda-store';
import type { AgendaState } from './known-events';

const UNKNOWN: AgendaState = { hasFailed: false };

/** The agenda around a day, which is read anew with each day that is turned to. */
export function useAgendaDays(day: Date, experienceId: string | undefined) {
  const [state, setState] = useState(UNKNOWN);
  const [attempt, setAttempt] = useState(0);
  const time = day.getTime();
  useEffect(() => {
    const period = { begin: addDays(time, -1), end: addDays(time, 1) };
    const subscription = agendaStore().getCalendar(period, experienceId).subscribe(setState);
    return () => subscription.unsubscribe();
  }, [time, experienceId, attempt]);
  return { ...state, retry: () => setAttempt(attempt + 1) };
}
