import type { IncomingMessage } from 'node:http';
import { Hono, type MiddlewareHandler } from 'hono';
import { worldState } from './world';

export interface Fault {
  method?: string;
  /** An address without its query; a "*" stands for any text. */
  path: string;
  status?: number;
  /** Milliseconds. */
  delay?: number;
  /** Breaks the connection off without an answer. */
  drop?: boolean;
  /** Does what was asked for, and breaks off before the answer arrives. */
  lose?: boolean;
  /** How many requests it meets; without it, all of them until the faults are cleared. */
  times?: number;
}

const faults = worldState((): Fault[] => []);
const pattern = (path: string) =>
  new RegExp(
    `^${path
      .split('*')
      .map((text) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
      .join('.*')}$`,
  );
const isFault = (body: unknown): body is Fault => typeof (body as Fault | null)?.path === 'string';

/** Makes requests fail, wait or break off on demand, so that every failed state can be seen by hand and in a walk. */
export const faultRoutes = new Hono()
  .post('/sandbox/faults', async (c) => {
    const fault: unknown = await c.req.json().catch(() => null);
    if (!isFault(fault)) return c.json({ error: 'A fault needs a path' }, 400);
    faults(c).push({ ...fault });
    return c.body(null, 204);
  })
  .delete('/sandbox/faults', (c) => {
    faults(c).length = 0;
    return c.body(null, 204);
  });

export const meetFaults: MiddlewareHandler = async (c, next) => {
  const fault = faults(c).find(
    ({ method, path, times }) =>
      times !== 0 && (!method || method.toUpperCase() === c.req.method) && pattern(path).test(c.req.path),
  );
  if (!fault) return next();
  if (fault.times) fault.times -= 1;
  if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
  if (fault.lose) await next();
  if (fault.drop || fault.lose) {
    (c.env as { incoming: IncomingMessage }).incoming.socket.destroy();
    return c.body(null, 503);
  }
  return fault.status
    ? c.json({ error: 'Asked to fail', message: 'Something went wrong on our side' }, fault.status as 500)
    : next();
};
