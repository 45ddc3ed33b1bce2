/*
 * Draws two illustrations around the host's photo, one of a weekly schedule and one of an agenda.
 * The names of the days are translated, but the hours are fixed samples and not the host's own.
 * The agenda shows the day of the month from `NOW_AT_LOAD`, such as 7 for the seventh, and reads
 * no clock when it renders.
 */
import { getDate } from 'date-fns';
import { NOW_AT_LOAD } from 'core/time/days';
import { useTranslation } from 'core/i18n/use-translation';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './HoursHeaders.module.css';

/** A drawing of two days with their hours. */
export function ScheduleExampleHeader({ photo }: { photo?: string }) {
  const { t } = useTranslation();
  // A plain function called during render, not a component, so it must not use hooks.
  const day = (name: string, hours: string) => (
    <p className={styles.ExampleDay}>
      <span className={styles.Tick}>
        <CheckmarkIcon width={10} height={8} />
      </span>
      <strong>{name}</strong> {hours}
    </p>
  );
  return (
    <div className={styles.Example}>
      <div>
        {day(t('HostProfile.Hours.monday'), '09:00 - 20:00')}
        {day(t('HostProfile.Hours.tuesday'), '12:30 - 22:00')}
      </div>
      <Avatar size={112} url={photo} />
    </div>
  );
}

/** A drawing of a day in the agenda. */
export const AgendaPreviewHeader = ({ photo }: { photo?: string }) => (
  <div className={styles.Example}>
    <Avatar size={112} url={photo} />
    <div className={styles.Agenda}>
      <span className={styles.Today}>
        <CalendarIcon width={40} height={40} />
        <span>{getDate(NOW_AT_LOAD)}</span>
      </span>
      <span className={styles.Events}>
        <i />
        <i />
        <i />
      </span>
    </div>
  </div>
);
