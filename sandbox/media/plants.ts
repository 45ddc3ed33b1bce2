/*
 * Builds SVG markup for plants as plain strings. Trees are drawn at a fixed size around a root at
 * 0, 0; tree then fetches the colours for the wanted distance, scales the drawing and places it.
 * grove gives each tree its own equal slot along the line, so trees spread without bunching up.
 * Later pieces of a string paint over earlier ones, and y grows downwards, so whatever stands up
 * has negative offsets.
 */
import type { Coat } from './masonry';
import { beads, box, dot, draw, line, oval, path, put, type Random } from './pen';
import type { Stage } from './stage';

type Ink = (colour: string) => string;

/**
 * Needs at least three blobs, since the shadow reads blobs[2] directly, and their order matters:
 * the first two get the highlight. A blob at -14, -62 with radius 23 is lit near -19.5, -68 with
 * radius 13.3.
 */
const crown = (leaf: string, c: Coat, blobs: readonly (readonly [number, number, number])[]) =>
  blobs.map(([x, y, r]) => dot(x, y, r, leaf)).join('') +
  blobs
    .slice(0, 2)
    .map(([x, y, r]) => dot(x - r * 0.24, y - r * 0.26, r * 0.58, c.white, 0.16))
    .join('') +
  dot(blobs[2][0] + 3, blobs[2][1] + 4, blobs[2][2] * 0.7, c.dusk, 0.1);

/**
 * Only the reach follows length; the arch of -22 and the droop of 10 stay fixed. The blade starts
 * at 0, 0, so the turn swings it about its stem end.
 */
const frond = (turn: number, length: number, leaf: string) =>
  `<path transform="rotate(${turn})" d="${draw`M0 0Q${length * 0.5} -22 ${length} 10Q${length * 0.5} -6 0 5Z`}" fill="${leaf}"/>`;

/** Trees of about 100 high, rooted at 0, 0. */
const TREES = {
  round: (c: Coat, trunk: string) =>
    line('M0 0V-44M0 -30L10 -46', trunk, 6) +
    crown(c.leaf, c, [
      [-14, -62, 23],
      [4, -80, 25],
      [18, -58, 21],
      [-2, -52, 20],
    ]),
  poplar: (c: Coat, trunk: string) =>
    line('M0 0V-30', trunk, 5) + oval(0, -66, 17, 46, c.leaf) + oval(-5, -74, 7, 30, c.white, 0.16),
  cypress: (c: Coat, trunk: string) =>
    line('M0 0V-14', trunk, 4) +
    path('M0 -118Q15 -60 11 -24Q8 -8 0 -8T-11 -24Q-15 -60 0 -118Z', c.leaf) +
    path('M0 -118Q15 -60 11 -24Q8 -8 0 -8Q8 -50 0 -118Z', c.dusk, 0.22),
  pine: (c: Coat, trunk: string) =>
    line('M0 0Q-4 -40 2 -80M1 -62L-16 -84M1 -60L20 -84', trunk, 5) +
    path('M-46 -80Q-44 -104 -18 -106Q0 -120 20 -106Q46 -104 46 -80Q24 -72 0 -77T-46 -80Z', c.leaf) +
    path('M-36 -90Q-30 -102 -14 -102Q0 -112 14 -103Q-10 -98 -36 -90Z', c.white, 0.18),
  fir: (c: Coat, trunk: string) =>
    line('M0 0V-14', trunk, 5) +
    path('M0 -116L17 -80H9L25 -48H13L31 -10H-31L-13 -48H-25L-9 -80H-17Z', c.leaf) +
    path('M0 -116L17 -80H9L25 -48H13L31 -10H4Z', c.dusk, 0.2),
  // The group is moved to 6, -100, where the trunk ends, so the fronds fan out from its tip. Their
  // lengths run 44, 49, 54 and then start over.
  palm: (c: Coat, trunk: string) =>
    line('M0 0Q-6 -50 6 -100', trunk, 5.5) +
    line('M-2 -20h5M-2 -36h5M-2 -52h5M0 -68h5M2 -84h5', c.dusk, 1.4, '', 0.3) +
    `<g transform="translate(6 -100)">${[-158, -196, -128, -92, -54, -20, 18].map((turn, i) => frond(turn, 44 + (i % 3) * 5, c.leaf)).join('')}${dot(-3, 5, 3.6, trunk)}${dot(4, 5, 3.6, trunk)}</g>`,
  // The blossom does not use the coat's leaf colour, so this entry needs ink; the other kinds
  // ignore that third argument.
  cherry: (c: Coat, trunk: string, ink: Ink) =>
    line('M0 0Q-3 -26 4 -46M1 -28L-18 -50M2 -34L22 -54', trunk, 5) +
    crown(ink('#f6b3bd'), c, [
      [-20, -62, 22],
      [6, -80, 25],
      [26, -60, 19],
      [0, -58, 20],
    ]) +
    beads('M-34 -60L-8 -92L20 -88L38 -62M-16 -48L24 -50', c.white, 4, 11, 0.8),
  olive: (c: Coat, trunk: string) =>
    line('M-4 0Q6 -18 -3 -32L-16 -46M0 -26L15 -46', trunk, 7) +
    crown(c.leaf, c, [
      [-20, -54, 17],
      [0, -66, 20],
      [21, -54, 17],
      [2, -50, 15],
    ]) +
    beads('M-30 -54L-4 -76L26 -58', c.pale, 3, 9, 0.5),
};
export type Tree = keyof typeof TREES;

export function tree(stage: Stage, kind: Tree, x: number, y: number, height: number, distance = 0, mirrored = false): string {
  const coat = stage.coat(distance);
  const ink = (colour: string) => stage.ink(colour, distance);
  // A pine with leaf colour #5b8055 gets the key pine5b8055. Position, height and mirroring stay
  // out of the drawing, because put applies them afterwards.
  const drawn = stage.again(kind + coat.leaf.slice(1), () => TREES[kind](coat, ink('#6b4a4f'), ink));
  return put(x, y, height / 105, drawn, mirrored);
}

/** Trees of the place, loosely spread along a line. */
export const grove = (
  stage: Stage,
  r: Random,
  from: number,
  to: number,
  y: number,
  height: number,
  count: number,
  distance = 0,
) =>
  Array.from({ length: count }, (_, i) =>
    tree(
      stage,
      r.pick(stage.place.trees),
      from + ((i + r.between(0.1, 0.9)) * (to - from)) / count,
      y + r.between(-4, 4),
      height * r.between(0.8, 1.15),
      distance,
      r.chance(0.5),
    ),
  ).join('');

/**
 * x is the middle and y the foot; the top reaches about 0.47 of w. The leaf colour is used as
 * given, without ink.
 */
export const bush = (c: Coat, x: number, y: number, w: number, leaf = c.leaf) =>
  path(
    draw`M${x - w / 2} ${y}Q${x - w * 0.56} ${y - w * 0.34} ${x - w * 0.22} ${y - w * 0.34}Q${x} ${y - w * 0.6} ${x + w * 0.22} ${y - w * 0.36}Q${x + w * 0.56} ${y - w * 0.34} ${x + w / 2} ${y}Z`,
    leaf,
  );

const PETALS = ['#f58ca0', '#f2b84b', '#fff3e4', '#e05a5a', '#b58ad0'];

/** A pot or box of flowers, its foot at x, y. */
export function flowers(stage: Stage, r: Random, x: number, y: number, w: number, pot = '#c2643f'): string {
  const { ink } = stage;
  const c = stage.coat();
  // Five blooms sit evenly from 0.4 w left to 0.4 w right of x: for w of 100 at -40, -20, 0, 20
  // and 40.
  const petals = Array.from({ length: 5 }, (_, i) =>
    dot(x - w * 0.4 + (w * 0.8 * i) / 4, y - w * 0.62 - r() * w * 0.26, w * 0.11, ink(r.pick(PETALS))),
  );
  // The pot comes after the bush because its rim, at 0.42 w, must cover the bush's foot at 0.34 w.
  return (
    bush(c, x, y - w * 0.34, w * 1.1) +
    path(draw`M${x - w * 0.36} ${y - w * 0.42}H${x + w * 0.36}L${x + w * 0.26} ${y}H${x - w * 0.26}Z`, ink(pot)) +
    petals.join('')
  );
}

/** Leaves that hang or grow into the picture from its edge, dark against the light. */
export function spray(stage: Stage, r: Random, x: number, y: number, size: number, turn: number): string {
  const leaf = stage.ink(r.pick(['#2f5a4f', '#3f5a42', '#35506a']));
  const leaves = Array.from({ length: 9 }, (_, i) => {
    // Leaves sit at 14 to 94 along the stem, and the squared term follows its bend: at 94 the drop
    // is 18.
    const at = 14 + i * 10;
    return `<path transform="translate(${at} ${Math.round(at * at * 0.002)})rotate(${i % 2 ? 48 : -44})" d="M0 0Q12 -9 27 0Q12 9 0 0Z"/>`;
  });
  return draw`<g transform="translate(${x} ${y})rotate(${turn})scale(${size / 110})" fill="${leaf}"><path d="M0 -1.5Q50 -2 104 21Q50 4 0 2Z"/>${leaves}</g>`;
}

/**
 * y is the foot. The highlight is inset by 0.2 h on both sides, so w has to exceed 0.4 h.
 */
export const hedge = (c: Coat, x: number, y: number, w: number, h: number) =>
  box(x, y - h, w, h, c.leaf, h * 0.3) + box(x + h * 0.2, y - h * 0.9, w - h * 0.4, h * 0.22, c.white, h * 0.1, 0.14);
