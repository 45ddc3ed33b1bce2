import { lightFormat } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { amountToPay } from 'modules/booking/trip-values';
import { useTripStart } from 'modules/booking/use-trip-start';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';

/** Why the last payment came to nothing. */
export function PaymentError({ trip }: { trip: Trip }) {
  const { error, hasTripChanged } = useCheckout().payment;
  return hasTripChanged ? <ChangedTrip trip={trip} /> : <ValidationError error={error} />;
}

/** Asks for another press, and tells what it would be for. */
function ChangedTrip({ trip }: { trip: Trip }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { start } = useTripStart(trip);
  const number = trip.numberOfGuestsIncludingChildren;
  const people = t(number === 1 ? 'UserEnvironment.Common.person' : 'UserEnvironment.Common.people', {
    amountOfPeople: String(number),
  });
  const details = [writeDate(start, 'day'), lightFormat(start, 'HH:mm'), people, amountToPay(trip)].join(' • ');
  return <ValidationError error={t('CheckoutPage.PaymentError.changed', { details })} />;
}
