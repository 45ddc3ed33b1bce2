/*
 * Shows the week around a day as links and, below it, the day in full between two buttons. The
 * ways to another day differ: a link goes straight to the address of its day, while a button only
 * reports a direction through onTurn and leaves the move to the owner. No state is kept here, so
 * the marked day and the written date follow from the same prop.
 */
import { Analytics } from 'core/analytics/analytics';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { toDateString } from 'core/time/days';
import { useAgendaPlace } from 'modules/agenda/use-agenda-place';
import { useWeek } from 'modules/agenda/use-week';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import styles from './DayHeader.module.css';

interface Props {
  date: Date;
  /** -1 for the day before, 1 for the next one. */
  onTurn: (direction: -1 | 1) => void;
}

/** The week that a day lies in, the day in full, and the ways to its neighbours. */
export function DayHeader({ date, onTurn }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { daysAround, nameOf } = useWeek();
  const { linkTo } = useAgendaPlace();
  // The links replace the entry in the history, so that the way back doesn't step through each day
  // that was looked at. The current day is found by comparing date strings, since two Date objects
  // of one day are never equal by identity and may differ in their time. The weekday serves as
  // key, so the items are reused when the week changes.
  return (
    <>
      <ul className={styles.Week}>
        {daysAround(date).map((day) => (
          <li key={day.getDay()}>
            <Link
              {...linkTo(`day/${toDateString(day)}/`)}
              replace
              className={styles.Day}
              aria-current={toDateString(day) === toDateString(date) ? 'date' : undefined}
              onClick={() => Analytics.track('Host agenda', 'Click', 'Navigate via weekdays in Dayview')}
            >
              <small className={styles.Name}>{nameOf(day)}</small>
              <b className={styles.Number}>{day.getDate()}</b>
            </Link>
          </li>
        ))}
      </ul>
      <div className={styles.FullDate}>
        <RoundButton className={styles.Turn} label={t('HostAgenda.Title.previousDay')} onClick={() => onTurn(-1)}>
          <ChevronIcon direction="left" width={10} height={17} />
        </RoundButton>
        {/* The heading above is that of the whole agenda. */}
        <h2 ref={takeFocus} tabIndex={-1} aria-live="polite">
          {writeDate(date, 'weekday with year')}
        </h2>
        <RoundButton className={styles.Turn} label={t('HostAgenda.Title.nextDay')} onClick={() => onTurn(1)}>
          <ChevronIcon width={10} height={17} />
        </RoundButton>
      </div>
    </>
  );
}
