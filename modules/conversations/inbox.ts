import type { InboxAction } from './inbox-action';
import { createInboxActions } from './inbox-actions';
import { inboxReducer, INITIAL_INBOX_STATE } from './inbox-state';

/** The conversations and bookings of one account. Another account gets another inbox, which late answers to this one never reach. */
export function createInbox() {
  let state = INITIAL_INBOX_STATE;
  const listeners = new Set<() => void>();
  const read = () => state;
  function dispatch(action: InboxAction) {
    state = inboxReducer(state, action);
    for (const listener of listeners) listener();
  }
  return {
    read,
    dispatch,
    actions: createInboxActions(dispatch, read),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Inbox = ReturnType<typeof createInbox>;
