/*
 * Adds the review store and its actions to the shared store set on request.
 */
import { hub } from 'core/hub';
import type { LateArea } from 'core/store/store-set';
import { ReviewStore, reviewActions } from './review-store';

/**
 * One constant, so each call passes the same definition.
 */
const REVIEWS = {
  createStores: () => ({ ReviewStore: new ReviewStore() }),
  createActions: (stores) => ({ review: reviewActions(stores) }),
} satisfies LateArea<object, object>;

/** The store set with what guests said. */
export const reviewFlux = () => hub.flux.with(REVIEWS);
export const reviewStore = () => reviewFlux().store('ReviewStore');
