import { getBooking } from 'core/api/bookings';
import { lookupPaymentMethods, payTripWithCard, requestPayment } from 'core/api/payments';
import { addTripCoupon, getTrip, removeTripCoupon, toCouponCode, updateTripGuests } from 'core/api/trips';
import { isRefusal } from 'core/http/api-client';
import { isUnavailable } from 'core/http/is-unavailable';
import { recoverLostAnswer } from 'core/http/recover-lost-answer';
import { ReadableError } from 'core/i18n/failure-text';
import { readableRefusal, refusalText } from 'core/i18n/refusal-text';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import type { PaymentRequest, PaymentResult } from 'core/records/payment';
import type { Trip } from 'core/records/trip';
import { wait } from 'core/time/wait';
import { platformTests } from 'platform/device';
import { isUnderWay, type CheckoutAction, type CheckoutState, type Payment } from './checkout-reducer';
import { followPayment } from './follow-payment';
import { changedTerms } from './terms';
import { isPayable } from '../trip-progress';
import { getCouponCodes, isOffer } from '../trip-values';

/** A card may be on its way to the bank when the line breaks: how often, and after which pauses, the trip is looked at. */
const LOOKS_AFTER_CARD = [0, 2000, 4000];
/** The provider may tell the backend a little after it has sent the guest back. */
const LOOKS_AFTER_RETURN = [0, 2000, 4000, 8000, 16000];

/** What can be done in the checkout of one trip. `read` gives its state as it is now, which may not be drawn yet. */
export function checkoutActions(dispatch: (action: CheckoutAction) => void, read: () => CheckoutState) {
  /** Counts what tells how the trip stands: an older answer never takes the place of a newer one. */
  let latest = 0;
  /** A coupon or another group that is on its way to the backend. */
  let change: Promise<Trip> | undefined;
  /** The trip as the guest came to pay for it, has changed it, or was told of it. What a return finds changed goes unnoticed. */
  let agreed: Trip | undefined;

  const setPayment = (payment: Payment) => dispatch({ type: 'SET_PAYMENT', payment });

  /** How the trip stands. An answer that has been overtaken by a newer question, or by a change, counts no more. */
  async function readTrip(tripId: string) {
    const own = ++latest;
    dispatch({ type: 'FETCH_TRIP' });
    try {
      const trip = await getTrip(tripId);
      if (own === latest) {
        agreed ??= trip;
        dispatch({ type: 'FETCH_TRIP_SUCCESS', trip });
      }
      return trip;
    } catch (failure) {
      if (own === latest) dispatch({ type: 'FETCH_TRIP_ERROR', isGone: isUnavailable(failure) });
      throw failure;
    }
  }

  const refreshTrip = (tripId: string) => void readTrip(tripId).catch(() => {});
  const readOffer = async (tripId: string) => (await getBooking(tripId)).data;

  /** The trip after these pauses, or as soon as it is paid or lost. */
  async function lookAtTrip(tripId: string, [pause = 0, ...later]: readonly number[] = []): Promise<Trip> {
    await wait(pause);
    const trip = await readTrip(tripId);
    return later.length > 0 && isPayable(trip) ? lookAtTrip(tripId, later) : trip;
  }

  /**
   * Looks at the trip before it is paid for: its host may have changed it, or the guest in another window. Tells whether it is
   * still what the guest has agreed to; otherwise the payment has ended with that.
   */
  async function isAsAgreed(seen: Trip, pauses?: readonly number[]) {
    const before = agreed ?? seen;
    const wasChanging = !!change;
    await change?.catch(() => {});
    const trip = await lookAtTrip(seen.id, pauses);
    const { offer } = read();
    const isLeft = isPayable(trip);
    const offerNow = offer && isLeft ? await readOffer(seen.id) : undefined;
    if (offerNow) dispatch({ type: 'FETCH_OFFER_SUCCESS', offer: offerNow });
    agreed = trip;
    const changes = isLeft ? changedTerms([before, offer], [trip, offerNow]) : [];
    // Without a coupon that was refused, the guest may not want to pay. And what is paid or lost leads on by itself.
    if (isLeft && !wasChanging && changes.length === 0) return true;
    setPayment(changes.length > 0 ? { phase: 'failed', changes } : { phase: 'ready' });
    return false;
  }

  /**
   * Starts a payment for the trip as the guest has seen it, one at a time. Its answer may get lost on the way back: then the trip
   * tells whether it was made, and nobody can pay again before it has.
   */
  async function pay(seen: Trip, request: () => Promise<PaymentResult>, looks?: readonly number[]) {
    const before = read().payment;
    if (isUnderWay(before)) return;
    const wasInDoubt = before.phase === 'in doubt';
    const isStillHere = browserHistory.here();
    setPayment({ phase: 'checking' });
    try {
      if (!(await isAsAgreed(seen, wasInDoubt ? LOOKS_AFTER_CARD : undefined))) return;
    } catch (failure) {
      const error = isRefusal(failure) ? refusalText(failure) : undefined;
      return setPayment(wasInDoubt ? before : { phase: 'failed', error });
    }
    setPayment({ phase: 'sent' });
    try {
      const { responseUrl } = await request();
      if (!responseUrl) throw new Error('The payment leads nowhere'); // it may have been made
      if (isStillHere()) {
        setPayment({ phase: 'away' });
        followPayment(responseUrl);
      } else {
        setPayment({ phase: 'ready' });
        refreshTrip(seen.id);
      }
    } catch (failure) {
      if (isRefusal(failure)) {
        refreshTrip(seen.id); // it may be the trip that can't be paid any more
        return setPayment({ phase: 'failed', error: refusalText(failure), isRefused: true });
      }
      const phase = await lookAtTrip(seen.id, looks).then(
        (trip) => (isPayable(trip) ? 'failed' : 'ready'),
        () => 'in doubt' as const,
      );
      setPayment({ phase });
    }
  }

  /**
   * Changes what the trip costs. The answer may get lost, and the request be refused when it is repeated: then the trip tells
   * whether it has been changed, and its price.
   */
  async function changeTrip(tripId: string, request: Promise<Trip>, isDone: (trip: Trip) => boolean) {
    change = request;
    const answer = request.then((trip) => {
      latest += 1;
      return trip;
    });
    try {
      const trip = await recoverLostAnswer(answer, async () => {
        const found = await readTrip(tripId);
        return isDone(found) && found;
      });
      const { number_of_adults, number_of_children, required_payment, host_cash_amount } = trip;
      // The day or the title may have been changed by the host.
      agreed &&= { ...agreed, number_of_adults, number_of_children, required_payment, host_cash_amount };
      return trip;
    } finally {
      if (change === request) change = undefined;
    }
  }

  async function changeCoupon(tripId: string, request: Promise<Trip>, isDone: (codes: readonly string[]) => boolean) {
    dispatch({ type: 'CHANGE_COUPON' });
    try {
      const trip = await changeTrip(tripId, request, (found) => isDone(getCouponCodes(found)));
      dispatch({ type: 'CHANGE_COUPON_SUCCESS', trip });
    } catch (failure) {
      dispatch({ type: 'CHANGE_COUPON_ERROR' });
      const isInvalid = isRefusal(failure) && failure.status !== 401;
      throw isInvalid ? new ReadableError(Translator.i18n('CheckoutPage.CouponForm.invalid')) : failure;
    }
  }

  return {
    /** For a guest who comes to pay. */
    async fetchTrip(tripId: string) {
      agreed = undefined;
      try {
        const trip = await readTrip(tripId);
        if (isOffer(trip)) dispatch({ type: 'FETCH_OFFER_SUCCESS', offer: await readOffer(tripId) });
      } catch {
        // The state tells of the trip. Without the offer, that is all there is to compare.
      }
    },
    /** The guest looks at the checkout again, maybe back from the payment provider without having been sent. */
    async comeBack(tripId: string) {
      const { phase } = read().payment;
      if (phase !== 'away' && phase !== 'back') return refreshTrip(tripId);
      const back: Payment = { phase: 'back' };
      setPayment(back);
      for (const pause of LOOKS_AFTER_RETURN) {
        await wait(pause);
        // The next return looks for itself, and so does another payment.
        if (read().payment !== back) return;
        const trip = await readTrip(tripId).catch(() => undefined);
        if (trip && !isPayable(trip)) return;
      }
    },
    setPayment: (trip: Trip, payment: Omit<PaymentRequest, 'redirectToApp'>) =>
      pay(trip, () => requestPayment(trip.id, { ...payment, redirectToApp: platformTests.isAppBuild() })),
    payWithCreditCard: (trip: Trip, encrypted: string) => pay(trip, () => payTripWithCard(trip.id, encrypted), LOOKS_AFTER_CARD),
    /** Forgets why a payment has failed. A doubt stays until the backend has ended it. */
    resetPayment() {
      if (read().payment.phase === 'failed') setPayment({ phase: 'ready' });
    },
    async fetchPaymentMethods(tripId: string, countryCode: string) {
      dispatch({ type: 'FETCH_PAYMENT_METHOD', countryCode });
      const answer = await lookupPaymentMethods(tripId, countryCode).catch(() => null);
      if (read().countryCode !== countryCode) return;
      if (answer) dispatch({ type: 'FETCH_PAYMENT_METHOD_SUCCESS', paymentMethods: answer.paymentMethods });
      else dispatch({ type: 'FETCH_PAYMENT_METHOD_ERROR' });
    },
    /** These reject with what is to be told. */
    addCoupon: (code: string, tripId: string) =>
      changeCoupon(tripId, addTripCoupon(tripId, code), (codes) => codes.includes(toCouponCode(code))),
    removeCoupon: (code: string, tripId: string) =>
      changeCoupon(tripId, removeTripCoupon(tripId, code), (codes) => !codes.includes(toCouponCode(code))),
    async updateGuests(tripId: string, adults: number, children: number) {
      const isDone = (found: Trip) => found.number_of_adults === adults && found.number_of_children === children;
      const trip = await changeTrip(tripId, updateTripGuests(tripId, adults, children), isDone).catch((failure: unknown) => {
        throw readableRefusal(failure);
      });
      dispatch({ type: 'FETCH_TRIP_SUCCESS', trip });
    },
  };
}

export type CheckoutActions = ReturnType<typeof checkoutActions>;
