import type { Context } from 'hono';
import type { Account } from 'core/records/account';
import { notFound, notLoggedIn } from '../routes/answers';
import { accountOf } from '../sessions';
import { findTrip, type StoredTrip } from './stored-trip';

/** What somebody is to a trip. A fellow travels with the guest. */
export type Role = 'host' | 'guest' | 'fellow' | 'admin';

export const forbidden = (c: Context, message = 'This isn’t yours') => c.json({ error: 'Forbidden', message }, 403);
/** For refusals that the program shows as they are. */
export const refusal = (c: Context, text: string, status: 400 | 402 | 409 = 409) => c.text(text, status);

/** The fields of a JSON body, of which nothing is certain yet. */
export async function bodyOf<Body extends object>(c: Context): Promise<{ [Name in keyof Body]?: unknown }> {
  const body: unknown = await c.req.json().catch(() => null);
  return typeof body === 'object' && body !== null ? body : {};
}

export const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
/** Whole numbers from `least` on. */
export const isCount = (value: unknown, least = 0): value is number => Number.isInteger(value) && (value as number) >= least;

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
