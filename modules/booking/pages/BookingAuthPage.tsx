/*
 * Reads a booking out of the address and turns it into a reservation. A visitor without an account
 * first gets a dry run of the booking, and a login form next to it if that wasn't refused. As soon
 * as an account is there, useReservation makes the real booking and replaces the page with the
 * payment. An unreadable link, a refused dry run and a failed reservation all end in the same
 * refusal page.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { isRefusal } from 'core/http/api-client';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { ReservationRequest } from 'core/records/trip';
import { LoginSignUp } from 'modules/auth/components/LoginSignUp';
import { untilLanguageSettles } from 'modules/auth/until-language-settles';
import { useAccount } from 'modules/auth/use-account';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { bookingFlux } from 'modules/experience/booking-flux';
import { experienceOfLink, readBookingLink } from '../checkout/booking-link';
import { CheckoutLayout } from '../components/checkout/CheckoutLayout';
import { refusalText } from 'core/i18n/refusal-text';
import styles from './BookingAuthPage.module.css';

/** A booking that stands in the address: it is reserved as soon as somebody is logged in. */
export default function BookingAuthPage() {
  const { t } = useTranslation();
  const { search } = useLocation();
  // A link that can't be read gives a refusal without a reason and without a retry, as trying
  // again would read the same address.
  const request = readBookingLink(search);
  return (
    <Page column="none" title={t('CheckoutPage.CheckoutStepTitle.contactDetails')}>
      {request ? <LinkedBooking key={search} request={request} search={search} /> : <Refused search={search} />}
    </Page>
  );
}

/** What would be booked, or why it can't be. */
const bookingPreview = question(async (search: string) => {
  // The extras stay out of the dry run, while the real booking sends the whole request. The link
  // is known to be readable here, since LinkedBooking is only drawn after it was parsed.
  const { experienceExtrasIds: _extras, ...shown } = readBookingLink(search)!;
  try {
    return { trip: await bookingFlux().actions.booking.makeDryRunBooking(shown) };
  } catch (failure) {
    // A refusal is an answer and becomes data with a text to show. Other failures are thrown on
    // and fail the load; the login form then appears without the trip beside it.
    if (!isRefusal(failure)) throw failure;
    return { refusal: refusalText(failure) };
  }
});

function LinkedBooking({ request, search }: { request: ReservationRequest; search: string }) {
  const { t } = useTranslation();
  const { account, loading } = useAccount();
  const { status, data: preview, retry } = useLoad(bookingPreview(search));
  const { failure, reserve } = useReservation(request, account?.id);

  // Has to come first: after a failed reservation the account is still there, and the next line
  // would show the loading page for good.
  if (failure) return <Refused search={search} reason={failure} retry={reserve} />;
  // An account without a failure means that the reservation is on its way, so the login form must
  // not flash up.
  if (loading || account || status === LOADING_STATUS.LOADING) return <PageLoading />;
  // Before anybody signs up for it.
  if (preview?.refusal) return <Refused search={search} reason={preview.refusal} retry={retry} />;
  return (
    <CheckoutLayout trip={preview?.trip} onBack={() => browserHistory.goBack(experienceOfLink(search))}>
      <h1 className={styles.Heading}>{t('CheckoutPage.CheckoutStepTitle.contactDetails')}</h1>
      <LoginSignUp options={{ firstname: true, lastname: true, phoneNumber: true }} />
    </CheckoutLayout>
  );
}

/** Reserves once for the account that is logged in, and leads to the payment. */
function useReservation(request: ReservationRequest, accountId?: string) {
  const [failure, setFailure] = useState<string>();
  // Remembers the account that was served, so that the effect running again for it doesn't book
  // twice. Another account does start a new reservation. A retry calls reserve directly and isn't
  // held back by this.
  const reservedFor = useRef<string>(undefined);

  async function reserve() {
    setFailure(undefined);
    // Checked after both waits. A guest who leaves before the language has settled books nothing;
    // one who leaves during the booking keeps the reservation but isn't moved to the payment.
    const isStillHere = browserHistory.here();
    await untilLanguageSettles();
    if (!isStillHere()) return;
    try {
      const trip = await bookingFlux().actions.booking.makeBooking(request);
      // Replaces the entry, because going back to this address would mount the page again and
      // reserve once more.
      if (isStillHere()) browserHistory.replace(`/booking/${trip.id}/payment/`);
    } catch (refusal) {
      setFailure(refusalText(refusal));
    }
  }
  // Lets the effect call the latest reserve without depending on it; otherwise a new request
  // object could start it again.
  const start = useEffectEvent(() => void reserve());
  useEffect(() => {
    if (!accountId || reservedFor.current === accountId) return;
    reservedFor.current = accountId;
    start();
  }, [accountId]);
  return { failure, reserve: () => void reserve() };
}

/** There is no reservation: the experience still has the day and the group, and maybe another time. */
function Refused({ search, reason, retry }: { search: string; reason?: string; retry?: () => void }) {
  // Going back replaces this entry as well. The retry button appears only where the caller has
  // something to repeat.
  const { t } = useTranslation();
  const actions = (
    <>
      <LinkButton gradient replace to={experienceOfLink(search)}>
        {t('ErrorPages.ErrorPageWithBackButton.goBackToExperience')}
      </LinkButton>
      {retry && (
        <Button invertedBorder onClick={retry}>
          {t('Errors.tryAgain')}
        </Button>
      )}
    </>
  );
  return (
    <MessagePage title={t('ErrorPages.ErrorPageWithBackButton.title')} actions={actions}>
      {reason && <p role="alert">{reason}</p>}
    </MessagePage>
  );
}
