/*
 * Pins the order in which the hints decide: the profile beats the currency, and the currency beats
 * the device. EUR settles no country in these rows, so they get as far as the language tag, where
 * en-US counts as telling nothing.
 */
import { expect, test } from 'vitest';
import { guessCountry } from './payment-country';

test.each([
  ['the profile', { profile: 'IT', currency: 'USD', deviceLanguage: 'de-DE' }, 'IT'],
  ['the currency', { currency: 'USD', deviceLanguage: 'de-DE' }, 'US'],
  ['the region of the device', { currency: 'EUR', deviceLanguage: 'zh-Hant-TW' }, 'TW'],
  ['no language', { currency: 'EUR', deviceLanguage: 'sv' }, undefined],
  ['nothing, where all is English', { currency: 'EUR', deviceLanguage: 'en-US' }, undefined],
])('%s tells from where somebody pays', (_hint, hints, country) => expect(guessCountry(hints)).toBe(country));
