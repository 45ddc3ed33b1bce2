import { createContext, use } from 'react';
import { createInboxActions, type InboxActions } from './inbox-actions';
import { INITIAL_INBOX_STATE, type InboxState } from './inbox-state';

export interface InboxValue extends InboxState {
  /** The same for as long as the account stays. */
  actions: InboxActions;
}

/** Outside of a provider nothing is kept, but what is sent is sent. */
export const InboxContext = createContext<InboxValue>({
  ...INITIAL_INBOX_STATE,
  actions: createInboxActions(
    () => {},
    () => INITIAL_INBOX_STATE,
  ),
});

/** Conversations and bookings of the account in use. */
export const useInbox = () => use(InboxContext);
