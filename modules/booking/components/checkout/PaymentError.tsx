/*
 * Turns the state of the checkout's payment into a single message. Changed terms go before the
 * phase, because they ask the guest to agree anew. `ChangedTrip` writes them out with the present
 * values of the trip and the offer, which are what the next press is for.
 */
import { lightFormat } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { formatDuration } from 'core/i18n/duration-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { PriceService } from 'core/prices/price-service';
import type { Trip } from 'core/records/trip';
import type { Term } from 'modules/booking/checkout/terms';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { amountToPay, hasCashPayment } from 'modules/booking/trip-values';
import { useTripStart } from 'modules/booking/use-trip-start';
import { formatCityName } from 'modules/places/display-names';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';

/** Why the last payment came to nothing. */
export function PaymentError({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  const { phase, error, changes } = useCheckout().payment;
  if (changes) return <ChangedTrip trip={trip} changes={changes} />;
  // Kept apart from a failure: here it isn't known what became of the payment, so the text that
  // nothing was charged must not appear.
  if (phase === 'in doubt') return <ValidationError error={t('CheckoutPage.PaymentError.unknown')} />;
  // Outside the phase 'failed' the error is false. A failure without a text of its own falls back
  // to saying that nothing was charged.
  return <ValidationError error={phase === 'failed' && (error ?? t('CheckoutPage.PaymentError.notCharged'))} />;
}

/** Asks for another press, and tells what it would be for. */
function ChangedTrip({ trip, changes }: { trip: Trip; changes: readonly Term[] }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { start } = useTripStart(trip);
  const { offer } = useCheckout();
  // The offer may not be there yet. As every text below is built on each render, whether its term
  // changed or not, the missing parts need these defaults.
  const { days = 0, hours = 0, minutes = 0 } = offer?.tripDuration ?? {};
  const number = trip.numberOfGuestsIncludingChildren;
  const cash = `${withColon(t('CheckoutPage.PaymentSection.payToHostCash'))} ${PriceService.getPrettyPrice(trip.host_cash_amount)}`;
  // Typed by `Term`, so a term added there without a text here doesn't compile. The length is
  // given in hours with a fraction: 1 hour and 30 minutes make 1.5, while days are passed
  // separately.
  const texts: Record<Term, string> = {
    title: trip.title,
    host: t('CheckoutPage.CheckoutHeader.withHost', { hostName: trip.host.firstName }),
    start: `${writeDate(start, 'day')}, ${lightFormat(start, 'HH:mm')}`,
    length: formatDuration(hours + minutes / 60, days),
    place: formatCityName(trip.city),
    // Where that is, guests learn once they have booked.
    meetingPoint: t('BookingDetails.Meeting.title'),
    included: `${t('BookingDetails.Facts.including')} ${(offer?.included ?? []).join(', ')}`,
    group: t(number === 1 ? 'UserEnvironment.Common.person' : 'UserEnvironment.Common.people', {
      amountOfPeople: String(number),
    }),
    price: hasCashPayment(trip) ? `${amountToPay(trip)} • ${cash}` : amountToPay(trip),
  };
  // Follows the order of `changes`, not that of the table. If the host and the group have changed,
  // only these two are named, with a dot between them.
  const details = changes.map((name) => texts[name]).join(' • ');
  return <ValidationError error={t('CheckoutPage.PaymentError.changed', { details })} />;
}
