/*
 * Builds two lamplit interiors as SVG strings, a stepped tunnel and a columned hall. Both first
 * turn the stage they are given into one from underLamp and take their colours and sizes from
 * that. Depth comes from repeating one shape at shrinking scales and joining the copies in a
 * chosen order, since later markup covers earlier markup.
 */
import { box, dot, draw, line, mix, path, strewn } from '../pen';
import { passer, tour } from '../people';
import { underLamp, type Scene } from '../stage';

/** A vault that frames what lies behind it. */
const vault = (x: number, y: number, w: number, h: number) =>
  draw`M${x - w / 2} ${y}V${y - h + w * 0.42}Q${x - w / 2} ${y - h} ${x} ${y - h}T${x + w / 2} ${y - h + w * 0.42}V${y}Z`;

/** Down the stairs: vault after vault, and a lamp in each. */
export const tunnel: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const x = width * 0.54;
  const y = height * 0.72;
  const rock = mix(place.stone, r.pick(['#6b5a78', '#7f6a6a', '#5f6f80']), 0.46);
  const depths = [0, 1, 2, 3, 4];
  // Nearest vault first, so each deeper one is painted inside the last. A vault is centred on its
  // x, stands on its y and rises by h. The inner shape is narrower and lower than the outer, which
  // leaves a dark rim showing.
  const frames = depths.map((i) => {
    const share = 0.74 ** i;
    // The feet close in on y without reaching it. At a height of 900, y is 648 and the feet fall
    // at 990, 860, 779, 730 and 699, so the first stands below the picture's edge.
    const foot = y + (height * 1.1 - y) * 0.62 ** i;
    return (
      path(
        vault(x, foot, width * 0.86 * share, height * 0.98 * share),
        ink(mix(rock, i % 2 ? '#2b1838' : '#4a2f4f', 0.34 + i * 0.09)),
      ) + path(vault(x, foot, width * 0.78 * share, height * 0.92 * share), ink(mix(rock, '#ffd98a', 0.05 + i * 0.1)))
    );
  });
  // A separate pass, because the next vault would cover the bulb: at a height of 900 the first
  // bulb hangs at 236, while the second vault's crown is at 207. The deepest vault gets no lamp.
  const lamps = depths.slice(0, 4).map((i) => {
    const share = 0.74 ** i;
    const foot = y + (height * 1.1 - y) * 0.62 ** i;
    // This is the crown of the inner vault, so share, foot and the 0.92 must match the values used
    // for the frames, or the cord leaves the ceiling.
    const top = foot - height * 0.92 * share;
    const drop = top + 74 * share;
    return (
      line(draw`M${x} ${top}V${drop}`, '#2b1838', 3.4 * share, '', 0.6) +
      dot(x, drop, 62 * share, '#ffd98a', 0.2) +
      dot(x, drop, 34 * share, '#ffd98a', 0.34) +
      dot(x, drop, 13 * share, '#fff0c4')
    );
  });
  // Each step is 24 high but only 22 below the last, so they overlap by 2 and no gap shows. They
  // widen from 0.24 to 0.6 of the width towards the viewer.
  const steps = [0, 1, 2, 3].map((i) => {
    const w = width * (0.24 + i * 0.12);
    return (
      box(x - w / 2, y + 4 + i * 22, w, 24, ink(mix(rock, '#fff0d0', 0.5 - i * 0.09))) +
      box(x - w / 2, y + 22 + i * 22, w, 5, '#2b1838', 0, 0.2)
    );
  });
  return (
    box(0, 0, width, height, ink(mix(rock, '#2b1838', 0.44))) +
    strewn(r, 0, 0, width, height * 0.9, Math.round(width / 12), ink(mix(rock, '#fff0d0', 0.2)), 9, 0.35) +
    frames.join('') +
    lamps.join('') +
    box(0, y + 88, width, height, ink(mix(rock, '#3a1f4a', 0.2))) +
    steps.join('') +
    passer(stage, r, x + 34, y + 6, 92) +
    tour(stage, r, x - 60, height * 0.97, 168, 2, r.chance(0.5))
  );
};

/** A hall of columns, arch behind arch. */
export const arcades: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const c = stage.coat(0);
  const floor = height * 0.76;
  const row = (i: number) => {
    // Valid for rows 0 to 2 only; the exclamation mark silences the type check and does not guard
    // other values.
    const share = [0.5, 0.7, 1][i]!;
    const step = 270 * share;
    // Squaring bunches the far rows: at a height of 900 the feet stand at 684, 715.5 and 810.
    const foot = floor + (height * 0.9 - floor) * (i / 2) ** 2;
    const spring = foot - 300 * share;
    const radius = step / 2;
    const count = Math.ceil(width / step) + 2;
    // Starts left of the picture so the arches run past both edges. At a width of 1440 the front
    // row goes from -360 in steps of 270. The middle row shifts half a bay, so its arches show
    // between the columns of the others.
    const first = width / 2 - (Math.floor(count / 2) + (i % 2) / 2) * step;
    const haze = 0.34 - i * 0.17;
    const spots = Array.from({ length: count }, (_, n) => first + n * step);
    const arch = (at: number) => draw`M${at} ${spring}A${radius} ${radius} 0 0 1 ${at + step} ${spring}`;
    return (
      line(spots.map(arch).join(''), ink('#fff3dc', haze), 46 * share) +
      line(spots.map(arch).join(''), ink(place.roof, haze), 46 * share, draw`${24 * share} ${26 * share}`) +
      spots
        .map(
          (at) =>
            box(at - 15 * share, spring, 30 * share, foot - spring, ink(place.stone, haze)) +
            box(at + 3 * share, spring, 12 * share, foot - spring, c.dusk, 0, 0.16) +
            box(at - 26 * share, spring - 8 * share, 52 * share, 24 * share, ink('#fff3dc', haze)) +
            box(at - 22 * share, foot - 12 * share, 44 * share, 14 * share, ink('#fff3dc', haze)),
        )
        .join('')
    );
  };
  // The passer is added between the second and third rows, so a front column can hide part of the
  // figure. The rows do not use r, so their order affects overlap but not the random values.
  return (
    box(0, 0, width, height, ink(mix(place.stone, '#7a4a5f', 0.44))) +
    box(0, floor, width, height, ink(mix(place.stone, '#fff0dc', 0.3))) +
    row(0) +
    row(1) +
    passer(stage, r, width * 0.74, height * 0.83, 118) +
    row(2) +
    tour(stage, r, width * 0.5, height * 0.97, 160, 2, r.chance(0.5))
  );
};
