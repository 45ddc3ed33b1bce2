import { isApiError } from 'core/http/api-client';
import { hub } from 'core/hub';
import type { InboxAction } from './inbox-action';
import { createInboxActions } from './inbox-actions';
import { inboxReducer, INITIAL_INBOX_STATE } from './inbox-state';

/** Whether an action tells that the backend no longer knows who asks. */
const tellsOfEndedSession = ({ payload }: InboxAction) =>
  !!payload && 'error' in payload && isApiError(payload.error) && payload.error.status === 401;

/** The conversations and bookings of one account. Another account gets another inbox, which late answers to this one never reach. */
export function createInbox() {
  let state = INITIAL_INBOX_STATE;
  const listeners = new Set<() => void>();
  const read = () => state;
  function dispatch(action: InboxAction) {
    state = inboxReducer(state, action);
    for (const listener of listeners) listener();
    if (tellsOfEndedSession(action)) hub.authService.actions.refreshSession(); // leads to the log-in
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
