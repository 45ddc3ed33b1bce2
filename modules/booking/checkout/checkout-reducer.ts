import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Booking } from 'core/records/booking';
import type { PaymentMethod } from 'core/records/payment';
import type { Trip } from 'core/records/trip';
import type { LoadEntry } from 'core/store/load-entry';
import type { Term } from './terms';

const { INITIAL, LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;

type PaymentPhase =
  | 'ready'
  /** How the trip stands is looked at first. */
  | 'checking'
  /** The backend has been asked for it. Where its answer gets lost, the trip has to tell what came of it. */
  | 'sent'
  /** It goes on with the provider, or with the confirmation. */
  | 'away'
  /** The guest is back from the provider, and hasn't paid as far as the backend knows. They may still do so there. */
  | 'back'
  | 'failed'
  /** The line broke, and the backend hasn't told since whether anything was paid. */
  | 'in doubt';

/** Where the payment stands. */
export interface Payment {
  phase: PaymentPhase;
  /** Why it was refused, in the backend's words. Without them, it didn't get through. */
  error?: string;
  /** The backend didn't take it, so that nothing has been charged. */
  isRefused?: boolean;
  /** What is no longer as the guest had seen it: it takes another press to pay for that. */
  changes?: readonly Term[];
}

/** Nobody can start another one meanwhile. */
export const isUnderWay = ({ phase }: Payment) => phase === 'checking' || phase === 'sent' || phase === 'away';
/** It ended without success, and can be tried again. */
export const hasFailed = ({ phase }: Payment) => phase === 'failed' || phase === 'in doubt';

export interface CheckoutState {
  trip: LoadEntry<Trip | undefined>;
  /** What a host offers, as it stood when the guest came to pay for it: its trip doesn't tell all of that. */
  offer?: Booking;
  payment: Payment;
  /** None before the first answer; those of the country before stay until there are others. */
  paymentMethods: LoadEntry<readonly PaymentMethod[] | undefined>;
  coupon: { status: LoadingStatus };
  /** The country whose ways to pay are on offer. */
  countryCode?: string;
}

/** Offered everywhere, after those of the country. */
export const BUILT_IN_PAYMENT_METHODS: readonly PaymentMethod[] = [
  { brandCode: 'paypal', name: 'PayPal' },
  { brandCode: 'creditcard', name: 'Credit card' },
];

export const START: CheckoutState = {
  trip: { status: INITIAL, data: undefined },
  payment: { phase: 'ready' },
  paymentMethods: { status: INITIAL, data: undefined },
  coupon: { status: INITIAL },
};

export type CheckoutAction =
  | { type: 'FETCH_TRIP' }
  | { type: 'FETCH_TRIP_SUCCESS'; trip: Trip }
  /** `isGone`: there is no such trip, or not for this guest. Otherwise the line is to blame, and what is known stays. */
  | { type: 'FETCH_TRIP_ERROR'; isGone: boolean }
  | { type: 'FETCH_OFFER_SUCCESS'; offer: Booking }
  | { type: 'SET_PAYMENT'; payment: Payment }
  | { type: 'FETCH_PAYMENT_METHOD'; countryCode: string }
  | { type: 'FETCH_PAYMENT_METHOD_SUCCESS'; paymentMethods: readonly PaymentMethod[] }
  | { type: 'FETCH_PAYMENT_METHOD_ERROR' }
  | { type: 'CHANGE_COUPON' }
  | { type: 'CHANGE_COUPON_SUCCESS'; trip: Trip }
  | { type: 'CHANGE_COUPON_ERROR' };

export function checkoutReducer(state: CheckoutState, action: CheckoutAction): CheckoutState {
  const { trip } = state;
  switch (action.type) {
    case 'FETCH_TRIP':
      // Who has read that there is none goes on reading it.
      return trip.status === NOT_FOUND ? state : { ...state, trip: { ...trip, status: LOADING } };
    case 'FETCH_TRIP_SUCCESS':
      return { ...state, trip: { status: LOADED, data: action.trip } };
    case 'FETCH_TRIP_ERROR':
      if (action.isGone) return { ...state, trip: { status: NOT_FOUND, data: undefined } };
      return { ...state, trip: { ...trip, status: trip.data ? LOADED : FAILED } };
    case 'FETCH_OFFER_SUCCESS':
      return { ...state, offer: action.offer };
    case 'SET_PAYMENT':
      return { ...state, payment: action.payment };
    case 'FETCH_PAYMENT_METHOD':
      return { ...state, countryCode: action.countryCode, paymentMethods: { ...state.paymentMethods, status: LOADING } };
    case 'FETCH_PAYMENT_METHOD_SUCCESS':
      return {
        ...state,
        paymentMethods: { status: LOADED, data: [...action.paymentMethods, ...BUILT_IN_PAYMENT_METHODS] },
      };
    case 'FETCH_PAYMENT_METHOD_ERROR':
      return { ...state, paymentMethods: { status: FAILED, data: [] } };
    case 'CHANGE_COUPON':
      return { ...state, coupon: { status: LOADING }, trip: { ...trip, status: LOADING } };
    case 'CHANGE_COUPON_SUCCESS':
      return { ...state, coupon: { status: LOADED }, trip: { status: LOADED, data: action.trip } };
    case 'CHANGE_COUPON_ERROR':
      return { ...state, coupon: { status: FAILED }, trip: trip.data ? { ...trip, status: LOADED } : trip };
  }
}
