import { isRefusal } from 'core/http/api-client';
import { failureText } from 'core/i18n/failure-text';

const LONGEST = 200;

/** What to tell of a booking or a payment that failed. The backend writes its refusals for people; a server on the way doesn't. */
export function refusalText(failure: unknown) {
  const answer = isRefusal(failure) && failure.parsedResponse;
  const said = typeof answer === 'string' ? answer.trim() : '';
  return said && !said.startsWith('<') ? said.slice(0, LONGEST) : failureText(failure);
}
