/*
 * Checks which answers of a payment count as a confirmation of this program: an address on its own
 * origin or a bare path does, while one that merely names the confirmation in its query, or lies
 * on another origin, gives undefined.
 */
import { expect, test } from 'vitest';
import { confirmationPath } from './follow-payment';

const { origin } = window.location;

test.each([
  [`${origin}/de/confirmation/7c1d/details/success/`, '/de/confirmation/7c1d/details/success/'],
  ['/confirmation/7c1d/', '/confirmation/7c1d/'],
  [`https://pay.example/?return=${origin}/confirmation/7c1d/`, undefined],
  ['https://pay.example/confirmation/7c1d/', undefined],
  [`${origin}/pay/7c1d/?return=/confirmation/7c1d/`, undefined],
  ['javascript:confirmation', undefined],
])('%s leads to a confirmation of ours: %s', (address, path) => expect(confirmationPath(address)).toBe(path));
