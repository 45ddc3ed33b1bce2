import type { Dispatch } from 'react';
import { lookupPaymentMethods, payTripWithCard, requestPayment } from 'core/api/payments';
import { addTripCoupon, getTrip, removeTripCoupon, toCouponCode, updateTripGuests } from 'core/api/trips';
import { isRefusal } from 'core/http/api-client';
import { isUnavailable } from 'core/http/is-unavailable';
import { recoverLostAnswer } from 'core/http/recover-lost-answer';
import { ReadableError } from 'core/i18n/failure-text';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import type { PaymentRequest, PaymentResult } from 'core/records/payment';
import type { Trip } from 'core/records/trip';
import { wait } from 'core/time/wait';
import { platformTests } from 'platform/device';
import type { CheckoutAction, Payment } from './checkout-reducer';
import { followPayment } from './follow-payment';
import { refusalText } from '../refusal-text';
import { isPayable } from '../trip-progress';
import { getCouponCodes } from '../trip-values';

/** A card may be on its way to the bank when the line breaks: how often, and after which pauses, the trip is looked at. */
const LOOKS_AFTER_CARD = [0, 2000, 4000];
/** The provider may tell the backend a little after it has sent the guest back. */
const LOOKS_AFTER_RETURN = [0, 2000, 4000, 8000, 16000];

/** What a guest agrees to by paying. */
const AGREED = [
  'required_payment',
  'host_cash_amount',
  'trip_date',
  'host_id',
  'number_of_adults',
  'number_of_children',
] as const;

/** What can be done in the checkout of one trip. */
export function checkoutActions(dispatch: Dispatch<CheckoutAction>) {
  let latest = 0;
  let latestLookup = 0;
  let isPaying = false;
  /** The guest is with the payment provider. */
  let isAway = false;
  /** The line broke during a payment, and the backend hasn't told since how the trip stands. */
  let isInDoubt = false;
  /** A coupon or another group that is on its way to the backend. */
  let change: Promise<Trip> | undefined;

  /** How the trip stands. An answer that has been overtaken by a newer question, or by a change, counts no more. */
  async function readTrip(tripId: string) {
    const own = ++latest;
    dispatch({ type: 'FETCH_TRIP' });
    try {
      const trip = await getTrip(tripId);
      isInDoubt = false;
      if (own === latest) dispatch({ type: 'FETCH_TRIP_SUCCESS', trip });
      return trip;
    } catch (failure) {
      if (own === latest) dispatch({ type: 'FETCH_TRIP_ERROR', isGone: isUnavailable(failure) });
      throw failure;
    }
  }

  const fetchTrip = (tripId: string) => void readTrip(tripId).catch(() => {});

  /** Looks whether a payment whose answer was lost has been made after all. */
  async function isStillPayable(tripId: string, looks: readonly number[]) {
    for (const pause of looks) {
      await wait(pause);
      if (!isPayable(await readTrip(tripId))) return false;
    }
    return true;
  }

  function fail(failure: Pick<Payment, 'error' | 'isRefused' | 'hasTripChanged'>) {
    isPaying = false;
    dispatch({ type: 'SET_PAYMENT_ERROR', ...failure });
  }

  /**
   * Looks at the trip before it is paid for: its host may have changed it, or the guest in another window. Tells whether it is
   * still what the guest has agreed to.
   */
  async function isAsAgreed(seen: Trip) {
    const wasChanging = !!change;
    await change?.catch(() => {});
    const trip = await readTrip(seen.id);
    if (!isPayable(trip)) return false;
    const hasTripChanged = AGREED.some((name) => trip[name] !== seen[name]);
    if (hasTripChanged) fail({ hasTripChanged });
    // The coupon was refused: maybe the guest doesn't want to pay without it.
    else if (wasChanging) resetPayment();
    return !hasTripChanged && !wasChanging;
  }

  /**
   * Starts a payment for the trip as the guest has seen it, one at a time. Its answer may get lost on the way back: then the trip
   * tells whether it was made, and nobody can pay again before it has.
   */
  async function pay(seen: Trip, request: () => Promise<PaymentResult>, looks = [0]) {
    if (isPaying) return;
    isPaying = true;
    const isStillHere = browserHistory.here();
    dispatch({ type: 'SET_PAYMENT' });
    try {
      if (!(await isAsAgreed(seen))) return;
    } catch (failure) {
      const text = Translator.i18n(`CheckoutPage.PaymentError.${isInDoubt ? 'unknown' : 'notCharged'}`);
      return fail({ error: isRefusal(failure) ? refusalText(failure) : text });
    }
    try {
      const { responseUrl } = await request();
      if (isStillHere()) {
        dispatch({ type: 'SET_PAYMENT_SUCCESS', redirectUrl: responseUrl });
        isAway = followPayment(responseUrl);
      } else {
        resetPayment();
        fetchTrip(seen.id);
      }
    } catch (failure) {
      if (isRefusal(failure)) {
        fetchTrip(seen.id); // it may be the trip that can't be paid any more
        return fail({ error: refusalText(failure), isRefused: true });
      }
      try {
        if (await isStillPayable(seen.id, looks)) fail({ error: Translator.i18n('CheckoutPage.PaymentError.notCharged') });
      } catch {
        isInDoubt = true;
        fail({ error: Translator.i18n('CheckoutPage.PaymentError.unknown') });
      }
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
      return await recoverLostAnswer(answer, async () => {
        const trip = await readTrip(tripId);
        return isDone(trip) && trip;
      });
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

  function resetPayment() {
    isPaying = false;
    isAway = false;
    dispatch({ type: 'RESET_PAYMENT' });
  }

  return {
    fetchTrip,
    /** The guest looks at the checkout again, maybe back from the payment provider without having been sent. */
    comeBack(tripId: string) {
      const looks = isAway ? LOOKS_AFTER_RETURN : [0];
      if (isAway) resetPayment();
      void isStillPayable(tripId, looks).catch(() => {});
    },
    setPayment: (trip: Trip, payment: Omit<PaymentRequest, 'redirectToApp'>) =>
      pay(trip, () => requestPayment(trip.id, { ...payment, redirectToApp: platformTests.isAppBuild() })),
    payWithCreditCard: (trip: Trip, encrypted: string) => pay(trip, () => payTripWithCard(trip.id, encrypted), LOOKS_AFTER_CARD),
    /** Forgets what went wrong with a payment. */
    resetPayment,
    async fetchPaymentMethods(tripId: string, countryCode: string) {
      const own = ++latestLookup;
      dispatch({ type: 'FETCH_PAYMENT_METHOD', countryCode });
      const answer = await lookupPaymentMethods(tripId, countryCode).catch(() => null);
      if (own !== latestLookup) return;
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
        throw isRefusal(failure) ? new ReadableError(refusalText(failure)) : failure;
      });
      dispatch({ type: 'FETCH_TRIP_SUCCESS', trip });
    },
  };
}

export type CheckoutActions = ReturnType<typeof checkoutActions>;
