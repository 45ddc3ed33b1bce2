/*
 * Lets the host set how long the trip takes, with one slider for days and one for hours, and shows
 * when it starts and ends. The step counts half hours as fractions, while the offer stores whole
 * hours and minutes, so `save` splits them. The end is worked out anew on each render from the
 * start in the offer and the values of the sliders.
 */
import { format, parseISO } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { endOf, hoursOf } from 'modules/offer/offer-duration';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { RangeSlider } from 'modules/ui/components/inputs/RangeSlider';
import { OfferStep } from '../frame/OfferStep';
import styles from './Steps.module.css';

/**
 * The two limits hold apart from each other, so the longest trip is 14 days and 12 hours.
 */
const MOST_DAYS = 14;
const MOST_HOURS = 12;
/** One of something and a half still counts as one. */
const isOne = (count: number) => count > 0 && count < 2;

/**
 * The sliders together keep a trip from getting shorter than an hour. Moving the days to 0 lifts
 * 0.5 hours to 1, and while the days are 0 the hour slider ignores values below 1. With at least
 * one day, 0 hours is fine.
 */
export function DurationStep() {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { trip_date, trip_details } = useOfferForm().offer;
  const { tripDuration } = trip_details;
  // Missing hours count as 3 before `hoursOf` gets them; a stored 0 stays 0.
  const step = useOfferStep({
    name: 'duration',
    page: 'Duration page',
    start: { days: tripDuration.days ?? 0, hours: hoursOf({ ...tripDuration, hours: tripDuration.hours ?? 3 }) },
    // 2.5 hours are saved as 2 hours and 30 minutes, and 2 as 2 and 0. Any fraction becomes 30
    // minutes, which fits because the slider moves by 0.5.
    save: ({ days, hours }) =>
      offerFlux().actions.offerrequest.updateOfferDutation(days, Math.floor(hours), hours % 1 === 0 ? 0 : 30),
  });
  const { days, hours } = step.values;
  const start = trip_date ? parseISO(trip_date) : undefined;
  // Minutes are 0 here because `hours` already carries the half hour. Without a trip date there is
  // no end either, and both fields of the list stay empty.
  const end = start && endOf(start, { days, hours, minutes: 0 });
  const write = (moment?: Date) => moment && `${writeDate(moment, 'day with year')}  ${format(moment, 'HH:mm')}`;
  // 0 takes the plural, as 2 does.
  const dayText = t(isOne(days) ? 'PersonalizedOfferForm.DurationPage.dayLabel' : 'PersonalizedOfferForm.DurationPage.daysLabel');
  const hourText = t(
    isOne(hours) ? 'PersonalizedOfferForm.DurationPage.hourLabel' : 'PersonalizedOfferForm.DurationPage.hoursLabel',
  );
  return (
    <OfferStep {...step.frame} title={t('PersonalizedOfferForm.DurationPage.title')}>
      <div className={styles.SliderContainer}>
        <p className={styles.SliderLabel}>
          <b>{days}</b> {dayText}
        </p>
        <RangeSlider
          aria-label={t('PersonalizedOfferForm.DurationPage.daysLabel')}
          aria-valuetext={`${days} ${dayText}`}
          min={0}
          max={MOST_DAYS}
          value={days}
          // Nothing takes less than an hour.
          onChange={(next) => step.change({ days: next, hours: next === 0 ? Math.max(hours, 1) : hours })}
        />
        <p className={styles.SliderLabel}>
          <b>{hours}</b> {hourText}
        </p>
        <RangeSlider
          aria-label={t('PersonalizedOfferForm.DurationPage.hoursLabel')}
          aria-valuetext={`${hours} ${hourText}`}
          min={0}
          max={MOST_HOURS}
          step={0.5}
          value={hours}
          onChange={(next) => (days > 0 || next >= 1) && step.change({ hours: next })}
        />
      </div>
      <dl className={styles.DurationList}>
        <div>
          <dt>{t('PersonalizedOfferForm.DurationPage.startLabel')}</dt>
          <dd>{write(start)}</dd>
        </div>
        <div>
          <dt>{t('PersonalizedOfferForm.DurationPage.endLabel')}</dt>
          <dd>{write(end)}</dd>
        </div>
      </dl>
    </OfferStep>
  );
}
