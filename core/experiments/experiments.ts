import { Analytics } from 'core/analytics/analytics';
import { readCookie } from 'core/browser/cookies';
import { AB_TESTS } from './ab-tests';
import { assign, cookieValues, drawOnce, readAssignments, tellVariant, writeAssignments } from './assignments';

/** Chooses a variant by hand. Pages that have asked before see it after a reload. */
export const setVariant = (testId: number, variant: number) =>
  AB_TESTS.some(({ id }) => id === testId) ? assign(testId, variant) : null;

function drawAndReport(testId?: number, numberOfVariants?: number) {
  if (!testId || !numberOfVariants) return 0;
  const variant = drawOnce(testId, numberOfVariants);
  const stored = readAssignments();
  // What a closed storage doesn't keep holds for this page all the same.
  const isStored = stored.some(({ id }) => id === testId);
  const abtest = writeAssignments(isStored ? stored : [...stored, { id: testId, assignedVariant: variant }]);
  Analytics.track('AB Tests', 'Experiments', abtest);
  Analytics.track({ abtest });
  return variant;
}

const answers = new Map<number | undefined, number>();

/** The device's variant of a test, drawn when it is first asked for. It stays the same for as long as the page lives. */
export function getVariant(testId?: number, numberOfVariants?: number) {
  const known = answers.get(testId);
  if (known !== undefined) return known;
  const variant = drawAndReport(testId, numberOfVariants);
  answers.set(testId, variant);
  return variant;
}

type ResponseHook = (response: Response) => Response;
type Request<Argument, Answer> = (argument?: Argument, headers?: null, hook?: ResponseHook) => Promise<Answer>;

/**
 * Sends a request with the cookie of a test that the backend evaluates. The backend may answer with another variant: the
 * device then takes that one over.
 */
export function withCookieAbTest<Argument, Answer>(request: Request<Argument, Answer>, testId: number, numberOfVariants: number) {
  const test = AB_TESTS.find(({ id }) => id === testId);
  const cookieName = test?.cookieName;
  if (!cookieName) throw new Error(`Please specify cookieName for test ${testId}.`);
  const values = cookieValues(test);
  const variant = drawOnce(testId, numberOfVariants);

  const hook: ResponseHook = (response) => {
    const answered = values.indexOf(readCookie(cookieName) ?? '');
    if (answered !== -1 && answered !== variant) setVariant(testId, answered);
    drawAndReport(testId, numberOfVariants);
    return response;
  };
  return (argument?: Argument) => {
    tellVariant(test, variant);
    return request(argument, null, hook);
  };
}
