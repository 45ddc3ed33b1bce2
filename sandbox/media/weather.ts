/*
 * Draws the sky, the water and the land of a scene, and what hangs or shines in the open air. Each
 * function turns measures into SVG markup and takes its colours from the stage's light, so one
 * scene works by day and by night. Positions come from a random source that is used up step by
 * step, so adding or moving a draw changes what follows it. Callers lay the pieces over each other
 * in the order they join them, the sky first, as it fills the canvas.
 */
import { beads, box, dot, draw, line, path, type Random } from './pen';
import type { Stage } from './stage';

/** The sky down to the bottom of the picture, its sun or moon, clouds and birds. */
export function sky(stage: Stage, horizon: number, calm = false): string {
  const { width, height, light, random } = stage;
  // Stars, clouds and birds take their numbers from this one source in that order, so a calm sky
  // also moves the birds.
  const r = random.fork('sky');
  const [top, middle, low] = light.sky;
  const sunX = width * r.between(0.16, 0.44);
  const sunY = horizon * r.between(0.34, 0.62);
  const size = r.between(34, 48);
  // Where the gradient ends, as a share of the height: a horizon at 400 of 600 gives 0.67, with
  // the middle colour at 0.37.
  const end = (horizon / height).toFixed(2);
  const half = ((horizon / height) * 0.55).toFixed(2);
  return (
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="${half}" stop-color="${middle}"/><stop offset="${end}" stop-color="${low}"/></linearGradient></defs>` +
    box(0, 0, width, height, 'url(#sky)') +
    (light.lit && light.dim > 0.3 ? stars(r, width, horizon) : '') +
    dot(sunX, sunY, size * 2.6, light.sun, 0.12) +
    dot(sunX, sunY, size * 1.6, light.sun, 0.2) +
    dot(sunX, sunY, size, light.sun, 0.94) +
    (calm ? '' : clouds(stage, r, horizon)) +
    birds(stage, r, width * r.between(0.5, 0.8), horizon * r.between(0.2, 0.5))
  );
}

/**
 * One star for every 34 units of width, 26 at 900, in the upper 70 percent of the sky, joined into
 * a single path.
 */
const stars = (r: Random, width: number, horizon: number) =>
  path(
    Array.from({ length: Math.round(width / 34) }, () => {
      // Half the width of the small diamond that makes a star.
      const s = r.between(1.2, 2.6);
      return draw`M${r() * width} ${r() * horizon * 0.7}l${s} ${s}l${-s} ${s}l${-s} ${-s}Z`;
    }).join(''),
    '#fff4d6',
    0.8,
  );

/** Flat clouds: a few bars with round ends, heaped up. */
export function clouds(stage: Stage, r: Random, horizon: number): string {
  const { width, light } = stage;
  // In the dark the clouds are fainter, since they have the colour of the sun or moon.
  const share = light.dim > 0.3 ? 0.12 : 0.5;
  // Two clouds and one more for each full 700 of width: 3 at 900, 4 at 1400.
  return Array.from({ length: 2 + Math.floor(width / 700) }, () => {
    const x = r() * width;
    const y = horizon * r.between(0.1, 0.52);
    const w = r.between(70, 150);
    return line(
      draw`M${x} ${y}h${w}M${x + w * 0.26} ${y - 13}h${w * 0.42}M${x - w * 0.22} ${y + 12}h${w * 0.8}`,
      light.sun,
      15,
      '',
      share,
    );
  }).join('');
}

/**
 * Three to five birds unless a count is given, about 22 apart and every second one 15 lower, each
 * made of two arcs.
 */
const birds = (stage: Stage, r: Random, x: number, y: number, count = 3 + Math.floor(r() * 3)) =>
  line(
    Array.from({ length: count }, (_, i) => {
      const s = r.between(5, 9);
      return draw`M${x + i * 22 + r() * 8} ${y + (i % 2) * 15 - r() * 9}q${s * 0.7} ${-s * 0.7} ${s} 0q${s * 0.3} ${-s * 0.7} ${s} 0`;
    }).join(''),
    stage.ink('#4b3358', 0.1),
    2,
    '',
    0.7,
  );

/** Water from y down to the bottom, with the light of the sky lying on it. */
export function water(stage: Stage, y: number, bottom = stage.height, r = stage.random.fork('water')): string {
  const { width, light } = stage;
  const deep = bottom - y;
  // One glint for every 7000 units of area: water of 900 by 210 gets 27.
  const glints = Array.from({ length: Math.round((width * deep) / 7000) }, () => {
    // One draw sets both depth and length, so glints grow from 12 at the far edge to nearly 58 at
    // the near one.
    const down = r();
    return draw`M${r() * width} ${y + 8 + down * (deep - 12)}h${12 + down * 46}`;
  });
  // slice cuts the fraction off a half, so 27 glints become 13 bright and 14 darker ones, and none
  // is lost or drawn twice.
  return (
    box(0, y, width, deep, light.water) +
    box(0, y, width, deep * 0.3, light.sky[2], 0, 0.16) +
    box(0, y, width, 4, light.shade, 0, 0.2) +
    line(glints.slice(0, glints.length / 2).join(''), light.sky[2], 2.6, '', 0.5) +
    line(glints.slice(glints.length / 2).join(''), light.shade, 2.6, '', 0.16)
  );
}

/** What stands on a shore, the water below it, and all of it once more upside down in there. */
export const onTheShore = (stage: Stage, y: number, standing: string, clear = 0.22) =>
  `<g id="shore">${standing}</g>${water(stage, y)}` +
  draw`<use href="#shore" transform="matrix(1 0 0 -0.7 0 ${y * 1.7})" opacity="${clear}"/>`;

/** Waves that roll in one behind the other. */
export function waves(stage: Stage, from: number, to: number, count: number): string {
  const { width, light } = stage;
  return Array.from({ length: count }, (_, i) => {
    // The middle of the wave's own band: 4 waves from 400 to 600 lie at 425, 475, 525 and 575.
    // Each is filled down to the same bottom, so the tints add up towards the front.
    const y = from + ((i + 0.5) * (to - from)) / count;
    const length = 60 + i * 14;
    // Each t mirrors the arc before it, so crests and troughs alternate. At width 900 and length
    // 60, 33 of them follow the first arc and end at 960, past the right edge. Every second wave
    // starts half a length further right.
    return path(
      draw`M${-length * (i % 2 ? 0.5 : 1)} ${y}${'q' + [length / 4, -7, length / 2, 0].map(Math.round).join(' ')}${`t${Math.round(length / 2)} 0`.repeat(Math.ceil((width * 2) / length) + 3)}V${to}H0Z`,
      light.sky[2],
      0.1 + i * 0.02,
    );
  }).join('');
}

/** Land that rises and falls, from its highest line down to the bottom. */
export function hills(stage: Stage, r: Random, y: number, rise: number, fill: string): string {
  const { width, height } = stage;
  const step = r.between(230, 380);
  let d = draw`M${-step * r()} ${y}`;
  // Each turn rises by 0.3 of the rise and falls back to y, so the land keeps its level. The extra
  // step makes up for the start left of the picture: with a step of 300 and a width of 900, four
  // turns cover 1200, enough even from -300.
  for (let x = 0; x < width + step; x += step)
    d += draw`q${step / 4} ${-rise * r.between(0.5, 1.1)} ${step / 2} ${-rise * 0.3}t${step / 2} ${rise * 0.3}`;
  // The closing corner at -400 lies left of any start, as a step is at most 380.
  return path(draw`${d}V${height}H-400Z`, fill);
}

/** Lamps on a string between two points. */
export function lamps(stage: Stage, x: number, y: number, w: number, sag: number): string {
  // A quadratic curve gets halfway to its control point, so twice the sag there makes the string
  // hang by exactly sag.
  const d = draw`M${x} ${y}q${w / 2} ${sag * 2} ${w} 0`;
  const { light, ink } = stage;
  return (
    line(d, ink('#3b2b3f'), 1.4, '', 0.7) +
    (light.lit ? beads(d, '#ffd98a', 17, 24, 0.22) : '') +
    beads(d, light.lit ? '#ffe7ae' : ink('#fff3d6'), 7, 24)
  );
}

/** Washing on a line, or small flags. */
export function bunting(stage: Stage, r: Random, x: number, y: number, w: number, sag: number, flags = false): string {
  const colours = ['#fffaf2', '#f2b84b', '#7fb8c8', '#f0a6a0', '#d9785f', '#8fb59a'];
  const count = Math.max(3, Math.round(w / (flags ? 17 : 26)));
  const pieces = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    const px = x + w * t;
    // The height of the string itself at t, which is y + sag in the middle. It must match the
    // curve drawn below, or the pieces come off the line.
    const py = y + sag * 4 * t * (1 - t);
    // The index runs 1, 3, 5 and over again, so flags have three colours in a fixed order and take
    // nothing from r.
    if (flags) return path(draw`M${px - 6} ${py}h12l-6 13Z`, stage.ink(colours[(i * 2 + 1) % 6]));
    const wide = r.between(11, 19);
    return box(px - wide / 2, py, wide, r.between(15, 27), stage.ink(r.pick(colours)), 1.5);
  });
  return line(draw`M${x} ${y}q${w / 2} ${sag * 2} ${w} 0`, stage.ink('#3b2b3f'), 1.3, '', 0.6) + pieces.join('');
}

/**
 * Heights are shares of h above the foot at y, but the widths of post and lamp are fixed, so a
 * small h gives a stout lantern.
 */
export const lantern = (stage: Stage, x: number, y: number, h: number) => {
  const dark = stage.ink('#3b2b3f');
  return (
    (stage.light.lit ? dot(x, y - h, h * 0.34, '#ffd98a', 0.2) + dot(x, y - h, h * 0.2, '#ffd98a', 0.3) : '') +
    line(draw`M${x} ${y}v${-h * 0.9}M${x - 6} ${y}h12M${x - 7} ${y - h * 0.9}h14`, dark, 3.4) +
    path(
      draw`M${x - 5} ${y - h * 0.92}l-3 ${-h * 0.12}h16l-3 ${h * 0.12}ZM${x - 9} ${y - h * 1.04}h18l-9 ${-h * 0.06}Z`,
      stage.light.lit ? '#ffe7ae' : stage.ink('#fff3d6'),
    )
  );
};
