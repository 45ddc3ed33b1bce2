/*
 * Shows a booking through an inbox whose fetch stub answers with one shared object, then alters
 * that object and marks the inbox as outdated. The new status can reach the hook by a second read
 * alone, which is what the last expectation waits for.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { createInboxPlace, InboxContext } from 'modules/conversations/use-inbox';
import { exampleBooking } from './example-booking';
import { useHeldBooking } from './use-held-booking';

provideServices({ flux: new StoreSet({}) as unknown as Flux });

test('a booking on show is read again when the line or the window comes back', async () => {
  const booking = exampleBooking({ status: 'CONFIRMED' });
  vi.stubGlobal('fetch', async () => Response.json({ data: booking }));
  const place = createInboxPlace();
  const inbox = await place.open();
  const wrapper = ({ children }: { children: ReactNode }) => <InboxContext value={place}>{children}</InboxContext>;
  const { result } = await act(async () => renderHook(() => useHeldBooking(booking.id), { wrapper }));
  await vi.waitFor(() => expect(result.current?.data?.status).toBe('CONFIRMED'));

  // Response.json writes the booking out anew at each fetch, so this change doesn't leak into what
  // the hook already holds.
  booking.status = 'CANCELLEDBYHOST'; // and nobody has told
  act(() => inbox.dispatch({ type: 'OUTDATED' }));
  await vi.waitFor(() => expect(result.current?.data?.status).toBe('CANCELLEDBYHOST'));
});
