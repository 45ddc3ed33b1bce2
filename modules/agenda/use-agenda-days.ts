import { addDays } from 'date-fns';
import { useState } from 'react';
import { useStream } from 'core/streams/use-stream';
import { agendaStore } from './agenda-store';
import type { AgendaState } from './known-events';

const UNKNOWN: AgendaState = { hasFailed: false };

/** The agenda around a day, which is read anew with each day that is turned to. */
export function useAgendaDays(day: Date, experienceId: string | undefined) {
  const [attempt, setAttempt] = useState(0);
  const time = day.getTime();
  const calendar = () => agendaStore().getCalendar({ begin: addDays(time, -1), end: addDays(time, 1) }, experienceId);
  const state = useStream(calendar, UNKNOWN, `${time} ${experienceId} ${attempt}`);
  return { ...state, retry: () => setAttempt(attempt + 1) };
}
