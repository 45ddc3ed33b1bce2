/*
 * Turns what views ask for into events for the stores. Reads of a request or a stored offer
 * announce themselves under a request id, wait for the backend, and then report success or failure
 * under the same id. The edits further down carry no id and apply to the offer that is open, so
 * one has to be opened or fetched before them. Failed fetches end in an event, whereas a failed
 * renewal rejects.
 */
import { BookingsV2Api, getBooking } from 'core/api/bookings';
import { getHostExperiences } from 'core/api/experiences';
import { OfferRequestApi } from 'core/api/messages';
import { isMissing } from 'core/http/api-client';
import type { HostExperienceRecord } from 'core/records/host-experience';
import { load } from 'core/store/load';
import type { Dispatcher } from 'core/store/store-set';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import type { MeetingPoint, SentOffer } from './compose-offer';
import type { DraftTry, PersonalizedOffer, UnsentDraft } from './offer-request-store';

/** An offer that was sent. Only its booking tells whether children come along for free. */
async function getSentOffer(id: string): Promise<SentOffer> {
  // Both are read at once, and if either fails the whole read fails. The booking's answer about
  // children is spread last, so it wins over one in the offer.
  const [offer, booking] = await Promise.all([BookingsV2Api.getOne(id), getBooking(id)]);
  return { ...offer, isFamilyFriendly: booking.data.isFamilyFriendly };
}

export const offerRequestActions = ({ dispatch }: Dispatcher) => ({
  /** A conversation opens the form with its guest's id when there is no request: the backend knows none by that id. */
  async fetchOfferRequest(requestId: string) {
    // Goes out before the wait, so that edits made from here on belong to this request.
    dispatch('FETCH_OFFER_REQUEST', { requestId });
    try {
      // The answer is awaited inside the payload, so nothing is dispatched until it is there.
      dispatch('FETCH_OFFER_REQUEST_SUCCESS', { requestId, response: await OfferRequestApi.getDetailedOfferRequest(requestId) });
    } catch (failure) {
      console.warn('fetchOfferRequest', failure);
      // A missing request is no error here: the id is then taken as a guest's, and the offer
      // starts without a request. Other failures, such as a 500, are reported as such.
      dispatch(isMissing(failure) ? 'FETCH_OFFER_REQUEST_FROM_ACCOUNT' : 'FETCH_OFFER_REQUEST_FAILED', { requestId });
    }
  },

  /** Opens a stored offer again, by the id of its booking. */
  async fetchOfferRequestFromTrip(requestId: string) {
    dispatch('FETCH_OFFER_REQUEST', { requestId });
    try {
      dispatch('FETCH_OFFER_REQUEST_FROM_TRIP_SUCCESS', { requestId, response: await getSentOffer(requestId) });
    } catch (failure) {
      console.warn('fetchOfferRequestFromTrip', failure);
      // No guest can stand behind a booking's id, so a missing one fails too, and the flag tells
      // it from other failures.
      dispatch('FETCH_OFFER_REQUEST_FAILED', { requestId, isMissing: isMissing(failure) });
    }
  },

  setOfferRequestFromAccount(requestId: string) {
    // The same two events, in the same order, as when a fetched request turns out to be missing,
    // but without asking the backend.
    dispatch('FETCH_OFFER_REQUEST', { requestId });
    dispatch('FETCH_OFFER_REQUEST_FROM_ACCOUNT', { requestId });
  },

  /** Goes on with an offer that is being composed already. */
  openOffer: (requestId: string) => dispatch('OPEN_OFFER', { requestId }),

  /** Reads what the offer stands on right before it is sent: nothing that was changed elsewhere is undone. */
  async renewOffer(requestId: string, { trip_id, data }: PersonalizedOffer) {
    // A stored offer takes precedence over the request behind it. With neither id there is nothing
    // to renew, and nothing is dispatched. Errors aren't caught, so a caller that awaits this can
    // stop before sending.
    if (trip_id) {
      dispatch('FETCH_OFFER_REQUEST_FROM_TRIP_SUCCESS', { requestId, response: await getSentOffer(trip_id) });
    } else if (data.user_request_id) {
      // Read by the request's own id but filed under the id with which the form was opened, since
      // the two may differ.
      const response = await OfferRequestApi.getDetailedOfferRequest(data.user_request_id);
      dispatch('FETCH_OFFER_REQUEST_SUCCESS', { requestId, response });
    }
  },
  noteSending: (requestId: string, progress: Pick<PersonalizedOffer, 'isSending' | 'tried'>) =>
    dispatch('SEND_OFFER', { requestId, ...progress }),
  closeSentOffer: (requestId: string) => dispatch('OFFER_SENT', { requestId }),

  fetchExperiences: (accountId: string) =>
    load(dispatch, 'FETCH_EXPERIENCE_LISTING', { accountId }, { response: getHostExperiences(accountId) }),

  // For experiences that are at hand already: goes through the same events as a load that
  // succeeded.
  setExperiences({ accountId, experiences }: { accountId: string; experiences: HostExperienceRecord[] }) {
    dispatch('FETCH_EXPERIENCE_LISTING', { accountId });
    dispatch('FETCH_EXPERIENCE_LISTING_SUCCESS', { accountId, response: experiences });
  },

  // From here on, edits name no request. After another offer was opened, they change that one and
  // leave the earlier one as it was.
  updateOfferTitle: (title: string) => dispatch('UPDATE_OFFER_TITLE', title),
  updateOfferIsOnline: (isOnline: boolean) => dispatch('UPDATE_OFFER_ONLINE', isOnline),
  updateOfferDescription: (description: string) => dispatch('UPDATE_OFFER_DESCRIPTION', description),
  updateOfferGuests: (numberOfAdults: number, numberOfChildren: number) =>
    dispatch('UPDATE_OFFER_GUESTS', { numberOfAdults, numberOfChildren }),
  updateOfferDateTime: (date: DateString, time: TimeString) => dispatch('UPDATE_OFFER_DATE_TIME', { date, time }),
  updateOfferDutation: (days: number, hours: number, minutes: number) =>
    dispatch('UPDATE_OFFER_DURATION', { days, hours, minutes }),
  updateOfferLists: (included: string[], excluded: string[]) => dispatch('UPDATE_OFFER_LISTS', { included, excluded }),
  // May be text: "250.005" arrives in the offer as the number 250.
  updateOfferPrice: (price: number | string) => dispatch('UPDATE_OFFER_PRICE', price),
  updateOfferExperience: (experience: HostExperienceRecord) => dispatch('UPDATE_EXPERIENCE', experience),
  updateOfferFullyPersonalized: () => dispatch('UPDATE_FULLY_PERSONALIZED', null),
  // Picks its five fields by name, so others on the object that is passed in don't reach the
  // event.
  updateMeetingPoint: ({ address, latLng, exactSpot, meetingPoint, meetOption }: MeetingPoint) =>
    dispatch('UPDATE_MEETING_POINT', { address, latLng, exactSpot, meetingPoint, meetOption }),

  setOfferRequestDraft: (draft: UnsentDraft) => dispatch('SET_OFFER_REQUEST_DRAFT', draft),
  setOfferRequestDraftTry: (draftTry: DraftTry | null) => dispatch('SET_OFFER_REQUEST_DRAFT_TRY', draftTry),
  clearOfferRequestDraft: () => dispatch('CLEAR_OFFER_REQUEST_DRAFT'),
});
