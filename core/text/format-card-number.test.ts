/*
 * Checks how card digits are grouped, and that a text which is already grouped comes out the same
 * when it is formatted again.
 */
import { expect, test } from 'vitest';
import { formatCreditCard } from './format-card-number';

test.each([
  ['4111111111111111', [4, 8, 12], '4111 1111 1111 1111'],
  ['1234-5678', [4, 8, 12], '1234 5678'],
  ['1234 5', [4, 8, 12], '1234 5'],
  ['1234', [4, 8, 12], '1234'],
  ['378282246310005', [4, 10], '3782 822463 10005'],
])('%s with gaps %j is %s', (input, gaps, text) => {
  expect(formatCreditCard(input, gaps)).toBe(text);
  expect(formatCreditCard(text, gaps)).toBe(text);
});
