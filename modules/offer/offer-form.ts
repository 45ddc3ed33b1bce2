import { createContext, use } from 'react';
import { wordsOf } from 'core/navigation/paths';
import type { HostExperienceRecord } from 'core/records/host-experience';
import type { CustomTrip, OfferRequest } from 'core/records/offer';

/** The pages on which an offer is made entirely to measure, in this order. The overview is the last one. */
export const OFFER_STEPS = [
  'title',
  'date-time',
  'duration',
  'people',
  'description',
  'included-excluded',
  'meeting-point',
  'pricing',
] as const;
export type OfferStepName = (typeof OFFER_STEPS)[number];

const SCREENS = ['request', 'experience', 'overview', 'success'] as const;
type OfferScreen = (typeof SCREENS)[number];

/** What an address of the form shows: one of its screens, or a step, which may lie over the overview. */
export function offerFormRoute(pathname: string) {
  const [base = '', id = '', first, second] = wordsOf(pathname);
  const below = first === 'overview' ? second : first;
  return {
    /** By what the form was opened: a guest, a request or an offer that was sent. */
    base,
    /** As it stands in the address. */
    id,
    screen: SCREENS.find((screen) => screen === first),
    step: OFFER_STEPS.find((step) => step === below),
    isChoosingExperience: below === 'experience',
  };
}

/** The form as all of its screens see it. */
export interface OfferForm {
  /** The address of one of its screens. */
  to: (path: OfferScreen | OfferStepName) => string;
  /** Where a part of the offer is changed: over the overview where there is room. */
  toEdit: (path: OfferStepName | 'experience') => string;
  /** The address of the conversation with the guest. */
  conversation: string;
  isMobile: boolean;
  request: OfferRequest;
  /** False when the guest has asked for nothing, and the request only stands in. */
  hasAsked: boolean;
  /** What the host is composing. */
  offer: CustomTrip;
  /** The host's own; null when they couldn't be loaded. */
  experiences: HostExperienceRecord[] | null;
  /** What the offer is based on, or else what the guest asked for. */
  experience: HostExperienceRecord | null | undefined;
  /** Based on no experience. */
  isPersonalized: boolean;
  isOnline: boolean;
  /** The platform's share in percent; null while nobody knows it. */
  fee: number | null;
  /** Only when it couldn't be read. */
  retryFee?: () => void;
  /** Empty until it is known. */
  guestName: string;
}

export const OfferFormContext = createContext<OfferForm | null>(null);

export function useOfferForm() {
  const form = use(OfferFormContext);
  if (!form) throw new Error('There is no offer around this view');
  return form;
}
