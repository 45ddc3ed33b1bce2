import { SERVER_COOKIE_TEST } from 'core/experiments/ab-tests';
import { withCookieAbTest } from 'core/experiments/experiments';

type Tested<Argument, Answer> = Parameters<typeof withCookieAbTest<Argument, Answer>>[0];

/** Sends a request with the cookie by which the backend knows the visitor's order of experiences. */
export const withServerTest = <Argument, Answer>(request: Tested<Argument, Answer>) =>
  withCookieAbTest(request, SERVER_COOKIE_TEST.id, SERVER_COOKIE_TEST.variants.length);
