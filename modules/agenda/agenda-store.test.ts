/*
 * Runs the store against a stubbed `fetch`, which passes each request on to `answer` as a short
 * text together with the account whose token is current. Tests script `answer`, then drive the
 * store through `open` or its own methods. What the store emits collects in `states`, and `until`
 * waits for the latest one to fit. The hooks build the session streams and stubs anew for each
 * test and end the subscription afterwards.
 */
import { BehaviorSubject, Subject, type Subscription } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { AgendaItem } from 'core/records/agenda';
import { wait } from 'core/time/wait';
import { AgendaStore } from './agenda-store';
import { Event } from './event';
import type { AgendaState } from './known-events';

/**
 * The token equals the account's id, so the stubbed server can tell from the token alone who is
 * asking.
 */
const session = (accountId: string) => ({ accountId, realAccountId: accountId, token: accountId });
let authInfo$: BehaviorSubject<ReturnType<typeof session>>;
let accountLeft$: Subject<void>;

/**
 * Takes place on 5 January 2027 from 10 to 11, outside the single day of `PERIOD` but inside its
 * month.
 */
const item = (id: string): AgendaItem => ({
  id,
  ical: `BEGIN:VEVENT\r\nUID:${id}\r\nDTSTART:20270105T100000\r\nDTEND:20270105T110000\r\nEND:VEVENT`,
  experienceId: null,
  created_at: null,
  last_modified_at: null,
  deleted_at: null,
});
const reply = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

const answer = vi.fn<(request: string, account: string, body?: string) => Response | Promise<Response>>();
/**
 * One day is asked for and the store widens it to its month: 10 January becomes 1 to 31 January,
 * which is the request in `MONTH`.
 */
const PERIOD = { begin: new Date(2027, 0, 10), end: new Date(2027, 0, 10) };
const MONTH = 'GET ?from=2027-01-01&to=2027-01-31';

let states: AgendaState[];
/**
 * Gives undefined as long as there is no calendar, which differs from the empty list of a calendar
 * without events.
 */
const shown = () => states.at(-1)?.calendar?.events.map(({ id }) => id);
const until = (ids: string[] | undefined, hasFailed = false) =>
  vi.waitFor(() => expect([shown(), states.at(-1)?.hasFailed]).toEqual([ids, hasFailed]), { timeout: 5000 });

beforeEach(() => {
  states = [];
  authInfo$ = new BehaviorSubject(session('giulia'));
  authInfo$.subscribe(({ token }) => (window.tdAuthToken = token));
  accountLeft$ = new Subject();
  // Has to come before a store is made, because its `state$` takes both streams from the hub while
  // the store is constructed.
  provideServices({ authInfo$, accountLeft$ });
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('fetch', async (url: string, { method, body }: RequestInit) =>
    answer(`${method} ${url.split('/agenda')[1]}`, window.tdAuthToken!, body as string),
  );
  // Also drops one-time answers that a test left unused, so they can't reach the next one.
  answer.mockReset();
});
afterEach(() => {
  watching?.unsubscribe();
  vi.unstubAllGlobals();
});

let watching: Subscription | undefined;
function open() {
  const store = new AgendaStore();
  // `getCalendar` sets the wanted period before anybody subscribes, so January replaces the months
  // around today and is the first period read.
  watching = store.getCalendar(PERIOD).subscribe((state) => states.push(state));
  return store;
}

test('a period that couldn’t be read is told of, and read at the next try', async () => {
  // The first read fails and later ones succeed. The event with the text `?` can't be read and is
  // left out, so only `lunch` shows.
  answer
    .mockReturnValueOnce(reply({}, 500))
    .mockImplementation(() => reply({ data: [item('lunch'), { ...item('odd'), ical: '?' }] }));
  const store = open();
  await until(undefined, true);
  // Nobody subscribes to this result: the call itself announces the period, and the subscription
  // from `open` does the reading.
  store.getCalendar(PERIOD);
  await until(['lunch']);
  expect(answer.mock.calls.map(([request]) => request)).toEqual([MONTH, MONTH]);
});

test('a silent look that fails leaves on show what is there', async () => {
  answer.mockReturnValueOnce(reply({ data: [item('lunch')] }));
  answer.mockImplementation(() => reply({}, 500));
  open();
  await until(['lunch']);
  // The imported `Event` hides the browser's class of that name, hence `globalThis`.
  window.dispatchEvent(new globalThis.Event('online'));
  await vi.waitFor(() => expect(answer.mock.calls.length).toBeGreaterThan(1));
  // Longer than the 100 milliseconds in which the store folds changes, so a state spoiled by the
  // failure would have arrived by now.
  await wait(200);
  expect([shown(), states.at(-1)?.hasFailed]).toEqual([['lunch'], false]);
});

test('another account sees nothing of the last one’s events, however late they come', async () => {
  let answerLate: ((answer: Response) => void) | undefined;
  answer.mockImplementation((_request, account) => {
    if (account === 'noor') return reply({ data: [item('noors')] });
    // The first account's answer is held back until the test lets it go.
    return new Promise((resolve) => void (answerLate = resolve));
  });
  open();
  await vi.waitFor(() => expect(answer).toHaveBeenCalled());
  // The new session ends the reading for the old one and starts its own. The clearing that follows
  // still comes before the new events, since those arrive asynchronously.
  authInfo$.next(session('noor'));
  accountLeft$.next();
  answerLate!(reply({ data: [item('giulias')] }));
  await until(['noors']);
});

test('a booking that was called off meanwhile is gone once its period is read again', async () => {
  // Moved to 5 February. A new read of January replaces only what lies in January, so this one has
  // to stay.
  const february = { ...item('february'), ical: item('february').ical!.replaceAll('202701', '202702') };
  answer.mockReturnValueOnce(reply({ data: [item('booking'), item('lunch'), february] }));
  answer.mockImplementation(() => reply({ data: [item('lunch')] }));
  const store = open();
  await until(['booking', 'lunch', 'february']);
  store.getCalendar(PERIOD);
  await until(['lunch', 'february']);
  expect(answer).toHaveBeenCalledTimes(2);
});

test('a change is seen at once, whatever was on its way before it, and one that is refused changes nothing', async () => {
  const stored = new Set(['yoga', 'lunch']);
  let answerLate: ((answer: Response) => void) | undefined;
  answer.mockImplementation((request) => {
    if (request === 'DELETE /lunch') return reply({}, 500);
    // `Set.delete` tells whether the entry was there: the first try removes it and still answers
    // 502, and a further one would get 404.
    if (request === 'DELETE /yoga') return reply({}, stored.delete('yoga') ? 502 : 404); // done, but the answer got lost
    if (request === 'GET /yoga') return reply({}, 404);
    return reply({ data: [...stored].map(item) });
  });
  const store = open();
  await until(['yoga', 'lunch']);
  await expect(store.delete({ id: 'lunch' })).rejects.toMatchObject({ status: 500 });

  // Holds back only the next request, the read of January that starts before the deletion.
  answer.mockImplementationOnce(() => new Promise((resolve) => void (answerLate = resolve)));
  store.getCalendar(PERIOD);
  await store.delete({ id: 'yoga' });
  // This list still has `yoga`, but the deletion has restarted the reads, so the late answer is
  // dropped.
  answerLate!(reply({ data: [item('yoga'), item('lunch')] }));
  await until(['lunch']);
});

test('an occurrence counts as removed once it is gone, whatever became of the answer', async () => {
  let exception = '';
  // Reads `exception` at each call, so the test can change the stored series between two tries. It
  // repeats weekly from 5 January, which makes 12 January its second occurrence.
  const yoga = () => item('yoga').ical!.replace('END:VEVENT', `RRULE:FREQ=WEEKLY\r\n${exception}END:VEVENT`);
  answer.mockImplementation((request) =>
    request.startsWith('PUT') ? reply({}, 502) : reply({ data: { ...item('yoga'), ical: yoga() } }),
  );
  const skip = () => new AgendaStore().markAsException({ id: 'yoga', from: '2027-01-12T10:00:00.000' });
  // The stored series still has an occurrence on 12 January, so the failure stands.
  await expect(skip()).rejects.toMatchObject({ status: 502 });
  // Now that day is empty in the stored series. The same 502 counts as a lost answer, and the
  // stored event is returned under its id.
  exception = 'EXDATE:20270112T100000\r\n';
  await expect(skip()).resolves.toHaveProperty('yoga');
});

test('a form that is sent again makes one event, as it was written last', async () => {
  const stored: Record<string, string> = {};
  answer.mockImplementation((request, _account, body) => {
    const { ical, summary } = JSON.parse(body ?? '{}') as { ical: string; summary: string };
    // A change may come without `ical`. Its summary is then stored instead, which is what the last
    // expectation looks for.
    if (request.startsWith('PUT')) stored.nap = ical ?? summary;
    if (request.startsWith('GET /')) return stored.nap ? reply({ data: { ...item('nap'), ical: stored.nap } }) : reply({}, 404);
    if (!request.startsWith('POST')) return reply({ data: [] });
    if (stored.nap) return reply({ message: 'This event is there already' }, 400);
    stored.nap = ical;
    // The event is stored before the request fails, as when only the answer gets lost.
    throw new TypeError('Failed to fetch');
  });
  const store = new AgendaStore();
  const nap = (title: string) => Event.create({ id: 'nap', title, begin: PERIOD.begin, end: new Date(2027, 0, 10, 1) });
  await store.createNew(nap('Nap'));
  await store.createNew(nap('Nap'));
  // Each try looks up the stored event after its failed POST. It is like the one being sent, so no
  // PUT follows.
  expect(answer.mock.calls.map(([request]) => request.split(' ')[0])).toEqual(['POST', 'GET', 'POST', 'GET']);
  await store.createNew(nap('Long nap'));
  expect(stored.nap).toBe('Long nap');
});

test('an occurrence can be followed by itself, outside of all periods that were read', async () => {
  // Lies in 2037, and reads of a period answer with an empty list, so the event can come only from
  // the request for its id.
  const yoga = { ...item('yoga'), ical: item('yoga').ical!.replaceAll('2027', '2037') };
  answer.mockImplementation((request) => reply({ data: request === 'GET /yoga' ? yoga : [] }));
  const instanceTime = new Date(2037, 0, 5, 10).getTime();
  const told: [boolean, string | undefined][] = [];
  const following = new AgendaStore().getEventInstance({ id: 'yoga', instanceTime });
  following.subscribe(({ instance, loading }) => told.push([loading, instance?.id]));
  await vi.waitFor(() => expect(told.at(-1)).toEqual([false, `yoga.${instanceTime}`]), { timeout: 5000 });
  expect(told[0]).toEqual([true, undefined]);
});
