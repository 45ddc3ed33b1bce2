import type { Context } from 'hono';
import type { InboxMessage } from 'core/records/message';
import type { StoredTrip } from '../trips/stored-trip';
import { deliver } from './messages';

/** Tells one party of a trip in their conversation what the other one did. */
export function announce(
  c: Context,
  { id, status, guestId, hostId }: StoredTrip,
  by: 'guest' | 'host',
  title: string,
  kind: Pick<InboxMessage, 'type' | 'review_id'> = { type: 'TripChangeNotification' },
) {
  const [from, to] = by === 'guest' ? [guestId, hostId] : [hostId, guestId];
  deliver(c, { from, to, body: '', ...kind, title, trip_id: id, trip_status: status, guest_id: guestId });
}
