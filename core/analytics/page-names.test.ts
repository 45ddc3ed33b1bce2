/*
 * Runs each path through both vocabularies side by side, so that a change to one set of rules
 * shows where the two agree and where they differ.
 */
import { expect, test, vi } from 'vitest';
import { convertPathToGACategory } from './ga-category';
import { getPageName } from './page-names';

// Some rows differ on purpose of the rules: 'extras' is a step of its own just in the newer
// events, and '/host/home' and '/overview/' are named just in the older ones. '/s/' lacks a second
// word and falls through in both.
test.each([
  ['/', 'Homepage', 'homepage'],
  ['/nl/', 'Homepage', 'homepage'],
  ['/nl/messages/', 'Messages', 'messages'],
  ['/messages/42/chat/', 'App', 'app'],
  ['/fr/filter/location/', 'HomescreenFilter', 'homescreen filter'],
  ['/host/home', 'Host homepage', 'app'],
  ['/manage/review/7/', 'Review page', 'review page'],
  ['/newoffer/7/', 'Create new offer', 'create new offer'],
  ['/experience/coffee-and-offers-1a2b3c4d/', 'Create offer', 'create offer'],
  ['/booking/123/', 'Checkout page', 'checkout page'],
  ['/booking/123/extras/', 'Checkout page', 'checkout page Extras'],
  ['/booking/123/payment/creditcard/', 'Checkout page Payment', 'checkout page Payment'],
  ['/s/', 'App', 'app'],
  ['/de/s/italy/rome/', 'Search page', 'search page'],
  ['/experience/online-cooking/', 'Experience page', 'experience page'],
  ['/experience/canals/locals/', 'Local picker page', 'local picker page'],
  ['/overview/', 'Overview page', 'app'],
  ['/online/faq/', 'Tavendi live', 'app'],
])('%s is "%s", or "%s" in the newer events', (path, name, category) => {
  // The newer conversion logs each path that it is given.
  vi.spyOn(console, 'debug').mockReturnValue();
  expect(getPageName(path)).toBe(name);
  expect(convertPathToGACategory(path)).toBe(category);
});
