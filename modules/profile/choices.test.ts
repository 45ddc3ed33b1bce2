import { expect, test } from 'vitest';
import { toggleExpertise } from './expertise-types';
import { readTransportModes, writeTransportModes } from './transport-options';

test('a topic of the host’s own is told apart by its words, even from a ready one of the same name', () => {
  const wine = { type: 'Wine', what: 'Wine' };
  const own = ['Wine', 'Tea'].map((what) => ({ type: 'Other', what }));
  const all = [wine, ...own].reduce(toggleExpertise, []);
  expect(all).toEqual([wine, ...own]);
  expect(toggleExpertise(all, { type: 'Other', what: 'Wine' })).toEqual([wine, own[1]]);
});

test('modes keep their order, their sizes and the host’s own words', () => {
  const stored = [
    { type: 'Other', size: null, what: 'segway' },
    { type: 'Boat', size: 9, what: null },
    { type: 'Walking', size: null, what: null },
  ];
  const choice = readTransportModes(stored);
  expect(writeTransportModes(choice)).toEqual(stored);
  // A size that nobody chose is the usual one.
  expect(writeTransportModes({ ...choice, modes: ['Car'] })).toEqual([{ type: 'Car', size: 4, what: null }]);
  expect(readTransportModes([]).modes).toEqual(['Walking', 'PublicTransport']);
});
