/*
 * Draws one day of a month as a link to that day's page, with a dot for each kind of occupation
 * that its availability flags. The date as text is both the link's target and the `data-date`
 * attribute. The titles of the marks appear on the dots and again in the label that is read out.
 */
import clsx from 'clsx';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { toDateString } from 'core/time/days';
import { Link } from 'modules/ui/components/buttons/Link';
import type { DayAvailability } from 'modules/agenda/month-view-model';
import { useAgendaPlace } from 'modules/agenda/use-agenda-place';
import styles from './Month.module.css';

/**
 * The order here is that of the dots and of the words in the label. An entry is at once a key of
 * the availability, the end of a text key and the end of a class name.
 */
const KINDS = ['booked', 'fullday', 'partial', 'experience'] as const;

interface Props {
  date: Date;
  availability: DayAvailability;
  isPast: boolean;
  isToday: boolean;
  /** Whether the Tab key stops here; arrow keys lead to the other days. */
  isTabStop: boolean;
}

/** One day with what occupies it. It leads to its hours. */
export function MonthDayCell({ date, availability, isPast, isToday, isTabStop }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { linkTo } = useAgendaPlace();
  const name = toDateString(date);
  // With `booked` and `partial` set, two marks come out, in that order; a free day has none, and
  // its label is just the date.
  const marks = KINDS.filter((kind) => availability[kind]).map((kind) => ({ kind, title: t(`HostAgenda.Day.${kind}`) }));
  const look = clsx(
    styles.Day,
    availability.fullday && styles.Fullday,
    availability.booked && styles.Booked,
    isPast && styles.Past,
    isToday && styles.IsToday,
  );
  return (
    <Link
      {...linkTo(`day/${name}/`)}
      className={look}
      data-date={name}
      tabIndex={isTabStop ? 0 : -1}
      aria-current={isToday ? 'date' : undefined}
      aria-label={[writeDate(date, 'weekday with year'), ...marks.map(({ title }) => title)].join(', ')}
    >
      <b className={styles.Number}>{date.getDate()}</b>
      <span className={styles.Dots}>
        {marks.map(({ kind, title }) => (
          <i key={kind} className={clsx(styles.Dot, styles[`Dot--${kind}`])} title={title}>
            •
          </i>
        ))}
      </span>
    </Link>
  );
}
