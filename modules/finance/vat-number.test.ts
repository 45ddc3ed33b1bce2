import { expect, test } from 'vitest';
import { isEuVatNumber } from './vat-number';

test.each([
  ['DE136695976', true],
  ['nl 0044.95445-b01', true],
  ['DK13585628', true],
  ['EL094259216', true],
  ['DE136695977', false],
  ['136695976', false],
  ['CHE-123.456.788 TVA', false],
  ['GB980780684', false],
  ['', false],
])('%s: %s', (text, isValid) => expect(isEuVatNumber(text)).toBe(isValid));
