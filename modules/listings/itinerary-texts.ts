import type { Criterion, Itinerary } from 'core/records/itinerary';
import { PriceService } from 'core/prices/price-service';

/** "2 days, 3.5 hours". Less than an hour has no text. */
export function formatItineraryDuration({ days, hours, minutes }: Itinerary['details']['duration']) {
  const parts = [days > 0 && `${days} days`, hours > 0 && `${hours + minutes / 60} hours`];
  return parts.filter(Boolean).join(', ');
}

/** "TukTuk" reads "Tuk Tuk". */
export const splitTypeWords = (type: string) => (type.match(/[A-Z][a-z]+|\d+/g) ?? []).join(' ');

const wordsOf = (criteria: readonly Criterion[]) => criteria.map(({ type }) => splitTypeWords(type)).join(', ');

export const getLicenseRequired = (isRequired?: boolean) => (isRequired ? 'Yes' : 'No');

/** A host who needs nothing to ride in walks. */
export function getTransportModes(modes: readonly Criterion[] = []) {
  const isOnFoot = modes.length === 0 || (modes.length === 1 && modes[0]!.type === 'NotIncluded');
  return isOnFoot ? 'Walking' : wordsOf(modes);
}

export const getExpertise = (expertise: readonly Criterion[] = []) =>
  expertise.length > 0 ? wordsOf(expertise) : 'Not Applicable';

/** What somebody pays who comes alone, without its cents. */
export function getMinimumPrice({ propositions }: Itinerary) {
  const price = propositions.tavendi.details.pricing.pricingPerNrOfGuestsPublic['1'];
  return price && PriceService.getPrettyPrice(Math.floor(price.value), price.currency);
}

const ROOM = 35;
/** A title that fits a narrow card. */
export const shorten = (title: string) => (title.length > ROOM ? `${title.slice(0, ROOM)}...` : title);
