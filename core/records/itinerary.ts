import type { Picture } from './pictures';

/** Something that the host of an itinerary has to bring, by its name in the host's profile: "PublicTransport", "ArtTours". */
export interface Criterion {
  type: string;
}

/** A tour that was designed centrally and is led by several hosts, as a host reads it. */
export interface Itinerary {
  itineraryId: string;
  /** One of `ItineraryTier`. */
  tier: string;
  /** One of `ItineraryConcept`. */
  concept: string;
  /** Everybody who leads it. */
  hosts: { accountId: string; photo: string }[];
  /** "HH:mm" */
  startingTimes: { week: { start: string; end: string } };
  meetingPoint: { geoPoint?: { lat?: number; lng?: number }; description: string; exactSpot: string };
  /** In the order of the route. */
  pointsOfInterest: { title?: string; description: string }[];
  details: {
    duration: { days: number; hours: number; minutes: number };
    district?: string;
    maxNumberOfGuests: number;
    guestPickup: boolean;
    inclusions: string[];
    exclusions: string[];
    hostCriteria: { transportRequired?: Criterion[]; expertise?: Criterion[]; licenceRequired?: boolean };
  };
  propositions: {
    tavendi: {
      title: string;
      details: {
        photos: Pick<Picture, 'url'>[];
        /** For the whole booking, by the number of guests. */
        pricing: { pricingPerNrOfGuestsPublic: Record<string, { value: number; currency: string }> };
      };
    };
  };
}

/** An itinerary that suits a host who doesn't lead it yet. */
export interface ItineraryRecommendation {
  hostItinerary: Itinerary;
  /** How much guests ask for it. */
  popularity: { type: string };
  /** Out of five. */
  reviewRate: number;
  nrOfReviews: number;
  /** Where guests see it; a path of this program. */
  experienceUrl: string;
}
