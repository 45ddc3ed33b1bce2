/*
 * Tells and sets whether a host can be booked. What the host has chosen is kept in `hostStatuses`
 * and wins over the status that follows from the market. `onlyHost` is registered first, so that
 * it runs before both handlers.
 */
import { Hono } from 'hono';
import { hostStatuses, type Status } from '../accounts/host-status';
import { onlyHost } from '../accounts/only-host';
import { badRequest } from '../answers';
import { market } from '../market/market';

/** Hosts can't leave for good by themselves. */
const CHOICES: readonly unknown[] = ['Active', 'OutOfOffice'];

/** The staff has let guests book something with the host. */
const isApproved = (hostId: string) => market().offers.some(({ experience }) => experience.hosts.some(({ id }) => id === hostId));

/** Whether hosts can be booked. */
export const hostStatusRoutes = new Hono()
  .use('/api/v1/portfolio/host/:hostId/status', onlyHost)
  .get('/api/v1/portfolio/host/:hostId/status', (c) => {
    const id = c.req.param('hostId');
    // Applies until the host has chosen something: one offer on the market is enough to be active.
    const usual: Status = isApproved(id) ? 'Active' : 'Inactive';
    return c.json({ status: { type: hostStatuses(c).get(id)?.type ?? usual } });
  })
  .put('/api/v1/portfolio/host/:hostId/status', async (c) => {
    const id = c.req.param('hostId');
    const { status, reason } = await c.req.json<{ status?: { type?: Status }; reason?: string }>();
    const type = status?.type;
    // The type given to `json` checks nothing at run time, so the list decides. 'Inactive' is
    // refused here although reading may give it.
    if (!type || !CHOICES.includes(type)) return badRequest(c, 'This is no status to choose');
    hostStatuses(c).set(id, { type, reason });
    return c.json({ id, status: { type }, content: { outOfOfficeReason: reason } });
  });
