import { accountCache } from 'core/browser/storage-cache';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { HostExperienceRecord } from 'core/records/host-experience';
import type { OfferRequestDraft } from 'core/records/message';
import type { CustomTrip, OfferRequest } from 'core/records/offer';
import type { LoadEntry } from 'core/store/load-entry';
import { Store } from 'core/store/store-set';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { AppReviewTrigger, triggerAppReview } from 'modules/device/app-review';
import {
  createDefaultRequest,
  EMPTY_OFFER,
  offerFromBooking,
  offerFromRequest,
  requestFromBooking,
  toPrice,
  withBaseExperience,
  withHostsChanges,
  withMeetingPoint,
  withOnline,
  withoutBaseExperience,
  withoutOnline,
  type MeetingPoint,
  type SentOffer,
} from './compose-offer';

const { INITIAL, LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;
const DRAFT = 'offerRequestDraft';
const DRAFT_TRY = 'offerRequestDraftTry';

/** What a guest has written to the travel expert. */
export interface PersonalizeDraft {
  expertId: string;
  message: string;
  destination?: string;
}
/** One of the forms' unsent words; each form takes only its own. */
export type UnsentDraft = OfferRequestDraft | PersonalizeDraft;

/** A try to send the draft. While there is none, the draft waits for a log-in and then goes out. */
export interface DraftTry {
  /** Milliseconds since 1970. */
  at: number;
  /** Why it failed, in words. Missing while nobody knows how it went. */
  failure?: string;
  /** It only failed for want of a session. */
  awaitsLogin?: boolean;
}

/** The offer that a host is composing. It may be sent once it is loaded. */
export interface PersonalizedOffer extends LoadEntry<CustomTrip> {
  /** The id in the address of its form: of a request, a booking or a guest. */
  id: string | null;
  /** Made without one of the host's experiences. */
  fullyPersonalized: boolean;
  /** Only when a stored offer is changed. */
  trip_id?: string;
  /** As it stood before the host changed it. Missing until then: what arrives later writes over nothing that was changed. */
  before?: CustomTrip;
  /** As it was before it went online, which may be taken back. */
  offline?: CustomTrip;
  /** It is on its way, though its form may have been closed and opened again. */
  isSending?: boolean;
  /** As it was sent last, while nobody knows whether the guest has it. */
  tried?: CustomTrip;
  isSent?: boolean;
}

type OfferRequestEntry = LoadEntry<OfferRequest | null> & { id: string };
interface OfRequest {
  requestId: string;
}
interface OfAccount {
  accountId: string;
}

/** The action types by which a host changes the offer, with what they carry. */
interface OfferEdits {
  UPDATE_OFFER_TITLE: string;
  UPDATE_OFFER_DESCRIPTION: string;
  UPDATE_OFFER_DURATION: { days: number; hours: number; minutes: number };
  UPDATE_OFFER_LISTS: { included: string[]; excluded: string[] };
  UPDATE_OFFER_GUESTS: { numberOfAdults: number; numberOfChildren: number };
  UPDATE_OFFER_DATE_TIME: { date: DateString; time: TimeString };
  UPDATE_OFFER_PRICE: number | string;
  UPDATE_OFFER_ONLINE: boolean;
  UPDATE_MEETING_POINT: MeetingPoint;
  UPDATE_EXPERIENCE: HostExperienceRecord;
  UPDATE_FULLY_PERSONALIZED: null;
}
declare module 'core/store/store-set' {
  interface ActionPayloads extends OfferEdits {
    FETCH_OFFER_REQUEST: OfRequest;
    FETCH_OFFER_REQUEST_SUCCESS: OfRequest & { response: OfferRequest };
    FETCH_OFFER_REQUEST_FROM_TRIP_SUCCESS: OfRequest & { response: SentOffer };
    FETCH_OFFER_REQUEST_FROM_ACCOUNT: OfRequest;
    FETCH_OFFER_REQUEST_FAILED: OfRequest & { isMissing?: boolean };
    OPEN_OFFER: OfRequest;
    SEND_OFFER: OfRequest & Pick<PersonalizedOffer, 'isSending' | 'tried'>;
    OFFER_SENT: OfRequest;
    FETCH_EXPERIENCE_LISTING: OfAccount;
    FETCH_EXPERIENCE_LISTING_SUCCESS: OfAccount & { response: HostExperienceRecord[] };
    FETCH_EXPERIENCE_LISTING_FAILED: OfAccount;
    SET_OFFER_REQUEST_DRAFT: UnsentDraft;
    SET_OFFER_REQUEST_DRAFT_TRY: DraftTry | null;
    CLEAR_OFFER_REQUEST_DRAFT: void;
  }
}

interface State {
  experiences: LoadEntry<HostExperienceRecord[] | null> & { id: string | null };
  /** Whose offer is being composed. */
  openOffer: string | null;
}
const EMPTY: State = {
  experiences: { id: null, status: INITIAL, data: null },
  openOffer: null,
};
const NO_OFFER: PersonalizedOffer = { id: null, status: INITIAL, fullyPersonalized: false, data: EMPTY_OFFER };

function readDraft(): UnsentDraft | null {
  try {
    return JSON.parse(accountCache.get<string>(DRAFT) ?? 'null') as UnsentDraft | null;
  } catch {
    return null;
  }
}

/** What hosts offer to single guests, and the words of a guest that wait for a login. */
export class OfferRequestStore extends Store {
  private state = EMPTY;
  private offerRequests = new Map<string, OfferRequestEntry>();
  /** One for each form that was opened, so that a host may look at another one in between. */
  private offers = new Map<string, PersonalizedOffer>();
  private offerRequestDraft = readDraft();
  private draftTry = accountCache.get<DraftTry>(DRAFT_TRY);

  constructor() {
    super();
    this.bindRequests();
    this.bindExperiences();
    this.bindEdits();
    this.bind('SET_OFFER_REQUEST_DRAFT', (draft) => {
      this.offerRequestDraft = draft;
      accountCache.set(DRAFT, JSON.stringify(draft));
      this.setDraftTry(null);
    });
    this.bind('SET_OFFER_REQUEST_DRAFT_TRY', this.setDraftTry);
    this.bind('CLEAR_OFFER_REQUEST_DRAFT', this.clearDraft);
    this.bind('ACCOUNT_LEFT', () => {
      // By now the device is empty, or keeps what the next account has written in another window.
      this.offerRequestDraft = readDraft();
      this.draftTry = accountCache.get<DraftTry>(DRAFT_TRY);
      this.offerRequests.clear();
      this.offers.clear();
      this.set(EMPTY);
    });
  }

  getOfferRequest = (requestId: string) => this.offerRequests.get(requestId);
  getExperiences = () => this.state.experiences;
  /** The one whose form is open, unless told otherwise. */
  getPersonalizedOffer = (id = this.state.openOffer) => this.offers.get(id ?? '') ?? NO_OFFER;
  getOfferRequestDraft = () => this.offerRequestDraft;
  getDraftTry = () => this.draftTry;

  private set(changes: Partial<State>) {
    this.state = { ...this.state, ...changes };
    this.changed();
  }

  /** Nobody is told: the form that sent the draft goes on by itself. */
  private clearDraft() {
    this.offerRequestDraft = null;
    this.draftTry = null;
    accountCache.remove(DRAFT);
    accountCache.remove(DRAFT_TRY);
  }

  private setDraftTry(draftTry: DraftTry | null) {
    this.draftTry = draftTry;
    if (draftTry) accountCache.set(DRAFT_TRY, draftTry);
    else accountCache.remove(DRAFT_TRY);
    this.changed();
  }

  /** Keeps a request with the offer that it begins, over which lies what the host has changed. */
  private settle(entry: OfferRequestEntry, read: Omit<PersonalizedOffer, 'id' | 'status'>) {
    if (!this.offerRequests.has(entry.id)) return; // asked for by another account
    this.offerRequests.set(entry.id, entry);
    this.offers.set(entry.id, { ...this.rebase(entry.id, read), id: entry.id, status: LOADED });
    this.changed();
  }

  private rebase(id: string, read: Omit<PersonalizedOffer, 'id' | 'status'>) {
    const { before, data, offline, ...held } = this.getPersonalizedOffer(id);
    if (!before) return { ...read, isSending: held.isSending, tried: held.tried };
    const withChanges = (changed: CustomTrip) => withHostsChanges(read.data, before, changed);
    return { ...held, before: read.data, data: withChanges(data), offline: offline && withChanges(offline) };
  }

  private settleRequest(entry: OfferRequestEntry & { data: OfferRequest }) {
    const data = this.withKnownExperience(offerFromRequest(entry.data));
    this.settle(entry, { data, fullyPersonalized: data.experience_id === null });
  }

  private bindRequests() {
    // What is on show stays while it is read again.
    this.bind('FETCH_OFFER_REQUEST', ({ requestId: id }) => {
      const offer = this.getPersonalizedOffer(id);
      if (offer.status !== LOADED) {
        this.offerRequests.set(id, { id, status: LOADING, data: null });
        this.offers.set(id, { ...offer, id, status: LOADING });
      }
      this.set({ openOffer: id });
    });
    // Only what the host has changed is still there when the form is opened again.
    this.bind('OPEN_OFFER', ({ requestId: id }) => {
      const offer = this.offers.get(id);
      if (offer && !offer.before) this.offers.set(id, { ...offer, status: INITIAL, isSent: false });
      this.set({ openOffer: id });
    });
    this.bind('SEND_OFFER', ({ requestId, ...progress }) => this.changeOffer(requestId, progress));
    this.bind('OFFER_SENT', ({ requestId }) => {
      this.changeOffer(requestId, { before: undefined, tried: undefined, isSending: false, isSent: true });
    });
    this.bind('FETCH_OFFER_REQUEST_SUCCESS', ({ requestId: id, response }) => {
      triggerAppReview(AppReviewTrigger.PERSONALIZED_OFFER_RISED);
      this.settleRequest({ id, status: LOADED, data: response });
    });
    this.bind('FETCH_OFFER_REQUEST_FROM_TRIP_SUCCESS', ({ requestId: id, response }) =>
      this.settle(
        { id, status: LOADED, data: requestFromBooking(id, response) },
        { data: offerFromBooking(response), fullyPersonalized: false, trip_id: id },
      ),
    );
    // Without the request nobody knows to whom the offer would go: it stays unfit to be sent.
    this.bind('FETCH_OFFER_REQUEST_FAILED', ({ requestId: id, isMissing }) => {
      if (!this.offerRequests.has(id) || this.getPersonalizedOffer(id).status === LOADED) return;
      const status = isMissing ? NOT_FOUND : FAILED;
      this.offerRequests.set(id, { id, status, data: null });
      this.changeOffer(id, { status });
    });
    // The id is a guest's, who has sent no request.
    this.bind('FETCH_OFFER_REQUEST_FROM_ACCOUNT', ({ requestId: id }) => {
      this.settleRequest({ id, status: FAILED, data: createDefaultRequest(id) });
    });
  }

  private bindExperiences() {
    this.bind('FETCH_EXPERIENCE_LISTING', ({ accountId: id }) => {
      const held = this.state.experiences;
      this.set({ experiences: { id, status: LOADING, data: held.id === id ? held.data : null } });
    });
    this.bind('FETCH_EXPERIENCE_LISTING_FAILED', ({ accountId: id }) => {
      const { experiences } = this.state;
      if (experiences.id === id) this.set({ experiences: { ...experiences, status: FAILED } });
    });
    this.bind('FETCH_EXPERIENCE_LISTING_SUCCESS', ({ accountId: id, response }) => {
      if (this.state.experiences.id !== id) return;
      this.state = { ...this.state, experiences: { id, status: LOADED, data: response } };
      for (const [key, offer] of this.offers) {
        if (!offer.before && !offer.trip_id) this.offers.set(key, { ...offer, data: this.withKnownExperience(offer.data) });
      }
      this.changed();
    });
  }

  /** The base experience tells more than the request does, as soon as the host's experiences are there. */
  private withKnownExperience(offer: CustomTrip) {
    const base = this.state.experiences.data?.find(({ id }) => id === offer.experience_id);
    return base ? withBaseExperience(offer, base) : offer;
  }

  private edit(changes: Partial<PersonalizedOffer>) {
    const offer = this.getPersonalizedOffer();
    this.offers.set(this.state.openOffer ?? '', { ...offer, before: offer.before ?? offer.data, ...changes });
    this.changed();
  }

  private changeOffer(id: string, changes: Partial<PersonalizedOffer>) {
    const offer = this.offers.get(id);
    if (offer) this.offers.set(id, { ...offer, ...changes });
    this.changed();
  }

  private bindEdits() {
    const bindEdit = <Type extends keyof OfferEdits>(
      type: Type,
      edit: (offer: CustomTrip, payload: OfferEdits[Type]) => CustomTrip,
      changes: Partial<PersonalizedOffer> = {},
    ) => this.bind(type, (payload) => this.edit({ ...changes, data: edit(this.getPersonalizedOffer().data, payload) }));
    const withDetails = (offer: CustomTrip, details: Partial<CustomTrip['trip_details']>) => ({
      ...offer,
      trip_details: { ...offer.trip_details, ...details },
    });

    bindEdit('UPDATE_OFFER_TITLE', (offer, title) => withDetails(offer, { title }));
    bindEdit('UPDATE_OFFER_DESCRIPTION', (offer, description) => withDetails(offer, { description }));
    bindEdit('UPDATE_OFFER_DURATION', (offer, tripDuration) => withDetails(offer, { tripDuration }));
    bindEdit('UPDATE_OFFER_LISTS', (offer, { included, excluded }) => withDetails(offer, { included, notIncluded: excluded }));
    bindEdit('UPDATE_OFFER_GUESTS', (offer, { numberOfAdults, numberOfChildren }) => ({
      ...offer,
      number_of_adults: numberOfAdults,
      number_of_children: numberOfChildren,
      number_of_guest: numberOfAdults + numberOfChildren,
    }));
    bindEdit('UPDATE_OFFER_DATE_TIME', (offer, { date, time }) => ({ ...offer, date, time, trip_date: `${date}T${time}` }));
    bindEdit('UPDATE_OFFER_PRICE', (offer, price) => ({ ...offer, price: toPrice(price) }));
    this.bind('UPDATE_OFFER_ONLINE', (isOnline) => {
      const { data, offline } = this.getPersonalizedOffer();
      this.edit(isOnline ? { data: withOnline(data), offline: data } : { data: withoutOnline(data, offline) });
    });
    bindEdit('UPDATE_MEETING_POINT', withMeetingPoint);
    bindEdit('UPDATE_EXPERIENCE', withBaseExperience, { fullyPersonalized: false, offline: undefined });
    bindEdit('UPDATE_FULLY_PERSONALIZED', withoutBaseExperience, { fullyPersonalized: true, offline: undefined });
  }
}
