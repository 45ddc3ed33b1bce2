/*
 * Takes in tracking events and shows the latest ones, oldest first, kept in memory for each world.
 */
import { Hono } from 'hono';
import type { VostrelMessage } from 'core/records/events';
import { worldState } from '../world';

const KEPT = 200;
const messages = worldState((): VostrelMessage[] => []);

const isMessage = (body: unknown): body is VostrelMessage => {
  // The empty object lets a null body fail the check instead of throwing.
  const { event, session, persisted, time } = (body ?? {}) as Partial<VostrelMessage>;
  return [event, session, persisted].every((part) => typeof part === 'object') && typeof time === 'number';
};

/** The product's event tracker. Opened in a browser, it shows what it was told last. */
export const eventRoutes = new Hono()
  .post('/sandbox/events', async (c) => {
    const message: unknown = await c.req.json().catch(() => null);
    if (!isMessage(message)) return c.json({ error: 'An event needs an event, session, persisted and time' }, 400);
    const kept = messages(c);
    kept.push(message);
    // Drops the oldest: with 201 messages one goes, and below 200 the negative count removes
    // nothing.
    kept.splice(0, kept.length - KEPT);
    return c.body(null, 204);
  })
  .get('/sandbox/events', (c) => c.json(messages(c)));
