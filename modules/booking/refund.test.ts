import { expect, test } from 'vitest';
import { isRefunded } from './refund';

const deadline = '2024-05-03T10:00:00';

test.each([
  ['CANCELLEDBYGUEST', '2024-05-03T09:59', true],
  ['CANCELLEDBYGUEST', '2024-05-03T09:59:59', true],
  ['CANCELLEDBYGUEST', '2024-05-03T10:00', false],
  ['CANCELLEDBYGUEST', undefined, false],
  ['CANCELLEDBYHOST', '2024-05-05T10:00', true],
] as const)('%s at %s: refunded is %s', (status, cancel_date, refunded) => {
  const dates = { latestRefundableCancellationDate: deadline, latestRefundableDate: '2024-01-01T00:00:00' };
  expect(isRefunded({ status, cancel_date, ...dates })).toBe(refunded);
  expect(isRefunded({ status, cancel_date, latestRefundableCancellationDate: '', latestRefundableDate: deadline })).toBe(
    refunded,
  );
});
