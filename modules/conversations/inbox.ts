import { createReducerStore } from 'core/store/reducer-store';
import { createInboxActions } from './inbox-actions';
import { inboxReducer, INITIAL_INBOX_STATE } from './inbox-state';

/** The conversations and bookings of one account. Another account gets another inbox, which late answers to this one never reach. */
export function createInbox() {
  const store = createReducerStore(inboxReducer, INITIAL_INBOX_STATE);
  return { ...store, actions: createInboxActions(store.dispatch, store.read) };
}

export type Inbox = ReturnType<typeof createInbox>;
