import { createContext, use } from 'react';
import { checkoutActions, type CheckoutActions } from './checkout-actions';
import { START, type CheckoutState } from './checkout-reducer';

export interface Checkout extends CheckoutState {
  actions: CheckoutActions;
}

/** Where no checkout is under way, nothing changes it. */
export const CheckoutContext = createContext<Checkout>({ ...START, actions: checkoutActions(() => {}) });
export const useCheckout = () => use(CheckoutContext);
