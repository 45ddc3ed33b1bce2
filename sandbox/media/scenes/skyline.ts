/*
 * Draws a town seen from a distance in four ways: over water, from a hill, across roofs and
 * through a hotel window. Each scene sets a horizon `y`, lays sky and city on it and then adds
 * nearer layers over them, as text joined from back to front. The distance passed to the helpers
 * shrinks towards the front, down to 0. `yards` is laid after a row of buildings to fill what
 * shows beneath it, so the two must stay in that order.
 */
import { city, quay } from '../backdrop';
import { rooftops } from '../houses';
import { landmark } from '../landmarks';
import { panes } from '../masonry';
import { box, draw, line, mix, path, strewn } from '../pen';
import { passer, tour } from '../people';
import { grove, spray, tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { vessel } from '../vessels';
import { bunting, onTheShore, sky } from '../weather';

/** Gardens and yards, wherever roofs leave a gap. */
const yards = (stage: Stage, y: number, distance: number) =>
  box(0, y, stage.width, stage.height - y, stage.ink(mix(stage.place.leaf, '#d9b08a', 0.35), distance));

/** The tour has climbed up to where one sees everything. */
const lookout: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.66;
  // The second `yards` starts at 0.878 of the height, a trifle above the 0.88 where the nearest
  // roofs stand, so it covers their feet without a gap: 702 against 704 at a height of 800.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.35, 0.2, 0.64) +
    yards(stage, y, 0.2) +
    rooftops(stage, r, -20, width, height * 0.78, 92, 0.14) +
    rooftops(stage, r, -40, width, height * 0.88, 100, 0.02) +
    yards(stage, height * 0.878, 0) +
    grove(stage, r, width * 0.4, width, height * 0.93, 84, Math.round(width / 90), 0.02) +
    path(
      draw`M0 ${height * 0.8}Q${width * 0.24} ${height * 0.76} ${width * 0.42} ${height * 0.9}T${width * 0.8} ${height}H0Z`,
      ink(mix(place.leaf, '#2b2145', 0.2)),
    ) +
    path(draw`M0 ${height * 0.87}Q${width * 0.2} ${height * 0.84} ${width * 0.34} ${height}H0Z`, ink(place.leaf)) +
    tree(stage, place.trees[0], width * 0.06, height * 0.9, 330) +
    tour(stage, r, width * 0.3, height * 0.9, 134, 2, false) +
    spray(stage, r, width + 6, 6, 240, 150) +
    strewn(r, 0, height * 0.93, width * 0.4, 40, 24, ink('#f2b84b'), 7)
  );
};

const acrossTheWater: Scene = (stage, r) => {
  const { width, height, place } = stage;
  // Nothing has been taken from `r` yet, so such a place gets exactly the picture that `lookout`
  // would draw from it.
  if (place.water === 'none') return lookout(stage, r);
  const y = height * 0.7;
  // City and trees are passed to `onTheShore` as finished text, so they must be complete before
  // the shore is drawn. The bridge is optional, and the boat keeps to the middle part of the
  // picture.
  return (
    sky(stage, y) +
    onTheShore(
      stage,
      y,
      city(stage, r, y, 1.5, 0.1, 0.62) + grove(stage, r, 0, width, y + 3, 54, Math.round(width / 110), 0.1),
      0.2,
    ) +
    quay(stage, y, 8) +
    (place.bridge ? landmark(stage, place.bridge, width * 0.26, y + 26, 1.1, 0.06) : '') +
    vessel(stage, r, width * r.between(0.3, 0.7), height * 0.9, 210)
  );
};

/** Over the roofs, where the cats live. */
const overTheRoofs: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.74;
  const c = stage.coat(0);
  const ridge = height * 0.8;
  const x = width * 0.3;
  // At least 210, because the chimney reaches 155 to the left of x and the dormer 104 to the
  // right, and both must stand on the ridge. Above a width of about 955 the 0.22 takes over: 264
  // at 1200.
  const half = Math.max(210, width * 0.22);
  // Roof and ridge line go in before chimney, dormer and cat, which stand on them. The bunting and
  // its two poles use the same ends, x + half and 0.44 of the width further on, so they have to be
  // moved together.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.7, 0.14, 0.6) +
    yards(stage, y, 0.12) +
    rooftops(stage, r, -60, width, height * 0.9, 130, 0.04) +
    yards(stage, height * 0.898, 0) +
    grove(stage, r, width * 0.5, width, height * 0.97, 110, Math.round(width / 130)) +
    path(draw`M${x - half - 60} ${height}L${x - half} ${ridge}H${x + half}L${x + half + 70} ${height}Z`, c.roof) +
    line(
      [20, 52, 84].map((up) => draw`M${x - half - 50} ${height - up}H${x + half + 62 - up * 0.5}`).join(''),
      c.dusk,
      5,
      '13 5',
      0.3,
    ) +
    line(draw`M${x - half} ${ridge}H${x + half}`, c.ridge, 10) +
    box(x - 150, ridge - 66, 44, 90, ink(mix(place.stone, '#a8606a', 0.4))) +
    box(x - 155, ridge - 72, 54, 9, c.pale) +
    box(x + 30, ridge - 6, 66, 66, c.pale) +
    panes(x + 63, ridge + 54, 54, 52, 1, 2, c.pane, 0.8, 0.9) +
    path(draw`M${x + 22} ${ridge - 4}l41 -34l41 34Z`, c.ridge) +
    path(draw`M${x - 50} ${ridge - 4}q-4 -30 12 -32l-1 -14l8 6h7l7 -6v16q6 10 2 30q16 0 18 -18q6 26 -18 26Z`, ink('#3b2b3f')) +
    bunting(stage, r, x + half, ridge - 70, width * 0.44, 15) +
    line(draw`M${x + half} ${ridge}v-74M${x + half + width * 0.44} ${height}V${ridge - 74}`, ink('#5b4a5f'), 5)
  );
};

/** The window of a hotel room, on the first morning. */
const fromTheBalcony: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.72;
  const c = stage.coat(0);
  const floor = height * 0.9;
  const half = width * 0.4;
  const x = width / 2;
  const cloth = ink(mix(r.pick([place.accent, '#e0708a', '#f2b84b', '#5b7f9a']), '#fff3e4', 0.7));
  // `side` multiplies every horizontal offset, so one formula gives both curtains. At a width of
  // 1000 the inner top corner is at 840 for 1 and at 160 for -1.
  const curtain = (side: 1 | -1) =>
    path(
      draw`M${x + side * (half + 60)} 0H${x + side * (half - 60)}Q${x + side * (half - 84)} ${height * 0.4} ${x + side * (half + 6)} ${height * 0.6}T${x + side * (half + 8)} ${floor}H${x + side * (half + 60)}Z`,
      cloth,
    ) +
    line(
      draw`M${x + side * (half - 24)} 0Q${x + side * (half - 40)} ${height * 0.4} ${x + side * (half + 22)} ${height * 0.6}M${x + side * (half + 14)} 0Q${x + side * half} ${height * 0.4} ${x + side * (half + 38)} ${height * 0.6}`,
      ink('#5b3a6a'),
      4,
      '',
      0.14,
    );
  return (
    sky(stage, y) +
    city(stage, r, y, 1.45, 0.12, 0.58) +
    yards(stage, y, 0.12) +
    rooftops(stage, r, -40, width, height * 0.86, 100, 0.06) +
    box(0, height * 0.855, width, height, ink(mix(place.stone, '#8a5a75', 0.4))) +
    line(draw`M0 ${height * 0.7}H${width}`, c.dusk, 7) +
    line(draw`M0 ${height * 0.78}H${width}`, c.dusk, height * 0.16, '5 21') +
    passer(stage, r, x - half * 0.3, floor + 26, 250) +
    curtain(1) +
    curtain(-1) +
    box(0, 0, x - half - 54, height, ink(mix(place.accent, '#4b2f5a', 0.4))) +
    box(x + half + 54, 0, width, height, ink(mix(place.accent, '#4b2f5a', 0.4))) +
    line(draw`M${x - half - 54} ${height}V0M${x + half + 54} ${height}V0`, ink('#fff0dc'), 12)
  );
};

/**
 * For a place whose water is 'none', the first two entries give the same kind of picture.
 */
export const skyline: readonly Scene[] = [acrossTheWater, lookout, overTheRoofs, fromTheBalcony];
