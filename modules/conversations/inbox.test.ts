/*
 * Runs inboxes against a replaced `fetch` and checks what `read()` holds and which requests went
 * out. A test drives its inbox through actions, raw dispatches or `applyNews`. Each request waits
 * in `asked` until the test answers or loses it, so the test decides whether news, an answer or
 * the next message comes first. For this reason actions that need an answer are started without
 * awaiting them: awaiting one before its request is answered would hang. `answer` and `lose` then
 * give the promise callbacks time to run, so that the state can be read right after them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Booking } from 'core/records/booking';
import type { InboxMessage, ThreadPage } from 'core/records/message';
import { classifyMessage, type MessageKind } from './conversation';
import { createInbox } from './inbox';
import { countUnreadMessages } from './inbox-state';
import { applyNews } from './news';
import { unsentMessages } from './unsent-words';

const ME = 'emma';
const HER = 'giulia';
/**
 * A fixed start, so that the order of messages built by `says` depends on their minutes alone.
 * What the actions send is stamped with the real clock, which is why stored copies of sent
 * messages mostly override `created_at` with `Date.now()`.
 */
const NOW = 1_800_000_000_000;

/**
 * By default a read message from her whose body equals its id: `says('c', 3)` was written 180,000
 * ms after `NOW`. `more` comes last and so overrides any of this.
 */
const says = (id: string, minutes: number, more: Partial<InboxMessage> = {}): InboxMessage => ({
  id,
  from: HER,
  to: ME,
  body: id,
  created_at: NOW + minutes * 60_000,
  status: 'READ',
  isCensored: false,
  ...more,
});
/**
 * The numbers in `meta` are text on purpose, since the reducers have to parse them. The threads
 * carry no `last`, so the first message that arrives becomes it; without ids the page is empty.
 */
const threads = (page: number, ...ids: string[]): ThreadPage => ({
  data: ids.map((id) => ({ id, unread: 1 })),
  relations: ids.map((id) => ({ id, _id: id, _type: 'contact', firstName: id }) as ThreadPage['relations'][number]),
  meta: { page: String(page), pageSize: '2', totalHits: '35', totalPages: '18' },
});

/** Requests by method and path; each waits for its answer. */
let asked: { request: string; answer(body: unknown, status?: number): Promise<void>; lose(): Promise<void> }[];
/**
 * Takes the oldest waiting request that begins this way out of `asked`. What remains there is
 * still unanswered, so a test can check the length of `asked` to prove that nothing more was sent.
 */
const ask = (request: string) => {
  const at = asked.findIndex((one) => one.request.startsWith(request));
  // Without a match `at` is -1, and `splice` would hand out the last request instead. This fails
  // first and lists what was asked.
  expect(asked.map((one) => one.request)).toContainEqual(expect.stringContaining(request));
  return asked.splice(at, 1)[0]!;
};
/**
 * A timer runs after the promise callbacks that are already queued, including those that they
 * queue in turn. It needs the real `setTimeout`: under fake timers it would wait until somebody
 * advances them.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  asked = [];
  vi.stubGlobal(
    'fetch',
    (url: string, { method = 'GET' }: RequestInit = {}) =>
      new Promise<Response>((resolve, reject) => {
        const { pathname, search } = new URL(url);
        // An error status resolves as well, as it does with the real `fetch`; turning it into a
        // failure is left to the code under test.
        const answer = async (body: unknown, status = 200) => {
          resolve(Response.json(body, { status }));
          await settled();
        };
        // A lost request rejects without any status, so the sender can't tell whether the message
        // arrived.
        const lose = async () => {
          reject(new TypeError('Failed to fetch'));
          await settled();
        };
        asked.push({ request: `${method} ${pathname}${search}`, answer, lose });
      }),
  );
});
afterEach(() => {
  // Stored entries outlive an inbox, and would otherwise turn up in the next test.
  vi.unstubAllGlobals();
  localStorage.clear();
});

const idsOf = (inbox: ReturnType<typeof createInbox>) => inbox.read().messages[HER]?.data.map(({ message }) => message.id);
/**
 * Puts a page into the conversation without a request. A `total` above the number of hits says
 * that there are older messages still to be read.
 */
const chat = (inbox: ReturnType<typeof createInbox>, hits: InboxMessage[], total = hits.length) =>
  inbox.dispatch({ type: 'MESSAGES:FETCHING_SUCCESS', payload: { contactId: HER, result: { hits, total } } });

test.each<[MessageKind, Partial<InboxMessage>]>([
  ['SharedLocation', { type: 'SharedLocation', isCensored: false }],
  ['ChatMessage', { isCensored: null, review_id: 'r' }],
  ['ReviewUpdate', { review_id: 'r' }],
  ['BookingUpdate', { type: 'TripChangeNotification' }],
  ['PersonalizedOfferRequest', { type: 'NewCustomTripRequestClean' }],
  ['RescheduleRequest', { change: 'CHANGEDATETIMEREQUEST', review_id: '' }],
  ['Unknown', {}],
])('an entry is a %s', (kind, marks) => {
  // `says` sets `isCensored`, which would blur the table: the rows for ChatMessage and
  // ReviewUpdate differ in nothing but the presence of that field, even as null.
  const { isCensored: _, ...record } = says('m', 0);
  expect(classifyMessage({ ...record, ...marks }).type).toBe(kind);
});

test('pages, arrivals and changed messages make one list, newest first and each once', () => {
  const inbox = createInbox();
  chat(inbox, [says('c', 3), says('d', 4, { status: 'UNREAD' })], 4);
  // `d` comes a second time, now as read: the later record replaces the earlier one in its place.
  chat(inbox, [says('a', 1), says('b', 2), says('d', 4)], 4);
  inbox.dispatch({ type: 'MESSAGES:NEW_MESSAGE', payload: says('e', 5) });
  // A known id changes its entry and isn't counted again, so the total goes from 4 to 5 through
  // `e` alone.
  inbox.dispatch({ type: 'MESSAGES:NEW_MESSAGE', payload: says('b', 2, { requestStatus: 'REJECTED' }) });
  expect(idsOf(inbox)).toEqual(['e', 'd', 'c', 'b', 'a']);
  const { data: messages, total } = inbox.read().messages[HER]!;
  expect(total).toBe(5);
  expect(messages[1]!.message.status).toBe('READ');
  expect(messages[3]!.message.requestStatus).toBe('REJECTED');
});

test('after a long absence the newest messages are read on until they meet the known ones', async () => {
  const inbox = createInbox();
  chat(inbox, [says('known', 0)], 1);
  const missed = Array.from({ length: 12 }, (_, i) => says(`missed ${i}`, 20 - i));
  void inbox.actions.messages.fetchMessages({ contactId: HER, from: 0, size: 10 });
  // Ten hits for ten asked, none of them known, and 13 in total: there may be a gap, so four times
  // as many are asked for. The 13 hits of the second answer are fewer than 40 and include the
  // known one, which ends the reading.
  await ask(`GET /api/v2/chat/${HER}/0/10`).answer({ hits: missed.slice(0, 10), total: 13 });
  await ask(`GET /api/v2/chat/${HER}/0/40`).answer({ hits: [...missed, says('known', 0)], total: 13 });
  expect(idsOf(inbox)).toHaveLength(13);
});

test('messages are sent one after the other; one that fails stays until somebody sends it again', async () => {
  const inbox = createInbox();
  const { sendMessage, sendAgain } = inbox.actions.messages;
  const entries = () => inbox.read().messages[HER]!.data;
  sendMessage({ message: 'first', to: HER, from: ME });
  sendMessage({ message: 'second', to: HER, from: ME });
  // Even the first post starts in a promise callback, so right after `sendMessage` nothing has
  // been asked yet.
  await settled();
  expect(entries().map(({ isSending }) => isSending)).toEqual([true, true]);
  expect(asked).toHaveLength(1);
  // The failure is caught within the chain of posts to this contact. That lets the second message
  // go out, and its request is there once this answer has settled.
  await ask('POST /api/v1/messages').answer({}, 500);
  await ask('POST /api/v1/messages').answer(says('2', 0, { from: ME, to: HER, body: 'second' }));
  const failed = entries().find(({ error }) => error)!;
  expect(failed).toMatchObject({ message: { body: 'first' }, isSending: false });
  expect(asked).toHaveLength(0);

  void sendAgain(failed);
  // A 500 leaves open whether the message was stored, so the conversation is read before anything
  // is posted. As the message isn't in it, the post follows.
  await ask('GET /api/v2/chat').answer({ hits: [], total: 0 });
  await ask('POST /api/v1/messages').answer(says('1', 1, { from: ME, to: HER, body: 'first' }));
  expect(idsOf(inbox)).toEqual(['1', '2']);
  expect(entries().some(({ error, isSending }) => error || isSending)).toBe(false);
});

test('no message goes out without the one before it, which a closing page has broken off', async () => {
  const { sendMessage } = createInbox().actions.messages;
  for (const message of ['broken off', 'next']) sendMessage({ message, to: HER, from: ME });
  await settled();
  window.dispatchEvent(new Event('pagehide'));
  // The failure would normally release the next message. Since the page is closing, that one gets
  // a promise that rejects after 20 seconds instead of a request.
  await ask('POST /api/v1/messages').lose();
  expect(asked).toHaveLength(0);
  // Inboxes of earlier tests listen to the same window and have heard `pagehide`, too; this sets
  // them back as well.
  window.dispatchEvent(new Event('pageshow'));
});

test('a message without an answer holds up no other one, and isn’t sent again once it has arrived', async () => {
  // Just `setTimeout` is faked, so `Date.now()` goes on telling the real time for the messages.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const inbox = createInbox();
  const { sendMessage, sendAgain } = inbox.actions.messages;
  for (const message of ['hangs', 'next']) sendMessage({ message, to: HER, from: ME });
  // At 20 seconds the first message is given up and the second one posted. At 30 seconds the
  // second has waited for only 10, so it still counts as being sent.
  await vi.advanceTimersByTimeAsync(30_000);
  // `answer` waits for a real timer from here on.
  vi.useRealTimers();
  expect(asked.map(({ request }) => request)).toEqual(['POST /api/v1/messages', 'POST /api/v1/messages']);

  void sendAgain(inbox.read().messages[HER]!.data.find(({ error }) => error)!);
  const arrived = says('1', 0, { from: ME, to: HER, body: 'hangs', created_at: Date.now() });
  await ask('GET /api/v2/chat').answer({ hits: [arrived], total: 1 });
  // Both are the posts from before: the message was found in the conversation, so no third one
  // went out.
  expect(asked).toHaveLength(2);
  expect(inbox.read().messages[HER]!.data.map(({ message, isSending }) => [message.body, !!isSending])).toEqual([
    ['next', true],
    ['hangs', false],
  ]);
});

test('who says the same twice is heard twice', async () => {
  const inbox = createInbox();
  // With her in the list, news of this conversation don't make the inbox ask for the list again.
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: threads(1, HER) } });
  const bodies = () => inbox.read().messages[HER]!.data.map(({ message }) => message.body);
  for (const id of ['1', '2']) {
    inbox.actions.messages.sendMessage({ message: 'ok', to: HER, from: ME });
    expect(bodies()).toHaveLength(Number(id));
  }
  for (const id of ['1', '2']) {
    // The second post waits for the answer to the first, so each round has to let its request go
    // out.
    await settled();
    const stored = says(id, 0, { from: ME, to: HER, body: 'ok', created_at: Date.now() });
    // Taken before the news but answered after them: the stored message becomes known by two ways,
    // and must not be added by either.
    const post = ask('POST /api/v1/messages');
    applyNews(inbox, ME, stored);
    expect(bodies()).toHaveLength(2);
    await post.answer(stored);
    expect(bodies()).toHaveLength(2);
  }
});

test('the same words from two windows at once stand there twice, each by itself', async () => {
  const inbox = createInbox();
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: threads(1, HER) } });
  const stored = (id: string) => says(id, 0, { from: ME, to: HER, body: 'ok', created_at: Date.now() });
  inbox.actions.messages.sendMessage({ message: 'ok', to: HER, from: ME });
  await settled();
  // The foreign copy comes first and has the same words as the one being sent, so it could be
  // mistaken for it. The answer to the post settles which id is the own one.
  applyNews(inbox, ME, stored('of the other window'));
  applyNews(inbox, ME, stored('own'));
  await ask('POST /api/v1/messages').answer(stored('own'));
  const { data: messages } = inbox.read().messages[HER]!;
  // An entry is known by its `tempId` if it has one, else by its message's id. Two entries must
  // never share that key.
  expect(new Set(messages.map(({ message, tempId }) => tempId ?? message.id)).size).toBe(2);
  expect(idsOf(inbox)?.toSorted()).toEqual(['of the other window', 'own']);
});

test('what couldn’t be sent is there again after a reload, unless it has arrived after all', async () => {
  // Each call makes an inbox of its own, as a run that ended before its answer came. Both must
  // send before `reloaded` is made, because it doesn't bring back messages written after it was
  // opened.
  const send = (message: string) => createInbox().actions.messages.sendMessage({ message, to: HER, from: ME });
  send('lost');
  send('arrived');
  const reloaded = createInbox();
  // Both messages come back as failed at once, before the answer. The answer then replaces the one
  // that has arrived, and that one is no longer kept.
  void reloaded.actions.messages.fetchMessages({ contactId: HER, from: 0, size: 10 });
  const arrived = says('1', 0, { from: ME, to: HER, body: 'arrived', created_at: Date.now() });
  await ask('GET /api/v2/chat').answer({ hits: [arrived], total: 1 });
  const { data: messages } = reloaded.read().messages[HER]!;
  expect(messages.map(({ message, error }) => [message.body, !!error]).toSorted()).toEqual([
    ['arrived', false],
    ['lost', true],
  ]);
  expect(unsentMessages.to(HER).map(({ message }) => message.body)).toEqual(['lost']);

  const late = says('2', 0, { from: ME, to: HER, body: 'lost', created_at: Date.now() });
  // This success names no `tempId`, as if the message were reported from elsewhere. The next fetch
  // must recognise the kept entry as arrived and not bring it back as failed.
  reloaded.dispatch({ type: 'MESSAGES:SEND_MESSAGE_SUCCESS', payload: classifyMessage(late) });
  void reloaded.actions.messages.fetchMessages({ contactId: HER, from: 0, size: 10 });
  await ask('GET /api/v2/chat').answer({ hits: [late, arrived], total: 2 });
  expect(idsOf(reloaded)?.toSorted()).toEqual(['1', '2']);
  expect(unsentMessages.to(HER)).toEqual([]);
});

test('what arrived although its answer was late or lost stands there once', async () => {
  const inbox = createInbox();
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: threads(1, HER) } });
  const send = (message: string) => inbox.actions.messages.sendMessage({ message, to: HER, from: ME });
  const own = (id: string, body: string) => says(id, 0, { from: ME, to: HER, body, created_at: Date.now() });
  send('late');
  await settled();
  const late = ask('POST /api/v1/messages');
  applyNews(inbox, ME, own('1', 'late'));
  await late.answer(own('1', 'late'));
  expect(idsOf(inbox)).toEqual(['1']);

  send('lost');
  await settled();
  await ask('POST /api/v1/messages').lose();
  // The failed entry turns into the stored one and loses its error, while the next message matches
  // nothing and is added: three in all.
  applyNews(inbox, ME, own('2', 'lost'));
  applyNews(inbox, ME, own('3', 'from another window'));
  expect(idsOf(inbox)).toHaveLength(3);
  expect(inbox.read().messages[HER]!.data.some(({ error }) => error)).toBe(false);
});

test('news of a trip are no message, whoever they come from', () => {
  const inbox = createInbox();
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: threads(1, HER) } });
  applyNews(inbox, ME, { from: HER, trip_id: 'trip' });
  expect(inbox.read().messages).toEqual({});
  // Used as a check alone: it fails unless this request was made.
  ask('GET /api/v3/bookings/upcoming');
});

test('unread marks follow what arrives and what is read, here or in another window', () => {
  const inbox = createInbox();
  const unread = () => countUnreadMessages(inbox.read().chatContacts, inbox.read().contacts);
  // The list always claims two unread messages, whatever has been read here meanwhile.
  const list = (last: InboxMessage) => ({ ...threads(1), data: [{ id: HER, unread: 2, last }] });
  const first = says('a', 0, { status: 'UNREAD' });
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: list(first) } });
  const arrival = says('b', 1, { status: 'UNREAD' });
  applyNews(inbox, ME, arrival);
  // The same arrival again has the id of the thread's last message and isn't counted: 2 + 1 = 3.
  applyNews(inbox, ME, arrival);
  expect(unread()).toBe(3);
  applyNews(inbox, ME, says('own', 2, { from: ME, to: HER }));
  expect(unread()).toBe(3);
  // This message is older than the own one, which stays the last. Still, its change from unread to
  // read shows that she was read elsewhere, so the count drops to 0.
  applyNews(inbox, ME, { ...arrival, status: 'READ' });
  expect(unread()).toBe(0);

  applyNews(inbox, ME, says('c', 3, { status: 'UNREAD' }));
  inbox.dispatch({ type: 'MESSAGES:MARK_AS_READ', payload: { contactId: HER } });
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: list(says('c', 3, { status: 'UNREAD' })) } });
  expect(unread()).toBe(0); // the list was older than the reading
  expect(asked).toHaveLength(0);
});

test('lists of contacts keep their order, and ask again for a page that failed', async () => {
  const inbox = createInbox();
  const fetchPage = (page: number) => void inbox.actions.chatContacts.fetchContacts({ page, pageSize: 2 });
  const list = () => inbox.read().chatContacts;
  fetchPage(1);
  await ask('GET /api/v3/messages?include=contact&include=booking&page=1&per_page=2').answer(threads(1, 'c', 'b'));
  await ask('GET /api/v3/bookings?ids=c&ids=b&').answer({ data: [], relations: [] });
  fetchPage(2);
  await ask('GET /api/v3/messages').answer({}, 500);
  // A failed page changes the status and nothing else: the ids and the total of the first page
  // stay.
  expect(list()).toMatchObject({ status: LOADING_STATUS.FAILED, data: ['c', 'b'], total: 35 });
  fetchPage(2);
  await ask('GET /api/v3/messages').answer(threads(2, 'b', 'd'));
  fetchPage(1);
  await ask('GET /api/v3/messages').answer(threads(1, 'a', 'b'));
  // The second page made it c, b, d. The new first page a, b goes in front, and the others follow
  // in their old order without a second b.
  expect(list().data).toEqual(['a', 'b', 'c', 'd']);
});

test('a fresh first page settles what is in a list; contacts stay unless some may be missing between', () => {
  const inbox = createInbox();
  const bookings = (page: number, ...ids: string[]) => {
    const result = { data: ids.map((id) => ({ id }) as Booking), meta: { ...threads(page).meta!, totalHits: '4' } };
    inbox.dispatch({ type: 'UPCOMING_BOOKINGS:FETCHING_SUCCESS', payload: { result } });
    return inbox.read().upcomingBookings;
  };
  bookings(1, 'cancelled', 'moved');
  bookings(2, 'moved', 'last');
  expect(bookings(1, 'new', 'last', 'moved').data).toEqual(['new', 'last', 'moved']);
  // A further page that brings nothing new is the end of the list, so the total is the 3 that are
  // there and not the 4 that the backend counts.
  expect(bookings(2, 'moved')).toMatchObject({ data: ['new', 'last', 'moved'], total: 3 });

  const contacts = (...lasts: [id: string, minute: number][]) => {
    // The minute is part of the message's id, so a contact with another minute has news.
    const data = lasts.map(([id, minute]) => ({ id, unread: 0, last: says(`${id}${minute}`, minute) }));
    inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: { ...threads(1), data } } });
    return inbox.read().chatContacts.data;
  };
  contacts(['b', 2], ['a', 1]);
  // The last message of `b` is the known one, so the page joins the old list and `a` stays behind
  // it.
  expect(contacts(['c', 3], ['b', 2])).toEqual(['c', 'b', 'a']);
  // Here both have news: `a` went from `a1` to `a8`, and `d` is new. Others with news may lie
  // beyond this page, so `b` and `c` are dropped until they are read again.
  expect(contacts(['d', 9], ['a', 8])).toEqual(['d', 'a']);
});

test('an event about a trip reads what it may have changed', () => {
  const inbox = createInbox();
  const booking = { id: 'trip' } as Booking;
  inbox.dispatch({ type: 'BOOKING:FETCHING_SUCCESS', payload: { id: 'trip', result: { data: booking } } });
  applyNews(inbox, ME, { trip_id: 'trip' });
  // There is no waiting in between, so this also fixes that the requests start within the call of
  // `applyNews`, in this order.
  expect(asked.map(({ request }) => request.split('?')[0])).toEqual([
    'GET /api/v3/messages',
    'GET /api/v3/messages/actionable',
    'GET /api/v3/booking/trip',
    'GET /api/v3/bookings/upcoming',
  ]);
});

test('whoever writes for the first time comes into the list, and what has to be answered is counted anew', () => {
  const inbox = createInbox();
  inbox.dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result: threads(1, 'noor') } });
  inbox.dispatch({ type: 'ACTIONS_REQUIRED:FETCHING_SUCCESS', payload: { result: threads(1) } });
  // This makes her known as a contact but doesn't put her into the list, which is what the last
  // two expectations depend on.
  inbox.dispatch({ type: 'CONTACT:FETCHING_SUCCESS', payload: { result: threads(1, HER) } });
  const askedFor = (news: Partial<InboxMessage>) => {
    applyNews(inbox, ME, says('m', 0, news));
    // Empties `asked`, so that each expectation sees its own requests. They are never answered, so
    // she is still unlisted when the last news come.
    return asked.splice(0).map(({ request }) => request.split('?')[0]);
  };
  expect(askedFor({ from: 'noor' })).toEqual([]);
  expect(askedFor({ from: 'noor', requestStatus: 'UNREAD' })).toEqual(['GET /api/v3/messages/actionable']);
  expect(askedFor({ from: HER })).toEqual(['GET /api/v3/messages']);
  expect(askedFor({ from: ME, to: HER })).toEqual(['GET /api/v3/messages']);
});

test('a host’s cancelled booking may go on with another host, and a refused change is told', async () => {
  const inbox = createInbox();
  const { cancelBooking, confirmBooking } = inbox.actions.bookings;
  const booking = { id: 'trip', host_id: HER } as Booking;
  inbox.dispatch({ type: 'BOOKING:FETCHING_SUCCESS', payload: { id: 'trip', result: { data: booking } } });
  const cancelled = cancelBooking({ id: 'trip', isHosting: true });
  // CONFIRMED means that the booking goes on: the new host is taken from this answer, and the
  // booking isn't read again.
  await ask('DELETE /api/v2/trip/trip').answer({ status: 'CONFIRMED', host_id: 'noor' });
  await cancelled;
  expect(inbox.read().bookings.trip!.data!.host_id).toBe('noor');
  // The `catch` is attached at once, so the refusal becomes a value to compare and not an
  // unhandled rejection.
  const refused = confirmBooking({ id: 'trip' }).catch((failure: unknown) => failure);
  await ask('POST /api/v1/bookings/approve/trip').answer('', 409);
  expect(await refused).toMatchObject({ status: 409 });
  // After a refusal the booking stands as it was, so it isn't read anew.
  expect(asked).toHaveLength(0);
});
