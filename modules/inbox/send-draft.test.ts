/*
 * Plays the sending of a draft against a stubbed fetch that stands for the backend. The variables
 * below set how it treats the next post and whether the conversation can be read, and they record
 * what arrived. A call of start() builds new stores but leaves localStorage alone, so a second
 * call within a test acts as a reload of the program. Checking the count of posts beside the
 * outcome shows that no message went out twice.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideServices, type Services } from 'core/hub';
import type { InboxMessage, OfferRequestDraft } from 'core/records/message';
import { StoreSet } from 'core/store/store-set';
import { offerFlux } from 'modules/offer/offer-flux';
import { sendDraft } from './send-draft';

const draft: OfferRequestDraft = { to: 'giulia', body: 'Is it far?', requestType: 'MESSAGE' };
/** What the backend holds of the conversation, and what it does with the next post. */
let stored: Partial<InboxMessage>[];
let answer: 'takes it' | 'refuses' | 'takes it, but nobody hears of that';
let posts: number;
/** The conversation can't be read. */
let isDark: boolean;

/** A run of the program, with what the one before left on the device. */
function start() {
  // A new StoreSet forgets what was in memory, so a later run can know of a draft only through
  // what was kept on the device.
  provideServices({ flux: new StoreSet({}) } as unknown as Partial<Services>);
  const flux = offerFlux();
  const actions = flux.actions.offerrequest;
  const store = flux.store('OfferRequestStore');
  return {
    store,
    actions,
    // The copy matters: sendDraft remembers outcomes by object, so handing over the same one again
    // would return the old outcome.
    press: () => actions.setOfferRequestDraft({ ...draft }),
    send: () => sendDraft(store.getOfferRequestDraft() as OfferRequestDraft),
  };
}

beforeEach(() => {
  [stored, answer, posts, isDark] = [[], 'takes it', 0, false];
  vi.stubGlobal('fetch', async (url: string, { method }: RequestInit) => {
    if (isDark && method !== 'POST') return new Response(null, { status: 500 });
    if (method !== 'POST') return Response.json({ hits: stored, total: stored.length });
    posts += 1;
    if (answer === 'refuses') return Response.json({ message: 'Giulia is asleep' }, { status: 400 });
    // Stored before the answer is decided, so that a lost answer still leaves the message in the
    // conversation.
    stored.unshift({ to: draft.to, body: draft.body, created_at: Date.now() });
    if (answer === 'takes it') return Response.json(stored[0]);
    throw new TypeError('Failed to fetch');
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

test('a draft goes out once, however many views ask for it, also when the answer gets lost', async () => {
  for (answer of ['takes it', 'takes it, but nobody hears of that'] as const) {
    const { store, press, send } = start();
    press();
    expect(await Promise.all([send(), send()])).toEqual(['sent', 'sent']);
    expect(store.getOfferRequestDraft()).toBeNull();
  }
  // One post for each of the two rounds, though send was called four times.
  expect(posts).toBe(2);
});

test('while nobody can tell whether it arrived, another press looks before it sends', async () => {
  const { press, send } = start();
  [answer, isDark] = ['takes it, but nobody hears of that', true];
  press();
  expect(await send()).toBe('failed');
  press();
  expect(await send()).toBe('failed');
  isDark = false;
  press();
  // Now the conversation can be read and holds the message, so the third press ends as sent
  // without a second post.
  expect([await send(), posts]).toEqual(['sent', 1]);
});

test('what was refused stays, says why, and waits for somebody to press again', async () => {
  answer = 'refuses';
  const before = start();
  before.press();
  await before.send();
  answer = 'takes it';
  const { store, press, send } = start();
  expect(await send()).toBe('failed');
  expect([store.getDraftTry()?.failure, posts]).toEqual(['Giulia is asleep', 1]);
  press();
  expect(await send()).toBe('sent');
});

test.each(['sent', 'failed'])('after a run that ended before the answer came, the conversation tells: %s', async (outcome) => {
  const { press, actions } = start();
  press();
  // A try without a failure is what a run leaves behind when it ends between post and answer.
  actions.setOfferRequestDraftTry({ at: Date.now() });
  if (outcome === 'sent') stored = [{ to: draft.to, body: draft.body, created_at: Date.now() }];
  expect([await start().send(), posts]).toEqual([outcome, 0]);
});
