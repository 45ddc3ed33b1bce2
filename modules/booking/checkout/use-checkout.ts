/*
 * Joins a reducer store with the actions that write to it, and gives components both as one
 * object. Whoever calls useNewCheckout holds a store of its own, while useCheckout reads what the
 * nearest provider passes down, or an inert start state where there is none.
 */
import { createContext, use, useState, useSyncExternalStore } from 'react';
import { createReducerStore } from 'core/store/reducer-store';
import { checkoutActions, type CheckoutActions } from './checkout-actions';
import { checkoutReducer, START, type CheckoutState } from './checkout-reducer';

export interface Checkout extends CheckoutState {
  actions: CheckoutActions;
}

/** The checkout of one trip. */
export function createCheckout() {
  const store = createReducerStore(checkoutReducer, START);
  return { ...store, actions: checkoutActions(store.dispatch, store.read) };
}

export function useNewCheckout(): Checkout {
  // The function is handed over uncalled, so that the store stays the same for as long as the
  // component is mounted. The actions keep their identity with it, which effects that list them as
  // a dependency rely on.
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
