import { isRefusal } from 'core/http/api-client';
import { failureText, ReadableError } from './failure-text';

const LONGEST = 200;

/** What to tell of a booking or a payment that failed. The backend writes its refusals for people; a server on the way doesn't. */
export function refusalText(failure: unknown) {
  const answer = isRefusal(failure) && failure.parsedResponse;
  const said = typeof answer === 'string' ? answer.trim() : '';
  return said && !said.startsWith('<') ? said.slice(0, LONGEST) : failureText(failure);
}

/** The same failure for forms, which tell it by its message. */
export const readableRefusal = (failure: unknown) => new ReadableError(refusalText(failure), { cause: failure });
