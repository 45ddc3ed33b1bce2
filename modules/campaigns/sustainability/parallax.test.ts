/*
 * Checks the offsets, rounded to whole percents, at five distances between the row and the
 * window's top, with 2000 pixels scrolled and a window 900 high.
 */
import { expect, test } from 'vitest';
import { parallaxOffsets } from './parallax';

test.each([
  ['has just come in at the bottom', 900, [-35, -42]],
  ['is in the middle', 700, [-43, -46]],
  ['is as high as it has to be', 500, [-50, -50]],
  ['has left at the top', -400, [-50, -50]],
  ['is still far below', 5000, [10, -20]],
])('moves the cards when their row %s', (_, fromTop, offsets) => {
  expect(parallaxOffsets(2000 + fromTop, 2000, 900).map(Math.round)).toEqual(offsets);
});
