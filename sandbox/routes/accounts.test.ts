// @vitest-environment node
import { expect, it } from 'vitest';
import type { Account } from 'core/records/account';
import type { HostPerformanceStat } from 'core/records/host';
import type { LoginReply } from 'core/records/session';
import { HOST_IDS, PASSWORD } from '../data/accounts';
import { app } from '../server';

/**
 * Calls the app in this process, without a port. An answer that isn't JSON, such as a redirect,
 * becomes an empty object, so tests that care must look at the status.
 */
const send = async <Answer = object>(method: string, path: string, body?: object, token = '') => {
  const headers = { TavendiAuthenticator: token };
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, json: (await answer.json().catch(() => ({}))) as Answer };
};
/**
 * Gives the session's token, or undefined when the login is refused, as a refusal has no
 * authenticator.
 */
const logIn = async (username: string, password = PASSWORD) =>
  (await send<LoginReply>('POST', '/api/v1/authentication/userpass', { username, password })).json.authenticator?.id;
const account = async (token: string) => (await send<Account>('GET', '/api/v1/account', undefined, token)).json;

it('keeps all of a profile, or says what it can’t keep', async () => {
  const token = await logIn('new-guest@example.com');
  const before = await account(token);
  expect(before).toMatchObject({ fullName: 'Jonas Weber', profileIsComplete: false });
  const changes = {
    lastName_full: 'Weber-Klein',
    phone: '+4915155550199',
    photo: '/cloudinary/image/upload/faces/jonas.jpg',
    gender: 'other',
    day_of_birth: '1988-11-24',
    languages: [{ language_code: 'nl', level: 3 }],
    address: { country: 'Netherlands' },
  };
  const path = `/api/v1/profile/${before.id}`;
  expect((await send('PUT', path, changes, token)).status).toBe(200);
  // The country code wasn't sent: it has to follow from the address, 'Netherlands' giving 'NL'.
  // The same change also completes the profile, which was incomplete above.
  expect(await account(token)).toMatchObject({ ...changes, countryCode: 'NL', profileIsComplete: true });

  // A refused change must leave nothing behind: the first name sent along with it is not kept
  // either.
  expect((await send('PUT', path, { firstName: 'Jo', dateOfBirth: '1990-01-01' }, token)).status).toBe(400);
  expect(await account(token)).toMatchObject({ firstName: 'Jonas' });
});

it('tells a host of their tours, bookings and figures', async () => {
  const token = await logIn('host@example.com');
  const host = await account(token);
  const figures = await send<HostPerformanceStat[]>('GET', '/api/v1/account/host-performance', undefined, token);
  expect(figures.json.map(({ id }) => id)).toContain('response_time');
  // Catches NaN too, which JSON turns into null, and a score that is missing.
  expect(figures.json.filter(({ score }) => !Number.isFinite(score))).toEqual([]);
  const beginner = await logIn('new-host@example.com');
  const first = await send<HostPerformanceStat[]>('GET', '/api/v1/account/host-performance', undefined, beginner);
  // A host without reviews has no score at all, rather than a 0, beside the bound to reach.
  expect(first.json.find(({ id }) => id === 'review_score')).toEqual({ id: 'review_score', lowerBound: 4.5 });
  expect(host.long_bio).toBeTruthy();
  expect(host.experiences?.[0]).toMatchObject({ details: { address: { components: { locality: 'Rome' } } } });
  // Seconds, but neither milliseconds nor a time zone: the output of `toISOString` would fail
  // here.
  expect(host.extraInfo?.first_trip_date_as_host).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/);
});

it('lets the staff alone look through the eyes of others', async () => {
  const path = `/impersonate/${HOST_IDS.noor}`;
  expect((await send('GET', path, undefined, await logIn('guest@example.com'))).status).toBe(403);
  const staff = await logIn('admin@example.com');
  // The answer is a redirect and isn't looked at. What counts is that the same token now leads to
  // Noor's account.
  await send('GET', path, undefined, staff);
  expect(await account(staff)).toMatchObject({ firstName: 'Noor' });
});
