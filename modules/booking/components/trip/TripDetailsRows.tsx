import { lightFormat } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { LocalDateTime } from 'core/records/trip';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { getTripStart } from 'modules/booking/trip-values';
import styles from './Trip.module.css';

interface Props {
  /** Tells the clock of an online experience. */
  experienceId?: string;
  start: LocalDateTime;
  numberOfPeople: number;
  /** Where the group can be changed. */
  guestsLink?: string;
  isOnline?: boolean;
}

/** When a trip is, and for how many. */
export function TripDetailsRows({ experienceId = '', start, numberOfPeople, guestsLink, isOnline }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const date = getTripStart(experienceId, start);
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
