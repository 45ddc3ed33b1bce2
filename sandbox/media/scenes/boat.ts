/*
 * Draws three views from or of boats: out on the water, in a harbour, and from the bow of a boat
 * under way. They share a pattern in which sky comes first, then the shore at the height y, then
 * boats that grow as they come lower in the picture. Most of what is particular, such as bridge,
 * landmark, kind of boat and accent colour, comes from the place. The three hold no state in
 * common.
 */
import { city, quay } from '../backdrop';
import { terrace } from '../houses';
import { landmark } from '../landmarks';
import { box, draw, line, mix, oval, path } from '../pen';
import { crowd, HOST, sitter } from '../people';
import type { Scene } from '../stage';
import { vessel } from '../vessels';
import { onTheShore, sky } from '../weather';

/** Out on the water, the city behind. */
const outOnTheWater: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.58;
  // The bridge is optional and leaves an empty string where the place has none. The large boat
  // comes last, in front of everything.
  return (
    sky(stage, y) +
    onTheShore(stage, y, city(stage, r, y, 1, 0.32, 0.66), 0.16) +
    (place.bridge ? landmark(stage, place.bridge, width * 0.34, y + 14, 0.82, 0.2) : '') +
    vessel(stage, r, width * 0.8, y + 44, 96, 'sail') +
    vessel(stage, r, width * r.between(0.38, 0.46), height * 0.88, 430)
  );
};

/** A harbour: boats side by side, houses close behind. */
const inTheHarbour: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.6;
  // One boat to about 250 pixels and never fewer than three.
  const count = Math.max(3, Math.round(width / 250));
  // Every boat has a slot of its own: at 1000 wide the four middles are 125, 375, 625 and 875,
  // moved by at most 20. Every second one is a sailing boat and lies 42 lower, which breaks up the
  // row.
  return (
    sky(stage, y) +
    landmark(stage, place.landmarks[0], width * 0.24, y, 1.25, 0.3) +
    onTheShore(stage, y, terrace(stage, r, -20, width, y, 150, 0.05)) +
    quay(stage, y, 15) +
    crowd(stage, r, 0, width, y - 3, 44, Math.round(width / 130)) +
    Array.from({ length: count }, (_, i) =>
      vessel(
        stage,
        r,
        (width * (i + 0.5)) / count + r.between(-20, 20),
        y + 58 + (i % 2) * 42,
        170,
        i % 2 ? 'sail' : place.vessel,
      ),
    ).join('') +
    vessel(stage, r, width * 0.5, height * 0.94, 300, 'rowing')
  );
};

/** Feet on the planks, the bow pointing at what everybody came to see. */
const fromTheBow: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.5;
  const x = width / 2;
  // Half the width of the boat at the bottom, at most 560 so that it doesn't turn into a raft on a
  // wide picture: 1200 gives 560, 800 gives 496.
  const reach = Math.min(width * 0.62, 560);
  const bow = y + 84;
  // A symmetrical outline from the bottom left over the bow to the bottom right, where far is half
  // its width and up lifts the bow. It stays open and ends 10 below the picture, so the painted
  // rim has no line across the bottom.
  const side = (far: number, up: number) =>
    draw`M${x - far} ${height + 10}Q${x - far * 0.84} ${bow + 90 - up} ${x} ${bow - up}Q${x + far * 0.84} ${bow + 90 - up} ${x + far} ${height + 10}`;
  // The planks run together towards the bow: with a reach of 560, the one at 0.5 goes from 280
  // beside the middle to only 30.
  const planks = [-0.75, -0.5, -0.25, 0, 0.25, 0.5, 0.75].map(
    (at) => draw`M${x + at * 60} ${bow + 70}L${x + at * reach} ${height}`,
  );
  // The larger hull goes first and the narrower, lower deck over it, which leaves the side of the
  // boat visible around the planks. Cushions have to come before the people who sit on them.
  return (
    sky(stage, y) +
    onTheShore(stage, y, city(stage, r, y, 1.25, 0.2, 0.6), 0.2) +
    vessel(stage, r, width * 0.14, y + 50, 110, 'sail') +
    vessel(stage, r, width * 0.88, y + 76, 140) +
    path(side(reach * 1.1, 30), ink(mix(place.accent, '#2b2145', 0.2))) +
    line(side(reach * 1.1, 30), ink('#fff3e4'), 11) +
    path(side(reach * 0.94, 0), ink('#c98f66')) +
    line(planks.join(''), ink('#8a5a45'), 3, '', 0.5) +
    path(draw`M${x - 74} ${bow + 54}Q${x} ${bow - 6} ${x + 74} ${bow + 54}Z`, ink('#a8704f')) +
    line(draw`M${x} ${bow - 22}v-66`, ink('#fff3e4'), 5) +
    path(draw`M${x + 2} ${bow - 88}h52l-14 15l14 15h-52Z`, ink(HOST)) +
    oval(x, bow + 124, 46, 14, ink('#f3dcb0')) +
    oval(x, bow + 123, 30, 8, ink('#c98f66')) +
    oval(x, bow + 122, 20, 5, ink('#f3dcb0')) +
    box(x - reach * 0.78, height - 74, reach * 0.42, 90, ink(place.accent), 16) +
    box(x + reach * 0.36, height - 74, reach * 0.42, 90, ink(place.accent), 16) +
    sitter(stage, r, x - reach * 0.56, height - 56, 250, HOST, false) +
    sitter(stage, r, x + reach * 0.5, height - 58, 240, undefined, true) +
    oval(x, height - 18, 66, 15, ink('#fffaf2')) +
    line(draw`M${x - 30} ${height - 26}h0M${x - 4} ${height - 32}h0M${x + 24} ${height - 26}h0`, ink('#d8492f'), 24)
  );
};

/**
 * A subject's number chooses by position in this list.
 */
export const boat: readonly Scene[] = [outOnTheWater, inTheHarbour, fromTheBow];
