/*
 * Runs sendOffer through the flux and its stores, with fetch replaced by a small backend in
 * memory. The tests compose an offer, then break the line, alter the stored booking or leave
 * something out, and check which writes arrived. A write is kept before it is answered, so a
 * failed answer can still mean that the guest has the offer.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import type { CustomTrip } from 'core/records/offer';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { offerFlux, offerStore } from './offer-flux';
import { sendOffer } from './send-offer';

/** What reached the backend, in order; and what becomes of the next answers. */
let sent: string[];
let stored: CustomTrip | undefined;
let isLineDown: boolean;
/** The line breaks once the work is done. */
let losesAnswer: boolean;

beforeEach(() => {
  [sent, stored, isLineDown, losesAnswer] = [[], undefined, false, false];
  provideServices({ flux: new StoreSet({}) as unknown as Flux });
  vi.spyOn(Translator, 'i18n').mockImplementation((key) => key);
  vi.stubGlobal('fetch', async (url: string, { method, body }: RequestInit) => {
    if (method !== 'GET') {
      stored = JSON.parse(body as string) as CustomTrip;
      sent.push(`${method} ${stored.trip_details.title}`);
      // Set after the write is kept, so this answer fails and so does the search for the arrived
      // offer that sendOnce makes in its catch.
      isLineDown ||= losesAnswer;
    }
    if (isLineDown) return new Response('', { status: 502 });
    if (url.includes('/chat/')) return Response.json({ hits: stored ? [{ type: 'CustomTripNotification', trip_id: 't1' }] : [] });
    // A booking wraps its price, so 120 is written and read back as { total: { value: 120 } }. The
    // empty answer to a write carries no error, which sendOnce takes as success.
    return Response.json(method === 'GET' ? { ...stored, price: { total: { value: stored!.price } }, data: {} } : {});
  });
});
afterEach(() => vi.unstubAllGlobals());

function compose() {
  const act = offerFlux().actions.offerrequest;
  act.setOfferRequestFromAccount('emma');
  act.updateOfferTitle('Trams');
  act.updateOfferDescription('All of them');
  act.updateOfferLists(['Tickets'], []);
  act.updateOfferIsOnline(true);
  act.updateOfferPrice(120);
  return act;
}

test('an offer whose answer got lost is sent once, though its form is closed and opened again', async () => {
  const act = compose();
  isLineDown = true;
  await expect(sendOffer('emma', false)).rejects.toBeDefined();
  // The offer has edits, so reopening keeps it together with tried; the next send finds the same
  // words in booking t1 and writes nothing.
  act.openOffer('emma');
  isLineDown = false;
  await sendOffer('emma', false);
  expect(sent).toEqual(['POST Trams']);
  expect(offerStore().getPersonalizedOffer()).toMatchObject({ isSent: true, isSending: false });
});

test('what is changed after a lost answer takes the place of the offer that the guest has', async () => {
  const act = compose();
  isLineDown = true;
  await expect(sendOffer('emma', false)).rejects.toBeDefined();
  isLineDown = false;
  // The search still goes by tried, with the title Trams, and finds t1; as the new title differs,
  // a PUT to t1 follows instead of a second POST.
  act.updateOfferTitle('Trams and ferries');
  await sendOffer('emma', false);
  expect(sent).toEqual(['POST Trams', 'PUT Trams and ferries']);
});

test('an offer that lacks something isn’t sent', async () => {
  compose().updateOfferPrice(0);
  await expect(sendOffer('emma', false)).rejects.toThrow('checkOfferDetails');
  expect(sent).toEqual([]);
});

test('an offer that was changed in another window is shown before it is sent', async () => {
  const act = compose();
  await sendOffer('emma', false);
  await act.fetchOfferRequestFromTrip('t1');
  act.updateOfferTitle('Ferries');
  stored = { ...stored!, price: 500 };
  // Renewing lays the title Ferries over the price 500 just read. The host had seen 120, so this
  // try stops before writing; the store now holds 500 and the next try passes.
  await expect(sendOffer('t1', false)).rejects.toThrow('OverviewPage.changed');
  expect(offerStore().getPersonalizedOffer().data).toMatchObject({ price: 500, trip_details: { title: 'Ferries' } });
  await sendOffer('t1', false);
  expect(sent).toEqual(['POST Trams', 'PUT Ferries']);
});

test('a price that is put back after a lost answer is what the guest gets', async () => {
  const act = compose();
  await sendOffer('emma', false);
  await act.fetchOfferRequestFromTrip('t1');
  act.updateOfferPrice(500);
  losesAnswer = true;
  await expect(sendOffer('t1', false)).rejects.toBeDefined();
  isLineDown = losesAnswer = false;
  // The booking holds 500 by now. The new price is compared with tried, not with the 120 first
  // loaded, so putting it back still causes a write.
  act.updateOfferPrice(120);
  await sendOffer('t1', false);
  expect(stored).toMatchObject({ price: 120 });
});
