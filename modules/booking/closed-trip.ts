import { isUnavailable } from 'core/http/is-unavailable';

/** Makes nothing of a closed trip, which asking again wouldn't open. */
export function nullIfClosed(failure: unknown) {
  if (isUnavailable(failure)) return null;
  throw failure;
}
