/*
 * Checks a whole path at once: the width of 1368 is cut to 1280, while 770 stays as it is.
 */
import { expect, test } from 'vitest';
import { StaticMapBuilder } from './static-map';

test('the picture of a place names the longitude first and is never larger than the service draws', () => {
  const url = new StaticMapBuilder('marker').createStaticMap({ lat: 52.37, lon: 4.89, zoom: 16, width: 1368, height: 770 });
  expect(new URL(url).pathname).toBe('/v4/sandbox/pin-s+E71575(4.89,52.37)/4.89,52.37,16/1280x770.png');
});
