/*
 * Draws the furniture of cafés, markets and kitchens as strings of SVG markup, in the colours of
 * the stage. Things that stand take the point of their foot as x, y and are drawn upwards from
 * there, with negative y. Tables bring their own guests, taken from the people module, and the
 * order of concatenation decides who sits behind what. Each choice comes from the Random that is
 * passed in, so adding or moving a draw changes everything drawn after it.
 */
import { beads, box, dot, draw, line, mix, oval, path, put, type Random } from './pen';
import { HOST, sitter, sitterOnGround } from './people';
import type { Stage } from './stage';

/**
 * The size is the height of the pole. At 100 the cloth spans 120 across and hangs between 72 and
 * 120 above the foot, with a white panel 40 wide at its hem.
 */
export const parasol = (stage: Stage, x: number, y: number, size: number, colour: string) => {
  const c = stage.coat(0);
  return (
    line(draw`M${x} ${y}V${y - size}`, c.white, 3) +
    path(
      draw`M${x - size * 0.6} ${y - size * 0.72}Q${x - size * 0.4} ${y - size * 1.2} ${x} ${y - size * 1.2}T${x + size * 0.6} ${y - size * 0.72}Z`,
      stage.ink(colour),
    ) +
    path(
      draw`M${x - size * 0.2} ${y - size * 0.72}Q${x - size * 0.18} ${y - size * 1.1} ${x} ${y - size * 1.2}Q${x + size * 0.18} ${y - size * 1.1} ${x + size * 0.2} ${y - size * 0.72}Z`,
      c.white,
    )
  );
};

/** A small round table with two people at it. */
export function cafeTable(stage: Stage, r: Random, x: number, y: number, size: number, host = false): string {
  const c = stage.coat(0);
  // Side is -1 or 1 and multiplies the horizontal measures alone, which mirrors the chair so that
  // its back stands outside.
  const chair = (side: number) => line(draw`M${side * 34} 0V-30h${side * 18}M${side * 52} 0V-66`, c.dusk, 4);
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

/** A laid table with a bottle, glasses, bread, the host and two guests behind it. */
export function longTable(stage: Stage, r: Random, x: number, y: number, size: number): string {
  const { ink } = stage;
  const c = stage.coat(0);
  // Both paths are relative to the middle of the glass; the foot ends at -42, just over the front
  // edge of the table.
  const glass = (at: number) =>
    path(draw`M${at - 7} -76q0 18 6 19v12h-6v3h14v-3h-6v-12q6 -1 6 -19Z`, c.white, 0.85) +
    path(draw`M${at - 6.5} -69q0 11 6.5 11t6.5 -11Z`, ink('#a82f55'));
  // The people come first, so that the cloth covers whatever of them is below the table top.
  return put(
    x,
    y,
    size,
    cafePeople(stage, r) +
      path('M-136 -44L-128 -50H128L136 -44V-4L128 4Q96 -8 64 2T0 2T-64 2T-128 4L-136 -4Z', c.white) +
      path('M-136 -44H136V-38H-136Z', c.dusk, 0.08) +
      line('M-120 4V30M120 4V30', ink('#8a5a45'), 7) +
      glass(-80) +
      glass(-6) +
      glass(78) +
      path('M30 -44v-32q0 -7 4 -9v-20h9v20q4 2 4 9v32Z', ink('#3f5a42')) +
      box(30, -70, 17, 14, ink('#f6e3c0')) +
      oval(-44, -48, 20, 6, ink('#d99a5b')) +
      beads('M-112 -49h20', ink('#7b3a6a'), 9, 7) +
      path('M100 -46l22 -10v10Z', ink('#f2c14e')),
  );
}

const cafePeople = (stage: Stage, r: Random) =>
  put(-76, -46, 1, sitterAt(stage, r, HOST)) + put(8, -46, 1, sitterAt(stage, r)) + put(84, -46, 1, sitterAt(stage, r), true);

/**
 * The default coat is drawn only if none is given, so the host uses no random number here. The
 * replace removes one leading path element, which relies on sitterOnGround putting there the part
 * that is not wanted at a table; if its markup begins with anything else, nothing is removed.
 */
const sitterAt = (stage: Stage, r: Random, coat = r.pick(['#f2b84b', '#2f7f86', '#d9785f', '#5b4a8e'])) =>
  sitterOnGround(stage, r, coat).replace(/^<path[^>]+>/, '');

/** What the dishes stand on: planks, a checked cloth or tiles. */
export function tabletop(stage: Stage, r: Random): string {
  const { width, height, ink, place } = stage;
  const wood = ink(r.pick(['#d9b08a', '#a8705f', '#e3c39f', '#7b4a63']));
  // Made before the style is known, so its random numbers are used up for cloth and tiles too.
  const planks =
    line(Array.from({ length: 7 }, (_, i) => draw`M0 ${(i * height) / 6.5}H${width}`).join(''), '#2b1838', 2.4, '', 0.14) +
    line(
      Array.from({ length: 12 }, () => draw`M${r() * width} ${r() * height}h${r.between(40, 160)}`).join(''),
      '#2b1838',
      2,
      '',
      0.07,
    );
  // Below 0.45 it is planks, from there to 0.75 a checked cloth, and above that tiles.
  const style = r();
  if (style < 0.45) return box(0, 0, width, height, wood) + planks;
  const cloth = ink(r.pick([place.accent, '#d8492f', '#3f6f9a', '#e0708a']));
  if (style < 0.75) {
    // Bands 36 wide repeat every 72, with the first centred on 18 to cover 0 to 36. Where a row
    // and a column cross, two layers of 0.34 add up to about 0.56, which makes the darker squares
    // of the check.
    const rows = Array.from({ length: Math.ceil(height / 72) }, (_, i) => draw`M0 ${i * 72 + 18}H${width}`).join('');
    const columns = Array.from({ length: Math.ceil(width / 72) }, (_, i) => draw`M${i * 72 + 18} 0V${height}`).join('');
    return (
      box(0, 0, width, height, ink('#fff6ea')) +
      `<g stroke-linecap="butt">${line(rows, cloth, 36, '9999', 0.34)}${line(columns, cloth, 36, '9999', 0.34)}</g>`
    );
  }
  // Odd rows begin 45 further right, half of the step of 90. The three rounds of beads run along
  // this same path, so they fall on the same points and form rings.
  const tiles = Array.from(
    { length: Math.ceil(height / 90) },
    (_, i) => draw`M${(i % 2) * 45} ${i * 90 + 45}H${width + 90}`,
  ).join('');
  return (
    box(0, 0, width, height, ink(mix(place.accent, '#ffffff', 0.72))) +
    beads(tiles, cloth, 46, 90, 0.4) +
    beads(tiles, ink('#fff6ea'), 20, 90) +
    beads(tiles, ink('#f2b84b'), 8, 90)
  );
}

/**
 * The things stand on y and the board hangs below it. A width of 32 or less leaves the board
 * empty.
 */
export const shelf = (stage: Stage, r: Random, x: number, y: number, w: number, things: 'pots' | 'jars') => {
  const colours = ['#d9785f', '#3f7f8f', '#f2b84b', '#fff0dc', '#7b4a63', '#8fb59a'];
  let at = x + 10;
  let drawn = '';
  while (at < x + w - 22) {
    const size = r.between(20, 34);
    const colour = stage.ink(r.pick(colours));
    const tall = size * r.between(0.9, 1.7);
    drawn +=
      things === 'jars'
        ? box(at, y - tall, size, tall, colour, 4) +
          box(at + 2, y - tall - 5, size - 4, 7, stage.ink('#6b3f45'), 2) +
          box(at + 4, y - tall + 6, 4, tall - 14, '#ffffff', 2, 0.4)
        : path(
            draw`M${at + size * 0.3} ${y}Q${at - size * 0.2} ${y - tall * 0.5} ${at + size * 0.32} ${y - tall * 0.8}V${y - tall}H${at + size * 0.68}V${y - tall * 0.8}Q${at + size * 1.2} ${y - tall * 0.5} ${at + size * 0.7} ${y}Z`,
            colour,
          ) + line(draw`M${at + size * 0.12} ${y - tall * 0.5}h${size * 0.76}`, '#ffffff', 3, '', 0.4);
    at += size + r.between(6, 16);
  }
  return drawn + box(x, y, w, 9, stage.ink('#a8684a'));
};

export const apron = (x: number, y: number, size: number, cloth: string) =>
  put(x, y, size / 100, path('M-10 2V-24Q0 -20 10 -24V2Z', cloth) + line('M-9 -24L-6 -42M9 -24L6 -42', cloth, 2.4));
