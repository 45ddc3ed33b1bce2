/*
 * Translates between the confirmation's steps and their addresses, in both directions.
 */
import { findRoute } from 'core/navigation/find-route';

export type ConfirmationStep = 'success' | 'details' | 'language' | 'add-guests' | 'completed';

const at = (path: string, step: ConfirmationStep) => ({ path: `/confirmation/:tripId/${path}`, exact: true, step });
const ROUTES = [
  at('details/success', 'success'),
  at('details', 'details'),
  at('language', 'language'),
  at('add-guests', 'add-guests'),
  at('completed', 'completed'),
];

/**
 * Undefined when no route fits, so callers need a fallback. Success is the one step whose path,
 * details/success, differs from its name; stepPath has to agree with the routes.
 */
export const confirmationStep = (pathname: string) => findRoute(ROUTES, pathname)?.route.step;
export const stepPath = (tripId: string, step: ConfirmationStep) =>
  `/confirmation/${tripId}/${step === 'success' ? 'details/success' : step}/`;
