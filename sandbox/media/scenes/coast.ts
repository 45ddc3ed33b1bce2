/*
 * Composes seaside scenes as strings of SVG markup. Each scene derives a few anchor positions from
 * the stage's size, then joins the pieces that the drawing helpers return. Later pieces cover
 * earlier ones, so the lists run from sky to foreground and moving a piece changes what hides
 * what. The random source is used up as the code runs, so the order of the calls that take it
 * shapes the picture too.
 */
import { pavement } from '../backdrop';
import { cafeTable, parasol } from '../furniture';
import { cottage, house } from '../houses';
import { landmark } from '../landmarks';
import { beads, box, draw, line, mix, path } from '../pen';
import { tour } from '../people';
import { flowers, spray, tree } from '../plants';
import type { Scene } from '../stage';
import { vessel } from '../vessels';
import { hills, sky, water, waves } from '../weather';

/** Houses that climb up from the sea. */
const cliffVillage: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.6;
  const rock = ink(mix(place.stone, '#a5647a', 0.5));
  // The cliff takes 62% of the width, but at most 620, measured from the right edge: it starts at
  // 380 on a width of 1000 and at 980 on 1600.
  const left = width - Math.min(width * 0.62, 620);
  // With these kinds of house every spot in a row gets one. Otherwise a spot has a 28% chance of a
  // tree, and failing that gets a cottage nudged a little off its place.
  const steep = ['tile', 'white', 'shophouse', 'painted', 'adobe'].includes(place.houses);
  // Row 0 is the lowest and nearest. Rows are generated from 0 to 3 and reversed afterwards, so
  // that row 3 is painted first and lower roofs overlap the feet above them. Reversing the numbers
  // before the map would hand the random draws to other rows.
  const rows = [0, 1, 2, 3]
    .map((row) => {
      // Each higher row starts 62 further right, along the slant of the cliff. On a narrow stage a
      // row can stay empty: at width 300, row 3 would start at 360, past the limit of 330.
      const from = left + 60 + row * 62;
      const up = y + 34 - row * 60;
      let drawn = '';
      for (let x = from; x < width + 30; x += 66) {
        // Each step of 66 to the right lifts the foot by about 5, so a row climbs as it goes.
        const foot = up - (x - from) * 0.08;
        if (steep) drawn += house(stage, r, x, foot, 62, r.pick([94, 114]), 0.06);
        else if (r.chance(0.28)) drawn += tree(stage, r.pick(place.trees), x, foot + 6, r.between(60, 84), 0.06);
        else drawn += cottage(stage, r, x + r.between(-8, 8), foot + r.between(-12, 12), r.pick([74, 90]), 64, 0.06);
      }
      return drawn;
    })
    .reverse();
  return (
    sky(stage, y) +
    hills(stage, r, y, 70, ink('#9a7fa8', 0.45)) +
    water(stage, y - 10) +
    waves(stage, y + 20, height, 4) +
    path(
      draw`M${left - 30} ${y + 60}Q${left + 40} ${y - 60} ${left + 190} ${y - 150}T${width} ${y - 250}V${height}H${left + 90}Q${left - 40} ${y + 110} ${left - 30} ${y + 60}Z`,
      rock,
    ) +
    landmark(stage, place.shrine, width * 0.88, y - 200, 0.62, 0.14) +
    rows.join('') +
    path(
      draw`M${left - 40} ${y + 62}Q${left + 160} ${y + 18} ${width} ${y + 36}V${height}H${left + 60}Q${left - 90} ${y + 130} ${left - 40} ${y + 62}Z`,
      ink(mix(place.stone, '#fbe6c4', 0.6)),
    ) +
    tour(stage, r, left + 200, y + 96, 76, 3, true) +
    tree(stage, place.trees[0], width * 0.92, y + 110, 170) +
    parasol(stage, left + 110, y + 110, 66, '#d8492f') +
    vessel(stage, r, Math.max(90, left * 0.5), y + 96, 190, 'sail')
  );
};

/** A lighthouse, a path along the cliffs, and wind. */
const cliffPath: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.52;
  const c = stage.coat(0);
  const x = width * 0.76;
  // Tower, headland, grass and road are all offset from this height, so they move together when it
  // changes.
  const top = height * 0.5;
  // The tower's stripes are one dashed stroke, 31 thick and 138 long: dashes of 24 with gaps of 24
  // leave three red bands. The half-transparent strip after it shades the right side of white and
  // red alike.
  return (
    sky(stage, y) +
    path(draw`M0 ${y}Q${width * 0.12} ${y - 90} ${width * 0.3} ${y - 40}T${width * 0.5} ${y}Z`, ink('#9a7fa8', 0.4)) +
    water(stage, y) +
    waves(stage, y + 16, height, 5) +
    vessel(stage, r, width * 0.3, y + 54, 110, 'sail') +
    path(
      draw`M${width} ${top - 14}Q${width * 0.72} ${top - 26} ${width * 0.58} ${top + 20}L${width * 0.54} ${top + 100}L${width * 0.44} ${top + 150}L${width * 0.4} ${height}H${width}Z`,
      ink('#b9768a'),
    ) +
    path(
      draw`M${width} ${top - 14}Q${width * 0.72} ${top - 26} ${width * 0.58} ${top + 20}Q${width * 0.7} ${top + 30} ${width * 0.66} ${top + 90}T${width * 0.3} ${height}H${width}Z`,
      c.leaf,
    ) +
    path(
      draw`M${width} ${top + 40}Q${width * 0.8} ${top + 60} ${width * 0.84} ${top + 120}T${width * 0.56} ${height}H${width * 0.72}Q${width * 0.98} ${top + 170} ${width} ${top + 80}Z`,
      ink('#f3ddb8'),
    ) +
    path(draw`M${x - 22} ${top}L${x - 15} ${top - 150}H${x + 15}L${x + 22} ${top}Z`, c.white) +
    line(draw`M${x} ${top - 8}V${top - 146}`, c.red, 31, '24 24') +
    path(draw`M${x + 5} ${top}V${top - 150}H${x + 15}L${x + 22} ${top}Z`, c.dusk, 0.16) +
    box(x - 20, top - 158, 40, 8, c.dusk) +
    box(x - 11, top - 180, 22, 22, c.gold) +
    path(draw`M${x - 15} ${top - 180}L${x} ${top - 200}L${x + 15} ${top - 180}Z`, c.red) +
    house(stage, r, x + 76, top - 2, 84, 84, 0.04) +
    tour(stage, r, width * 0.72, height * 0.88, 104, 2, true) +
    beads(draw`M${width * 0.5} ${height * 0.95}q60 -30 130 -24M${width * 0.84} ${height * 0.72}h90`, ink('#f58ca0'), 7, 17)
  );
};

/** A terrace high above the bay, where lunch takes all afternoon. */
const overTheBay: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.46;
  const c = stage.coat(0);
  const floor = height * 0.86;
  // Height of the hillside at x: y + 92 at the middle of the stage, falling to y - 58 at the right
  // edge, which is 150 higher up.
  const slope = (x: number) => y + 92 - ((x - width * 0.5) / (width * 0.5)) * 150;
  // One cottage for each 40 of width. Their x is random between 0.62 and 1.02 of the width, but
  // the extra drop below the slope grows with i, so later and nearer cottages are painted over
  // earlier ones.
  const village = Array.from({ length: Math.round(width / 40) }, (_, i) => {
    const x = width * (0.62 + 0.4 * r());
    return cottage(stage, r, x, slope(x) + 20 + (i / Math.round(width / 40)) * 90, 52, 42, 0.14);
  });
  // A place without a mount, or with 'hillTower', gets plain hills. The balusters are a dashed
  // stroke 74 thick around floor - 50, reaching from floor - 87 to floor - 13, just enough to
  // overlap the rails above and below.
  return (
    sky(stage, y) +
    (place.mount && place.mount !== 'hillTower'
      ? landmark(stage, place.mount, width * 0.26, y + 2, 0.8, 0.5, '#8a72a0')
      : hills(stage, r, y, 80, ink('#9a7fa8', 0.5))) +
    water(stage, y) +
    waves(stage, y + 20, height * 0.8, 3) +
    path(
      draw`M${width * 0.5} ${y + 96}Q${width * 0.66} ${y + 70} ${width * 0.78} ${y - 10}T${width} ${y - 90}V${height}H${width * 0.7}Q${width * 0.74} ${y + 190} ${width * 0.5} ${y + 96}Z`,
      ink(mix(place.leaf, '#d9b08a', 0.3), 0.12),
    ) +
    village.join('') +
    landmark(stage, place.shrine, width * 0.9, y - 44, 0.5, 0.14) +
    vessel(stage, r, width * 0.34, y + 74, 110, 'sail') +
    vessel(stage, r, width * 0.16, y + 130, 150, 'sail') +
    box(0, floor, width, height, pavement(stage)) +
    line(draw`M0 ${floor + 36}H${width}`, c.dusk, 3, '70 5', 0.16) +
    box(0, floor - 14, width, 14, c.white) +
    line(draw`M0 ${floor - 50}H${width}`, c.white, 74, '15 23') +
    box(0, floor - 98, width, 15, c.white) +
    cafeTable(stage, r, width * 0.34, height * 0.985, 210, true) +
    flowers(stage, r, width * 0.66, height * 0.98, 90) +
    tree(stage, 'olive', width * 0.94, height * 0.98, 250) +
    spray(stage, r, -8, 30, 300, 20) +
    beads(draw`M40 60q70 16 130 60M10 90q60 24 100 70`, ink('#e8508a'), 17, 30)
  );
};

export const coast: readonly Scene[] = [cliffVillage, overTheBay];
/**
 * Exported on its own and left out of the coast list, so a pick from that list cannot return it.
 */
export const lighthouse = cliffPath;
