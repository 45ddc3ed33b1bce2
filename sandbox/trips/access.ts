import type { Context } from 'hono';
import type { Account } from 'core/records/account';
import { forbidden, notFound, notLoggedIn } from '../answers';
import { accountOf } from '../sessions';
import { findTrip, type StoredTrip } from './stored-trip';

/** What somebody is to a trip. A fellow travels with the guest. */
export type Role = 'host' | 'guest' | 'fellow' | 'admin';

function roleIn({ hostId, guestId, others }: StoredTrip, { id, email, is_admin }: Account): Role | undefined {
  if (id === hostId) return 'host';
  if (id === guestId) return 'guest';
  if (others.some((other) => other.account_id === id || other.email === email)) return 'fellow';
  return is_admin ? 'admin' : undefined;
}

/** Hands the trip that the path names to `answer`, unless the account in use has no such part in it. */
export function withTrip(
  c: Context,
  roles: readonly Role[],
  answer: (trip: StoredTrip, account: Account, role: Role) => Response | Promise<Response>,
) {
  const account = accountOf(c);
  if (!account) return notLoggedIn(c);
  const trip = findTrip(c, c.req.param('id') ?? '');
  if (!trip) return notFound(c, 'This booking doesn’t exist');
  const role = roleIn(trip, account);
  return role && roles.includes(role) ? answer(trip, account, role) : forbidden(c);
}

export const ANYBODY: readonly Role[] = ['host', 'guest', 'fellow', 'admin'];
