import { addMinutes } from 'date-fns';
import { Translator } from 'core/i18n/translator';
import type { TripDetails } from 'core/records/offer';

type Duration = TripDetails['tripDuration'];

const MINUTES_A_DAY = 24 * 60;

/** Hours with their fraction: 2.5 for two hours and a half. */
export const hoursOf = ({ hours, minutes }: Duration) => (hours ?? 0) + (minutes ?? 0) / 60;

/** When something ends that begins at a time. */
export const endOf = (start: Date, duration: Duration) =>
  addMinutes(start, (duration.days ?? 0) * MINUTES_A_DAY + Math.round(hoursOf(duration) * 60));

/** "2 days, 0.5 hours". */
export function durationText(duration: Duration) {
  const part = (count: number, unit: 'daysLabel' | 'hoursLabel') =>
    count > 0 ? [`${Math.round(count * 100) / 100} ${Translator.i18n(`PersonalizedOfferForm.DurationPage.${unit}`)}`] : [];
  return [...part(duration.days ?? 0, 'daysLabel'), ...part(hoursOf(duration), 'hoursLabel')].join(', ');
}
