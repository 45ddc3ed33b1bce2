/*
 * Lets somebody type a date as day, month and year, and hands it on as one date text. The three
 * pieces are split from the value at the first render and then live in the component's own state,
 * because a half-typed date has no date text to be kept in. A change to a box goes through one
 * function, which stores the pieces and calls onChange when they form a date that differs from the
 * current value. Until then the parent keeps the value it had.
 */
import clsx from 'clsx';
import { format, getYear, isValid, parseISO } from 'date-fns';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { toDateString, type DateString } from 'core/time/days';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import styles from './Profile.module.css';

interface Props {
  name: string;
  label: string;
  value: DateString | '';
  error?: string | null;
  onChange: (value: DateString) => void;
}

interface Parts {
  day: string;
  /** From 0 to 11, as a text. */
  month: string;
  year: string;
}

function partsOf(value: string): Parts {
  // parseISO reads a date without a time as local midnight, so the local getters below give the
  // same day back. '1991-05-02' becomes day '2', month '4' and year '1991'; an empty or unreadable
  // text leaves all boxes blank.
  const date = parseISO(value);
  if (!isValid(date)) return { day: '', month: '', year: '' };
  return { day: String(date.getDate()), month: String(date.getMonth()), year: String(getYear(date)) };
}

/** A day that is long ago, which nobody would look for in a calendar. */
export function DayMonthYearInput({ name, label, value, error, onChange }: Props) {
  const { t, dateLocale: locale } = useTranslation();
  // Read from the value once. A value that the parent changes later does not reach the boxes.
  const [parts, setParts] = useState(() => partsOf(value));

  function change(changes: Partial<Parts>) {
    const { day, month, year } = { ...parts, ...changes };
    setParts({ day, month, year });
    // The month is compared as a text, so January, '0', counts as chosen.
    if (!day || !month || year.length < 4) return;
    // A day beyond the month's end runs into the next month.
    const date = toDateString(new Date(Number(year), Number(month), Number(day)));
    // Typing '02' over '2' leads to the same date and is not reported again.
    if (date !== value) onChange(date);
  }
  // A function that returns markup, not a component: a component defined in here would be a new
  // type at each render, and the box would lose the focus while somebody types. The day alone
  // carries the field's name.
  const digits = (part: 'day' | 'year', length: number) => (
    <TextInput
      name={part === 'day' ? name : undefined}
      type="tel"
      inputMode="numeric"
      autoComplete={`bday-${part}`}
      maxLength={length}
      aria-label={t(`ConfirmationPage.MainGuestForm.${part}`)}
      placeholder={t(`ConfirmationPage.MainGuestForm.${part}`)}
      error={error}
      value={parts[part]}
      onChange={({ target }) => change({ [part]: target.value.replace(/\D/g, '').slice(0, length) })}
    />
  );
  return (
    <fieldset className={clsx(styles.Fieldset, error && styles.Wrong)}>
      <legend>{label}</legend>
      <div className={styles.Date}>
        {digits('day', 2)}
        <LabelledSelect
          alwaysShowLabel={false}
          autoComplete="bday-month"
          labelName={t('ConfirmationPage.MainGuestForm.month')}
          placeholderOption={t('ConfirmationPage.MainGuestForm.month')}
          value={parts.month}
          onChange={({ target }) => change({ month: target.value })}
        >
          {Array.from({ length: 12 }, (_month, index) => (
            <option key={index} value={index}>
              {format(new Date(2000, index), 'LLLL', { locale })}
            </option>
          ))}
        </LabelledSelect>
        {digits('year', 4)}
      </div>
      {error && <FieldError>{error}</FieldError>}
    </fieldset>
  );
}
