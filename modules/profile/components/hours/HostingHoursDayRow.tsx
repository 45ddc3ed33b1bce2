import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { earliestEnd, withTimes, type DayHours } from 'modules/profile/weekly-hours';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './HostingHoursDayRow.module.css';
import { HostingHoursTimeInput } from './HostingHoursTimeInput';

interface Props {
  /** In English, by which the fields are known. */
  name: string;
  /** As people read it. */
  label: string;
  /** Without times on a day off. */
  day: DayHours;
  isDayOff: boolean;
  hasWarning: boolean;
  onToggle: (isChecked: boolean) => void;
  /** A time makes a day off a working day. */
  onChange: (day: DayHours) => void;
}

/** One weekday: whether the host can be booked, and from when to when. */
export function HostingHoursDayRow({ name, label, day, isDayOff, hasWarning, onToggle, onChange }: Props) {
  const { t } = useTranslation();
  const start = t('HostProfile.Hours.start');
  const end = t('HostProfile.Hours.end');
  const className = clsx(styles.Time, isDayOff && styles.DayOff);
  return (
    <li className={styles.Row}>
      <Checkbox value={name} checked={!isDayOff} onChange={(event) => onToggle(event.target.checked)}>
        <span className={styles.Name}>{label}</span>
      </Checkbox>
      <div className={styles.Times}>
        <HostingHoursTimeInput
          name={`${name}-start`}
          aria-label={`${label}, ${start}`}
          placeholder={start}
          title={t('HostProfile.Hours.setStart')}
          className={className}
          error={hasWarning}
          max="23:45"
          value={day.from}
          onSelect={(from) => onChange(withTimes(day, { from }))}
        />
        <span className={clsx(hasWarning && styles.Wrong)}>-</span>
        <HostingHoursTimeInput
          name={`${name}-end`}
          aria-label={`${label}, ${end}`}
          placeholder={end}
          title={t('HostProfile.Hours.setEnd')}
          className={className}
          error={hasWarning}
          min={earliestEnd(day.from)}
          value={day.to}
          onSelect={(to) => onChange(withTimes(day, { to }))}
        />
      </div>
    </li>
  );
}
