import type { SuggestedPlace } from 'platform/places';

export type PlaceKind =
  | 'tram'
  | 'bus'
  | 'taxi'
  | 'subway'
  | 'train'
  | 'airport'
  | 'transit'
  | 'hotel'
  | 'restaurant'
  | 'cafe'
  | 'museum'
  | 'hospital'
  | 'store'
  | 'sight'
  | 'spot';

/** What the words of a description tell of a stop and of a house, in this order. */
const STOPS: readonly (readonly [words: RegExp, kind: PlaceKind])[] = [
  [/tram/, 'tram'],
  [/bus/, 'bus'],
  [/taxi/, 'taxi'],
  [/subway|metro/, 'subway'],
  [/station|train/, 'train'],
  [/airport/, 'airport'],
];
const HOUSES: typeof STOPS = [
  [/otel/, 'hotel'],
  [/restaurant/, 'restaurant'],
  [/cafe|café|bar|pub/, 'cafe'],
  [/museum/, 'museum'],
  [/hospital/, 'hospital'],
];

/** What stands at a place, by its types and, as those are few, by its description. */
export function placeKindOf({ types, description }: Pick<SuggestedPlace, 'types' | 'description'>): PlaceKind {
  const find = (kinds: typeof STOPS) => kinds.find(([words]) => words.test(description))?.[1];
  if (types.includes('transit_station')) return find(STOPS) ?? 'transit';
  if (types.includes('establishment')) return find(HOUSES) ?? 'store';
  return types.includes('point_of_interest') ? 'sight' : 'spot';
}
