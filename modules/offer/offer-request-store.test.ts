/*
 * Drives the store through its real actions and a real store set, with only the network replaced.
 * Each test lays out answers by id, runs actions and looks at the offer that results. Together
 * they cover where an offer's values come from, which of them win when several sources compete,
 * and what outlives a failure, a reload or a change of account.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { accountCache } from 'core/browser/storage-cache';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { HostExperienceRecord } from 'core/records/host-experience';
import type { OfferRequest } from 'core/records/offer';
import { StoreSet } from 'core/store/store-set';
import { offerRequestActions } from './offer-request-actions';
import { OfferRequestStore } from './offer-request-store';

const { LOADED, FAILED } = LOADING_STATUS;
/**
 * Keyed by the last part of the address. An id without an entry makes the stubbed fetch reject, as
 * a broken connection would.
 */
const answers = new Map<string, { status?: number; body: unknown }>();

beforeEach(() => {
  answers.clear();
  // Actions log the failures that some tests provoke.
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('fetch', async (url: string) => {
    const { status = 200, body } = answers.get(url.split('/').at(-1)!)!;
    return Response.json(body, { status });
  });
});
// Drafts are kept outside the store, so without clearing the storage one test's draft would turn
// up in the next.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  localStorage.clear();
});

/**
 * A new store on each call, so a second call within a test stands for a reload. The offer is a
 * function because it has to be read anew after every action.
 */
function start() {
  const flux = new StoreSet({ OfferRequestStore: new OfferRequestStore() });
  const store = flux.store('OfferRequestStore');
  return { flux, store, act: offerRequestActions(flux), offer: () => store.getPersonalizedOffer() };
}

/**
 * Five people of whom two are children, which makes three adults. The price has a third decimal to
 * show that it is rounded to cents.
 */
const request: OfferRequest = {
  id: 'r1',
  from: 'emma',
  to: 'giulia',
  parameters: { requestDate: '2030-07-01T10:30', requestPeople: 5, requestChildren: 2 },
  experience_id: 'supper',
  exp_based_price: 123.456,
};
/**
 * Durations are strings here and must come out as numbers. Prices are per person by group size,
 * and the last one also holds for larger groups.
 */
const supper = {
  id: 'supper',
  details: {
    title: 'Supper',
    description: 'Eat',
    lists: { included: ['wine'] },
    attributes: { duration_days: '0', duration: '4', duration_minutes: '30', meetingPoint: 'The bench' },
    pricing: { searchable_price: { 1: 80, 8: 30 } },
  },
} as unknown as HostExperienceRecord;

test('an offer begins with what the guest asked for, and anew for the next guest', async () => {
  const { act, offer } = start();
  answers.set('r1', { body: request });
  answers.set('r2', { body: { ...request, id: 'r2', from: 'jonas', experience_id: null, exp_based_price: null } });
  await act.fetchOfferRequest('r1');
  expect(offer()).toMatchObject({
    id: 'r1',
    status: LOADED,
    fullyPersonalized: false,
    data: {
      date: '2030-07-01',
      time: '10:30',
      number_of_adults: 3,
      number_of_guest: 5,
      price: 123.46,
      trip_details: { duration: 3, tripDuration: { hours: 3 } },
    },
  });
  // Gives the first offer a place and takes it online, so that anything carried over to the next
  // guest would show.
  act.updateMeetingPoint({
    address: { country: 'Italy' },
    exactSpot: 'yellow scarf',
    meetingPoint: 'The bench',
    meetOption: 'meeting-point',
  });
  act.updateOfferIsOnline(true);
  await act.fetchOfferRequest('r2');
  expect(offer()).toMatchObject({ fullyPersonalized: true, data: { guest_id: 'jonas', user_request_id: 'r2' } });
  expect(offer().data.trip_details).toMatchObject({ meeting_point: null, exactSpot: null });
  expect(offer().data.trip_details.attributes).toBeUndefined();
});

test('one of the host’s experiences fills the offer, but writes over nothing that the host has changed', async () => {
  const { act, offer } = start();
  // With a price of 0 in the request, the price has to come from the experience: ten people at 30
  // each make 300.
  answers.set('r1', { body: { ...request, exp_based_price: 0, parameters: { ...request.parameters, requestPeople: 10 } } });
  await act.fetchOfferRequest('r1');
  act.setExperiences({ accountId: 'giulia', experiences: [supper] });
  expect(offer().data).toMatchObject({ price: 300, trip_details: { title: 'Supper', tripDuration: { hours: 4, minutes: 30 } } });
  act.updateOfferTitle('Supper for ten');
  act.updateOfferPrice('250.005');
  // The same list arrives once more, as after a reload of the experiences, and must leave the
  // edited title and price alone.
  act.setExperiences({ accountId: 'giulia', experiences: [supper] });
  expect(offer().data).toMatchObject({ price: 250, trip_details: { title: 'Supper for ten' } });
  // Choosing an experience outright is different: its title replaces the edited one, while the
  // host's price stays.
  act.updateOfferExperience(supper);
  expect(offer().data).toMatchObject({ price: 250, trip_details: { title: 'Supper' } });
});

// The two shapes in which a stored offer may hold its address: directly in its trip details, or
// one level deeper.
test.each([(address: object) => ({ address }), (address: object) => ({ details: { address } })])(
  'a stored offer is opened with its place, wherever its details tell it',
  async (place) => {
    const { act, offer } = start();
    const address = { formatted_address: 'Piazza Navona', geometry: { location: { lat: 41.9, lon: 12.5 } } };
    const price = { total: { value: 150 } };
    const trip_details = { title: 'Supper', ...place(address) };
    // The offer and its booking are both asked for under t1 and get this one body. The empty data
    // is for the booking, from which the flag about children is read.
    answers.set('t1', { body: { data: {}, trip_date: '2030-07-01T10:30', status: 'PROPOSAL', price, trip_details } });
    await act.fetchOfferRequestFromTrip('t1');
    const { data } = offer();
    expect(data).toMatchObject({ address: { formatted_address: 'Piazza Navona', location: { lat: 41.9, lon: 12.5 } } });
    // Once the address has moved up to the offer, the key that held it is gone. Calling place with
    // an empty object yields that key's name.
    expect(data.trip_details).not.toHaveProperty(Object.keys(place({}))[0]!);
  },
);

test('without its request an offer can’t be sent; a guest who asked for nothing gets one for tomorrow', async () => {
  const { act, store, offer } = start();
  answers.set('r1', { status: 500, body: {} });
  await act.fetchOfferRequest('r1');
  expect([store.getOfferRequest('r1'), offer().status]).toEqual([{ id: 'r1', status: FAILED, data: null }, FAILED]);

  // A minute before the year ends, so tomorrow changes day, month and year at once. Only Date is
  // faked, which leaves real timers running for whatever awaits them.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2031, 11, 31, 23, 59) });
  answers.set('emma', { status: 404, body: {} });
  await act.fetchOfferRequest('emma');
  expect(offer()).toMatchObject({
    status: LOADED,
    data: { guest_id: 'emma', host_id: null, trip_date: '2032-01-01T12:00', number_of_guest: 4 },
  });
});

test('what the host has changed of an offer lies over the offer as it stands now', async () => {
  const { act, offer } = start();
  // Makes the backend's version of the offer, so that later versions differ only in title, price
  // and hour.
  const sent = (title: string, price: number, hour: string) => ({
    body: {
      data: {},
      status: 'PROPOSAL',
      trip_date: `2030-07-01T${hour}:00`,
      number_of_guest: 2,
      price: { total: { value: price } },
      trip_details: { title },
    },
  });
  answers.set('t1', sent('Supper', 310, '18'));
  await act.fetchOfferRequestFromTrip('t1');
  act.updateOfferGuests(3, 0);
  // Opens another offer in between. The title that follows belongs to that one and must not show
  // up in t1.
  act.setOfferRequestFromAccount('emma');
  act.updateOfferTitle('Lunch');

  answers.set('t1', sent('Supper with wine', 500, '19')); // from another window
  act.openOffer('t1');
  await act.fetchOfferRequestFromTrip('t1');
  // Time, price and title are the backend's latest, since the host never touched them in this
  // offer. The three guests are the host's edit and outweigh the two that were sent.
  const changed = { time: '19:00', price: 500, number_of_guest: 3, trip_details: { title: 'Supper with wine' } };
  expect(offer()).toMatchObject({ id: 't1', data: changed });

  // A failed read of an offer that is already loaded changes neither its status nor its data.
  answers.set('t1', { status: 500, body: {} });
  await act.fetchOfferRequestFromTrip('t1');
  expect(offer()).toMatchObject({ status: LOADED, data: changed });
});

test('an experience that takes place online takes its offer there, and the next one takes it back', async () => {
  const { act, offer } = start();
  act.setOfferRequestFromAccount('emma');
  act.updateOfferExperience({ ...supper, details: { ...supper.details, experienceType: 'online' } });
  expect(offer().data).toMatchObject({ address: { city: 'Online' }, trip_details: { attributes: { isOnline: true } } });
  // This experience doesn't say that it is online, so the flag is reset and its own meeting point
  // replaces the online place.
  act.updateOfferExperience(supper);
  expect(offer().data).toMatchObject({ trip_details: { meeting_point: 'The bench', attributes: { isOnline: false } } });
});

test('an offer that goes online and back has the place that it had before', () => {
  const { act, offer } = start();
  act.updateOfferIsOnline(true);
  expect(offer().data).toMatchObject({ address: { city: 'Online' }, trip_details: { meeting_point: 'Online' } });
  // There was no place before, so going back has to empty the fields and not leave "Online" in
  // them.
  act.updateOfferIsOnline(false);
  expect(offer().data).toMatchObject({
    address: { city: null },
    trip_details: { meeting_point: null, attributes: { isOnline: false } },
  });
  act.updateOfferExperience(supper);
  act.updateOfferIsOnline(true);
  // Edited while online: going back restores the place alone, not the whole offer as it was.
  act.updateOfferTitle('Supper at home');
  act.updateOfferIsOnline(false);
  expect(offer().data.trip_details).toMatchObject({ title: 'Supper at home', meeting_point: 'The bench' });
});

test('unsent words outlive a reload and a login, but not the account that wrote them', () => {
  const draft = { expertId: 'ada', message: 'Somewhere with trains' };
  // The store of this first start is dropped at once, so the next one can know the draft only from
  // storage.
  start().act.setOfferRequestDraft(draft);
  const { flux, store, act } = start();
  expect(store.getOfferRequestDraft()).toEqual(draft);
  act.setExperiences({ accountId: 'giulia', experiences: [supper] });
  // Leaving takes both steps: the cache holds what a new store would read, and the event empties
  // the one in use.
  accountCache.clear();
  flux.dispatch('ACCOUNT_LEFT');
  // Must not create an entry for r1, which is why undefined is expected below and not a failed
  // record.
  flux.dispatch('FETCH_OFFER_REQUEST_FAILED', { requestId: 'r1' }); // a late answer to the account before
  expect([store.getOfferRequestDraft(), store.getExperiences().data, store.getOfferRequest('r1')]).toEqual([
    null,
    null,
    undefined,
  ]);
});
