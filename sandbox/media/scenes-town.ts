/*
 * Paints streets, markets, evenings, bicycle rides and skylines as strings of SVG markup. A scene
 * derives its horizon or ground line from the stage, works out from the width how many tables,
 * stalls or riders fit where it repeats them, and joins the layers from back to front, so order
 * decides what hides what. Larger pieces such as the lane, the stall and the café table are
 * helpers that the scenes place. They all draw from the random source they are handed, so the
 * order of the calls also decides which values a piece gets.
 */
import { city, pavement, quay, railing } from './backdrop';
import { awning, house, rooftops, terrace } from './houses';
import { landmark } from './landmarks';
import { panes } from './masonry';
import { beads, box, dot, draw, line, mix, path, put, strewn, type Random } from './pen';
import { bicycle, crowd, cyclist, dog, HOST, passer, sitter, tour } from './people';
import { flowers, grove, spray, tree } from './plants';
import type { Scene, Stage } from './stage';
import { birds, bunting, lamps, lantern, sky, water } from './weather';

/** A small round table with two people at it. */
export function cafeTable(stage: Stage, r: Random, x: number, y: number, size: number, host = false): string {
  const c = stage.coat(0);
  // Draws one chair for either side, with side as -1 or 1: a front leg, the seat 30 units up, and
  // a back that rises to 66 on the outside.
  const chair = (side: number) => line(draw`M${side * 34} 0V-30h${side * 18}M${side * 52} 0V-66`, c.dusk, 4);
  // Chairs, then people, then their legs, then the table, so the table top passes in front of the
  // knees. The drawing is made for size 100 with the origin on the ground at the foot of the
  // table. With host set, the person on the left wears the host's colour.
  return put(
    x,
    y,
    size / 100,
    chair(-1) +
      chair(1) +
      sitter(stage, r, -40, -32, 74, host ? HOST : undefined, false) +
      sitter(stage, r, 40, -32, 74, undefined, true) +
      line('M-48 -30L-24 -28V-2M48 -30L24 -28V-2', stage.ink('#4b3f6a'), 11) +
      line('M0 0V-42M-12 0H12', c.dusk, 4) +
      box(-27, -46, 54, 6, c.white, 3) +
      path('M-15 -46l-3 -13h9l-3 13ZM9 -46l-3 -13h9l-3 13Z', c.red) +
      dot(0, -52, 4, c.gold),
  );
}

/** Houses that step back on both sides of a lane; the way ends at the landmark. */
function lane(stage: Stage, r: Random, horizon: number, tall: number, floor: string): string {
  const { width, height, place } = stage;
  // Paints one side of the lane from the far end to the near one, so that nearer houses overlap
  // those behind. The order of the list matters for that.
  const wing = (side: 1 | -1) =>
    [4, 3, 2, 1, 0]
      .map((i) => {
        const size = 1 - i * 0.16;
        // Nearer houses stand further out and further apart. With a width of 1040 or more, the
        // offsets from the middle are 266, 320, 382, 452 and 530 from the farthest to the nearest.
        // Below 1040 they move inward with half the width.
        const x = width / 2 + side * (Math.min(width * 0.5, 520) - i * i * -4 - i * 82 + 10);
        // The power bunches the far houses near the horizon: the nearest stands at 62% of the way
        // down, the farthest at about 3%. The index must stay below 4.4. From 5 on the base would
        // be negative, and a negative number to the power of 1.3 is NaN, which would end up in the
        // markup.
        return house(stage, r, x, horizon + (height - horizon) * 0.62 * (1 - i / 4.4) ** 1.3, 150 * size, tall * size, i * 0.08);
      })
      .join('');
  // Has to stay the same limit as in wing above. The paler strip of the road and the rows at the
  // far sides are measured from it.
  const spread = Math.min(width * 0.5, 520);
  // Beyond 1120 units the two wings, which stop growing apart at 1040, leave room at the edges,
  // and rows of houses fill it. At 1400 the left row runs from -40 to 130.
  return (
    city(stage, r, horizon + 6, 0.9, 0.36, 0.5) +
    box(0, horizon, width, height - horizon, floor) +
    path(
      draw`M${width / 2 - 40} ${horizon}H${width / 2 + 40}L${width / 2 + spread * 0.9} ${height}H${width / 2 - spread * 0.9}Z`,
      stage.ink('#fff3e4'),
      0.22,
    ) +
    (width > 1120
      ? terrace(stage, r, -40, width / 2 - spread - 50, horizon + (height - horizon) * 0.62, tall * 0.8) +
        terrace(stage, r, width / 2 + spread + 50, width + 20, horizon + (height - horizon) * 0.62, tall * 0.8)
      : '') +
    wing(-1) +
    wing(1) +
    strewn(r, 0, height * 0.86, width, height * 0.13, 40, stage.ink(mix(place.stone, '#7a4a60', 0.35)), 5, 0.4)
  );
}

const narrowLane: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.6;
  // People, table and flowers are set off from the middle in fixed units, as the houses are in a
  // wide picture. The second bunting is lower, shorter and smaller than the first, so it seems to
  // hang further down the lane.
  const middle = width / 2;
  return (
    sky(stage, y) +
    lane(stage, r, y, 460, pavement(stage)) +
    bunting(stage, r, middle - 250, y - 180, 500, 22) +
    bunting(stage, r, middle - 190, y - 96, 370, 15) +
    passer(stage, r, middle - 30, y + 40, 54) +
    passer(stage, r, middle + 12, y + 44, 56) +
    tour(stage, r, middle + 34, height * 0.9, 122, 3, false) +
    flowers(stage, r, middle - 270, height * 0.9, 58) +
    cafeTable(stage, r, middle + 250, height * 0.94, 128) +
    flowers(stage, r, middle + 352, height * 0.95, 62) +
    dog(stage, r, middle - 190, height * 0.95, 36)
  );
};

const upTheSteps: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.5;
  const middle = width / 2;
  // Eleven slabs from top to bottom, from 170 to 470 wide. A slab is 60 high while the next begins
  // after an eleventh of the lower half, about 41 units at a height of 900, so the later slab
  // covers the rest. The overlap lasts up to a height of 1320; beyond that the slabs no longer
  // touch.
  const steps = Array.from({ length: 11 }, (_, i) => {
    const w = 170 + i * 30;
    const top = y + 8 + i * ((height - y) / 11);
    return box(middle - w / 2, top, w, 60, ink(mix(place.stone, i % 2 ? '#fff3e4' : '#a8707f', i % 2 ? 0.6 : 0.16)));
  });
  // Houses go down the hill on a diagonal, 62 units out and 62 down for each one, and from far to
  // near. The first is 96 by 210 and the last 132 by 300, so the index counts down to paint the
  // big ones over the small ones.
  const wall = (side: 1 | -1) =>
    [3, 2, 1, 0]
      .map((i) =>
        house(stage, r, middle + side * (152 + (3 - i) * 62), y + 66 + (3 - i) * 62, 132 - i * 12, 300 - i * 30, i * 0.06),
      )
      .join('');
  // The pots on the right stand 20 units lower than their partners on the left and have their own
  // colour, so the stairs don't look like a mirror image.
  const pots = [0, 1, 2, 3].map(
    (i) =>
      flowers(stage, r, middle - 96 - i * 38, y + 100 + i * 78, 38 + i * 5) +
      flowers(stage, r, middle + 100 + i * 38, y + 120 + i * 78, 38 + i * 5, '#3f7f8f'),
  );
  return (
    sky(stage, y) +
    city(stage, r, y + 20, 0.8, 0.5, 0.2) +
    landmark(stage, place.shrine, middle, y + 14, 1.05, 0.12) +
    box(0, y + 60, width, height, pavement(stage)) +
    (width > 900
      ? terrace(stage, r, -50, middle - 400, height * 0.86, 300, 0.05) +
        terrace(stage, r, middle + 400, width, height * 0.86, 300, 0.05)
      : '') +
    steps.join('') +
    wall(-1) +
    wall(1) +
    pots.join('') +
    bunting(stage, r, middle - 190, y - 20, 380, 20, true) +
    passer(stage, r, middle + 30, y + 66, 60) +
    tour(stage, r, middle + 40, height * 0.84, 108, 2, false)
  );
};

/** A café on the corner, seen from across the street. */
const cornerCafe: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.84;
  const c = stage.coat(0);
  // About one table for 330 units of width, but at least two. They start at 54% of the width and
  // share the next 42%, so four tables stand at 54, 64.5, 75 and 85.5%, under an awning that
  // reaches from 45 to 95%. The host sits at the first.
  const tables = Math.max(2, Math.round(width / 330));
  return (
    sky(stage, height * 0.5) +
    landmark(stage, stage.place.landmarks[0], width * 0.3, y - 110, 1.9, 0.36) +
    terrace(stage, r, width * 0.42, width + 40, y, 440) +
    terrace(stage, r, -40, width * 0.14, y, 400) +
    rooftops(stage, r, width * 0.12, width * 0.44, y, 150, 0.3) +
    box(0, y - 4, width, height, pavement(stage)) +
    line(draw`M0 ${y + 42}H${width}`, c.dusk, 3, '46 6', 0.16) +
    awning(width * 0.7, y - 150, width * 0.5, 34, c.red, c.white) +
    lamps(stage, width * 0.12, y - 196, width * 0.32, 26) +
    tree(stage, stage.place.trees[0], width * 0.24, y + 6, 230) +
    Array.from({ length: tables }, (_, i) =>
      cafeTable(stage, r, width * (0.54 + (i * 0.42) / tables), y + 34 + (i % 2) * 14, 118, i === 0),
    ).join('') +
    passer(stage, r, width * 0.12, y + 50, 124) +
    passer(stage, r, width * 0.33, y + 56, 126) +
    put(width * 0.22, y + 74, 0.98, bicycle(stage, r)) +
    flowers(stage, r, width * 0.45, y + 44, 56) +
    flowers(stage, r, width * 0.97, y + 52, 60)
  );
};

/**
 * The number of colours matters to cratesFromAbove, which moves on by three for each crate. As 3
 * and 8 have no common factor, a row goes through all eight before one returns. With nine colours
 * it would see just three.
 */
const PRODUCE = ['#f28a3a', '#d8392f', '#f2c14e', '#7fae5a', '#6a3f7a', '#f58ca0', '#4f8a4a', '#f6e3c0'];

/** A stall with its cloth, its crates and whoever sells there. */
function stall(stage: Stage, r: Random, x: number, y: number, w: number, colour: string): string {
  const c = stage.coat(0);
  const crates = 3;
  // Three crates share 90% of the stall with 6 units between them. In a stall 200 wide they begin
  // at x - 90, x - 30 and x + 30 and are 54 wide. The fruit lies in two rows, the upper one
  // shorter, and the crate is painted over the lower row so that the heap seems to sit inside.
  const heaps = Array.from({ length: crates }, (_, i) => {
    const goods = stage.ink(r.pick(PRODUCE));
    const at = x - w * 0.45 + (i * w * 0.9) / crates;
    const wide = (w * 0.9) / crates - 6;
    return (
      beads(draw`M${at + 9} ${y - 78}h${wide - 12}M${at + 15} ${y - 87}h${wide - 24}`, goods, 15, 12.5) +
      box(at, y - 76, wide, 24, stage.ink('#c98f5f')) +
      line(draw`M${at} ${y - 64}h${wide}`, stage.ink('#a8704a'), 2)
    );
  });
  // The seller comes after the dark back wall and before the goods and the cloth, which hide the
  // lower half. The awning is last because it hangs over the posts.
  return (
    line(draw`M${x - w / 2 + 5} ${y}V${y - 176}M${x + w / 2 - 5} ${y}V${y - 176}`, stage.ink('#7b5a5a'), 5) +
    box(x - w * 0.46, y - 176, w * 0.92, 120, c.dusk, 0, 0.3) +
    sitter(stage, r, x + r.between(-0.2, 0.2) * w, y - 76, 104) +
    heaps.join('') +
    box(x - w * 0.47, y - 53, w * 0.94, 53, stage.ink(mix(colour, '#3a1f4a', 0.3))) +
    line(draw`M${x - w * 0.47} ${y - 27}h${w * 0.94}`, c.white, 53, '3 21', 0.2) +
    awning(x, y - 200, w * 1.08, 44, stage.ink(colour), c.white)
  );
}

const stalls: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.8;
  const count = Math.max(2, Math.round(width / 270));
  const colours = ['#d8492f', '#2f7f86', '#f2b84b', '#e0708a'];
  // A random start in the four colours, counted on from stall to stall. Neighbours differ, and the
  // same colour returns with the fifth stall.
  const first = Math.floor(r() * 4);
  return (
    sky(stage, height * 0.56) +
    landmark(stage, place.landmarks[0], width * 0.62, y - 130, 1.45, 0.26) +
    terrace(stage, r, -40, width, y - 40, 300, 0.2) +
    box(0, y - 44, width, height, pavement(stage)) +
    Array.from({ length: count }, (_, i) =>
      stall(stage, r, (width * (i + 0.5)) / count, y + (i % 2) * 10, (width / count) * 0.8, colours[(first + i) % 4]),
    ).join('') +
    bunting(stage, r, -20, y - 290, width * 0.56, 24, true) +
    bunting(stage, r, width * 0.5, y - 300, width * 0.56, 24, true) +
    tour(stage, r, width * r.between(0.4, 0.5), height * 0.95, 136, 2, false) +
    crowd(stage, r, width * 0.62, width, height * 0.96, 132, Math.max(2, Math.round(width / 420))) +
    passer(stage, r, width * 0.07, height * 0.97, 136)
  );
};

/** Crates side by side, from above, and the hand of somebody who knows which ones are ripe. */
const cratesFromAbove: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  // The number of columns is rounded, then the width is divided by it, so the crates fill the
  // picture exactly. A picture of 1200 by 800 has five columns of 240 and four rows of 200. A
  // width under 112 rounds to no columns and leaves no crates.
  const cols = Math.round(width / 225);
  const rows = Math.round(height / 200);
  const w = width / cols;
  const h = height / rows;
  const crates = Array.from({ length: cols * rows }, (_, i) => {
    const x = (i % cols) * w + 7;
    const y = Math.floor(i / cols) * h + 7;
    const goods = PRODUCE[(i * 3 + Math.floor(i / cols)) % PRODUCE.length];
    const size = r.pick([26, 34, 44]);
    const lines: string[] = [];
    // Rows of fruit are 84% of their size apart and odd rows are shifted sideways, so the fruit
    // nestles into the gaps. In a crate cell 200 high, fruit of 44 gets rows at 44, 81, 118 and
    // 155; the next would pass the limit of about 163 and touch the rim.
    for (let row = 0, top = y + 22 + size / 2; top < y + h - 24 - size * 0.3; row++, top += size * 0.84)
      lines.push(draw`M${x + 20 + size / 2 + (row % 2) * size * 0.45} ${top}h${w - 54 - size * 1.3}`);
    const d = lines.join('');
    // The same rows are painted three times with the same spacing: dark and full size as shadow,
    // brighter and smaller a little to the upper left, then a small highlight further that way.
    // The highlight moves with the size, by 8 and 10 units for fruit of 44. A different spacing in
    // one pass would drive the layers apart.
    return (
      box(x, y, w - 14, h - 14, ink('#b87f52'), 5) +
      box(x + 11, y + 11, w - 36, h - 36, ink('#6b4250'), 3) +
      beads(d, ink(mix(goods, '#3a1f4a', 0.2)), size, size * 0.96) +
      `<g transform="translate(-2 -3)">${beads(d, ink(goods), size * 0.88, size * 0.96)}</g>` +
      `<g transform="translate(${-Math.round(size * 0.18)} ${-Math.round(size * 0.22)})">${beads(d, ink('#fffaf2'), size * 0.2, size * 0.96, 0.55)}</g>` +
      (i % 3 === 1 ? line(draw`M${x + w - 60} ${y + 4}v-12h34v22h-34Z`, ink('#fffaf2'), 6) : '')
    );
  });
  return box(0, 0, width, height, ink('#8a5a55')) + crates.join('') + hand(stage, width * 0.62, height * 0.58, 38, HOST);
};

export function hand(stage: Stage, x: number, y: number, turn: number, sleeve: string, skin = '#c98a66'): string {
  const { ink } = stage;
  // Drawn as if reaching to the left, with the origin in the hand and the sleeve running off to
  // the right. The sleeve is 700 long so that its end can lie outside: turned by 38 degrees from
  // the spot used over the crates, it ends near 1295, 895 in a picture of 1200 by 800.
  const arm =
    line('M70 0H700', ink(sleeve), 74) +
    line('M72 -28V28', ink('#3b2b3f'), 4, '', 0.2) +
    line('M20 0H60', ink(skin), 46) +
    line('M14 -14L-24 -22M10 -3L-34 -6M12 9L-27 12M32 18L4 38', ink(skin), 15);
  // The opacity sits on the group of the shadow and not on its lines, so places where fingers and
  // arm overlap don't get darker. The shadow is moved before it is turned, which keeps it below
  // and to the right at any angle.
  return draw`<g transform="translate(${x + 9} ${y + 13})rotate(${turn})" opacity=".16">${line('M20 0H700', '#2b1838', 66)}${line('M14 -14L-24 -22M10 -3L-34 -6M12 9L-27 12', '#2b1838', 15)}</g><g transform="translate(${x} ${y})rotate(${turn})">${arm}</g>`;
}

/** Lamps over a street that doesn't go to bed. */
const lateStreet: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.78;
  const tables = Math.max(2, Math.round(width / 300));
  // The divisor leaves the same margin left and right: four tables at a width of 1200 stand
  // between 171 and 1029. The glow lies on the pavement and under the tables, and the three
  // strings of lamps get lower and larger towards the viewer.
  return (
    sky(stage, height * 0.6) +
    landmark(stage, stage.place.landmarks[0], width * 0.56, y - 110, 1.6, 0.34) +
    terrace(stage, r, -30, width, y, 290) +
    box(0, y - 3, width, height, stage.ink(mix(stage.place.stone, '#5b3a75', 0.3))) +
    path(draw`M0 ${y}H${width}V${y + 36}Q${width / 2} ${y + 60} 0 ${y + 36}Z`, '#ffd98a', 0.22) +
    [0, 1, 2].map((i) => lamps(stage, -30 + i * 30, y - 210 + i * 44, width + 60, 22 + i * 8)).join('') +
    Array.from({ length: tables }, (_, i) =>
      cafeTable(stage, r, (width * (i + 0.6)) / (tables + 0.2), y + 52 + (i % 2) * 34, 124),
    ).join('') +
    tour(stage, r, width * 0.52, height * 0.97, 132, 2, true) +
    lantern(stage, width * 0.05, height * 0.95, 190)
  );
};

const roofTerrace: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.66;
  // Floor of the terrace, and the measure for the railing, the posts and the lamps. The posts rise
  // 250 above it at 4% and 96% of the width, and both strings of lamps span exactly that stretch,
  // so the three have to move together. The railing precedes the tables so that the guests are in
  // front of it.
  const floor = height * 0.86;
  return (
    sky(stage, y) +
    city(stage, r, y + 10, 1.2, 0.16, 0.66) +
    rooftops(stage, r, -30, width, floor, 110, 0) +
    box(0, floor - 8, width, height, ink('#8a5a75')) +
    railing(stage, -10, floor, width + 20, 62) +
    line(draw`M${width * 0.04} ${height}V${floor - 250}M${width * 0.96} ${height}V${floor - 250}`, ink('#3b2b4f'), 6) +
    lamps(stage, width * 0.04, floor - 248, width * 0.92, 38) +
    lamps(stage, width * 0.04, floor - 200, width * 0.92, 50) +
    cafeTable(stage, r, width * 0.26, height * 0.97, 150, true) +
    cafeTable(stage, r, width * 0.56, height * 0.98, 146) +
    passer(stage, r, width * 0.8, height * 0.97, 146) +
    passer(stage, r, width * 0.87, height * 0.98, 140) +
    flowers(stage, r, width * 0.41, height * 0.98, 66) +
    flowers(stage, r, width * 0.98, height * 0.98, 70)
  );
};

/** Riding along the water in the evening wind. */
const rideAlong: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.56;
  const road = height * 0.72;
  const riders = Math.max(2, Math.round(width / 330));
  // The water runs a little under the quay and the pavement, so no gap shows between them. The
  // riders are spread as the tables in lateStreet are, alternate between two tracks 34 units
  // apart, and the last one wears the host's colour.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.05, 0.24, 0.64) +
    water(stage, y, road + 10) +
    quay(stage, road, 8) +
    box(0, road + 4, width, height, pavement(stage)) +
    box(0, road + 44, width, height * 0.16, ink('#c9707f'), 0, 0.85) +
    line(draw`M0 ${road + 44 + height * 0.08}H${width}`, ink('#fff3e4'), 5, '44 34') +
    grove(stage, r, 0, width, road + 12, 250, Math.max(2, Math.round(width / 330))) +
    Array.from({ length: riders }, (_, i) =>
      cyclist(stage, r, (width * (i + 0.6)) / (riders + 0.2), road + 74 + (i % 2) * 34, 172, i === riders - 1 ? HOST : undefined),
    ).join('') +
    strewn(r, 0, height * 0.95, width, 20, 30, ink('#d98a6f'), 8, 0.6) +
    birds(stage, r, width * 0.2, height * 0.16)
  );
};

/** Flower fields in stripes, and a road through them. */
const throughTheFields: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.5;
  // Picks the colour of the first stripe. The flowers in the foreground use the same colour and
  // the next one, so they belong to the field behind them.
  const first = Math.floor(r() * 5);
  const colours = ['#e0506a', '#f2b84b', '#f58ca0', '#8f6fb0', '#f0784f'];
  const deep = height * 0.26;
  const stripes = Array.from({ length: 12 }, (_, i) => {
    const from = width * (i / 12);
    // Pushes a point away from the middle by 2.1, which gives the stripes their slant. At a width
    // of 1200 the first stripe is 0 to 100 at the horizon and -660 to -450 at its lower end, so
    // the fan fills the picture to both sides.
    const spread = (x: number) => width / 2 + (x - width / 2) * 2.1;
    const next = width * ((i + 1) / 12);
    // Even stripes are flowers and odd ones green. Halving the index is fine because it happens
    // for even stripes alone and gives a whole number. Six flower stripes share five colours, so
    // the last one repeats the first.
    return (
      path(
        draw`M${from} ${y}H${next}L${spread(next)} ${y + deep}H${spread(from)}Z`,
        i % 2 ? ink('#6f9a5a') : ink(colours[(first + i / 2) % 5]),
      ) + (i % 2 ? '' : strewn(r, Math.max(0, from), y + 12, next - from, deep * 0.7, 7, ink('#fff3e4'), 4, 0.5))
    );
  });
  return (
    sky(stage, y) +
    city(stage, r, y, 0.8, 0.42, 0.68) +
    grove(stage, r, 0, width, y + 4, 62, Math.round(width / 90), 0.24) +
    stripes.join('') +
    box(0, y + deep, width, height, ink('#8fae6a')) +
    box(0, y + deep + 20, width, height * 0.13, ink('#ecd2b4')) +
    cyclist(stage, r, width * 0.34, height * 0.885, 176) +
    cyclist(stage, r, width * 0.6, height * 0.87, 172, HOST) +
    strewn(r, 0, height * 0.93, width, height * 0.07, Math.round(width / 12), ink(colours[first]), 13) +
    strewn(r, 0, height * 0.94, width, height * 0.06, Math.round(width / 16), ink('#fff3e4'), 9) +
    strewn(r, 0, height * 0.93, width, height * 0.07, Math.round(width / 22), ink(colours[(first + 1) % 5]), 11)
  );
};

/** One bicycle, left against a wall while its owner looks at the view. */
const restingBicycle: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.58;
  const wall = height * 0.7;
  const stone = ink(mix(place.stone, '#9a6a80', 0.25));
  // The wall is painted down to 90% of the height and the pavement from 88%, so they meet without
  // a gap. The stone joints come before the pale coping, which covers the top of the wall and
  // carries the flowers.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.3, 0.2, 0.7) +
    water(stage, y, wall + 4) +
    box(0, wall, width, height * 0.2, stone) +
    line(draw`M0 ${wall + 24}H${width}M30 ${wall + 70}H${width}`, ink('#3b2b4f'), 44, '74 4', 0.1) +
    box(0, wall - 10, width, 16, ink('#fff3e4')) +
    box(0, height * 0.88, width, height, pavement(stage)) +
    put(width * 0.4, height * 0.93, 2.3, bicycle(stage, r, HOST)) +
    flowers(stage, r, width * 0.82, wall - 8, 84) +
    flowers(stage, r, width * 0.9, wall - 8, 66, '#3f7f8f') +
    spray(stage, r, -6, 20, 260, 24) +
    spray(stage, r, 40, -10, 220, 50) +
    dog(stage, r, width * 0.74, height * 0.95, 64)
  );
};

const acrossTheWater: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.7;
  // The reflection draws the shore group again, upside down and at 60% of its height. The shift of
  // 1.6 times y keeps the waterline in place, since -0.6y + 1.6y is y, and a roof 100 units above
  // it appears 60 below. Both numbers have to change together. A place without a bridge adds
  // nothing here.
  return (
    sky(stage, y) +
    `<g id="shore">${city(stage, r, y, 1.5, 0.1, 0.62)}${grove(stage, r, 0, width, y + 3, 54, Math.round(width / 110), 0.1)}</g>` +
    water(stage, y) +
    draw`<use href="#shore" transform="matrix(1 0 0 -.6 0 ${y * 1.6})" opacity=".2"/>` +
    quay(stage, y, 8) +
    (place.bridge ? landmark(stage, place.bridge, width * 0.26, y + 26, 1.1, 0.06) : '') +
    put(width * r.between(0.5, 0.7), height * 0.87, 1, '') +
    birds(stage, r, width * 0.3, height * 0.2, 6)
  );
};

/** The tour has climbed up to where one sees everything. */
const lookout: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.66;
  const c = stage.coat(0);
  // The near row of roofs follows the far one, and both slopes follow the roofs. At 30% of the
  // width the dark slope begins at about 83% of the height and the bright one at about 96%, so the
  // walkers at 90% stand on the dark one.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.35, 0.2, 0.64) +
    rooftops(stage, r, -20, width, height * 0.78, 92, 0.14) +
    rooftops(stage, r, -40, width, height * 0.88, 100, 0.02) +
    path(
      draw`M0 ${height * 0.8}Q${width * 0.24} ${height * 0.76} ${width * 0.42} ${height * 0.9}T${width * 0.8} ${height}H0Z`,
      ink(mix(place.leaf, '#2b2145', 0.2)),
    ) +
    path(draw`M0 ${height * 0.87}Q${width * 0.2} ${height * 0.84} ${width * 0.34} ${height}H0Z`, c.leaf) +
    tree(stage, place.trees[0], width * 0.06, height * 0.9, 330) +
    tour(stage, r, width * 0.3, height * 0.9, 134, 2, false) +
    spray(stage, r, width + 6, 6, 240, 150) +
    strewn(r, 0, height * 0.93, width * 0.4, 40, 24, ink('#f2b84b'), 7)
  );
};

/** Over the roofs, where the cats live. */
const overTheRoofs: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.74;
  const c = stage.coat(0);
  // Height of the near roof's ridge, from which the chimney, the dormer, the cat and the posts for
  // the bunting are measured.
  const ridge = height * 0.8;
  // The rows of tiles end at 57, 55 and 53% of the width as they go up, because the right edge of
  // the roof slopes inward from 58 to 50%. Chimney and dormer reach below the ridge line and are
  // painted over it, so they seem to grow out of the roof.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.7, 0.14, 0.6) +
    rooftops(stage, r, -60, width, height * 0.9, 130, 0.04) +
    path(draw`M-10 ${height}L${width * 0.06} ${ridge}H${width * 0.5}L${width * 0.58} ${height}Z`, c.roof) +
    line(
      draw`M0 ${height - 20}H${width * 0.57}M0 ${height - 52}H${width * 0.55}M0 ${height - 84}H${width * 0.53}`,
      c.dusk,
      5,
      '13 5',
      0.3,
    ) +
    line(draw`M${width * 0.06} ${ridge}H${width * 0.5}`, c.ridge, 10) +
    box(width * 0.14, ridge - 66, 44, 90, ink(mix(place.stone, '#a8606a', 0.4))) +
    box(width * 0.14 - 5, ridge - 72, 54, 9, c.pale) +
    box(width * 0.34, ridge - 6, 66, 66, c.pale) +
    panes(width * 0.34 + 33, ridge + 54, 54, 52, 1, 2, c.pane, 0.8, 0.9) +
    path(draw`M${width * 0.34 - 8} ${ridge - 4}l41 -34l41 34Z`, c.ridge) +
    path(
      draw`M${width * 0.25} ${ridge - 4}q-4 -30 12 -32l-1 -14l8 6h7l7 -6v16q6 10 2 30q16 0 18 -18q6 26 -18 26Z`,
      ink('#3b2b3f'),
    ) +
    bunting(stage, r, width * 0.5, ridge - 70, width * 0.44, 15) +
    line(draw`M${width * 0.5} ${ridge}v-74M${width * 0.94} ${height}V${ridge - 74}`, ink('#5b4a5f'), 5) +
    birds(stage, r, width * 0.2, height * 0.3, 6)
  );
};

/**
 * Keeps the theme names exact while checking that the lists hold scenes. A new scene has to be
 * added here to be seen from outside, since just this table and the helpers for the table and the
 * hand are exported.
 */
export const TOWN = {
  street: [narrowLane, cornerCafe, upTheSteps],
  market: [stalls, cratesFromAbove],
  night: [lateStreet, roofTerrace],
  bicycle: [rideAlong, throughTheFields, restingBicycle],
  skyline: [acrossTheWater, lookout, overTheRoofs],
} satisfies Record<string, readonly Scene[]>;
