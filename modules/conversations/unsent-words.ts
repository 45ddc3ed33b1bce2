import { accountCache } from 'core/browser/storage-cache';
import type { ClassifiedMessage } from './conversation';

const WEEK = 7 * 24 * 60;
const DRAFT = 'draft-';
const UNSENT = 'unsent-';

/** What somebody has begun to write to a contact; it outlives a reload and an expired session. */
export const drafts = {
  read: (contactId: string) => accountCache.get<string>(DRAFT + contactId) ?? '',
  write: (contactId: string, text: string) =>
    text ? accountCache.set(DRAFT + contactId, text, WEEK) : accountCache.remove(DRAFT + contactId),
};

type Sent = Pick<ClassifiedMessage, 'type' | 'message'>;

/** What was sent to a contact and hasn't arrived, as far as this device knows. */
export const unsentMessages = {
  to: (contactId: string) => accountCache.get<Sent[]>(UNSENT + contactId) ?? [],
  keep({ type, message }: Sent) {
    const others = unsentMessages.to(message.to).filter(({ message: { id } }) => id !== message.id);
    accountCache.set(UNSENT + message.to, [...others, { type, message }], WEEK);
  },
  drop(contactId: string, id: string) {
    const left = unsentMessages.to(contactId).filter(({ message }) => message.id !== id);
    if (left.length) accountCache.set(UNSENT + contactId, left, WEEK);
    else accountCache.remove(UNSENT + contactId);
  },
};
