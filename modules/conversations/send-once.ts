import { getChat } from 'core/api/messages';
import { isRefusal } from 'core/http/api-client';
import type { InboxMessage } from 'core/records/message';

/**
 * Sends something to a conversation. When the line breaks meanwhile, it looks whether the newest message there is the one
 * that was sent: then only the answer got lost, and nobody need send it again.
 */
export async function sendOnce(
  contactId: string,
  send: () => Promise<unknown>,
  { isIt }: { isIt: (message: InboxMessage) => boolean },
) {
  try {
    await send();
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    const newest = await getChat({ contactId, from: 0, size: 1 }).then(
      ({ hits }) => hits[0],
      () => undefined,
    );
    if (!newest || !isIt(newest)) throw failure;
  }
}
