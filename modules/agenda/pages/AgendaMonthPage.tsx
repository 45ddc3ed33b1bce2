/*
 * Lays out the scrolling months under a bar with the weekdays, with the months coming from
 * useMonths. On a first visit it sends the host on to the introduction, which leaves a mark in
 * storage that keeps this from happening again.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { storageCache } from 'core/browser/storage-cache';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { browserHistory } from 'core/navigation/history';
import { toDateString } from 'core/time/days';
import { AGENDA_ONBOARDING_KEY } from '../agenda-constants';
import { AgendaScreen, AgendaTopBar } from '../components/AgendaScreen';
import { AgendaFooter } from '../components/month/AgendaFooter';
import { showMonth } from '../components/month/MonthBlock';
import { MonthList } from '../components/month/MonthList';
import { WeekDaysHeader } from '../components/month/WeekDaysHeader';
import { useAgendaPlace } from '../use-agenda-place';
import { useMonths } from '../use-months';

/** The host's months. Who comes here first is shown how the agenda works. */
export default function AgendaMonthPage() {
  const { experienceId } = useAgendaPlace();
  const months = useMonths(experienceId);

  // The introduction stores false, so only null means that it hasn't been opened; a test for a
  // falsy value would send the host there each time.
  useEffect(() => {
    if (storageCache.get(AGENDA_ONBOARDING_KEY) === null) browserHistory.replace('/host-agenda/onboarding/', { modal: true });
  }, []);
  // The date is read at the click, so a page left open past midnight still goes to the right day.
  const showToday = () => showMonth(toDateString(new Date()), smoothly());

  return (
    <AgendaScreen isWide>
      <AgendaTopBar onTodayClick={showToday}>
        <WeekDaysHeader />
      </AgendaTopBar>
      <MonthList {...months} />
      <AgendaFooter onCreateEvent={() => Analytics.track('Host agenda', 'Click', 'Monthview to block agenda')} />
    </AgendaScreen>
  );
}
