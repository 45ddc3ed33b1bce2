/*
 * Plays a realtime database over server-sent events. A reader gets the matching entries of a list
 * at once and then stays connected as a listener; a write stores its entry and passes it on to
 * listeners whose filter accepts it. Lists and listeners are kept per world.
 */
import { Hono } from 'hono';
import { streamSSE, type SSEStreamingApi } from 'hono/streaming';
import { CARDS } from '../data/cards';
import { badRequest } from '../answers';
import { worldState } from '../world';

type Entry = Record<string, unknown>;

interface Listener {
  stream: SSEStreamingApi;
  isWanted: (entry: Entry) => boolean;
}

const database = worldState(() => ({
  // Keys that come before those of all later cards.
  lists: new Map<string, Map<string, Entry>>([['christmas_messages', new Map(CARDS.map((card, i) => [`-0${i}`, card]))]]),
  listeners: new Set<Listener>(),
}));

const put = (path: string, data: unknown) => ({ event: 'put', data: JSON.stringify({ path, data }) });

/** The realtime database: lists that tell whoever listens of each new entry. */
export const databaseRoutes = new Hono()
  .get('/sandbox/database/:node{.+\\.json}', (c) => {
    const list = database(c).lists.get(c.req.param('node').replace('.json', '')) ?? new Map<string, Entry>();
    // Both parameters arrive as JSON, so a field name comes in quotes. Without `orderBy` every
    // entry is wanted.
    const field = JSON.parse(c.req.query('orderBy') ?? 'null') as string | null;
    const value: unknown = JSON.parse(c.req.query('equalTo') ?? 'null');
    const isWanted = (entry: Entry) => !field || entry[field] === value;
    const { listeners } = database(c);
    return streamSSE(c, async (stream) => {
      const listener = { stream, isWanted };
      // Joins before the first write is awaited, so an entry stored meanwhile isn't missed.
      listeners.add(listener);
      stream.onAbort(() => void listeners.delete(listener));
      const found = [...list].filter(([, entry]) => isWanted(entry));
      await stream.writeSSE(put('/', found.length > 0 ? Object.fromEntries(found) : null));
      // The stream closes when this callback returns, so the loop holds it open.
      while (!stream.aborted) {
        await stream.sleep(20_000);
        await stream.writeSSE({ event: 'keep-alive', data: 'null' });
      }
    });
  })
  .put('/sandbox/database/:node/:file{.+\\.json}', async (c) => {
    // A body that isn't JSON becomes null and is refused like an empty one.
    const entry = (await c.req.json().catch(() => null)) as Entry | null;
    if (!entry) return badRequest(c, 'Only entries can be stored');
    const node = c.req.param('node');
    const key = c.req.param('file').replace('.json', '');
    const { lists, listeners } = database(c);
    lists.set(node, (lists.get(node) ?? new Map<string, Entry>()).set(key, entry));
    // Not awaited, so a slow listener doesn't hold up the writer.
    for (const { stream, isWanted } of listeners) if (isWanted(entry)) void stream.writeSSE(put(`/${key}`, entry));
    return c.json(entry);
  });
