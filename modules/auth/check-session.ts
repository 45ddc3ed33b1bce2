import { isApiError } from 'core/http/api-client';
import { hub } from 'core/hub';

/** Whoever is refused for want of a session may have lost it unnoticed. Then pages that need one ask to log in again. */
export function checkSession(failure: unknown) {
  if (isApiError(failure) && failure.status === 401) hub.authService.actions.refreshSession();
}
