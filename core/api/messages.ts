import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { ChatPage, InboxMessage, OfferRequestDraft, SharedLocation, ThreadPage } from 'core/records/message';
import type { OfferRequest } from 'core/records/offer';
import { fillGaps } from './fill-gaps';

/** A conversation goes by the account id of the other one. */
const INCLUDE = ['contact', 'booking'];

/** Pages count from 1. */
interface Page {
  page: number;
  pageSize: number;
}

const threads = (url: string, { page, pageSize }: Partial<Page> = {}) =>
  apiClient(withQueryValues(url, { include: INCLUDE, page, per_page: pageSize })).get<ThreadPage>();

export const getContacts = (page: Page) => threads(address`/api/v3/messages`, page);

/** The conversations that wait for the account to do something. */
export const getActionableContacts = (page: Page) => threads(address`/api/v3/messages/actionable`, page);

export const getContact = ({ id }: { id: string }) => threads(address`/api/v3/messages/${id}`);

/** So many messages of a conversation, counted from the newest. */
export const getChat = ({ contactId, from, size }: { contactId: string; from: number; size: number }) =>
  apiClient(address`/api/v2/chat/${contactId}/${from}/${size}`).get<ChatPage>();

const post = (message: object) => apiClient(address`/api/v1/messages`, { repeat: false }).post<InboxMessage>(message);

export const postMessage = ({ message, to }: { message: string; to: string }) => post({ body: message, to });

export const postSharedProfile = ({ to, account_id }: { to: string; account_id: string }) =>
  post({ to, account_id, body: '', requestType: 'SharedProfile' });

export const postSharedExperience = ({ to, experienceId }: { to: string; experienceId: string }) =>
  post({ to, experience_id: experienceId, body: '', requestType: 'SharedExperience' });

export const postSharedLocation = ({ to, location }: { to: string; location: SharedLocation }) =>
  post({ to, location, body: '', requestType: 'SharedLocation' });

export const postReadAll = ({ contactId }: { contactId: string }) =>
  apiClient(address`/api/v3/messages/readall/${contactId}`, { isUnasked: true }).post();

/** Asks the guest of a booking for another date. */
export const postRescheduleRequest = ({ bookingId, message }: { bookingId: string; message: string }) =>
  apiClient(address`/api/v1/userrequest/`, { repeat: false }).post<InboxMessage>({
    change: 'CHANGEDATETIMEREQUEST',
    message,
    trip_id: bookingId,
  });

/** Refuses what was asked for: an offer, or another date. */
export const deleteUserRequest = ({ requestId }: { requestId: string }) =>
  apiClient(address`/api/v1/userrequest/${requestId}`).delete<InboxMessage>();

/** Requests for a personalized offer. */
export const OfferRequestApi = {
  getDetailedOfferRequest: async (id: string) =>
    fillGaps<OfferRequest>(await apiClient(address`/api/v2/messages/offer/${id}`).get<object>(), {
      parameters: { requestChildren: 0 },
    }),
  sendMessage: (to: string, body: string) => post({ to, body }),
  sendOfferRequest: (draft: OfferRequestDraft) => post(draft),
};

/** Lets a connection to the realtime service listen to a channel of the account's own. */
export const authorizeChannel = (question: { channel_name: string; socket_id: string }) =>
  apiClient(address`/api/v2/pusher/authenticate`, { isUnasked: true }).post<{ auth: string }>(question);
