/*
 * Runs all three checks on each text and compares their answers with the one place that should
 * accept it.
 */
import { expect, test } from 'vitest';
import { checkEUVATNumber, checkEuropeanVATNumber, checkOtherEuropeanVATNumber } from './vat-number';

test.each([
  ['DE136695976', 'EU'],
  ['nl 0044.95445-b01', 'EU'],
  ['DK13585628', 'EU'],
  ['EL094259216', 'EU'],
  ['DE136695977', null],
  ['136695976', null],
  ['CHE-123.456.788 TVA', 'other'],
  ['GB980780684', 'other'],
  ['', null],
])('%s: %s', (text, place) => {
  const checks = [checkEUVATNumber, checkOtherEuropeanVATNumber, checkEuropeanVATNumber];
  // 'EU' expects true, false, true; null expects three times false.
  expect(checks.map((check) => check(text).isValid)).toEqual([place === 'EU', place === 'other', place !== null]);
});
