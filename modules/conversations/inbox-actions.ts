import { Analytics } from 'core/analytics/analytics';
import { approveBooking, getBooking, getBookingsForContacts, getPreviousBookings, getUpcomingBookings } from 'core/api/bookings';
import { deleteCustomTrip } from 'core/api/custom-trips';
import {
  deleteUserRequest,
  getActionableContacts,
  getChat,
  getContact,
  getContacts,
  postMessage,
  postReadAll,
  postRescheduleRequest,
  postSharedExperience,
  postSharedLocation,
  postSharedProfile,
} from 'core/api/messages';
import { cancelTrip } from 'core/api/trips';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { watchAccountChange } from 'core/http/watch-account-change';
import { isRefusal } from 'core/http/api-client';
import { readableRefusal } from 'core/i18n/refusal-text';
import type { ChatPage, InboxMessage, SharedLocation } from 'core/records/message';
import { wait } from 'core/time/wait';
import { isUnsent, type ClassifiedMessage } from './conversation';
import type { InboxDispatch } from './inbox-action';
import type { InboxState } from './inbox-state';
import { unsentMessages } from './unsent-words';

interface Page {
  page: number;
  pageSize: number;
}

/** What people can send: how it is posted. */
const POST = {
  ChatMessage: ({ to, body }: InboxMessage) => postMessage({ to, message: body }),
  SharedProfile: ({ to, profile_id }: InboxMessage) => postSharedProfile({ to, account_id: profile_id! }),
  SharedExperience: ({ to, experience_id }: InboxMessage) => postSharedExperience({ to, experienceId: experience_id! }),
  SharedLocation: ({ to, location }: InboxMessage) => postSharedLocation({ to, location: location! }),
};
type SentKind = keyof typeof POST;
const isSentKind = (type: string): type is SentKind => type in POST;

/** A message without an answer for so long may be sent again, and the next one goes its way. */
const PATIENCE = 20_000;
const noAnswer = () => wait(PATIENCE).then(() => Promise.reject(new Error('No answer')));
const comesInTime = (answer: Promise<unknown>) =>
  Promise.race([answer, noAnswer()]).then(
    () => true,
    () => false,
  );

function fetchContact(dispatch: InboxDispatch, id: string) {
  dispatch({ type: 'CONTACT:FETCHING', payload: { contactId: id } });
  return getContact({ id }).then(
    (result) => dispatch({ type: 'CONTACT:FETCHING_SUCCESS', payload: { result } }),
    (error) => dispatch({ type: 'CONTACT:FETCHING_ERROR', payload: { contactId: id, error } }),
  );
}

function createMessagesActions(dispatch: InboxDispatch, read: () => InboxState) {
  /** The last post to each contact. The next one waits for it, so that messages arrive in the order in which they were written. */
  const posts = new Map<string, Promise<unknown>>();
  /** Those without an answer so far, by the ids of their messages: a late one counts, too. */
  const underWay = new Map<string, Promise<unknown>>();
  /** A page that is closed or read anew breaks off what is under way: the next message would arrive without it. */
  let isClosing = false;
  window.addEventListener('pagehide', () => (isClosing = true));
  window.addEventListener('pageshow', () => (isClosing = false));

  function post(type: SentKind, message: InboxMessage) {
    const { to, id: tempId } = message;
    dispatch({ type: 'MESSAGES:SEND_MESSAGE', payload: { type, message, isSending: true } });
    unsentMessages.keep({ type, message });
    const account = watchAccountChange();
    const sent = Promise.resolve(posts.get(to))
      .then(() => {
        if (isClosing || !account.isInUse()) return noAnswer();
        const answer = POST[type](message).then((stored) => {
          unsentMessages.drop(to, tempId);
          dispatch({ type: 'MESSAGES:SEND_MESSAGE_SUCCESS', payload: { type, message: stored, tempId } });
          if (read().contacts[to]?.status === LOADING_STATUS.NOT_FOUND) void fetchContact(dispatch, to); // the first message
        });
        const late = answer.finally(() => underWay.delete(tempId));
        underWay.set(tempId, late);
        return Promise.race([late, noAnswer()]);
      })
      .catch((error: unknown) => dispatch({ type: 'MESSAGES:SEND_MESSAGE_ERROR', payload: { to, tempId, error } }));
    posts.set(to, sent);
  }

  function send(type: SentKind, content: Pick<InboxMessage, 'from' | 'to'> & Partial<InboxMessage>) {
    post(type, { body: '', ...content, id: String(Math.random()), created_at: Date.now(), status: 'READ' });
  }

  const heldEntries = (contactId: string) => read().messages[contactId]?.data ?? [];

  const openedAt = Date.now();
  /** Brings back what an earlier run couldn't send. Another window may be busy sending what is newer. */
  function recallUnsent(contactId: string) {
    // What has arrived by now still knows under which id it was sent.
    const held = new Set(heldEntries(contactId).flatMap(({ message, tempId }) => [message.id, tempId]));
    for (const entry of unsentMessages.to(contactId)) {
      if (held.has(entry.message.id) || entry.message.created_at > openedAt) continue;
      dispatch({ type: 'MESSAGES:SEND_MESSAGE', payload: { ...entry, error: new Error('The program was closed') } });
    }
  }
  /** What turned out to have arrived is no longer kept. */
  function forgetArrived(contactId: string) {
    const unsent = new Set(heldEntries(contactId).flatMap((entry) => (isUnsent(entry) ? entry.message.id : [])));
    for (const { message } of unsentMessages.to(contactId)) {
      if (!unsent.has(message.id)) unsentMessages.drop(contactId, message.id);
    }
  }

  /** Whether messages may be missing between a page of the newest ones and those that are here already. */
  function leavesGap(contactId: string, { hits, total }: ChatPage) {
    const held = heldEntries(contactId).filter((entry) => !isUnsent(entry));
    const ids = new Set(held.map(({ message }) => message.id));
    return held.length > 0 && hits.length > 0 && hits.length < total && !hits.some(({ id }) => ids.has(id));
  }

  /** So many messages, counted from the newest. After a long absence it reads on until it meets what is known. */
  async function fetchMessages({ contactId, from, size }: { contactId: string; from: number; size: number }) {
    dispatch({ type: 'MESSAGES:FETCHING', payload: { contactId } });
    recallUnsent(contactId);
    try {
      let result = await getChat({ contactId, from, size });
      for (let asked = size; from === 0 && result.hits.length === asked && leavesGap(contactId, result);) {
        asked *= 4;
        result = await getChat({ contactId, from, size: asked });
      }
      dispatch({ type: 'MESSAGES:FETCHING_SUCCESS', payload: { contactId, from, result } });
      forgetArrived(contactId);
    } catch (error) {
      dispatch({ type: 'MESSAGES:FETCHING_ERROR', payload: { contactId, error } });
    }
  }

  return {
    fetchMessages,
    sendMessage: ({ message, to, from }: { message: string; to: string; from: string }) =>
      send('ChatMessage', { to, from, body: message, isCensored: false }),
    shareProfile: ({ to, hostId, from }: { to: string; hostId: string; from: string }) =>
      send('SharedProfile', { to, from, type: 'SharedProfile', profile_id: hostId }),
    shareExperience: ({ to, experienceId, from }: { to: string; experienceId: string; from: string }) =>
      send('SharedExperience', { to, from, type: 'SharedExperience', experience_id: experienceId }),
    shareLocation: ({ to, location, from }: { to: string; location: SharedLocation; from: string }) =>
      send('SharedLocation', { to, from, type: 'SharedLocation', location }),
    /** Another try for something that couldn't be sent. Unless it was refused, it may have arrived without our knowing. */
    async sendAgain({ type, message, error }: ClassifiedMessage) {
      if (!isSentKind(type)) return;
      const { to, id: tempId } = message;
      if (!isRefusal(error)) {
        dispatch({ type: 'MESSAGES:SEND_MESSAGE', payload: { type, message, isSending: true } });
        await fetchMessages({ contactId: to, from: 0, size: 10 });
        if (!heldEntries(to).some(({ message: { id } }) => id === tempId)) return;
        if (read().messages[to]?.status === LOADING_STATUS.FAILED) {
          return dispatch({ type: 'MESSAGES:SEND_MESSAGE_ERROR', payload: { to, tempId, error } });
        }
        // The first one may still arrive: it gets as long again.
        const late = underWay.get(tempId);
        if (late && (await comesInTime(late))) return;
      }
      post(type, { ...message, created_at: Date.now() });
    },
    markConversationAsRead({ contactId }: { contactId: string }) {
      dispatch({ type: 'MESSAGES:MARK_AS_READ', payload: { contactId } });
      postReadAll({ contactId }).catch(() => {}); // the next opening tries again
    },
    /** Rejects when the request isn't turned down, and shows how it stands: it may have been answered in another window. */
    async rejectUserRequest({ contactId, requestId }: { contactId: string; requestId: string }) {
      const show = (payload: InboxMessage) => dispatch({ type: 'MESSAGES:NEW_MESSAGE', payload });
      try {
        show(await deleteUserRequest({ requestId }));
      } catch (failure) {
        const { hits } = await getChat({ contactId, from: 0, size: heldEntries(contactId).length + 10 });
        const now = hits.find(({ id }) => id === requestId);
        if (now) show(now);
        if (now?.requestStatus !== 'REJECTED') throw readableRefusal(failure);
      }
    },
    /** Asks the guest of a booking for another date. Rejects when the guest wasn't asked. */
    async requestReschedule({ message, bookingId }: { message: string; bookingId: string }) {
      const request = await postRescheduleRequest({ message, bookingId }).catch((failure: unknown) => {
        throw readableRefusal(failure);
      });
      dispatch({ type: 'MESSAGES:SEND_MESSAGE_SUCCESS', payload: { type: 'RescheduleRequest', message: request } });
    },
  };
}

/** What changes a booking rejects when the booking stands as it was. */
function createBookingsActions(dispatch: InboxDispatch) {
  const show = async (id: string) => {
    const result = await getBooking(id);
    dispatch({ type: 'BOOKING:FETCHING_SUCCESS', payload: { id, result } });
    return result.data;
  };
  /** The change is made even if its result can't be read. */
  const showChanged = (id: string) => show(id).catch(() => {});
  const track = (action: string, label: string) => Analytics.track('Booking environment', action, label);

  /** How a booking stands at this moment, for everybody who shows it and for who asks. Rejects when nobody can tell. */
  async function readBooking({ id }: { id: string }) {
    dispatch({ type: 'BOOKING:FETCHING', payload: { id } });
    try {
      return await show(id);
    } catch (error) {
      dispatch({ type: 'BOOKING:FETCHING_ERROR', payload: { id, error } });
      throw error;
    }
  }

  return {
    readBooking,
    fetchBooking: ({ id }: { id: string }) =>
      readBooking({ id }).then(
        () => {},
        () => {},
      ),
    async confirmBooking({ id }: { id: string }) {
      track('Confirm booking', id);
      await approveBooking({ id });
      await showChanged(id);
    },
    /** A host's booking may go on with another host. */
    async cancelBooking({ id, isHosting }: { id: string; isHosting: boolean }) {
      track('Cancel booking', isHosting ? 'Host' : 'Guest');
      const { status, host_id } = await cancelTrip({ id });
      if (status === 'CONFIRMED') dispatch({ type: 'BOOKING:TRANSFER', payload: { id, newHostId: host_id } });
      else await showChanged(id);
    },
    async rejectBooking({ id }: { id: string }) {
      track('Reject booking', id);
      await cancelTrip({ id });
      await showChanged(id);
    },
    async withdrawOffer({ id }: { id: string }) {
      track('Withdraw personalised offer', id);
      await deleteCustomTrip({ id });
      await showChanged(id);
    },
  };
}

/** What has been booked with some contacts. They stand without it, too. */
const fetchBookingsOf = (dispatch: InboxDispatch, contactIds: readonly string[]) =>
  getBookingsForContacts({ contactIds }).then(
    (result) => dispatch({ type: 'CONTACTS:FETCHING_BOOKINGS_SUCCESS', payload: { result } }),
    () => {},
  );

/** Everything that screens can do with conversations and bookings. */
export const createInboxActions = (dispatch: InboxDispatch, read: () => InboxState) => ({
  actionsRequired: {
    fetchActionsRequired(page: Page) {
      dispatch({ type: 'ACTIONS_REQUIRED:FETCHING', payload: { page: page.page } });
      return getActionableContacts(page).then(
        (result) => {
          dispatch({ type: 'ACTIONS_REQUIRED:FETCHING_SUCCESS', payload: { result } });
          const unknown = result.data.flatMap(({ id }) => (read().contacts[id]?.bookingsInfo ? [] : id));
          if (unknown.length > 0) void fetchBookingsOf(dispatch, unknown);
        },
        (error) => dispatch({ type: 'ACTIONS_REQUIRED:FETCHING_ERROR', payload: { error } }),
      );
    },
  },
  upcomingBookings: {
    fetchUpcomingBookings(page: Page) {
      dispatch({ type: 'UPCOMING_BOOKINGS:FETCHING' });
      return getUpcomingBookings(page).then(
        (result) => dispatch({ type: 'UPCOMING_BOOKINGS:FETCHING_SUCCESS', payload: { result } }),
        (error) => dispatch({ type: 'UPCOMING_BOOKINGS:FETCHING_ERROR', payload: { error } }),
      );
    },
  },
  archivedBookings: {
    fetchArchivedBookings(page: Page) {
      dispatch({ type: 'ARCHIVED_BOOKINGS:FETCHING' });
      return getPreviousBookings(page).then(
        (result) => dispatch({ type: 'ARCHIVED_BOOKINGS:FETCHING_SUCCESS', payload: { result } }),
        (error) => dispatch({ type: 'ARCHIVED_BOOKINGS:FETCHING_ERROR', payload: { error } }),
      );
    },
  },
  chatContacts: {
    /** A page of conversations, and then what has been booked with each contact. */
    async fetchContacts(page: Page) {
      dispatch({ type: 'CONTACTS:FETCHING', payload: { page: page.page } });
      try {
        const result = await getContacts(page);
        dispatch({ type: 'CONTACTS:FETCHING_SUCCESS', payload: { result } });
        void fetchBookingsOf(
          dispatch,
          result.data.map(({ id }) => id),
        );
      } catch (error) {
        dispatch({ type: 'CONTACTS:FETCHING_ERROR', payload: { error } });
      }
    },
    fetchBookings: ({ contactId }: { contactId: string }) => fetchBookingsOf(dispatch, [contactId]),
  },
  contacts: {
    fetchContact: ({ id }: { id: string }) => fetchContact(dispatch, id),
  },
  messages: createMessagesActions(dispatch, read),
  bookings: createBookingsActions(dispatch),
});

export type InboxActions = ReturnType<typeof createInboxActions>;
