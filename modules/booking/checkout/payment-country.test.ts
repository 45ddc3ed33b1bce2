import { expect, test } from 'vitest';
import { guessCountry } from './payment-country';

test.each([
  ['the profile', { profile: 'IT', currency: 'USD', deviceLanguage: 'de-DE', interfaceLanguage: 'fr' }, 'IT'],
  ['the currency', { currency: 'USD', deviceLanguage: 'de-DE', interfaceLanguage: 'fr' }, 'US'],
  ['the region of the device', { currency: 'EUR', deviceLanguage: 'en-GB', interfaceLanguage: 'fr' }, 'GB'],
  ['the language of the device', { currency: 'EUR', deviceLanguage: 'pt', interfaceLanguage: 'en' }, 'PT'],
  ['the interface', { currency: 'EUR', deviceLanguage: 'en-US', interfaceLanguage: 'fr' }, 'FR'],
  ['nothing, where all is English', { currency: 'EUR', deviceLanguage: 'en', interfaceLanguage: 'en' }, undefined],
])('%s tells from where somebody pays', (_hint, hints, country) => expect(guessCountry(hints)).toBe(country));
