/*
 * Pins down when a cancelled booking is refunded and how a deadline with a zone of its own is
 * read.
 */
import { format } from 'date-fns';
import { expect, test } from 'vitest';
import { getRefundDeadline, isRefunded } from './refund';

const deadline = '2024-05-03T10:00:00';

// The deadline itself is already too late: 09:59:59 is refunded, 10:00 isn't. Without a
// cancel_date there is no refund, and a host's cancellation counts even two days late.
test.each([
  ['CANCELLEDBYGUEST', '2024-05-03T09:59', true],
  ['CANCELLEDBYGUEST', '2024-05-03T09:59:59', true],
  ['CANCELLEDBYGUEST', '2024-05-03T10:00', false],
  ['CANCELLEDBYGUEST', undefined, false],
  ['CANCELLEDBYHOST', '2024-05-05T10:00', true],
] as const)('%s at %s: refunded is %s', (status, cancel_date, refunded) => {
  // The January date has to lose. If it were used, 09:59 on 3 May would be too late.
  const dates = { latestRefundableCancellationDate: deadline, latestRefundableDate: '2024-01-01T00:00:00' };
  expect(isRefunded({ status, cancel_date, ...dates })).toBe(refunded);
  expect(isRefunded({ status, cancel_date, latestRefundableCancellationDate: '', latestRefundableDate: deadline })).toBe(
    refunded,
  );
});

test.each([
  ['2024-05-03T01:00:00Z', '2024-05-03T10:00'],
  ['2024-05-02T18:00:00-07:00', '2024-05-03T10:00'],
  ['2024-05-03T10:00:00', '2024-05-03T10:00'],
])('a deadline of %s in Tokyo is that of the clocks there', (latestRefundableDate, there) => {
  // 01:00 in UTC is 10:00 at +09:00. A text without a zone stays as it is.
  const booking = { latestRefundableCancellationDate: '', latestRefundableDate, zoneOffset: '+09:00' };
  expect(format(getRefundDeadline(booking)!, "yyyy-MM-dd'T'HH:mm")).toBe(there);
});
