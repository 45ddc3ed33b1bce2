import { createContext, use, useSyncExternalStore } from 'react';
import { untilThere } from 'core/browser/until-there';
import type { Inbox } from './inbox';

/** The place of one account's inbox. Most visitors have none, so its code is fetched when somebody first opens it. */
export function createInboxPlace() {
  let inbox: Promise<Inbox> | undefined;
  return { open: () => (inbox ??= untilThere(() => import('./inbox')).then(({ createInbox }) => createInbox())) };
}
export type InboxPlace = ReturnType<typeof createInboxPlace>;

export const InboxContext = createContext(createInboxPlace());

/** Conversations and bookings of the account in use, and everything that can be done with them. */
export function useInbox() {
  const inbox = use(use(InboxContext).open());
  const state = useSyncExternalStore(inbox.subscribe, inbox.read);
  return { ...state, actions: inbox.actions };
}
