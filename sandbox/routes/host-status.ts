import { Hono } from 'hono';
import { HostStatusType } from 'core/constants/host-status';
import { onlyHost } from '../accounts/only-host';
import { badRequest } from '../answers';
import { HOST_IDS } from '../data/accounts';
import { piece } from '../world';

/** Who isn't on this list can be booked. */
const statuses = piece(() => new Map<string, { type: HostStatusType; reason?: string }>([
  [HOST_IDS.rafael, { type: HostStatusType.OUT_OF_OFFICE, reason: 'extended-leave' }],
]));

/** Hosts can't leave for good by themselves. */
const CHOICES: readonly unknown[] = [HostStatusType.ACTIVE, HostStatusType.OUT_OF_OFFICE];

/** Whether hosts can be booked. */
export const hostStatusRoutes = new Hono()
  .use('/api/v1/portfolio/host/:hostId/status', onlyHost)
  .get('/api/v1/portfolio/host/:hostId/status', (c) => {
    const { type } = statuses(c).get(c.req.param('hostId')) ?? { type: HostStatusType.ACTIVE };
    return c.json({ status: { type } });
  })
  .put('/api/v1/portfolio/host/:hostId/status', async (c) => {
    const id = c.req.param('hostId');
    const { status, reason } = await c.req.json<{ status?: { type?: HostStatusType }; reason?: string }>();
    const type = status?.type;
    if (!type || !CHOICES.includes(type)) return badRequest(c, 'This is no status to choose');
    statuses(c).set(id, { type, reason });
    return c.json({ id, status: { type }, content: { outOfOfficeReason: reason } });
  });
