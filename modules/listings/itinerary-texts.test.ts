/*
 * Pins down how the details of an itinerary read as text: durations, transport modes, expertise
 * and the lowest price.
 */
import { expect, test } from 'vitest';
import type { Itinerary } from 'core/records/itinerary';
import { formatItineraryDuration, getExpertise, getMinimumPrice, getTransportModes } from './itinerary-texts';

// Minutes count as a fraction of an hour, so 2 hours and 30 minutes give 2.5, but without a full
// hour they are dropped.
test.each([
  [1, 0, 0, '1 days'],
  [0, 2, 30, '2.5 hours'],
  [0, 0, 45, ''],
  [2, 3, 30, '2 days, 3.5 hours'],
])('%i days, %i hours and %i minutes read "%s"', (days, hours, minutes, text) => {
  expect(formatItineraryDuration({ days, hours, minutes })).toBe(text);
});

test('what a host has to bring reads as words', () => {
  // Makes one criterion of each word, so a type itself can't contain a space here.
  const criteria = (names: string) => names.split(' ').map((type) => ({ type }));
  expect(getTransportModes(criteria('PublicTransport Bike'))).toBe('Public Transport, Bike');
  expect(getTransportModes(criteria('NotIncluded Car'))).toBe('Not Included, Car');
  expect(getTransportModes(criteria('NotIncluded'))).toBe('Walking');
  expect(getTransportModes()).toBe('Walking');
  expect(getExpertise(criteria('LocalMythsLegendsGhostTales'))).toBe('Local Myths Legends Ghost Tales');
  expect(getExpertise([])).toBe('Not Applicable');
});

test('the lowest price loses its cents, and never the point of a currency’s symbol', () => {
  // Builds just the path that getMinimumPrice reads, hence the cast. The key 1 is the price for a
  // single guest.
  const priceOf = (value: number, currency: string) =>
    getMinimumPrice({
      propositions: { tavendi: { details: { pricing: { pricingPerNrOfGuestsPublic: { 1: { value, currency } } } } } },
    } as unknown as Itinerary);
  expect(priceOf(45.5, 'EUR')).toBe('€45');
  // Rounding down has to happen on the number: cutting the finished text at its first point would
  // leave "лв" alone.
  expect(priceOf(120.9, 'BGN')).toBe('лв.120');
});
