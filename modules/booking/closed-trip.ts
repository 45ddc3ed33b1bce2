import { isApiError } from 'core/http/api-client';

/** There is no such trip, or none for the account in use. */
export const isClosed = (failure: unknown) => isApiError(failure) && [403, 404, 410].includes(failure.status);

/** Makes nothing of a closed trip, which asking again wouldn't open. */
export function nullIfClosed(failure: unknown) {
  if (isClosed(failure)) return null;
  throw failure;
}
