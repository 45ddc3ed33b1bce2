/*
 * Renders the whole details pane for different viewers and states of a booking and checks which
 * parts appear. The viewer's id decides the role, and the second argument overrides fields of the
 * example booking. A table covers the combinations, and a separate test covers the link to a video
 * call. The services are provided once for all tests, while the network and the language are set
 * before each one.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import type { Account } from 'core/records/account';
import type { Booking } from 'core/records/booking';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { exampleBooking } from 'modules/booking/example-booking';
import { LocationsStore } from 'modules/places/locations-store';
import { BookingDetails } from './BookingDetails';

const flux = new StoreSet({ LocationsStore: new LocationsStore() });
flux.dispatch('FETCH_COUNTRIES_SUCCESS', []);
provideServices({ flux: flux as unknown as Flux });
// The expected texts are English, so the language has to be in place before anything is rendered.
beforeEach(async () => {
  vi.stubGlobal('fetch', async () => Response.json({}));
  await Translator.setLanguageCode('en');
});

/**
 * The name holds a letter outside ASCII, spaces and an ampersand, so the video test notices when
 * it isn't encoded.
 */
const account = (id: string) => ({ id, firstName: 'Zoë & co' }) as Account;
function show(viewer: string, more: Partial<Booking> = {}) {
  const booking = exampleBooking(more);
  const crew = { places: [], invite: async () => {} };
  render(<BookingDetails booking={booking} account={account(viewer)} mainGuest={booking.guest} crew={crew} />);
}

/**
 * The order of these keys counts: the parts found are listed in it and compared as an array, so
 * the expectations below have to follow it.
 */
const PARTS = {
  chat: 'Go to chat',
  invites: 'You have 1 invite left',
  viewMode: 'View mode:',
  price: 'Payment Details',
  changes: 'Make changes to the booking',
  voucher: 'Print Voucher',
  review: 'Write a review',
  confirm: 'Confirm booking',
  waiting: 'Waiting for the host to confirm your booking.',
};

test.each<[viewer: string, more: Partial<Booking>, parts: (keyof typeof PARTS)[]]>([
  ['emma', {}, ['chat', 'invites', 'price', 'changes', 'voucher']],
  ['emma', { status: 'UNCONFIRMED' }, ['chat', 'invites', 'price', 'waiting']],
  ['emma', { status: 'COMPLETED', datePassed: true, can_be_reviewed: true }, ['chat', 'price', 'review']],
  ['emma', { datePassed: true }, ['chat', 'price', 'changes']],
  ['emma', { external_id: 'FNM-1', number_of_adults: 2 }, ['invites', 'price', 'changes', 'voucher']],
  ['giulia', {}, ['chat', 'price', 'changes']],
  ['giulia', { status: 'UNCONFIRMED' }, ['chat', 'price', 'changes', 'confirm']],
  ['jonas', { can_be_reviewed: true }, ['viewMode']],
])('%s with %j finds %j', async (viewer, more, parts) => {
  await act(async () => show(viewer, more));
  // The query gives an empty list for a missing text instead of throwing, so absent parts simply
  // drop out.
  const found = () => Object.keys(PARTS).filter((part) => screen.queryAllByText(PARTS[part as keyof typeof PARTS]).length > 0);
  // What changes a booking is fetched on demand.
  await vi.waitFor(() => expect(found()).toEqual(parts), { timeout: 5000 });
});

// The address already has a query, so the name must be joined with & and its own ampersand written
// as %26.
test('a video call greets its guest by name, whatever its address looks like, and only web pages open', () => {
  const online = (onlineVideoLink: string) => ({
    trip_details: { attributes: { isOnline: true }, onlineVideoLink },
  });
  show('emma', online('https://video.example/room?pwd=1'));
  const link = screen.getByRole('link', { name: /video\.example/ });
  expect(link.getAttribute('href')).toBe('https://video.example/room?pwd=1&displayName=Zo%C3%AB+%26+co');
  expect(screen.queryByText('Meeting Point')).toBeNull();
  // Without this the first pane would still be in the document while the second one is searched.
  cleanup();
  show('emma', online('javascript:alert(1)'));
  expect(screen.queryByRole('link', { name: /alert/ })).toBeNull();
});
