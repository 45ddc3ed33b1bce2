/*
 * Runs the real `AuthService` and `AccountAggregate` against a scripted backend, under a fake
 * clock. `start` lays out the answers, builds the service and collects each session state it gives
 * in `states`. A test then acts through the returned actions or through window events, lets time
 * go by with `pass`, and compares states, stored sessions or the requests that were sent.
 * `backend`, `states` and `listening` are shared by the tests, so the hooks empty the requests and
 * end the subscription between them.
 */
import { Subscription } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { platformTests } from 'platform/device';
import { AccountAggregate } from './account-aggregate';
import { AuthService } from './auth-service';
import type { AuthState } from './auth-state';

interface Answer {
  status: number;
  response?: unknown;
  /** Milliseconds until it arrives. */
  after?: number;
}

/** The backend's answers by "METHOD path"; a list gives one after the other, and its last one from then on. */
const backend = { answers: {} as Record<string, Answer[]>, requests: [] as string[] };

async function answerRequest(url: string, { method }: RequestInit) {
  // Only method and path make the key; host and query are dropped. The request is noted before it
  // is answered, so `requests` shows the order of sending, with failed ones among them.
  const request = `${method} ${new URL(url).pathname}`;
  backend.requests.push(request);
  const queue = backend.answers[request]!;
  // The answer is taken before the wait, so two requests under way at once get theirs in the order
  // of sending. Taking it shortens the very array that the test handed in.
  const { status, response = null, after = 0 } = queue.length > 1 ? queue.shift()! : queue[0]!;
  // Even an answer without delay waits for a timer, and the timers are fake: nothing arrives until
  // a test calls `pass`.
  await new Promise((resolve) => setTimeout(resolve, after));
  // Status 0 stands for no network: `fetch` rejects with a TypeError then, whereas a 500 is an
  // answer that arrives.
  if (!status) throw new TypeError('Failed to fetch');
  return Response.json(response, { status });
}

const TOKEN = 'GET /api/v2/authentication/token';
const LOGIN = 'POST /api/v1/authentication/userpass';
const LOGOUT = 'POST /api/v1/authentication/logout';
const SWITCH = 'POST /api/v1/account/current';

const emma = { accountId: 'emma', realAccountId: 'emma', token: 't-emma' };
/**
 * The reverse of `stateOfReply`: `current` becomes `accountId` again, `loggedInAs` becomes
 * `realAccountId`, so `session(emma)` is read back as `emma`.
 */
const session = ({ accountId, realAccountId, token }: typeof emma) => ({
  current: accountId,
  loggedInAs: realAccountId,
  authenticator: { id: token },
});
/**
 * Without an authenticator the token endpoint's answer means that nobody is logged in. The same
 * empty success serves for a logout and for a switch of accounts.
 */
const nobody: Answer = { status: 200, response: {} };
const offline: Answer = { status: 0 };
const login: Answer = { status: 200, response: { account: { id: 'emma' }, authenticator: { id: 't-emma' } } };

let states: AuthState[];
let listening: Subscription;
const now = () => states.at(-1)!;
/**
 * The async form lets promises settle between timers, which the chains of requests need to get on.
 */
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/**
 * The subscription pushes into whatever array `states` holds at that moment. A test that starts
 * twice must therefore unsubscribe first, or the old service writes among the new one's states.
 */
function start(answers: Record<string, Answer[]>) {
  backend.answers = answers;
  const service = new AuthService();
  states = [];
  listening = service.queries.authInfo$.subscribe((state) => states.push(state));
  return service.actions;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', answerRequest);
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  localStorage.clear();
  backend.requests.length = 0;
});
afterEach(() => {
  listening.unsubscribe();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

// An answer after 1000 ms comes soon enough for no state from the device to be shown before it.
// One that takes 5000 ms is preceded by such a state, marked `fromCache` and offline.
test('where the device knows of no session, the backend is heard first, unless it is slow', async () => {
  const waiting = { loading: true, offline: true, authInfo: null };
  start({ [TOKEN]: [{ status: 200, response: session(emma), after: 1000 }] });
  await pass(1500);
  expect(states).toEqual([waiting, { loading: false, offline: false, authInfo: emma }]);
  listening.unsubscribe();
  // The second start must find no session on the device, whatever the first one kept.
  localStorage.clear();

  start({ [TOKEN]: [{ ...nobody, after: 5000 }] });
  await pass(6000);
  expect(states).toEqual([
    waiting,
    { loading: false, offline: true, authInfo: null, fromCache: true },
    { loading: false, offline: false, authInfo: null },
  ]);
});

test('an unreachable backend leaves the kept session in use, in both builds', async () => {
  for (const isApp of [false, true]) {
    vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(isApp);
    // Both stores hold the session, and the check below looks at the one that belongs to the
    // build: the phone's storage in the app, `localStorage` in the browser.
    const kept = new Map([['authInfo', JSON.stringify(emma)]]);
    localStorage.setItem('authInfo', JSON.stringify(emma));
    window.phone = {
      ...({} as Phone),
      platformId: 'android',
      storage: {
        getItem: (key, success, failure) => (kept.has(key) ? success(kept.get(key)!) : failure(new Error('missing'))),
        setItem: (key, value, success) => success(kept.set(key, value)),
        remove: (key, success) => {
          kept.delete(key);
          success();
        },
        clear: () => {},
        keys: () => {},
      },
    };
    start({ [TOKEN]: [{ status: 500 }] });
    await pass(10);
    expect(now()).toMatchObject({ authInfo: emma, offline: true });
    expect(isApp ? kept.get('authInfo') : localStorage.getItem('authInfo')).toContain('t-emma');
    expect(window.tdAuthToken).toBe('t-emma');
    listening.unsubscribe();
  }
});

// The first answer goes to the start, the next to the confirmation of the login. In the late case
// it is due 6000 ms after the login: at 3010 ms the login already holds unconfirmed, and 3000 ms
// later, at 6010, it is confirmed.
test.each([
  ['fails', 10, [{ status: 500 }, { status: 200, response: session(emma) }]],
  ['is late', 3010, [{ status: 200, response: session(emma), after: 6000 }]],
])('a login holds while its confirmation %s, and is confirmed later', async (_, patience, confirmations) => {
  const actions = start({ [TOKEN]: [nobody, ...confirmations], [LOGIN]: [login] });
  await pass(10);
  actions.loginViaEmail('emma@example.com', 'secret');
  await pass(patience);
  expect(now()).toEqual({ loading: false, offline: true, authInfo: emma });
  expect(window.tdAuthToken).toBe('t-emma');
  await pass(3000);
  expect(now()).toEqual({ loading: false, offline: false, authInfo: emma });
});

test('an answer from before a logout no longer counts', async () => {
  // Asked for at the start, this answer arrives at 1000 ms, well after the logout at 100 ms, and
  // would bring Emma back if it still counted.
  const slow: Answer = { status: 200, response: session(emma), after: 1000 };
  const actions = start({ [TOKEN]: [slow], [LOGOUT]: [nobody] });
  await pass(100);
  actions.logout();
  await pass(5000);
  expect(now()).toEqual({ loading: false, offline: false, authInfo: null });
  expect(localStorage.getItem('authInfo')).toBeNull();
});

test.each([
  ['who logs out in one window does so in the others', 't-emma', null],
  ['a log-out from before the session in use, of which a window that slept hears late, ends nothing', 't-before', emma],
])('%s', async (_, ended, authInfo) => {
  start({ [TOKEN]: [{ status: 200, response: session(emma) }] });
  await pass(10);
  expect(now().authInfo).toEqual(emma);
  // Browsers send `storage` events to the other windows only, so the test plays the other window
  // by hand. The value is the token of the session that ended, and only a match with the one in
  // use ends it.
  window.dispatchEvent(new StorageEvent('storage', { key: 'logged-out', newValue: ended }));
  await pass(10);
  expect(now()).toEqual({ loading: false, offline: false, authInfo });
});

test('who goes on as somebody else in one window does so in the others', async () => {
  const noor = { ...emma, accountId: 'noor', token: 't-noor' };
  start({
    [TOKEN]: [
      { status: 200, response: session(emma) },
      { status: 200, response: session(noor) },
    ],
  });
  await pass(10);
  // The new session is stored before the event goes out, as in a browser, where the event tells of
  // a change already made.
  localStorage.setItem('authInfo', JSON.stringify(noor));
  window.dispatchEvent(new StorageEvent('storage', { key: 'authInfo', newValue: JSON.stringify(noor) }));
  await pass(10);
  expect(now()).toEqual({ loading: false, offline: false, authInfo: noor });
});

test('a visitor’s page that the browser kept hears of the login when it is shown again', async () => {
  start({ [TOKEN]: [nobody, { status: 200, response: session(emma) }] });
  await pass(10);
  localStorage.setItem('authInfo', JSON.stringify(emma));
  // A plain `Event` has no `persisted`, so it is added here. True means that the page came out of
  // the browser's back-forward cache and was not loaded anew.
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  await pass(10);
  expect(now()).toEqual({ loading: false, offline: false, authInfo: emma });
});

test('an organizer whose session ends while they act as a host goes on as that host, unless they had logged out', async () => {
  const asNoor = { ...emma, accountId: 'noor' };
  const answers = { [LOGIN]: [login], [LOGOUT]: [nobody], [SWITCH]: [nobody] };
  // The first answer has Emma acting as Noor, and the refresh then finds the session gone. The
  // next login has to switch to Noor before it asks for the session; after a logout there is no
  // host to return to.
  const actions = start({ ...answers, [TOKEN]: [{ status: 200, response: session(asNoor) }, nobody] });
  await pass(10);
  actions.refreshSession();
  await pass(10);
  expect(now().authInfo).toBeNull();
  const logInAgain = async () => {
    // Emptied in place, so that only this login's requests are compared. The returned array is the
    // shared one and must be checked before the next call.
    backend.requests.length = 0;
    actions.loginViaEmail('emma@example.com', 'secret');
    await pass(10);
    return backend.requests;
  };
  expect(await logInAgain()).toEqual([LOGIN, SWITCH, TOKEN]);
  actions.logout();
  await pass(10);
  expect(await logInAgain()).toEqual([LOGIN, TOKEN]);
});

test('a logout that found no network is sent before the session is asked for', async () => {
  // The first failure meets the logout itself, the second the first focus, and the third try
  // succeeds. The token endpoint would still answer with Emma, so it must not be asked before the
  // backend has taken the logout.
  const actions = start({ [TOKEN]: [{ status: 200, response: session(emma) }], [LOGOUT]: [offline, offline, nobody] });
  await pass(10);
  actions.logout();
  await pass(10);
  expect(now().authInfo).toBeNull();

  const focus = async () => {
    backend.requests.length = 0;
    window.dispatchEvent(new Event('focus'));
    await pass(1000);
    return backend.requests;
  };
  expect(await focus()).toEqual([LOGOUT]);
  expect(now().authInfo).toBeNull();
  expect(await focus()).toEqual([LOGOUT, TOKEN]);
});

test('a refused login leaves who was logged in logged in', async () => {
  const actions = start({
    [TOKEN]: [{ status: 200, response: session(emma) }],
    [LOGIN]: [{ status: 401, response: { error: 'IncorrectPassword' } }],
  });
  await pass(10);
  const events: unknown[] = [];
  actions.loginViaEmail('emma@example.com', 'wrong').subscribe((event) => events.push(event));
  await pass(10);
  expect(events).toMatchObject([{ error: 'IncorrectPassword' }]);
  // While the login is under way nobody counts as logged in; only the last state has Emma again.
  expect(states).toContainEqual({ loading: false, offline: false, authInfo: null });
  expect(now()).toMatchObject({ authInfo: emma, offline: false });
});

test('no password and no token reaches the console', async () => {
  const printed = ['debug', 'log', 'error', 'warn', 'info'] as const;
  // The spies stand before the start, so that what is printed from the first request on counts
  // too.
  const spies = printed.map((name) => vi.spyOn(console, name).mockReturnValue());
  const actions = start({
    [TOKEN]: [{ status: 200, response: session(emma) }],
    [LOGIN]: [login, { status: 500 }],
    [LOGOUT]: [nobody],
  });
  await pass(10);
  // The first login succeeds and the second meets a 500, so both ways are searched.
  for (let round = 0; round < 2; round++) {
    actions.loginViaEmail('emma@example.com', 'open-sesame');
    await pass(10);
  }
  const text = JSON.stringify(spies.flatMap((spy) => spy.mock.calls));
  // Proves that something was printed at all; otherwise the next check would hold for an empty
  // console.
  expect(text).toContain('LoginViaEmailCommand');
  expect(text).not.toMatch(/open-sesame|t-emma/);
});

test('what was saved of an account holds while it can’t be read again', async () => {
  backend.answers = { 'GET /api/v1/account': [{ status: 200, response: { id: 'emma', phone: 'old' } }, { status: 500 }] };
  const { actions, queries } = new AccountAggregate(emma);
  const phones: unknown[] = [];
  listening = queries.account$.subscribe(({ account }) => phones.push(account?.phone));
  await pass(10);
  // The read after this fails with a 500, so `new` can only come from the values handed over here.
  actions.refreshAccount({ phone: 'new' });
  await pass(10);
  expect(phones).toEqual([undefined, 'old', 'new']);
});

test('an account whose read hangs shows as soon as another read has brought it', async () => {
  const answer = { status: 200, response: { id: 'emma' } };
  // The account's own read takes a minute and the test waits 10 ms, so what shows must come from
  // `/account/me`. That fits because Emma acts as herself: both ids are the same.
  backend.answers = { 'GET /api/v1/account': [{ ...answer, after: 60_000 }], 'GET /api/v1/account/me': [answer] };
  const { queries } = new AccountAggregate(emma);
  const accounts: unknown[] = [];
  listening = queries.account$.subscribe(({ account }) => accounts.push(account?.id));
  listening.add(queries.realAccount$.subscribe());
  await pass(10);
  expect(accounts).toEqual([undefined, 'emma']);
});
