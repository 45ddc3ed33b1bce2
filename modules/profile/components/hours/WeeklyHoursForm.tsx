/*
 * Draws a row for each weekday and, below, the total of hours with the save bar. The values live
 * in the form that the caller passes in: rows report through setDay and setTimes, and the new days
 * come back as props. Submitting just calls onSave, so checking and sending are up to the caller.
 * The bar appears once there are hours, a change or a sent form, and is told of a change until the
 * form is sent, so an untouched week can be confirmed too.
 */
import { format } from 'date-fns';
import { useTranslation } from 'core/i18n/use-translation';
import type { WeekdayCode } from 'core/records/portfolio';
import { capitalized } from 'core/text/capitalized';
import { WEEKDAYS, getWeeklyHostingHours } from 'modules/profile/weekly-hours';
import { FormIntro } from '../frame/FormIntro';
import { SaveBar } from '../frame/SaveBar';
import { WarningMessage } from '../frame/WarningMessage';
import { HostingHoursDayRow } from './HostingHoursDayRow';
import type { useHostingHoursForm } from './use-hosting-hours-form';
import styles from './WeeklyHoursForm.module.css';

interface Props {
  form: ReturnType<typeof useHostingHoursForm>;
  onSave: () => void;
}

/** The week of a host, from Monday on. */
export function WeeklyHoursForm({ form, onSave }: Props) {
  const { t, language, dateLocale } = useTranslation();
  const { days } = form.values;
  const total = getWeeklyHostingHours(days);
  // Days off are missing from the list, so undefined means a day off; its row then gets empty
  // times.
  const dayOf = (code: WeekdayCode) => days.find(({ weekday }) => weekday === code);
  // January 1, 2024 was a Monday: 0 gives Monday and 6, the 7th, gives Sunday, in the user's
  // language.
  const nameOf = (at: number) => capitalized(format(new Date(2024, 0, 1 + at), 'EEEE', { locale: dateLocale }));
  return (
    <form
      onSubmit={(event) => {
        // Keeps the browser from sending the form itself and loading a page.
        event.preventDefault();
        onSave();
      }}
    >
      <FormIntro title={t('HostProfile.Hours.title')} whatFor={false} />
      <ol className={styles.Week}>
        {WEEKDAYS.map(({ code, name }, at) => (
          <HostingHoursDayRow
            key={code}
            name={name}
            label={nameOf(at)}
            day={dayOf(code) ?? { weekday: code, from: '', to: '' }}
            isDayOff={!dayOf(code)}
            hasWarning={form.warnings.includes(code)}
            onToggle={(isChecked) => form.setDay(code, isChecked)}
            onChange={form.setTimes}
          />
        ))}
      </ol>
      {(total > 0 || form.isChanged || form.isSent) && (
        <SaveBar form={{ ...form, isChanged: !form.isSent, isEmpty: false }} text={t('HostProfile.Frame.save')}>
          <p className={styles.Total}>
            <strong>{t('HostProfile.Hours.total', { hours: total.toLocaleString(language) })}</strong>
            <span>{t('HostProfile.Hours.perWeek')}</span>
          </p>
          {form.warnings.length > 0 && <WarningMessage text={t('HostProfile.Hours.incomplete')} />}
        </SaveBar>
      )}
    </form>
  );
}
