/*
 * Checks the texts of the card form as they are typed: grouping by kind of card, the caret, and
 * the expiry date with its end.
 */
import { expect, test } from 'vitest';
import { formatCreditCard } from 'core/text/format-card-number';
import { cardKindOf, caretAfter, formatExpiry, isExpired, readExpiry } from './card-texts';

test.each([
  ['4', undefined, '4'],
  ['4111111111111111', 'visa', '4111 1111 1111 1111'],
  ['5555555555554444', 'mastercard', '5555 5555 5555 4444'],
  ['378282246310005', 'american-express', '3782 822463 10005'],
  ['6011111111111117', 'discover', '6011 1111 1111 1117'],
])('%s is grouped like the card that it begins like', (number, type, grouped) => {
  const kind = cardKindOf(number);
  expect([kind.type, formatCreditCard(number, kind.gaps)]).toEqual([type, grouped]);
});

// Digits are counted, not characters: six lie before the caret in "4111 12", and the sixth of the
// grouped number ends at 7, past the space.
test('the caret stays behind the digit that was typed or in front of the one that was deleted', () => {
  expect(caretAfter('4111 12', '4111 1211 1')).toBe(7);
  expect(caretAfter('4111', '4111 1')).toBe(4);
  expect(caretAfter('', '4111')).toBe(0);
});

// "12" after "12/" means that the slash was deleted, so the 2 goes with it.
test.each([
  ['', '1', '1'],
  ['1', '12', '12/'],
  ['12/2', '12/25', '12/25'],
  ['', '1225', '12/25'],
  ['', '12 / 2029', '12/29'],
  ['1', '1/', '01/'],
  ['12/', '12', '1'],
  ['12/2', '12/', '12/'],
  ['', '/', ''],
  ['1', '1a', undefined],
])('an expiry date of "%s" becomes with "%s" "%s"', (before, typed, shown) => expect(formatExpiry(typed, before)).toBe(shown));

// Months are compared as year × 12 + month. The unfinished "1" has no year, counts as month 1 and
// so is expired.
test('a card is good until the end of its month', () => {
  const now = new Date(2027, 0, 31);
  expect(['12/26', '01/27', '02/27', '1'].map((text) => isExpired(readExpiry(text), now))).toEqual([true, false, false, true]);
});
