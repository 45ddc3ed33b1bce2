/*
 * Shows the payment of one reservation and chooses the screen from the address and the state of
 * the trip. CheckoutProvider holds the trip and the payment methods; Checkout starts loading and
 * watching the trip and then goes through the cases in order: unknown address, failed load, error
 * screen, still loading, payment. PaymentStep draws the payment page with a dialog over it where
 * the address names one.
 */
import { useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { checkoutRoute } from '../checkout/checkout-route';
import { CheckoutErrorPage } from '../components/checkout/CheckoutErrorPage';
import { CheckoutLayout } from '../components/checkout/CheckoutLayout';
import { CheckoutProvider } from '../components/checkout/CheckoutProvider';
import { GroupEditor } from '../components/checkout/GroupEditor';
import { PaymentPage } from '../components/checkout/PaymentPage';
import { ServiceFeePage } from '../components/checkout/ServiceFeePage';
import { ForGuest } from '../components/ForGuest';
import { isPayable } from '../trip-progress';
import { useCheckout } from '../checkout/use-checkout';
import { useTripLoad, useTripWatch } from '../checkout/use-trip-watch';

/** Where a reservation is paid. It leads on by itself once the backend says that it is. */
export default function CheckoutPage() {
  const { t } = useTranslation();
  const { tripId = '' } = useParams();
  return (
    <Page column="none" title={t('CheckoutPage.CheckoutTitle.selectPayment')}>
      <ForGuest>
        <CheckoutProvider key={tripId} tripId={tripId}>
          <Checkout tripId={tripId} />
        </CheckoutProvider>
      </ForGuest>
    </Page>
  );
}

function Checkout({ tripId }: { tripId: string }) {
  const { pathname, search } = useLocation();
  const { trip, paymentMethods, actions } = useCheckout();
  const route = checkoutRoute(pathname);
  const isError = route?.screen === 'error';
  // Both hooks stand above the first return, so they run in the same order whatever is drawn. The
  // watch is told when the error screen is shown.
  useTripLoad(tripId);
  useTripWatch(tripId, isError);

  if (!route) return <Redirect to={`/booking/${tripId}/payment/`} />;
  const { status, data } = trip;
  // Comes before the error screen, so a load that failed offers a retry even at that address.
  if (status === LOADING_STATUS.FAILED) {
    return (
      <CheckoutLayout onBack={() => browserHistory.goBack()}>
        <LoadFailed retry={() => void actions.fetchTrip(tripId)} />
      </CheckoutLayout>
    );
  }
  // The error screen waits until the trip is there or is known not to exist. In the second case it
  // gets no trip.
  const isKnown = data || status === LOADING_STATUS.NOT_FOUND;
  if (isError && isKnown) {
    return <CheckoutErrorPage tripId={tripId} trip={data} message={new URLSearchParams(search).get('message')} />;
  }
  // All at once, so that nothing moves under the finger of somebody who is about to pay.
  if (!data || !isPayable(data) || !paymentMethods.data) return <PageLoading />;
  return <PaymentStep {...route} />;
}

function PaymentStep({ dialog, method }: NonNullable<ReturnType<typeof checkoutRoute>>) {
  // Never empty here, since Checkout draws this step only once the trip has arrived.
  const trip = useCheckout().trip.data!;
  useEffect(() => Analytics.track('Checkout page', 'Payment Step'), []);
  // A dialog has an address of its own; what is being filled in stays open beneath it.
  const [open, setOpen] = useState(method);
  // Setting state while rendering makes React start over before it draws the children, so the old
  // method isn't shown first. With a dialog open the method in the address is ignored; once it
  // closes the two are compared again.
  if (!dialog && open !== method) setOpen(method);
  return (
    <>
      <PaymentPage trip={trip} method={open} />
      {dialog === 'guests' && <GroupEditor trip={trip} />}
      {dialog === 'service-fee' && <ServiceFeePage tripId={trip.id} />}
    </>
  );
}
