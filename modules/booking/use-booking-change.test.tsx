/*
 * Renders the hook with a booking as the page shows it, while a stubbed fetch answers with the
 * same booking altered elsewhere. The first press runs into the check, fails with the news and
 * sends nothing; after a rerender with the altered booking the second press sends once. Emma is
 * the guest here, so the same move also tells her the new refund deadline, which Giulia doesn't
 * get.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import type { Account } from 'core/records/account';
import type { Booking } from 'core/records/booking';
import { AccountContext } from 'modules/auth/use-account';
import { createInboxPlace, InboxContext } from 'modules/conversations/use-inbox';
import { exampleBooking } from './example-booking';
import { useBookingChange } from './use-booking-change';

beforeEach(() => Translator.setLanguageCode('en'));

/**
 * The deadline moves along with the trip and stays a week before it: 5 May gives 28 April.
 */
const MOVED = { trip_date: '2999-05-05T18:00', latestRefundableCancellationDate: '2999-04-28T18:00:00' } as const;

test.each<[viewer: string, elsewhere: Partial<Booking>, news: string]>([
  ['giulia', { status: 'CANCELLEDBYGUEST' }, 'Cancelled'],
  ['giulia', MOVED, '5 May 2999, 18:00'],
  ['emma', MOVED, '5 May 2999, 18:00 • Free cancellations before: 28 April 2999, 18:00'],
  ['emma', { number_of_adults: 4 }, '4 adults, 1 child'],
])('%s agrees to nothing that became %j in another window, and then to what is on the page', async (viewer, elsewhere, news) => {
  const now = exampleBooking({ status: 'UNCONFIRMED', ...elsewhere });
  vi.stubGlobal('fetch', async () => Response.json({ data: now }));
  const place = createInboxPlace();
  await place.open();
  const account = { id: viewer } as Account;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AccountContext value={{ loading: false, account }}>
      <InboxContext value={place}>{children}</InboxContext>
    </AccountContext>
  );
  const seen = exampleBooking({ status: 'UNCONFIRMED' });
  const { result, rerender } = await act(async () => renderHook(useBookingChange, { wrapper, initialProps: seen }));
  // The result is null until the hook has been committed once, and run can't be called before
  // that.
  await vi.waitFor(() => expect(result.current).not.toBeNull());
  const send = vi.fn<() => Promise<void>>(async () => {});
  // With isMade saying no, nothing read back from the backend can pass for a change that has
  // arrived.
  const press = () => act(() => result.current.run({ send, isMade: () => false }));

  expect(await press()).toBe(false);
  // The colon and the full stop enclose the whole list of news, so one change too many would fail
  // here as well.
  expect(result.current.error).toContain(`: ${news}. `);
  expect(send).not.toHaveBeenCalled();
  // Now the page shows what the backend has: the check finds no difference and lets send through.
  rerender(now);
  expect(await press()).toBe(true);
  expect(send).toHaveBeenCalledOnce();
});
