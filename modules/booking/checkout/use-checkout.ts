import { createContext, use, useState, useSyncExternalStore } from 'react';
import { checkoutActions, type CheckoutActions } from './checkout-actions';
import { checkoutReducer, START, type CheckoutAction, type CheckoutState } from './checkout-reducer';

export interface Checkout extends CheckoutState {
  actions: CheckoutActions;
}

/** The checkout of one trip. It stands outside of the views, so that each press meets the state of its moment. */
export function createCheckout() {
  let state = START;
  const listeners = new Set<() => void>();
  const read = () => state;
  function dispatch(action: CheckoutAction) {
    state = checkoutReducer(state, action);
    for (const listener of listeners) listener();
  }
  return {
    read,
    actions: checkoutActions(dispatch, read),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export function useNewCheckout(): Checkout {
  const [{ read, subscribe, actions }] = useState(createCheckout);
  return { ...useSyncExternalStore(subscribe, read), actions };
}

/** Where no checkout is under way, nothing changes it. */
export const CheckoutContext = createContext<Checkout>({
  ...START,
  actions: checkoutActions(
    () => {},
    () => START,
  ),
});
export const useCheckout = () => use(CheckoutContext);
