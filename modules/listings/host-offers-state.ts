/*
 * Keeps the list of a host's own tours, together with one status for loading and changing them. An
 * action creator announces a step, calls the API and then reports success or failure, and the
 * reducer turns these reports into the next state. The list changes only after the server has
 * agreed, so a failed change needs no undoing.
 */
import { changeListingStatus, deleteListing, getListings } from 'core/api/listings';
import { HostListingStatus } from 'core/constants/host-status';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { HostListing } from 'core/records/listing';

export interface HostOffersState {
  hostOffers: readonly HostListing[];
  status: LoadingStatus;
}

export const NO_OFFERS: HostOffersState = { hostOffers: [], status: LOADING_STATUS.INITIAL };

/**
 * The base names of the changes. The template types below derive the _SUCCESS and _FAILED actions
 * from them, so a new change needs just one more name here and its cases in the reducer.
 */
type Change = 'PUBLISH_OFFER' | 'UNPUBLISH_OFFER' | 'DELETE_OFFER';

export type HostOffersAction =
  | { type: 'GET_OFFERS' | 'GET_OFFERS_FAILED' }
  | { type: 'GET_OFFERS_SUCCESS'; offers: readonly HostListing[] }
  | { type: Change | `${Change}_FAILED` }
  | { type: `${Change}_SUCCESS`; id: string };

const { LOADING, LOADED, FAILED } = LOADING_STATUS;
const { PUBLISHED, UNPUBLISHED } = HostListingStatus;

export function hostOffersReducer(state: HostOffersState, action: HostOffersAction): HostOffersState {
  const { hostOffers } = state;
  // Copies the matching offer and keeps the others as the same objects. An unknown id changes no
  // offer.
  const withStatus = (id: string, status: HostListingStatus) =>
    hostOffers.map((offer) => (offer.id === id ? { ...offer, status } : offer));
  switch (action.type) {
    case 'GET_OFFERS':
    case 'PUBLISH_OFFER':
    case 'UNPUBLISH_OFFER':
    case 'DELETE_OFFER':
      // The offers stay in place while a request runs, so LOADING doesn't imply an empty list.
      return { hostOffers, status: LOADING };
    case 'GET_OFFERS_SUCCESS':
      return { hostOffers: action.offers, status: LOADED };
    case 'PUBLISH_OFFER_SUCCESS':
      return { hostOffers: withStatus(action.id, PUBLISHED), status: LOADED };
    case 'UNPUBLISH_OFFER_SUCCESS':
      return { hostOffers: withStatus(action.id, UNPUBLISHED), status: LOADED };
    case 'DELETE_OFFER_SUCCESS':
      return { hostOffers: hostOffers.filter(({ id }) => id !== action.id), status: LOADED };
    case 'GET_OFFERS_FAILED':
      // A failed load empties the list, even if an earlier one had filled it.
      return { hostOffers: [], status: FAILED };
    // Reached by the failures of the three changes, which keep the offers as they were.
    default:
      return { hostOffers, status: FAILED };
  }
}

/** What a host can do with their own tours. Each step is told to `dispatch`. */
export function createHostOfferActions(dispatch: (action: HostOffersAction) => void) {
  // Builds an action from a name and a request: change('DELETE_OFFER', deleteListing) gives a
  // function that takes an id and dispatches DELETE_OFFER, then DELETE_OFFER_SUCCESS with that id
  // or DELETE_OFFER_FAILED without it.
  const change = (type: Change, send: (id: string) => Promise<unknown>) => (id: string) => {
    dispatch({ type });
    // Both handlers go into one then, so an error thrown while success is dispatched isn't
    // reported as a failed request.
    send(id).then(
      () => dispatch({ type: `${type}_SUCCESS`, id }),
      () => dispatch({ type: `${type}_FAILED` }),
    );
  };
  return {
    getOffers() {
      dispatch({ type: 'GET_OFFERS' });
      getListings().then(
        (offers) => dispatch({ type: 'GET_OFFERS_SUCCESS', offers }),
        () => dispatch({ type: 'GET_OFFERS_FAILED' }),
      );
    },
    publishOffer: change('PUBLISH_OFFER', (id) => changeListingStatus(id, PUBLISHED)),
    unpublishOffer: change('UNPUBLISH_OFFER', (id) => changeListingStatus(id, UNPUBLISHED)),
    deleteOffer: change('DELETE_OFFER', deleteListing),
  };
}
