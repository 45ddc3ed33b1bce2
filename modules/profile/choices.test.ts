/*
 * Covers the rules behind three choices in a host's profile: toggling topics, reading and writing
 * transport modes, and merging a form's changes into a list that may have changed elsewhere.
 */
import { expect, test } from 'vitest';
import { toggleExpertise } from './expertise-types';
import { readTransportModes, writeTransportModes } from './transport-options';
import { withChanges } from './with-changes';

test('a topic of the host’s own is told apart by its words, even from a ready one of the same name', () => {
  const wine = { type: 'Wine', what: 'Wine' };
  const own = ['Wine', 'Tea'].map((what) => ({ type: 'Other', what }));
  const all = [wine, ...own].reduce(toggleExpertise, []);
  expect(all).toEqual([wine, ...own]);
  // Toggling the own "Wine" again removes just that one; the ready topic has the same words but
  // another type.
  expect(toggleExpertise(all, { type: 'Other', what: 'Wine' })).toEqual([wine, own[1]]);
});

test('modes keep their order, their sizes and the host’s own words', () => {
  const stored = [
    { type: 'Other', size: null, what: 'segway' },
    { type: 'Boat', size: 9, what: null },
    { type: 'Walking', size: null, what: null },
  ];
  // Reading and writing back must give the stored list unchanged, with the own mode still first
  // and the boat still at 9.
  const choice = readTransportModes(stored);
  expect(writeTransportModes(choice)).toEqual(stored);
  // A size that nobody chose is the usual one.
  expect(writeTransportModes({ ...choice, modes: ['Car'] })).toEqual([{ type: 'Car', size: 4, what: null }]);
  // With nothing stored, two modes are proposed.
  expect(readTransportModes([]).modes).toEqual(['Walking', 'PublicTransport']);
});

// In the first row the form added "nl" to "it en", while "fr" came from elsewhere; both end up in
// the list.
test.each([
  // what stands there now, what the form began with, what it holds, what is stored
  ['an addition joins one from elsewhere', 'it en fr', 'it en', 'it en nl', 'it en nl fr'],
  ['a removal leaves one from elsewhere', 'it en fr', 'it en', 'en', 'en fr'],
  ['what was removed elsewhere stays away', 'it', 'it en', 'it en nl', 'it nl'],
  ['a changed entry wins, all others stay as they are now', 'car:8 boat:2', 'car:4 boat:4', 'car:6 boat:4', 'car:6 boat:2'],
  ['what was all removed elsewhere stays away', '', 'walking bus', 'walking bus car', 'car'],
  ['what was only proposed is stored, too', '', '', 'walking bus', 'walking bus'],
  // a comma: what a failed try held
  ['a removal that is taken back after it was stored', 'it', 'it en,it', 'it en', 'it en'],
  ['an addition that is taken back after it was stored', 'it en fr', 'it,it en', 'it', 'it fr'],
])('%s', (_, now, before, after, stored) => {
  // Without the filter, an empty text would give a list with one empty entry.
  const read = (list: string) => list.split(' ').filter(Boolean);
  // Entries are the same when the part before the colon is: "car:8" and "car:6" are one car with
  // two sizes. The form changed the car from 4 to 6, so 6 is stored; it left the boat at 4, so the
  // present 2 stays.
  expect(withChanges(read(now), before.split(',').map(read), read(after), (entry) => entry.split(':')[0]!).join(' ')).toBe(
    stored,
  );
});
