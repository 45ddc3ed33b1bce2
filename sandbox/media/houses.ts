/*
 * Draws houses, from a single front to a far skyline, as strings of SVG markup. A House function
 * paints one front about the middle of its foot, and the place of the stage decides which style
 * and wall colours are used. Both house and cottage go through built, which seeds the randomness
 * from the measures and colours, so that equal houses can share one drawing. On top of that,
 * terrace sets houses side by side, while rooftops skips them and merges plain blocks into a few
 * paths.
 */
import { arches, columns, dome, panes, spike, type Coat } from './masonry';
import { beads, box, dot, draw, line, path, put, randomOf, type Random } from './pen';
import type { Stage } from './stage';

/** A house front in the making: w wide and h high, the middle of its foot at 0, 0. */
type House = (c: Coat, w: number, h: number, r: Random) => string;

/**
 * Three layers over the same grid: a pale frame, the glass, and a thin bar down the middle. The
 * widths are shares of a grid cell, so 0.44 of glass has a frame of 0.58, or 0.07 on each side.
 */
const sashes = (c: Coat, y: number, w: number, h: number, rows: number, count: number, wide = 0.44) =>
  panes(0, y, w, h, rows, count, c.pale, wide + 0.14, 0.68) +
  panes(0, y, w, h, rows, count, c.pane, wide, 0.56) +
  panes(0, y, w, h, rows, count, c.pale, 0.05, 0.56);

/**
 * The boards take 0.72 of a cell and the glass over them 0.34, which leaves a shutter of 0.19 on
 * either side.
 */
const shutters = (c: Coat, y: number, w: number, h: number, rows: number, count: number, colour: string) =>
  panes(0, y, w, h, rows, count, colour, 0.72, 0.56) + panes(0, y, w, h, rows, count, c.pane, 0.34, 0.56);

/** Striped cloth over a shop or a stall, hung at x, y. */
export function awning(x: number, y: number, w: number, drop: number, first: string, second: string): string {
  // Rounds the number of stripes, at least three, and then fits their width, so that they fill the
  // cloth exactly: 66 wide gives six of 11, and 20 wide gives three of about 6.7.
  const stripe = w / Math.max(3, Math.round(w / 11));
  // The scallops are centred on the stripes, so they start half a stripe in. Those of the second
  // colour begin one stripe later and skip every other one, in step with the dashes on the cloth.
  const edge = draw`M${x - w / 2 + stripe / 2} ${y + drop}h${w - stripe}`;
  return (
    beads(edge, first, stripe, stripe) +
    beads(draw`M${x - w / 2 + stripe * 1.5} ${y + drop}h${w - stripe * 2}`, second, stripe, stripe * 2) +
    box(x - w / 2, y, w, drop, first) +
    line(draw`M${x - w / 2 + stripe} ${y + drop / 2}h${w - stripe}`, second, drop, draw`${stripe} ${stripe}`)
  );
}

/**
 * The colour of the cloth is drawn from r only when the caller gives none.
 */
const shop = (c: Coat, w: number, h: number, r: Random, cloth = r.pick([c.red, c.accent, c.gold, c.leaf])) =>
  box(-w * 0.42, -h, w * 0.84, h, c.dusk, 1, 0.85) +
  box(-w * 0.38, -h * 0.86, w * 0.5, h * 0.62, c.pane, 1) +
  box(w * 0.18, -h * 0.86, w * 0.18, h * 0.86, c.pane, 1, 0.7) +
  awning(0, -h * 1.04, w * 0.94, h * 0.24, cloth, c.white);

/**
 * Here x is the middle of the door and the foot is at 0. The frame goes down first, the window
 * over the door covers its top, and the step is wider than the frame.
 */
const door = (c: Coat, x: number, w: number, h: number, colour: string) =>
  box(x - w * 0.64, -h * 1.12, w * 1.28, h * 1.12, c.pale) +
  box(x - w / 2, -h, w, h, colour) +
  box(x - w / 2, -h * 1.02, w, h * 0.2, c.pane) +
  box(x - w * 0.9, -4, w * 1.8, 4, c.pale);

/**
 * A faint strip over the right of the wall, from 0.24 to 0.5 of the width. It belongs after the
 * wall and before the windows, or it would be hidden or dim the glass.
 */
const shaded = (c: Coat, w: number, h: number) => box(w * 0.24, -h, w * 0.26, h, c.dusk, 0, 0.13);
/**
 * About a third of the fronts get a shop; the others get a door on the left or the right. Styles
 * add it near the end, since it has to cover the foot of the wall.
 */
const ground = (c: Coat, w: number, r: Random) =>
  r.chance(0.36)
    ? shop(c, w, 44, r)
    : door(c, r.pick([-1, 1]) * w * 0.24, w * 0.2, 40, r.pick([c.accent, c.leaf, c.ridge, c.red]));

/**
 * Every outline is left open and runs from the left eave at -w/2, -h to the right eave at w/2, -h.
 * The caller relies on both ends: it closes the shape down to the ground for the wall and strokes
 * the same outline as the coping. The steps of the first rise by half the width in all, so by 40
 * on a house 80 wide.
 */
const GABLES = [
  (w: number, h: number) =>
    draw`M${-w / 2} ${-h}H${-w * 0.36}v${-w * 0.16}H${-w * 0.22}v${-w * 0.18}H${-w * 0.1}v${-w * 0.16}H${w * 0.1}v${w * 0.16}H${w * 0.22}v${w * 0.18}H${w * 0.36}v${w * 0.16}H${w / 2}`,
  (w: number, h: number) =>
    draw`M${-w / 2} ${-h}Q${-w * 0.2} ${-h - w * 0.06} ${-w * 0.19} ${-h - w * 0.4}L0 ${-h - w * 0.56}L${w * 0.19} ${-h - w * 0.4}Q${w * 0.2} ${-h - w * 0.06} ${w / 2} ${-h}`,
  (w: number, h: number) =>
    draw`M${-w / 2} ${-h}Q${-w * 0.42} ${-h - w * 0.24} ${-w * 0.24} ${-h - w * 0.28}Q${-w * 0.2} ${-h - w * 0.5} 0 ${-h - w * 0.52}Q${w * 0.2} ${-h - w * 0.5} ${w * 0.24} ${-h - w * 0.28}Q${w * 0.42} ${-h - w * 0.24} ${w / 2} ${-h}`,
  (w: number, h: number) => draw`M${-w / 2} ${-h}L${-w * 0.1} ${-h - w * 0.44}H${w * 0.1}L${w / 2} ${-h}`,
  (w: number, h: number) => draw`M${-w / 2} ${-h}v${-w * 0.12}H${w / 2}v${w * 0.12}`,
];

/**
 * The keys are the values a place may have for its houses. In each style h is a guide and not a
 * limit, as the wall takes a share of it and the roof is added on top.
 */
const HOUSES = {
  // The gable rises up to 0.56 of the width above the wall, which is why the wall takes only 0.84
  // of the height.
  gable: (c, w, h, r) => {
    const wall = h * 0.84;
    const top = r.pick(GABLES)(w, wall);
    return (
      path(`${top}V0H${-Math.round(w / 2)}Z`, c.wall) +
      line(top, c.pale, 3) +
      shaded(c, w, wall) +
      sashes(c, -52, w * 0.9, wall - 60, r.chance(0.5) ? 3 : 4, w > 74 ? 3 : 2) +
      panes(0, -wall - w * 0.06, w * 0.2, w * 0.2, 1, 1, c.pane, 0.8, 0.9) +
      ground(c, w, r)
    );
  },
  tile: (c, w, h, r) => {
    const wall = h * 0.9;
    const boards = r.pick([c.leaf, c.accent, c.ridge, c.shade]);
    const rows = r.chance(0.5) ? 3 : 2;
    // The height of one row of windows, used to lift the balcony with its railing and plants a
    // little above the sill line. For a wall of 178 with three rows it is 40.
    const balcony = (wall - 58) / rows;
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      shutters(c, -54, w * 0.92, wall - 62, rows, w > 80 ? 3 : 2, boards) +
      (r.chance(0.4)
        ? columns(0, -54 - balcony * 0.12, w * 0.7, 13, 14, c.dusk, 0.22) +
          box(-w * 0.36, -57 - balcony * 0.12, w * 0.72, 4, c.dusk, 0, 0.7) +
          beads(draw`M${-w * 0.28} ${-70 - balcony * 0.12}h${w * 0.56}`, c.leaf, 9, 8)
        : '') +
      path(draw`M${-w / 2 - 5} ${-wall}L${-w * 0.42} ${-wall - 17}H${w * 0.42}L${w / 2 + 5} ${-wall}Z`, c.roof) +
      line(draw`M${-w / 2 - 4} ${-wall}H${w / 2 + 4}`, c.ridge, 4, '4 3') +
      ground(c, w, r)
    );
  },
  mansard: (c, w, h, r) => {
    const wall = h * 0.78;
    // The dormers use the same count as the windows below, so that they stand roughly above them.
    const count = w > 88 ? 4 : 3;
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      sashes(c, -50, w * 0.94, wall - 56, 3, count, 0.36) +
      columns(0, -50 - (wall - 56) / 3, w * 0.9, 9, 18, c.dusk, 0.2) +
      path(draw`M${-w / 2} ${-wall}L${-w * 0.43} ${-wall - 40}H${w * 0.43}L${w / 2} ${-wall}Z`, c.roof) +
      panes(0, -wall - 4, w * 0.88, 34, 1, count, c.pale, 0.46, 0.8) +
      panes(0, -wall - 4, w * 0.88, 34, 1, count, c.pane, 0.3, 0.62) +
      box(-w / 2 - 2, -wall - 3, w + 4, 5, c.pale) +
      box(w * 0.2, -wall - 56, 11, 17, c.shade) +
      ground(c, w, r)
    );
  },
  // The pale base of 44 has to come before the shade and the ground floor. The chimney carries
  // three pots, drawn as short strokes, each of which steps back up by 5 after going down by 5.
  brick: (c, w, h, r) => {
    const wall = h * 0.88;
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      box(-w / 2, -44, w, 44, c.pale) +
      shaded(c, w, wall) +
      sashes(c, -50, w * 0.9, wall - 62, 3, w > 80 ? 3 : 2, 0.4) +
      box(-w / 2 - 2, -wall - 5, w + 4, 7, c.pale) +
      box(-w * 0.38, -wall - 26, w * 0.22, 21, c.shade) +
      line(draw`M${-w * 0.34} ${-wall - 32}v5m${w * 0.07} -5v5m${w * 0.07} -5v5`, c.red, 4) +
      ground(c, w, r)
    );
  },
  shophouse: (c, w, h, r) => {
    const wall = h * 0.78;
    // The height of the open shop at street level; the upper windows start 18 above it. They have
    // two rows once the wall is over 150, which takes a height of about 193.
    const low = 58;
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      panes(0, -low - 18, w * 0.94, wall - low - 26, wall > 150 ? 2 : 1, 3, r.pick([c.accent, c.leaf, c.ridge]), 0.7, 0.74) +
      panes(0, -low - 18, w * 0.94, wall - low - 26, wall > 150 ? 2 : 1, 3, c.pane, 0.3, 0.6) +
      path(
        draw`M${-w / 2 - 6} ${-wall + 4}Q${-w * 0.4} ${-wall - 4} ${-w * 0.34} ${-wall - 30}H${w * 0.34}Q${w * 0.4} ${-wall - 4} ${w / 2 + 6} ${-wall + 4}Z`,
        c.roof,
      ) +
      line(draw`M${-w * 0.34} ${-wall - 31}H${w * 0.34}`, c.ridge, 4) +
      box(-w * 0.44, -low, w * 0.88, low, c.dusk, 0, 0.8) +
      box(-w * 0.36, -low + 12, w * 0.72, low - 26, c.pane, 0, 0.8) +
      box(-w * 0.36, -16, w * 0.72, 16, c.shade) +
      path(draw`M${-w / 2 - 3} ${-low + 3}L${-w * 0.44} ${-low - 14}H${w * 0.44}L${w / 2 + 3} ${-low + 3}Z`, c.ridge) +
      beads(draw`M${-w * 0.3} ${-low + 12}h${w * 0.62}`, r.pick([c.red, c.gold]), 11, w * 0.3)
    );
  },
  // The lattice has the same foot, width and height as the dark window behind it, so the two must
  // be changed together. The curtain over the entrance is one thick line whose dashes leave narrow
  // slits between the strips of cloth.
  machiya: (c, w, h, r) => {
    const wall = h * 0.66;
    const cloth = r.pick([c.accent, c.red, c.ridge]);
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      box(-w * 0.42, -wall + 14, w * 0.84, wall * 0.24, c.pane, 0, 0.9) +
      columns(0, -wall * 0.76 + 14, w * 0.84, wall * 0.24, 13, c.ridge, 0.34) +
      path(
        draw`M${-w / 2 - 10} ${-wall + 3}Q${-w * 0.4} ${-wall - 2} ${-w * 0.3} ${-wall - 28}H${w * 0.3}Q${w * 0.4} ${-wall - 2} ${w / 2 + 10} ${-wall + 3}Z`,
        c.roof,
      ) +
      path(draw`M${-w / 2 - 7} -54L${-w * 0.44} -68H${w * 0.44}L${w / 2 + 7} -54Z`, c.roof) +
      box(-w * 0.42, -54, w * 0.84, 54, c.dusk, 0, 0.7) +
      box(-w * 0.38, -48, w * 0.4, 44, c.pane, 0, 0.92) +
      columns(-w * 0.18, -4, w * 0.4, 44, 6, c.ridge, 0.3) +
      line(draw`M${w * 0.08} -41h${w * 0.32}`, cloth, 22, draw`${w * 0.09} 1.5`) +
      dot(w * 0.46, -40, 6, c.red)
    );
  },
  // The battlements are a dashed line in the colour of the wall, laid just above its edge so that
  // the dashes read as raised blocks. The dome also takes the wall colour, and appears on fewer
  // than half of the houses.
  adobe: (c, w, h, r) => {
    const wall = h * r.between(0.6, 0.86);
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      line(draw`M${-w / 2} ${-wall - 3}h${w}`, c.wall, 8, '9 6') +
      line(draw`M${-w / 2 + 6} ${-wall + 14}h${w - 12}`, c.shade, 4, '4 9') +
      arches(0, -wall + 56, w * 0.7, 26, 2, c.pane, 0.4) +
      arches(0, 0, w * 0.42, 46, 1, c.accent, 0.9) +
      (r.chance(0.5) ? line(draw`M${-w * 0.34} -70h${w * 0.24}`, r.pick([c.red, c.gold, c.leaf]), 30, '6 2') : '') +
      (r.chance(0.4) ? dome(c, 0, -wall, w * 0.5, w * 0.26, c.wall) : '')
    );
  },
  white: (c, w, h, r) => {
    const wall = h * r.between(0.76, 0.98);
    // One floor for about every 44 of wall, with the lowest left to the ground floor. A wall of
    // 176 has four floors, so three rows of windows and three balconies, 136 / 3 or about 45
    // apart.
    const floors = Math.round(wall / 44);
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      panes(0, -34, w * 0.9, wall - 40, floors - 1, 3, c.pane, 0.6, 0.46) +
      Array.from({ length: floors - 1 }, (_, i) =>
        box(-w * 0.5 - 5, -44 - (i * (wall - 40)) / (floors - 1), w * 0.62, 12, c.white, 6),
      ).join('') +
      beads(draw`M${-w * 0.4} ${-wall - 3}h${w * 0.5}`, c.leaf, 10, 9) +
      ground(c, w, r)
    );
  },
  // The triangle in the wall colour is smaller than the roof behind it, which leaves the roof
  // showing as a broad edge. The copy of the coat swaps dusk for ridge for the roof alone; the
  // rest of the house keeps its own dusk.
  painted: (c, w, h, r) => {
    const wall = h * 0.76;
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      spike({ ...c, dusk: c.ridge }, 0, -wall, w * 1.08, w * 0.56, c.roof) +
      path(draw`M${-w * 0.36} ${-wall}L0 ${-wall - w * 0.38}L${w * 0.36} ${-wall}Z`, c.wall) +
      dot(0, -wall - w * 0.12, w * 0.09, c.pane) +
      shaded(c, w, wall) +
      box(-w * 0.42, -wall + 10, w * 0.5, wall - 22, c.pale) +
      panes(-w * 0.17, -16, w * 0.46, wall - 34, 3, 3, c.pane, 0.66, 0.56) +
      line(draw`M${-w * 0.45} ${-wall * 0.36}h${w * 0.56}M${-w * 0.45} ${-wall * 0.66}h${w * 0.56}`, c.accent, 4) +
      panes(w * 0.28, -66, w * 0.24, wall - 84, 2, 1, c.pane, 0.7, 0.6) +
      door(c, w * 0.28, w * 0.2, 42, r.pick([c.accent, c.red, c.leaf])) +
      path(draw`M${w * 0.1} 0h${w * 0.36}l4 8H${w * 0.06}Z`, c.pale)
    );
  },
  // The wall may be half as high again as asked, which makes the skyline uneven. The two chances
  // are independent: four columns or one, and narrow or nearly full panes, so four kinds of front.
  // A wall of 180 has ten rows.
  tower: (c, w, h, r) => {
    const wall = h * r.between(0.9, 1.5);
    return (
      box(-w / 2, -wall, w, wall, c.wall) +
      shaded(c, w, wall) +
      panes(0, -56, w * 0.88, wall - 66, Math.round(wall / 18), r.chance(0.5) ? 4 : 1, c.pane, r.chance(0.5) ? 0.6 : 0.9, 0.5) +
      box(-w * 0.3, -wall - 12, w * 0.34, 12, c.shade) +
      shop(c, w, 46, r)
    );
  },
} satisfies Record<string, House>;
export type HouseStyle = keyof typeof HOUSES;

/** Every measure and colour has its own plan: where two houses share them, the second is only referred to. */
function built(stage: Stage, style: string, house: House, w: number, h: number, distance: number, wall: string): string {
  // The key is also the seed, so whatever alters the drawing must be part of it. A tile house of
  // 79.6 by 200 in #d9785f at distance 0.05 becomes tile80-200d9785f5. Measures are rounded in the
  // key alone, so houses that differ by less than a unit may share the drawing of the first.
  const plan = `${style}${Math.round(w)}-${Math.round(h)}${wall.slice(1)}${Math.round(distance * 100)}`;
  return stage.again(plan, () => house(stage.coat(distance, wall), w, h, randomOf(plan)));
}

/** One house of the place. */
export function house(
  stage: Stage,
  r: Random,
  x: number,
  y: number,
  w: number,
  h: number,
  distance = 0,
  wall = r.pick(stage.place.walls),
): string {
  const { houses } = stage.place;
  return put(x, y, 1, built(stage, houses, HOUSES[houses], w, h, distance, wall));
}

/**
 * Takes no random numbers, so its look follows from the measures and colours alone. The gabled
 * front is painted over the roof, left of the middle, and the shade is given the narrower width of
 * the wall.
 */
const farmhouse: House = (c, w, h) => {
  const wall = h * 0.52;
  return (
    box(w * 0.18, -h * 1.1, w * 0.1, h * 0.3, c.shade) +
    box(-w * 0.46, -wall, w * 0.92, wall, c.wall) +
    shaded(c, w * 0.92, wall) +
    path(draw`M${-w * 0.5} ${-wall + 2}L${-w * 0.4} ${-h}H${w * 0.36}L${w * 0.52} ${-wall + 2}Z`, c.roof) +
    line(draw`M${-w * 0.5} ${-wall + 1}H${w * 0.52}`, c.ridge, 3) +
    path(draw`M${-w * 0.38} 0V${-wall}L${-w * 0.17} ${-h * 0.98}L${w * 0.04} ${-wall}V0Z`, c.pale) +
    line(draw`M${-w * 0.42} ${-wall + 4}L${-w * 0.17} ${-h * 0.99}L${w * 0.08} ${-wall + 4}`, c.ridge, 5) +
    box(-w * 0.25, -wall * 0.62, w * 0.16, wall * 0.62, c.accent) +
    dot(-w * 0.17, -h * 0.66, w * 0.045, c.pane) +
    panes(w * 0.26, -wall * 0.2, w * 0.36, wall * 0.6, 1, 2, c.pane, 0.5, 0.74)
  );
};

/** A house in the country: no shop, no neighbours. */
export function cottage(stage: Stage, r: Random, x: number, y: number, w: number, h: number, distance = 0): string {
  const { houses, walls } = stage.place;
  const eastern = houses === 'machiya' || houses === 'shophouse' || stage.place.food === 'east';
  // All three designs share the name cottage in the plan. That works because the choice depends
  // only on the place, which is the same for the whole stage.
  const style = eastern ? HOUSES.machiya : houses === 'adobe' ? HOUSES.adobe : farmhouse;
  return put(x, y, 1, built(stage, 'cottage', style, w, h, distance, r.pick(walls)));
}

/** A street front from one point to another, house by house; no colour stands beside itself. */
export function terrace(stage: Stage, r: Random, from: number, to: number, y: number, height: number, distance = 0): string {
  const { walls } = stage.place;
  let drawn = '';
  let last = '';
  // Goes on until a house has reached the end, so the last one may stand out beyond it.
  for (let x = from; x < to;) {
    // Needs at least two different wall colours, since with one the list would be empty from the
    // second house on.
    const wall = r.pick(walls.filter((colour) => colour !== last));
    // The measures follow from the colour and one toss, so each colour has at most two sizes and
    // drawings are shared often. For the third colour with the toss won, 0.76 + 0.5 leaves 0.26;
    // at a height of 200 that makes a house 76 wide and 222 high.
    const plan = (walls.indexOf(wall) * 0.38 + (r.chance(0.5) ? 0.5 : 0)) % 1;
    const w = Math.round(height * (0.34 + plan * 0.15));
    drawn += house(stage, r, x + w / 2, y, w, Math.round(height * (0.84 + ((plan * 3.7) % 1) * 0.28)), distance, wall);
    last = wall;
    x += w + 0.5;
  }
  return drawn;
}

/** Roofs and lit windows far off, where single houses no longer matter. */
export function rooftops(
  stage: Stage,
  r: Random,
  from: number,
  to: number,
  foot: number,
  height: number,
  distance: number,
): string {
  const y = Math.round(foot);
  const { walls, houses } = stage.place;
  const flat = ['adobe', 'white', 'tower'].includes(houses);
  // Collects all blocks into three groups, each with one path for its fronts and one for its
  // roofs, instead of elements for each house. The groups lie 0.04 apart in distance, which sets
  // their tones apart, and the remainder lets a place have fewer than three wall colours.
  const groups = Array.from({ length: 3 }, (_, i) => ({
    coat: stage.coat(distance + i * 0.04, walls[i % walls.length]),
    fronts: '',
    roofs: '',
  }));
  const pitch = Math.round(height * 0.22);
  let windows = '';
  let i = Math.floor(r() * 3);
  // The group moves on by 1 or 2 and is taken modulo 3, so two neighbours never fall into the same
  // one.
  for (let x = from; x < to; i += r.chance(0.7) ? 1 : 2) {
    const w = Math.round(height * r.between(0.4, 0.8));
    const h = Math.round(height * r.between(0.6, houses === 'tower' ? 1.7 : 1.05));
    const group = groups[i % 3];
    group.fronts += draw`M${x} ${y}v${-h}h${w}V${y}Z`;
    if (!flat)
      group.roofs += draw`M${x - 2} ${y - h}l${Math.round(w * 0.22)} ${-pitch}h${Math.round(w * 0.6)}L${x + w + 2} ${y - h}Z`;
    // Rows of windows every 15, from 9 below the eaves to more than 8 above the foot: a block 50
    // high has three. They are single lines here, cut into windows by the dashes below, and are
    // painted after all the groups so that no front covers them.
    for (let up = y - h + 9; up < y - 8; up += 15) windows += draw`M${x + 5} ${up}h${w - 10}`;
    x += w;
  }
  return (
    groups.map(({ coat, fronts, roofs }) => path(fronts, coat.wall) + path(roofs, coat.roof)).join('') +
    line(windows, groups[0].coat.pane, 6, '4 6', 0.7)
  );
}
