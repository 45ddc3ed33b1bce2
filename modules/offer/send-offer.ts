import deepEqual from 'fast-deep-equal';
import { BookingsV2Api } from 'core/api/bookings';
import { createCustomTrip, updateCustomTrip } from 'core/api/custom-trips';
import { getChat } from 'core/api/messages';
import { isLoginNeeded, isRefusal } from 'core/http/api-client';
import { ReadableError } from 'core/i18n/failure-text';
import { Translator } from 'core/i18n/translator';
import type { CustomTrip } from 'core/records/offer';
import { isClosed, missingIn, offerFromBooking } from './compose-offer';
import { offerFlux, offerStore } from './offer-flux';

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
const saysTheSame = (one: CustomTrip, other: CustomTrip) => deepEqual(wordsOf(one), wordsOf(other));

/** The booking by which the guest has an offer just as it was sent, if any. */
async function findArrived(offer: CustomTrip, tripId?: string) {
  const id = tripId ?? (await findLatestOffer(offer.guest_id!));
  if (!id) return undefined;
  const booking = await BookingsV2Api.getOne(id);
  return booking.status === 'PROPOSAL' && saysTheSame(offerFromBooking(booking), offer) ? id : undefined;
}

const closed = () => new ReadableError(Translator.i18n('PersonalizedOfferForm.OverviewPage.closed'));
/** In another window: the host sees first what the guest would get. */
const changed = () => new ReadableError(Translator.i18n('PersonalizedOfferForm.OverviewPage.changed'));
const refused = () => new ReadableError(Translator.i18n('PersonalizedOfferForm.OverviewPage.checkOfferDetails'));

/** In words for the host: those of the backend are about its records. */
function toReadable(failure: unknown) {
  if (!isRefusal(failure) || isLoginNeeded(failure)) return failure;
  return failure.status === 409 ? closed() : refused();
}

async function sendOnce(id: string, isFamilyFriendly: boolean) {
  const { renewOffer, noteSending } = offerFlux().actions.offerrequest;
  const read = () => offerStore().getPersonalizedOffer(id);
  const { tried, trip_id, data } = read();
  if (Object.values(missingIn(data)).includes(true)) throw refused();
  const arrivedAs = tried && (await findArrived(tried, trip_id));
  if (arrivedAs && saysTheSame(tried, data)) return;

  const tripId = trip_id ?? arrivedAs;
  if (!arrivedAs) await renewOffer(id, read());
  if (isClosed(offerStore().getOfferRequest(id)?.data)) throw closed();
  if (!saysTheSame(read().data, data)) throw changed();
  const offer = { ...read().data, isFamilyFriendly };
  noteSending(id, { tried: offer });
  try {
    const { error } = await (tripId ? updateCustomTrip({ id: tripId, offer }) : createCustomTrip({ offer }));
    if (error) throw refused();
  } catch (failure) {
    // A refusal may be that of work already done: browsers send some requests again.
    const isThere = !isLoginNeeded(failure) && (await findArrived(offer, tripId).catch(() => undefined));
    if (isThere) return;
    if (isRefusal(failure) || failure instanceof ReadableError) noteSending(id, { tried: undefined });
    throw toReadable(failure);
  }
}

/**
 * Sends the offer of a form: a new one, or in place of the one that the guest has. After a lost answer the next try looks first
 * what became of the last one, also when the form was closed or something was changed meanwhile.
 */
export async function sendOffer(id: string, isFamilyFriendly: boolean) {
  const { noteSending, closeSentOffer } = offerFlux().actions.offerrequest;
  noteSending(id, { isSending: true });
  try {
    await sendOnce(id, isFamilyFriendly);
    closeSentOffer(id);
  } catch (failure) {
    noteSending(id, { isSending: false });
    throw failure;
  }
}
