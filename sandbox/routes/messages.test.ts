// @vitest-environment node
import { expect, test } from 'vitest';
import { HOST_IDS } from '../data/accounts';
import { app } from '../server';

test('nobody listens to another account’s channel', async () => {
  const post = (path: string, body: object, token = '') =>
    app.request(path, { method: 'POST', body: JSON.stringify(body), headers: { TavendiAuthenticator: token } });
  const login = await post('/api/v1/authentication/userpass', { username: 'guest@example.com', password: 'local-only' });
  const { authenticator, account } = (await login.json()) as { authenticator: { id: string }; account: { id: string } };
  const listen = async (accountId: string, token?: string) => {
    const question = { channel_name: `private-${accountId}`, socket_id: '1.1' };
    return (await post('/api/v2/pusher/authenticate', question, token)).status;
  };
  expect(await listen(account.id, authenticator.id)).toBe(200);
  expect(await listen(HOST_IDS.giulia, authenticator.id)).toBe(403);
  expect(await listen(account.id)).toBe(401);
});
