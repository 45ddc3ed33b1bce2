/**
 * Lists the unread cards that Ada finds. The writers' ids are numbered from above 100, so
 * colleague(3) ends in 103 and doesn't meet the accounts numbered 1 to 15.
 */
const colleague = (n: number) => `a0000000-0000-4000-8000-${String(100 + n).padStart(12, '0')}`;
/**
 * Typed out in full, and has to stay equal to Ada's id among the accounts, which is number 6.
 */
const ADA = 'a0000000-0000-4000-8000-000000000006';

/** What colleagues have written to Ada so far. */
export const CARDS = [
  {
    from: colleague(21),
    to: ADA,
    content: 'You answered the phone on the day the trams stood still.\n\nAll of it. I counted: ninety-one calls.',
    status: 'UNREAD',
  },
  { from: colleague(3), to: ADA, content: 'For the plant. It lives!', status: 'UNREAD' },
  { from: colleague(14), to: ADA, content: 'Nobody explains a refund as kindly as you do.', status: 'UNREAD' },
];
