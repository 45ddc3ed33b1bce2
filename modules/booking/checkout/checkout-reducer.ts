import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { PaymentMethod } from 'core/records/payment';
import type { Trip } from 'core/records/trip';
import type { LoadEntry } from 'core/store/load-entry';

const { INITIAL, LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;

export interface Payment {
  status: LoadingStatus;
  /** Where the guest goes to pay, or to the confirmation of what has been paid. */
  redirectUrl?: string;
  /** What went wrong, in words. */
  error?: string;
  /** The backend didn't take it, so that nothing has been charged. */
  isRefused?: boolean;
  /** The trip is no longer the one that the guest had seen: it takes another press to pay for it. */
  hasTripChanged?: boolean;
}

export interface CheckoutState {
  trip: LoadEntry<Trip | undefined>;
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
  payment: { status: INITIAL },
  paymentMethods: { status: INITIAL, data: undefined },
  coupon: { status: INITIAL },
};

export type CheckoutAction =
  | { type: 'FETCH_TRIP' }
  | { type: 'FETCH_TRIP_SUCCESS'; trip: Trip }
  /** `isGone`: there is no such trip, or not for this guest. Otherwise the line is to blame, and what is known stays. */
  | { type: 'FETCH_TRIP_ERROR'; isGone: boolean }
  | { type: 'SET_PAYMENT' }
  | { type: 'SET_PAYMENT_SUCCESS'; redirectUrl: string }
  | ({ type: 'SET_PAYMENT_ERROR' } & Pick<Payment, 'error' | 'isRefused' | 'hasTripChanged'>)
  | { type: 'RESET_PAYMENT' }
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
    case 'SET_PAYMENT':
      return { ...state, payment: { status: LOADING } };
    case 'SET_PAYMENT_SUCCESS':
      // Still on its way until the guest has left.
      return { ...state, payment: { status: LOADING, redirectUrl: action.redirectUrl } };
    case 'SET_PAYMENT_ERROR': {
      const { type: _type, ...failure } = action;
      return { ...state, payment: { status: FAILED, ...failure } };
    }
    case 'RESET_PAYMENT':
      return { ...state, payment: { status: INITIAL } };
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
      return { ...state, coupon: { status: FAILED }, trip: { ...trip, status: LOADED } };
  }
}
