/*
 * Writes the weekday names as a list; the week around the load time serves merely to have days to
 * name.
 */
import { NOW_AT_LOAD } from 'core/time/days';
import { useWeek } from 'modules/agenda/use-week';
import styles from './Month.module.css';

/** The names over the columns of all months. */
export function WeekDaysHeader() {
  const { daysAround, nameOf } = useWeek();
  return (
    <ul className={styles.WeekDays}>
      {daysAround(new Date(NOW_AT_LOAD)).map((day) => (
        <li key={day.getDay()}>{nameOf(day)}</li>
      ))}
    </ul>
  );
}
