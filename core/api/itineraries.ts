import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Itinerary, ItineraryRecommendation } from 'core/records/itinerary';

/** Those that a host leads. */
export const getItineraries = async (accountId: string) =>
  (await apiClient(address`/api/v1/portfolio/host/${accountId}/itineraries`).get<{ itineraries: Itinerary[] }>()).itineraries;

export const fetchHostRecommendations = (accountId: string) =>
  apiClient(address`/api/v1/portfolio/recommendation/itinerary-recommendations/${accountId}/full-match`).get<
    ItineraryRecommendation[]
  >();

/** From now on guests can book the itinerary with this host. A second time is refused. */
export const joinItinerary = (itineraryId: string, accountId: string) =>
  apiClient(address`/api/v1/portfolio/inventory/itinerary/${itineraryId}/host/${accountId}`, { repeat: false }).put();
