/*
 * Fetches the itineraries that a host leads and those recommended to the host, and lets the host
 * join one. Both lists pass their itineraries through the same filling of gaps, so views can treat
 * them alike.
 */
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Itinerary, ItineraryRecommendation } from 'core/records/itinerary';
import { fillGaps } from './fill-gaps';

/**
 * Gaps are filled at each depth named here: a duration of `{ hours: 3 }` becomes 0 days, 3 hours
 * and 0 minutes.
 */
const readItinerary = (itinerary: Itinerary) =>
  fillGaps<Itinerary>(itinerary, {
    hosts: [],
    pointsOfInterest: [],
    details: { hostCriteria: {}, duration: { days: 0, hours: 0, minutes: 0 }, inclusions: [], exclusions: [] },
    propositions: { tavendi: { title: '', details: { photos: [], pricing: { pricingPerNrOfGuestsPublic: {} } } } },
  });

/** Those that a host leads. */
export async function getItineraries(accountId: string) {
  const client = apiClient(address`/api/v1/portfolio/host/${accountId}/itineraries`);
  return (await client.get<{ itineraries: Itinerary[] }>()).itineraries.map(readItinerary);
}

export async function fetchHostRecommendations(accountId: string) {
  const client = apiClient(address`/api/v1/portfolio/recommendation/itinerary-recommendations/${accountId}/full-match`);
  const found = await client.get<ItineraryRecommendation[]>();
  // Only the itinerary inside is filled; the recommendation's other fields stay as they came.
  return found.map((one) => ({ ...one, hostItinerary: readItinerary(one.hostItinerary) }));
}

/** From now on guests can book the itinerary with this host. A second time is refused. */
export const joinItinerary = (itineraryId: string, accountId: string) =>
  apiClient(address`/api/v1/portfolio/inventory/itinerary/${itineraryId}/host/${accountId}`, { repeat: false }).put();
