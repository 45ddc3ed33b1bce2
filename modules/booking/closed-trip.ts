import { isClosed } from 'core/http/is-closed';

/** Makes nothing of a closed trip, which asking again wouldn't open. */
export function nullIfClosed(failure: unknown) {
  if (isClosed(failure)) return null;
  throw failure;
}
