/*
 * Opens the same offer form twice over one set of stores, with the stored title changed in
 * between, to check that the second opening waits for a new read.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { useOfferLoad } from './use-offer-load';

test('an offer is shown as it stands whenever its form opens', async () => {
  provideServices({ flux: new StoreSet({}) as unknown as Flux });
  let title = 'Supper';
  vi.stubGlobal('fetch', async (url: string) => {
    const booking = { data: {}, trip_date: '2030-07-01T18:00', price: { total: { value: 310 } }, trip_details: { title } };
    // An empty list still counts as loaded experiences, so the form needn't wait for any.
    return Response.json(url.includes('/experience/host/') ? [] : booking);
  });
  const open = () => renderHook(() => useOfferLoad('update-personalized-offer', 't1', 'giulia'));
  const shows = ({ result }: ReturnType<typeof open>) =>
    !result.current.isLoading && result.current.offer.data.trip_details.title;

  const first = open();
  await waitFor(() => expect(shows(first)).toBe('Supper'));
  first.unmount();

  title = 'Supper with wine'; // from another window
  const second = open();
  // The store still holds Supper, but a newly mounted hook reports loading until its timer has
  // reopened the offer and the booking is read again.
  expect(shows(second)).toBe(false);
  await waitFor(() => expect(shows(second)).toBe('Supper with wine'));
});
