import { Translator } from 'core/i18n/translator';
import type { TripDetails } from 'core/records/offer';
import { addTripDuration } from 'modules/booking/trip-end';

type Duration = TripDetails['tripDuration'];

/** Hours with their fraction: 2.5 for two hours and a half. */
export const hoursOf = ({ hours, minutes }: Duration) => (hours ?? 0) + (minutes ?? 0) / 60;

/** When the offer ends, just as its booking will. */
export const endOf = (start: Date, { days, hours, minutes }: Duration) =>
  addTripDuration(start, { days: days ?? 0, hours: hours ?? 0, minutes: minutes ?? 0 });

/** "2 days, 0.5 hours". */
export function durationText(duration: Duration) {
  const part = (count: number, unit: 'daysLabel' | 'hoursLabel') =>
    count > 0 ? [`${Math.round(count * 100) / 100} ${Translator.i18n(`PersonalizedOfferForm.DurationPage.${unit}`)}`] : [];
  return [...part(duration.days ?? 0, 'daysLabel'), ...part(hoursOf(duration), 'hoursLabel')].join(', ');
}
