import deepEqual from 'fast-deep-equal';
import { Analytics } from 'core/analytics/analytics';
import { BookingsV2Api } from 'core/api/bookings';
import { createCustomTrip, updateCustomTrip } from 'core/api/custom-trips';
import { getChat, OfferRequestApi } from 'core/api/messages';
import { ReadableError } from 'core/i18n/failure-text';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { useChange } from 'core/queries/use-change';
import type { CustomTrip } from 'core/records/offer';
import { offerFromBooking } from './compose-offer';
import { offerFlux, offerStore } from './offer-flux';
import { useOfferForm } from './offer-form';
import { isFreeForChildren } from './offer-pricing';

/** The offer as it is composed, priced as its form says: a new one, or in place of the one that the guest has. */
async function send(isFamilyFriendly: boolean) {
  const { data, trip_id: id } = offerStore().getPersonalizedOffer();
  const offer = { ...data, isFamilyFriendly };
  if (!id && offer.user_request_id) {
    // The form may have been open in another window, too.
    const { trip_id } = await OfferRequestApi.getDetailedOfferRequest(offer.user_request_id);
    if (trip_id) throw new ReadableError(Translator.i18n('PersonalizedOfferForm.OverviewPage.closed'));
  }
  const { error } = await (id ? updateCustomTrip({ id, offer }) : createCustomTrip({ offer }));
  if (error) throw new ReadableError(Translator.i18n('PersonalizedOfferForm.OverviewPage.checkOfferDetails'));
}

/** The latest messages in which a new offer is looked for: the guest may have written since. */
const LATEST = 10;

async function findLatestOffer(guestId: string) {
  const { hits } = await getChat({ contactId: guestId, from: 0, size: LATEST });
  return hits.find(({ type, trip_id }) => type === 'CustomTripNotification' && trip_id)?.trip_id;
}

/** What an offer says to its guest. */
function wordsOf({ trip_date, number_of_adults, number_of_children, price, trip_details }: CustomTrip) {
  const { title, description, included, notIncluded, meeting_point, exactSpot, tripDuration } = trip_details;
  const texts = [title, description, meeting_point, exactSpot].map((text) => text ?? '');
  const group = [number_of_adults, number_of_children, price];
  return [trip_date?.slice(0, 16), group, texts, included, notIncluded, tripDuration];
}

/** Whether the guest has the offer just as it is composed. */
async function hasArrived() {
  const { data: offer, trip_id } = offerStore().getPersonalizedOffer();
  const id = trip_id ?? (await findLatestOffer(offer.guest_id!));
  if (!id) return false;
  const booking = await BookingsV2Api.getOne(id);
  return booking.status === 'PROPOSAL' && deepEqual(wordsOf(offerFromBooking(booking)), wordsOf(offer));
}

/**
 * Sends the offer, once. A failed one stays as it was, to be put right and sent again. It stands above all pages of the form:
 * whoever changes something after a lost answer still sends no second offer.
 */
export function useOfferSending() {
  const form = useOfferForm();
  const { run, isRunning, error } = useChange({
    send: () => send(isFreeForChildren(form)),
    hasArrived,
    leadOn: () => browserHistory.replace(form.to('success')),
  });

  async function submit() {
    const { id } = offerStore().getPersonalizedOffer();
    if (!(await run())) return;
    Analytics.track('Booking environment', 'Submit personalized offer');
    offerFlux().actions.offerrequest.closeSentOffer(id!);
  }
  return { submit, isLoading: isRunning, error };
}
export type OfferSending = ReturnType<typeof useOfferSending>;
