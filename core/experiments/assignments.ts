import { writeCookie } from 'core/browser/cookies';
import { deviceStorage } from 'core/browser/device-storage';
import { CONSENT_COOKIE_OPTIONS } from 'core/constants/device-keys';
import type { AbTest } from './ab-tests';

/** The variant that this device has drawn for a test. */
export interface AbAssignment {
  id: number;
  assignedVariant: number;
}

const KEY = 'ab-experiments';

export function readAssignments(): AbAssignment[] {
  const stored = deviceStorage.readJson(KEY);
  return Array.isArray(stored) ? stored : [];
}

/** The last one written stands last. */
export function assign(id: number, assignedVariant: number) {
  const assignments = [...readAssignments().filter((assignment) => assignment.id !== id), { id, assignedVariant }];
  deviceStorage.writeJson(KEY, assignments);
  return assignments;
}

const draw = (numberOfVariants: number) => Math.floor(Math.random() * numberOfVariants);
export const writeAssignments = (assignments: AbAssignment[]) =>
  assignments.map(({ id, assignedVariant }) => `t${id}v${assignedVariant}`).join(';');

/** All assignments as one text, such as "t3v1;t7v0". */
export const getAbTestsString = () => writeAssignments(readAssignments());

/** The stored variant; -1 when the device has none for this test. */
export function getAssignedVariant(testId?: number) {
  if (!testId) return 0;
  return readAssignments().find(({ id }) => id === testId)?.assignedVariant ?? -1;
}

/** The device's variant of a test, drawn now when it has none. */
export function drawOnce(id: number, numberOfVariants: number) {
  const stored = getAssignedVariant(id);
  if (stored !== -1) return stored;
  const variant = draw(numberOfVariants);
  assign(id, variant);
  return variant;
}

export const cookieValues = ({ variants, cookieVariants }: AbTest) =>
  cookieVariants ?? variants.map((_, variant) => String(variant));

/** Tells the backend the variant of a test that it evaluates, with every request from now on. */
export const tellVariant = (test: AbTest, variant: number) =>
  writeCookie(test.cookieName!, cookieValues(test)[variant] ?? variant, CONSENT_COOKIE_OPTIONS);
