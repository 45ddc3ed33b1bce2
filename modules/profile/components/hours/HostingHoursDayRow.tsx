import clsx from 'clsx';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { earliestEnd, withTimes, type DayHours } from 'modules/profile/weekly-hours';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import styles from './HostingHoursDayRow.module.css';
import { HostingHoursTimeInput } from './HostingHoursTimeInput';

interface Props {
  /** In English, by which the fields are known. */
  name: string;
  /** As people read it. */
  label: string;
  /** Nothing on a day off. */
  day: DayHours | undefined;
  hasWarning: boolean;
  onToggle: (isChecked: boolean) => void;
  onChange: (day: DayHours) => void;
}

/** One weekday: whether the host can be booked, and from when to when. */
export function HostingHoursDayRow({ name, label, day, hasWarning, onToggle, onChange }: Props) {
  const { t } = useTranslation();
  /** The time by which the day was ticked, which is asked for at once. */
  const [asked, setAsked] = useState<'from' | 'to'>();
  const start = t('HostProfile.Hours.start');
  const end = t('HostProfile.Hours.end');

  const tickBy = (time: 'from' | 'to', text: string) => (
    <button
      type="button"
      className={styles.DayOff}
      aria-label={`${label}, ${text}`}
      onClick={() => {
        setAsked(time);
        onToggle(true);
      }}
    >
      {text}
    </button>
  );
  return (
    <li className={styles.Row}>
      <Checkbox
        value={name}
        checked={!!day}
        onChange={(event) => {
          setAsked(undefined);
          onToggle(event.target.checked);
        }}
      >
        <span className={styles.Name}>{label}</span>
      </Checkbox>
      {day ? (
        <div className={styles.Times}>
          <HostingHoursTimeInput
            ref={asked === 'from' ? takeFocus : undefined}
            name={`${name}-start`}
            aria-label={`${label}, ${start}`}
            placeholder={start}
            title={t('HostProfile.Hours.setStart')}
            className={styles.Time}
            error={hasWarning}
            max="23:45"
            value={day.from}
            onSelect={(from) => onChange(withTimes(day, { from }))}
          />
          <span className={clsx(hasWarning && styles.Wrong)}>-</span>
          <HostingHoursTimeInput
            ref={asked === 'to' ? takeFocus : undefined}
            name={`${name}-end`}
            aria-label={`${label}, ${end}`}
            placeholder={end}
            title={t('HostProfile.Hours.setEnd')}
            className={styles.Time}
            error={hasWarning}
            min={earliestEnd(day.from)}
            value={day.to}
            onSelect={(to) => onChange(withTimes(day, { to }))}
          />
        </div>
      ) : (
        <div className={styles.Times}>
          {tickBy('from', start)}
          <span>-</span>
          {tickBy('to', end)}
        </div>
      )}
    </li>
  );
}
