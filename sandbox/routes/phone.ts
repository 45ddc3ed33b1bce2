import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';

/** The script that the phone's shell would serve. */
export const phoneRoutes = new Hono().get('/phone.js', async (c) => {
  const script = await readFile('sandbox/phone/bridge.js', 'utf8');
  return c.body(script, 200, { 'Content-Type': 'text/javascript' });
});
