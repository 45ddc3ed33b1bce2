/*
 * Draws the fields for the title, the whole day, the start, the end and the repetition of an
 * event. No value is kept here: each input shows what the form holds and hands its change back to
 * it. Start and end share one kind of row, but a new start goes through changeStart and a new end
 * through change, so the form can tell them apart.
 */
import clsx from 'clsx';
import { isValid, parseISO } from 'date-fns';
import { useId } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { EventRecurrence } from 'core/records/agenda';
import { toDateString, type DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { withFullDay } from 'modules/agenda/event-form';
import type { EventForm } from 'modules/agenda/use-event-form';
import { useNow } from 'core/time/use-now';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { RepeatIcon } from 'modules/icons/components/RepeatIcon';
import { FancyCheckbox } from 'modules/ui/components/inputs/FancyCheckbox';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { platformTests } from 'platform/device';
import styles from './EventForm.module.css';

/**
 * Each pair holds the value for the form and the end of its translation key. Never repeating is
 * the empty string, as the value of an option is text. The const assertion keeps the literals,
 * from which the full keys are typed.
 */
const RECURRENCES = [
  ['', 'repeatNever'],
  ['DAILY', 'repeatDaily'],
  ['WEEKLY', 'repeatWeekly'],
  ['MONTHLY', 'repeatMonthly'],
  ['YEARLY', 'repeatYearly'],
] as const;

/** What an event is, when, and how often. */
export function EventFields({ form }: { form: EventForm }) {
  const { t } = useTranslation();
  const { values, errors, change, changeStart } = form;
  // The earliest day for the start, while the start in turn limits the end: with a start on
  // 2030-05-10 the end's picker offers nothing before it. A typed date can still lie earlier, so
  // the messages come from the form's errors.
  const today = toDateString(useNow());
  return (
    <>
      <TextInput
        {...form.field('title')}
        placeholder={t('HostAgenda.EventForm.titleOptional')}
        aria-label={t('HostAgenda.EventForm.titleOptional')}
      />
      <label className={styles.EntireDay}>
        <ClockIcon width={22} height={22} fill="currentColor" />
        <span>{t('HostAgenda.EventForm.entireDay')}</span>
        <FancyCheckbox
          name="fullday"
          checked={values.fullDay}
          onClick={({ target }) => change(withFullDay(values, target.checked))}
        />
      </label>
      <DateTimeRow
        end="Start"
        date={values.dateStart}
        time={values.timeStart}
        isFullDay={values.fullDay}
        earliest={today}
        error={errors.dateStart}
        onChange={(dateStart, timeStart) => changeStart({ dateStart, timeStart })}
      />
      <DateTimeRow
        end="End"
        date={values.dateEnd}
        time={values.timeEnd}
        isFullDay={values.fullDay}
        earliest={values.dateStart}
        error={errors.dateEnd}
        onChange={(dateEnd, timeEnd) => change({ dateEnd, timeEnd })}
      />
      <div className={styles.Repeat}>
        <RepeatIcon width={22} height={22} />
        <LabelledSelect
          {...form.field('recurrence')}
          labelName={t('HostAgenda.EventForm.repeat')}
          onChange={({ currentTarget }) => change({ recurrence: currentTarget.value as EventRecurrence })}
        >
          {RECURRENCES.map(([value, key]) => (
            <option key={value} value={value}>
              {t(`HostAgenda.EventForm.${key}`)}
            </option>
          ))}
        </LabelledSelect>
      </div>
    </>
  );
}

interface RowProps {
  /**
   * Also makes the names of the inputs: 'Start' gives dateStart and timeStart.
   */
  end: 'Start' | 'End';
  date: DateString;
  time: TimeString;
  /**
   * Takes the time field away, yet the time is still passed along when the date changes.
   */
  isFullDay: boolean;
  /**
   * Handed to the input as its min. While the start is empty this is empty for the end, and then
   * sets no limit.
   */
  earliest: DateString;
  /**
   * Concerns the date and the time together: both inputs are marked with it, and its text stands
   * once below them.
   */
  error?: string | null;
  /**
   * Gets both values though only one was edited: a new time of 14:30 arrives with the date as it
   * was.
   */
  onChange: (date: DateString, time: TimeString) => void;
}

/** The day, and the time unless the whole day counts. A field in which something is missing, as while it is typed, is empty. */
function DateTimeRow({ end, date, time, isFullDay, earliest, error, onChange }: RowProps) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  // Two of these rows stand on the page, so each needs an id of its own to tie its inputs to its
  // message.
  const errorId = useId();
  const name = `date${end}`;
  // The translation keys begin in lower case, as in startDate and endTime, unlike the names of the
  // inputs.
  const key = end === 'Start' ? 'start' : 'end';
  // Points to the message only while there is one, since the element with that id isn't drawn
  // otherwise.
  const told = { error, 'aria-describedby': error ? errorId : undefined };
  // The label belongs to the date, so the time needs its aria-label. In an app build the label
  // also writes the date out; an emptied field parses to an invalid date, which has to be kept
  // from writeDate.
  return (
    <div className={styles.DateTimeRow}>
      <label htmlFor={name} className={styles.RowLabel}>
        {t(`HostAgenda.EventForm.${key}`)}
        {platformTests.isAppBuild() && isValid(parseISO(date)) && (
          <b className={styles.Date}>{writeDate(date, 'short weekday with year')}</b>
        )}
      </label>
      <div className={styles.Pair}>
        <TextInput
          {...told}
          type="date"
          id={name}
          name={name}
          value={date}
          min={earliest}
          max="9999-12-31" // a year has four digits
          aria-label={t(`HostAgenda.EventForm.${key}Date`)}
          className={clsx(!isFullDay && styles.Joined)}
          onChange={({ currentTarget }) => onChange(currentTarget.value, time)}
        />
        {!isFullDay && (
          <TextInput
            {...told}
            type="time"
            name={`time${end}`}
            value={time}
            aria-label={t(`HostAgenda.EventForm.${key}Time`)}
            className={styles.Time}
            onChange={({ currentTarget }) => onChange(date, currentTarget.value)}
          />
        )}
      </div>
      {error && <FieldError id={errorId}>{error}</FieldError>}
    </div>
  );
}
