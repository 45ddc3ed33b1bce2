/*
 * Loads a host's offers and shares them, together with the actions that change them, through a
 * React context. The actions dispatch into the reducer, the reducer yields the next state, and the
 * provider hands state and actions down as one value.
 */
import { createContext, use, useEffect, useMemo, type ReactNode } from 'react';
import { useLoggedReducer } from 'core/store/use-logged-reducer';
import {
  createHostOfferActions,
  hostOffersReducer,
  NO_OFFERS,
  type HostOffersAction,
  type HostOffersState,
} from 'modules/listings/host-offers-state';

interface HostOffers extends HostOffersState {
  actions: ReturnType<typeof createHostOfferActions>;
}

/**
 * Outside a provider, consumers get the NO_OFFERS state and actions whose dispatch does nothing,
 * so they need no null check.
 */
const HostOffersContext = createContext<HostOffers>({ ...NO_OFFERS, actions: createHostOfferActions(() => {}) });

export const useHostOffers = () => use(HostOffersContext);

/**
 * Three loaded offers give "3 offers" and a deletion gives the offer's id; other actions have no
 * detail.
 */
function detailOf(action: HostOffersAction) {
  if (action.type === 'GET_OFFERS_SUCCESS') return `${action.offers.length} offers`;
  return action.type === 'DELETE_OFFER_SUCCESS' ? action.id : undefined;
}

/** Keeps the tours that a host has submitted, for as long as it is on the page. */
export function HostOffersProvider({ accountId, children }: { accountId?: string; children: ReactNode }) {
  const [state, dispatch] = useLoggedReducer(hostOffersReducer, () => NO_OFFERS, detailOf);
  const actions = useMemo(() => createHostOfferActions(dispatch), [dispatch]);
  // Runs after mount and again when accountId changes, although getOffers takes no argument. React
  // treats what getOffers returns as the cleanup, so that must be a function or nothing.
  useEffect(() => actions.getOffers(), [actions, accountId]);
  // Memoized because a new object on every render would make all consumers of the context render
  // again.
  const offers = useMemo(() => ({ ...state, actions }), [state, actions]);
  return <HostOffersContext value={offers}>{children}</HostOffersContext>;
}
