/*
 * Lets the host set the day and the hour of the trip. The step keeps them as two strings, joins
 * them into one `Date` for the picker, and splits that again when it saves. A day in the past is
 * reported as a problem, and a note appears when the choice differs from what the guest asked for.
 */
import { format, parseISO, startOfToday } from 'date-fns';
import { useTranslation } from 'core/i18n/use-translation';
import { createDateTime } from 'core/text/create-date-time';
import { toDateString } from 'core/time/days';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { DateTimePicker } from 'modules/ui/components/dates/DateTimePicker';
import { OfferStep } from '../frame/OfferStep';
import { StepError } from '../frame/StepError';
import styles from './Steps.module.css';

export function DateTimeStep() {
  const { t } = useTranslation();
  const { offer, request, hasAsked, isOnline } = useOfferForm();
  const { requestDate } = request.parameters;
  const step = useOfferStep({
    name: 'date-time',
    page: 'Date/Time page',
    areFaultsReported: false,
    start: { date: offer.date ?? '', time: offer.time ?? '' },
    // Days are compared as text, which works because they are written year first with fixed
    // widths: '2030-05-09' comes before '2030-05-10'. Today itself passes, whatever the hour.
    problemOf: ({ date }) =>
      date < toDateString(startOfToday()) &&
      `${t('PersonalizedOfferForm.DateTimePage.notAvailableError')} ${format(parseISO(date), 'dd-MM-yyyy')}`,
    save({ date, time }) {
      const start = createDateTime(date, time); // moves on from an hour that the clocks skip, as the picker shows it
      // Both parts are read back from `start` and not from the values, so that the stored day and
      // hour belong to the same moment.
      offerFlux().actions.offerrequest.updateOfferDateTime(toDateString(start), format(start, 'HH:mm'));
    },
  });
  const { date, time } = step.values;
  const start = createDateTime(date, time);
  // Cuts the request down to the minute before comparing: '2030-05-10T12:00:00' becomes
  // '2030-05-10T12:00', which equals day '2030-05-10' with hour '12:00', so no note appears.
  const isOther = hasAsked && `${date}T${time}` !== requestDate.slice(0, 16);
  return (
    <OfferStep
      {...step.frame}
      title={t('PersonalizedOfferForm.OverviewPage.dateTimeTitle')}
      infoMessage={
        isOther &&
        t('PersonalizedOfferForm.Warning.dateTimeSelector', { tripDate: format(parseISO(requestDate), 'dd-MM-yyyy HH:mm') })
      }
    >
      <StepError>{step.problem}</StepError>
      {isOnline && <p className={styles.HelpText}>{t('PersonalizedOfferForm.DateTimePage.onlineClock')}</p>}
      <div className={styles.DatePicker}>
        <DateTimePicker
          date={start}
          onSelectDate={(day) => step.change({ date: toDateString(day) })}
          onSelectTime={(next) => step.change({ time: next })}
        />
      </div>
    </OfferStep>
  );
}
