import { getChat } from 'core/api/messages';
import type { InboxMessage } from 'core/records/message';

/** How much two clocks may differ. */
export const MINUTE = 60_000;

/**
 * Looks whether what was first sent to a contact at some moment stands in the conversation: then only the answer to it got lost.
 * Either of the two may have written on meanwhile.
 */
export async function hasArrived(contactId: string, sentAt: number, isIt: (message: InboxMessage) => boolean) {
  const { hits } = await getChat({ contactId, from: 0, size: 10 });
  return hits.some((message) => message.to === contactId && message.created_at > sentAt - MINUTE && isIt(message));
}
