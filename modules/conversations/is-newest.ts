import { getChat } from 'core/api/messages';
import type { InboxMessage } from 'core/records/message';

/** Looks whether the newest message of a conversation is the one that was sent: then only the answer to it got lost. */
export async function isNewest(contactId: string, isIt: (message: InboxMessage) => boolean) {
  const [newest] = (await getChat({ contactId, from: 0, size: 1 })).hits;
  return !!newest && isIt(newest);
}
