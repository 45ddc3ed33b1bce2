/*
 * Writes a trip's start as a date row and a time row, followed by a row for the size of the group.
 * The start may be a Date or a local date-time text; both become one Date that feeds the date, the
 * clock icon and the time.
 */
import { lightFormat, parseISO } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { LocalDateTime } from 'core/records/trip';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { formatCityName } from 'modules/places/display-names';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import styles from './Trip.module.css';

interface Props {
  start: Date | LocalDateTime;
  /** The place whose clock tells the start, where that may not be the reader's. */
  clockOf?: string;
  numberOfPeople: number;
  /** Where the group can be changed. */
  guestsLink?: string;
  isOnline?: boolean;
}

/** When a trip is, and for how many. */
export function TripDetailsRows({ start, clockOf, numberOfPeople, guestsLink, isOnline }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // A text without an offset is read as local time, so "2027-01-20T06:30" shows 06:30 in whatever
  // zone the reader is. clockOf only adds the city's name behind the time and converts nothing.
  const date = typeof start === 'string' ? parseISO(start) : start;
  // Made once, since the same content stands either inside the link or alone. An online trip
  // leaves the row out, and guestsLink then has no effect.
  const people = (
    <>
      <ProfileIcon />
      {t(numberOfPeople === 1 ? 'UserEnvironment.Common.person' : 'UserEnvironment.Common.people', {
        amountOfPeople: String(numberOfPeople),
      })}
    </>
  );
  return (
    <ul className={styles.Rows}>
      <li>
        <CalendarIcon />
        {writeDate(date, 'short')}
      </li>
      <li>
        <ClockIcon fill="currentColor" hour={date.getHours()} minutes={date.getMinutes()} />
        {lightFormat(date, 'HH:mm')}
        {clockOf && ` (${formatCityName(clockOf)})`}
      </li>
      {!isOnline && (
        <li>
          {guestsLink ? (
            <NavigationButton to={guestsLink} className={styles.EditPeople}>
              {people}
            </NavigationButton>
          ) : (
            people
          )}
        </li>
      )}
    </ul>
  );
}
