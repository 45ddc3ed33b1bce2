// @vitest-environment node
import { expect, test } from 'vitest';
import { HOST_IDS } from '../data/accounts';
import { app } from '../server';

const OTHER_GUEST = 'a0000000-0000-4000-8000-000000000002';

/**
 * Without a body, the && passes undefined on, so a GET request is built with none.
 */
const ask = (method: 'GET' | 'POST', path: string, token = '', body?: object) =>
  app.request(path, { method, body: body && JSON.stringify(body), headers: { TavendiAuthenticator: token } });

test('nobody listens to another account’s channel, or gets to know a guest without having met', async () => {
  const login = await ask('POST', '/api/v1/authentication/userpass', '', {
    username: 'guest@example.com',
    password: 'local-only',
  });
  const { authenticator, account } = (await login.json()) as { authenticator: { id: string }; account: { id: string } };
  // The channel's name is built from the account asked for, while the token says who is asking.
  // The three calls below cover a match, a mismatch and no login.
  const listen = async (accountId: string, token?: string) => {
    const question = { channel_name: `private-${accountId}`, socket_id: '1.1' };
    return (await ask('POST', '/api/v2/pusher/authenticate', token, question)).status;
  };
  expect(await listen(account.id, authenticator.id)).toBe(200);
  expect(await listen(HOST_IDS.giulia, authenticator.id)).toBe(403);
  expect(await listen(account.id)).toBe(401);

  // The array's entries run in order, so reading is tried before writing. The other way round, a
  // delivered message would itself count as having met.
  const meet = async (id: string) => [
    (await ask('GET', `/api/v3/messages/${id}`, authenticator.id)).status,
    (await ask('POST', '/api/v1/messages', authenticator.id, { to: id, body: 'Hello!' })).status,
  ];
  // A host can be reached without any earlier contact, unlike the other guest below.
  expect(await meet(HOST_IDS.mateo)).toEqual([200, 200]);
  expect(await meet(OTHER_GUEST)).toEqual([404, 400]);
});
