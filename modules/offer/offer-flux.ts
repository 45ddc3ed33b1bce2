import { hub } from 'core/hub';
import type { LateArea } from 'core/store/store-set';
import { offerRequestActions } from './offer-request-actions';
import { OfferRequestStore } from './offer-request-store';

const OFFERS = {
  createStores: () => ({ OfferRequestStore: new OfferRequestStore() }),
  createActions: (stores) => ({ offerrequest: offerRequestActions(stores) }),
} satisfies LateArea<object, object>;

/** The store set with what hosts offer to single guests, and with the words of guests to hosts. */
export const offerFlux = () => hub.flux.with(OFFERS);

export const offerStore = () => offerFlux().store('OfferRequestStore');
