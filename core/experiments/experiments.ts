import { Analytics } from 'core/analytics/analytics';
import { readCookie, writeCookie } from 'core/browser/cookies';
import { deviceStorage } from 'core/browser/device-storage';
import { CONSENT_COOKIE_OPTIONS } from 'core/constants/device-keys';
import { AB_TESTS, type AbTest } from './ab-tests';

/** The variant that this device has drawn for a test. */
export interface AbAssignment {
  id: number;
  assignedVariant: number;
}

const KEY = 'ab-experiments';

function readAssignments(): AbAssignment[] {
  const stored = deviceStorage.readJson(KEY);
  return Array.isArray(stored) ? stored : [];
}

/** The last one written stands last. */
function assign(id: number, assignedVariant: number) {
  const assignments = [...readAssignments().filter((assignment) => assignment.id !== id), { id, assignedVariant }];
  deviceStorage.writeJson(KEY, assignments);
  return assignments;
}

const draw = (numberOfVariants: number) => Math.floor(Math.random() * numberOfVariants);
const textOf = (assignments: AbAssignment[]) =>
  assignments.map(({ id, assignedVariant }) => `t${id}v${assignedVariant}`).join(';');

/** All assignments as one text, such as "t3v1;t7v0". */
export const getAbTestsString = () => textOf(readAssignments());

/** The stored variant; -1 when the device has none for this test. */
export function getAssignedVariant(testId?: number) {
  if (!testId) return 0;
  return readAssignments().find(({ id }) => id === testId)?.assignedVariant ?? -1;
}

/** Chooses a variant by hand. Pages that have asked before see it after a reload. */
export const setVariant = (testId: number, variant: number) =>
  AB_TESTS.some(({ id }) => id === testId) ? assign(testId, variant) : null;

function drawAndReport(testId?: number, numberOfVariants?: number) {
  if (!testId || !numberOfVariants) return 0;
  const isKnown = getAssignedVariant(testId) !== -1;
  const assignments = isKnown ? readAssignments() : assign(testId, draw(numberOfVariants));
  const abtest = textOf(assignments);
  Analytics.track('AB Tests', 'Experiments', abtest);
  Analytics.track({ abtest });
  return assignments.find(({ id }) => id === testId)!.assignedVariant;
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

const cookieValues = ({ variants, cookieVariants }: AbTest) => cookieVariants ?? variants.map((_, variant) => String(variant));

/**
 * Sends a request with the cookie of a test that the backend evaluates. The backend may answer with another variant: the
 * device then takes that one over.
 */
export function withCookieAbTest<Argument, Answer>(request: Request<Argument, Answer>, testId: number, numberOfVariants: number) {
  const test = AB_TESTS.find(({ id }) => id === testId);
  const cookieName = test?.cookieName;
  if (!cookieName) throw new Error(`Please specify cookieName for test ${testId}.`);
  const values = cookieValues(test);
  const stored = getAssignedVariant(testId);
  const variant = stored === -1 ? draw(numberOfVariants) : stored;
  if (stored === -1) setVariant(testId, variant);

  const hook: ResponseHook = (response) => {
    const answered = values.indexOf(readCookie(cookieName) ?? '');
    if (answered !== -1 && answered !== variant) setVariant(testId, answered);
    drawAndReport(testId, numberOfVariants);
    return response;
  };
  return (argument?: Argument) => {
    writeCookie(cookieName, values[variant] ?? variant, CONSENT_COOKIE_OPTIONS);
    return request(argument, null, hook);
  };
}
