import type { Context } from 'hono';
import type { InboxMessage } from 'core/records/message';
import type { StoredTrip } from '../trips/stored-trip';
import { previewOf } from '../trips/records';
import { deliver } from './messages';

/** The name of a tour, as it stands in a sentence: the same two people may have several. */
export const nameOf = (c: Context, trip: StoredTrip) => `“${previewOf(c, trip).title}”`;

/** Tells one party of a trip in their conversation what the other one did. Both read the same words. */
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
