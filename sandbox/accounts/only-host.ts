import { createMiddleware } from 'hono/factory';
import { forbidden, notLoggedIn } from '../answers';
import { accountOf, realPersonOf } from '../sessions';

/** What belongs to the host `:hostId` is for that host, for whoever acts as the host, and for the staff. */
export const onlyHost = createMiddleware(async (c, next) => {
  const account = accountOf(c);
  if (!account) return notLoggedIn(c);
  if (account.id !== c.req.param('hostId') && !realPersonOf(c)?.account.is_admin) return forbidden(c);
  return next();
});
