/*
 * Shows one day of the agenda between its two neighbours and lets the host turn to either. The day
 * in the address is the only record of which day is shown: turning a day replaces the address, and
 * the new name yields new dates and a new load. Events and hosting hours load apart, but share one
 * failure notice and one retry. Keys and header buttons don't change the address themselves; they
 * ask DaySwipe to turn through its ref, and follow is what DaySwipe gets as onTurned.
 */
import clsx from 'clsx';
import { addDays, isValid, parseISO } from 'date-fns';
import { useEffect, useMemo, useRef } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useWindowEvent } from 'core/browser/use-window-event';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useParams } from 'core/navigation/router';
import { useLoad } from 'core/queries/use-load';
import { toDateString, type DateString } from 'core/time/days';
import { useAccount } from 'modules/auth/use-account';
import { portfolioList } from 'modules/profile/portfolio-list';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Title } from 'modules/page/components/Title';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { AgendaColumn, AgendaScreen, AgendaTopBar } from '../components/AgendaScreen';
import { DayColumn } from '../components/day/DayColumn';
import { DayHeader } from '../components/day/DayHeader';
import { DaySwipe, type DayTurner } from '../components/day/DaySwipe';
import { HOUR_HEIGHT } from '../components/day/hour-height';
import { useAgendaDays } from '../use-agenda-days';
import { useAgendaPlace } from '../use-agenda-place';
import { rememberDay } from '../use-months';
import { useNow } from 'core/time/use-now';
import styles from './AgendaDayPage.module.css';

/**
 * The hour whose offset in pixels goes to DaySwipe as top.
 */
const FIRST_HOUR = 8;
/**
 * Any other key yields undefined, which the key handler takes as nothing to do.
 */
const TURNS: Record<string, -1 | 1 | undefined> = { ArrowLeft: -1, ArrowRight: 1 };
/**
 * parseISO also reads shorter forms such as "2027-01", so the shape is checked apart. The
 * comparisons of name with today depend on it too.
 */
const DAY = /^\d{4}-\d\d-\d\d$/;

/** A day of the host by the hour. */
export default function AgendaDayPage() {
  const { date = '' } = useParams();
  // The pattern lets "2027-02-30" through, and isValid stops it. An address without a date fails
  // the pattern as an empty string.
  if (!DAY.test(date) || !isValid(parseISO(date))) return <Redirect to="/host-agenda/" />;
  return <Day name={date} />;
}

/**
 * Kept apart from the page so that its hooks run only with a name that is a real date.
 */
function Day({ name }: { name: DateString }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { experienceId, linkTo } = useAgendaPlace();
  const { account } = useAccount();
  // Dates of this shape sort as text just as they do in time: "2027-01-04" < "2027-01-05". Past
  // days are styled so and get no button for a new event.
  const today = toDateString(useNow());
  // For "2027-01-04" these are the 3rd, 4th and 5th. The dates stay the same objects until the
  // name changes, so other renders don't hand new ones to the hook and the columns.
  const days = useMemo(() => [-1, 0, 1].map((offset) => addDays(parseISO(name), offset)), [name]);
  // The cast holds as long as the list above has exactly three offsets.
  const [before, shown, after] = days as [Date, Date, Date];
  const agenda = useAgendaDays(shown, experienceId);
  const turner = useRef<DayTurner>(null);
  useEffect(() => rememberDay(name), [name]);

  // Enabled only once there is an account, since the id is empty before that.
  const hours = useLoad(portfolioList(account?.id ?? '', 'hosting-hours'), { enabled: !!account });
  // Either failure counts, and retry repeats both loads whichever of them failed.
  const hasFailed = agenda.hasFailed || hours.status === LOADING_STATUS.FAILED;
  function retry() {
    agenda.retry();
    hours.retry();
  }

  // Replaces the entry in the history, so that going back doesn't lead through all the days that
  // were turned.
  const show = (day: DateString) => {
    const { to, state } = linkTo(`day/${day}/`);
    browserHistory.replace(to, state);
  };
  // A negative direction leads to the day before. The button for today calls show directly and so
  // isn't tracked as a swipe.
  const follow = (direction: -1 | 1) => {
    Analytics.track('Host agenda', 'Swipe', 'Navigate via swipe in Dayview');
    show(toDateString(direction < 0 ? before : after));
  };

  useWindowEvent('keydown', (event) => {
    const direction = TURNS[event.key];
    // Arrows with these modifiers belong to the browser, such as Alt and left for going back, and
    // those within a dialog to the dialog. The target can be the document, which has no closest,
    // hence the optional call.
    const isForOthers = event.altKey || event.ctrlKey || event.metaKey || (event.target as Element).closest?.('dialog');
    if (direction && !isForOthers) turner.current?.turn(direction);
  });

  return (
    <AgendaScreen>
      <Title>{writeDate(shown, 'weekday with year')}</Title>
      <AgendaTopBar above="/host-agenda/" onTodayClick={() => show(today)}>
        <DayHeader date={shown} onTurn={(direction) => turner.current?.turn(direction)} />
      </AgendaTopBar>
      {/* What is known of the day stays readable. */}
      {hasFailed && agenda.calendar && (
        <div className={styles.Failed}>
          <LoadFailed retry={retry} />
        </div>
      )}
      <DaySwipe
        ref={turner}
        name={name}
        top={FIRST_HOUR * HOUR_HEIGHT}
        className={clsx(styles.Hours, name < today && styles.Past)}
        onTurned={follow}
      >
        {days.map((day) => (
          <DayColumn
            key={toDateString(day)}
            date={day}
            calendar={agenda.calendar}
            hostingHours={hours.data ?? NO_HOURS}
            hasFailed={hasFailed}
            retry={retry}
          />
        ))}
      </DaySwipe>
      {name >= today && (
        <footer className={styles.Footer}>
          <AgendaColumn>
            <LinkButton
              {...linkTo(`create-event/${name}/`)}
              gradient
              size="L"
              className={styles.Create}
              onClick={() => Analytics.track('Host agenda', 'Click', 'Dayview to block agenda')}
            >
              {t('HostAgenda.EventForm.createNewEvent')}
            </LinkButton>
          </AgendaColumn>
        </footer>
      )}
    </AgendaScreen>
  );
}

/**
 * One list for all renders, so that the columns don't get a new one each time. An empty list
 * closes no hours, so nothing is marked closed before the hours are there. It may stand below Day,
 * as it is read only when Day renders.
 */
const NO_HOURS: never[] = [];
