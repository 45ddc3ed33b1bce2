import clsx from 'clsx';
import { format, startOfDay, startOfToday } from 'date-fns';
import { useTranslation } from 'core/i18n/use-translation';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { USER_TIMEZONE_OFFSET } from 'core/time/user-timezone';
import { DateRangePicker } from './DateRangePicker';
import styles from './DateTimePicker.module.css';
import { TimeSlider } from './TimeSlider';

export interface DateTimeOffer {
  availableDays?: DateString[];
  /** Unless it is empty, only these are offered. */
  availableTimes?: TimeString[];
  isLoadingTimes?: boolean;
  /** Nothing is left on the day: no times are shown. */
  isFull?: boolean;
  /** The host whom the guest chose. While this host has no times, none are shown. */
  preferredHost?: { id: string; firstName: string };
  /** The times are those of the guest's own clock: said so under them. */
  availableTimesInUsersTimezone?: boolean;
}

interface Props extends DateTimeOffer {
  date?: Date;
  onSelectDate: (day: Date) => void;
  onSelectTime: (time: TimeString) => void;
  /** The times to offer; the half hours of the day when missing. */
  times?: TimeString[];
  overlayClassName?: string;
}

/** A day from today on, and below it a time. */
export function DateTimePicker(props: Props) {
  const { date, onSelectDate, onSelectTime, times, availableDays, availableTimes = [], isLoadingTimes } = props;
  const { isFull, preferredHost, availableTimesInUsersTimezone, overlayClassName } = props;
  const { t } = useTranslation();
  const day = date && startOfDay(date);
  return (
    <div className={styles.dateTimePicker}>
      <div className={clsx(styles.dateTimePickerDateOverlay, overlayClassName)}>
        <h3 className={styles.Heading}>{t('UserEnvironment.DatePicker.selectDate')}</h3>
        <DateRangePicker
          className={styles.Calendar}
          startDate={startOfToday()}
          selectedFrom={day}
          selectedTo={day}
          availableDays={availableDays}
          onSelectDay={onSelectDate}
        />
      </div>
      {!isFull && !(preferredHost && !availableTimes.length) && (
        <div className={styles.TimePickerContainer}>
          <h3 className={styles.Heading}>{t('UserEnvironment.DatePicker.selectTime')}</h3>
          <TimeSlider
            label={t('UserEnvironment.DatePicker.selectTime')}
            selectedTime={date && format(date, 'HH:mm')}
            onSelectTime={onSelectTime}
            times={times}
            availableTimes={availableTimes}
            isLoadingTimes={isLoadingTimes}
          />
          {availableTimesInUsersTimezone && (
            <p className={styles.Timezones}>{t('UserEnvironment.DatePicker.timezone', { offset: USER_TIMEZONE_OFFSET })}</p>
          )}
        </div>
      )}
    </div>
  );
}
