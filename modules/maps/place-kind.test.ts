/*
 * Pins down how types and description together decide the kind of a place.
 */
import { expect, test } from 'vitest';
import { placeKindOf } from './place-kind';

// The order of the patterns matters: "North bus station" fits both bus and station, and bus comes
// first. Case matters too: "Central Station" misses /station/ and falls back to transit.
test.each([
  ['North bus station', ['transit_station', 'establishment'], 'bus'],
  ['Central Station', ['transit_station'], 'transit'],
  ['Roma Termini train station', ['transit_station'], 'train'],
  ['Hotel Artemide', ['establishment', 'point_of_interest'], 'hotel'],
  ['Mercato Centrale', ['establishment'], 'store'],
  ['Hotel with a view', ['point_of_interest'], 'sight'],
  ['Rome, Italy', ['locality'], 'spot'],
])('"%s" of %j is drawn as %s', (description, types, kind) => expect(placeKindOf({ description, types })).toBe(kind));
