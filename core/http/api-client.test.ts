/*
 * Tests the requests of apiClient and the addresses made for them, with fetch replaced by a mock
 * and the clock by fake timers. Each request test scripts what fetch does, then gives the request
 * to `settled`, which runs the waiting timers and returns the outcome as a value. The session is
 * read from the window and the storage, so both are cleared after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { address, withQueryValues } from './address';
import { apiClient } from './api-client';

const fetched = vi.fn<(url: string, request: RequestInit) => Promise<Response>>();
/**
 * Without a network, fetch rejects with a TypeError and there is no status.
 */
const lost = () => Promise.reject(new TypeError('Failed to fetch'));
/**
 * Makes a new Response per call, since a body can be read only once.
 */
const answer = (body: string, status = 200) => Promise.resolve(new Response(body, { status }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', fetched.mockReset());
  window.tdAuthToken = 't-emma';
});
afterEach(() => {
  vi.useRealTimers();
  delete window.tdAuthToken;
  delete window.tdAccountId;
  localStorage.clear();
});

async function settled(request: Promise<unknown>) {
  // Both handlers are attached before the clock moves, so a rejection during the timers is already
  // handled. Awaiting the request first would hang on a pause that nobody ends.
  const result = request.then(
    (value) => ({ value }),
    (failure: unknown) => ({ failure }),
  );
  await vi.runAllTimersAsync();
  return result;
}

test('repeats a request that found no network, unless its work must not be done twice', async () => {
  fetched.mockImplementationOnce(lost).mockImplementation(() => answer('{"id":1}'));
  expect(await settled(apiClient('/api/trips').post({ a: 1 }))).toEqual({ value: { id: 1 } });
  expect(fetched).toHaveBeenCalledTimes(2);

  fetched.mockReset().mockImplementation(lost);
  expect(await settled(apiClient('/api/payment', { repeat: false }).post({}))).toHaveProperty('failure');
  expect(fetched).toHaveBeenCalledTimes(1);

  fetched.mockReset().mockImplementation(lost);
  await settled(apiClient('/api/trips').get());
  // The first attempt and three repeats.
  expect(fetched).toHaveBeenCalledTimes(4);
});

test('who waits for a read that nobody answers hears of it', async () => {
  // This fetch never answers and rejects only on abort, so the read can end only if the client
  // gives up by itself.
  fetched.mockImplementation(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => signal!.addEventListener('abort', () => reject(signal!.reason as Error))),
  );
  expect(await settled(apiClient('/api/trips').get())).toHaveProperty('failure');
});

test('nothing is sent or repeated in the name of another account, whichever window went on to it', async () => {
  window.tdAccountId = 'emma';
  fetched.mockImplementation(() => {
    // Another window logs in as noor during the first attempt, while this one still holds emma.
    // The first press therefore isn't repeated and the second isn't sent at all, which leaves one
    // call for both.
    localStorage.setItem('authInfo', '{"accountId":"noor"}');
    return lost();
  });
  for (const _press of [1, 2]) expect(await settled(apiClient('/api/trips').post({}))).toHaveProperty('failure');
  expect(fetched).toHaveBeenCalledTimes(1);
});

test('a refusal is not repeated and carries the status and what the backend said', async () => {
  fetched.mockImplementation(() => answer('{"error":"EmailUnknown"}', 401));
  expect(await settled(apiClient('/api/login').post({}))).toMatchObject({
    failure: { status: 401, parsedResponse: { error: 'EmailUnknown' } },
  });
  // A 401 is an answer, unlike a lost connection, so one call is all.
  expect(fetched).toHaveBeenCalledTimes(1);
});

test('an empty answer is an empty record, and a text stays a text', async () => {
  fetched.mockImplementationOnce(() => answer('')).mockImplementationOnce(() => answer('saved'));
  expect(await settled(apiClient('/api/a').put())).toEqual({ value: {} });
  expect(await settled(apiClient('/api/b').put())).toEqual({ value: { responseText: 'saved' } });
});

test('only our own backend gets the session', async () => {
  fetched.mockImplementation(() => answer('{}'));
  await settled(apiClient(address`/api/v1/account`).get());
  await settled(apiClient('https://elsewhere.example/rates').get());
  const [own, other] = fetched.mock.calls.map(([, { credentials, headers }]) => ({ credentials, headers }));
  expect(own).toEqual({ credentials: 'include', headers: { TavendiAuthenticator: 't-emma' } });
  expect(other).toEqual({ credentials: 'omit', headers: {} });
});

test('nothing that is put into an address can leave its place', () => {
  const path = (url: string) => new URL(url).pathname;
  // Slash, question mark and hash are encoded, so the value stays one segment and its dots do no
  // harm.
  expect(path(address`/api/trips/${'../admin?x=1#y'}/pay`)).toBe('/api/trips/..%2Fadmin%3Fx%3D1%23y/pay');
  // A segment of dots alone would be resolved by URL to /api/pay, so it becomes "-".
  expect(path(address`/api/trips/${'..'}/pay`)).toBe('/api/trips/-/pay');
  // The address already has a "?", so the query is joined with "&".
  expect(withQueryValues('/a?b=1', { city: 'São Paulo', tags: ['x', 'y&z'], none: undefined })).toBe(
    '/a?b=1&city=S%C3%A3o+Paulo&tags=x&tags=y%26z',
  );
});
