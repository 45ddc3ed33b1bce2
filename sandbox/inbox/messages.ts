import type { Context } from 'hono';
import type { InboxMessage } from 'core/records/message';
import { worldState } from '../world';
import { publish } from './channels';
import { createMessages } from './seed';

const messages = worldState(createMessages);

/** Between two accounts, newest first. */
export const conversation = (c: Context, one: string, other: string) =>
  messages(c)
    .filter(({ from, to }) => (from === one && to === other) || (from === other && to === one))
    .reverse() // of two at the same moment, the later one comes first
    .sort((a, b) => b.created_at - a.created_at);

export const findMessage = (c: Context, id: string) => messages(c).find((message) => message.id === id);

/** The ids of everybody with whom an account has a conversation; the liveliest first. */
export function contactsOf(c: Context, accountId: string) {
  const lastAt = new Map<string, number>();
  for (const { from, to, created_at } of messages(c)) {
    const other = from === accountId ? to : to === accountId ? from : undefined;
    if (other) lastAt.set(other, Math.max(created_at, lastAt.get(other) ?? 0));
  }
  return [...lastAt].sort(([, a], [, b]) => b - a).map(([id]) => id);
}

/** Somebody still has to answer it. */
export const isOpenRequest = ({ requestStatus }: InboxMessage) => requestStatus === 'UNREAD' || requestStatus === 'READ';

/** Nobody has to find another date any more: the booking has been moved, or called off. */
export function closeDateRequests(c: Context, tripId: string, requestStatus: 'ACCEPTED' | 'CANCELLED') {
  for (const message of messages(c))
    if (message.change && message.trip_id === tripId && isOpenRequest(message)) {
      message.requestStatus = requestStatus;
      tell(c, 'UpdatedMessage', message);
    }
}

/** Tells both people, in every window of theirs. */
export function tell(c: Context, event: 'NewMessage' | 'UpdatedMessage', message: InboxMessage) {
  for (const id of [message.to, message.from]) publish(c, `private-${id}`, event, asSeenBy(id, message));
}

/** Somebody has read what another one wrote. */
export function markAsRead(c: Context, readerId: string, writerId: string) {
  const unread = conversation(c, readerId, writerId).filter(({ to, status }) => to === readerId && status === 'UNREAD');
  for (const message of unread) message.status = 'READ';
  if (unread[0]) publish(c, `private-${readerId}`, 'UpdatedMessage', unread[0]);
}

/** The one place where messages arrive. */
export function deliver(c: Context, message: Omit<InboxMessage, 'id' | 'created_at' | 'status'>): InboxMessage {
  const stored: InboxMessage = { ...message, id: crypto.randomUUID(), created_at: Date.now(), status: 'UNREAD' };
  messages(c).push(stored);
  tell(c, 'NewMessage', stored);
  return stored;
}

/** To whom a message is new, it is unread; its sender has read it. */
export const asSeenBy = (accountId: string, message: InboxMessage): InboxMessage =>
  message.from === accountId ? { ...message, status: 'READ' } : message;
