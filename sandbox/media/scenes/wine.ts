/*
 * Composes three wine scenes as SVG strings: a table among vines, raised glasses before a
 * landscape, and a barrel cellar. Each joins its layers from back to front, since later markup
 * covers earlier markup. The vineyard uses the stage it is given, the cellar works wholly on one
 * from underLamp, and the toast uses both, the given stage for the view and the lamplit one for
 * the glasses. Random values are taken from r in call order, so moving a call can alter later
 * pieces.
 */
import { meadow } from '../backdrop';
import { longTable } from '../furniture';
import { cottage } from '../houses';
import { box, dot, draw, line, path, put } from '../pen';
import { HOST, passer } from '../people';
import { grove, tree } from '../plants';
import { underLamp, type Scene } from '../stage';
import { hills, lamps, sky } from '../weather';

/** Rows of vines down to a table that has been laid for the tour. */
const amongTheVines: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.5;
  const x = width * 0.62;
  const rows = Array.from({ length: 15 }, (_, i) => {
    // Runs from -1 to 1 across the fifteen rows, with the eighth at 0 and therefore upright.
    const at = (i - 7) / 7;
    const far = x + at * width * 0.42;
    // The near ends spread much wider than the far ends, which gives the perspective. At a width
    // of 1000 the first row runs from 200 down to -880, well outside the picture.
    const near = x + at * width * 1.5;
    return (
      line(draw`M${far} ${y + 34}L${near} ${height}`, meadow(stage, 0.06, 0.05), 20) +
      line(draw`M${far - 3} ${y + 34}L${near - 8} ${height}`, meadow(stage, 0.42), 7, '', 0.6)
    );
  });
  const base = height * 0.92;
  const c = stage.coat(0);
  // The smaller cottage comes first so that the larger one overlaps it. The leafy bank in the
  // lower left goes in before the long table, which stands on top of it.
  return (
    sky(stage, y) +
    hills(stage, r, y, 80, ink('#b98aa8', 0.4)) +
    hills(stage, r, y + 34, 44, meadow(stage, 0.5, 0.24)) +
    path(draw`M0 ${y + 40}Q${width * 0.5} ${y + 10} ${width} ${y + 36}V${height}H0Z`, ink('#cfa878')) +
    rows.join('') +
    cottage(stage, r, width * 0.78 + 76, y + 42, 90, 70, 0.06) +
    cottage(stage, r, width * 0.78, y + 40, 150, 112, 0.06) +
    [-110, -84, 150].map((at) => tree(stage, place.trees[0], width * 0.78 + at, y + 46, 120, 0.06)).join('') +
    path(draw`M0 ${height * 0.83}Q${width * 0.3} ${height * 0.78} ${width * 0.6} ${height}H0Z`, c.leaf) +
    longTable(stage, r, width * 0.28, base, 1.25) +
    lamps(stage, -10, height * 0.42, width * 0.62, 22)
  );
};

/** Barrels under a vault. */
const cellar: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const c = stage.coat(0);
  const y = height * 0.8;
  // At least two bays, however narrow the picture. A width of 1440 gives five bays of 288.
  const bays = Math.max(2, Math.round(width / 300));
  const step = width / bays;
  // The three colours are picked as a set, so wall, vault and dark stay matched. The const
  // assertion keeps each entry a tuple of three for the destructuring.
  const [wall, vault, dark] = r.pick([
    ['#8a5468', '#5b3450', '#472a48'],
    ['#b8805f', '#7b4a4a', '#5b3444'],
    ['#7f8590', '#4f5468', '#3b3f55'],
    ['#a8a07f', '#6b5f58', '#4f4448'],
  ] as const);
  // Drawn around its own centre with radius 50 and scaled by size / 100, so size is the barrel's
  // diameter.
  const barrel = (x: number, at: number, size: number) =>
    put(
      x,
      at,
      size / 100,
      dot(0, 0, 50, ink('#7b4a3f')) +
        dot(0, 0, 42, ink('#b87a52')) +
        line('M-36 -20H36M-42 0H42M-36 20H36', ink('#9a6044'), 2.4) +
        dot(0, 0, 6, ink('#7b4a3f')) +
        `<circle r="46" class="r" stroke="${ink('#4f4258')}" stroke-width="5"/>`,
    );
  // Each bay holds three barrels below and two above. The diameter is 0.26 of the step and the
  // lower centres sit 0.13 above y, so they rest exactly on the floor line. The upper pair sits
  // 0.126 to either side and 0.23 higher, about one diameter from its neighbours, so the stack
  // looks supported. Change these factors together.
  const vaults = Array.from({ length: bays }, (_, i) => {
    const x = step * (i + 0.5);
    return (
      path(
        draw`M${x - step * 0.42} ${y}V${height * 0.42}Q${x - step * 0.4} ${height * 0.1} ${x} ${height * 0.1}T${x + step * 0.42} ${height * 0.42}V${y}Z`,
        ink(vault),
      ) +
      path(
        draw`M${x - step * 0.34} ${y}V${height * 0.44}Q${x - step * 0.32} ${height * 0.17} ${x} ${height * 0.17}T${x + step * 0.34} ${height * 0.44}V${y}Z`,
        ink(dark),
      ) +
      [
        [-0.21, 0],
        [0, 0],
        [0.21, 0],
        [-0.105, 1],
        [0.105, 1],
      ]
        .map(([dx, row]) => barrel(x + dx * step * 1.2, y - step * 0.13 - row * step * 0.23, step * 0.26))
        .join('') +
      dot(x, height * 0.3, 60, '#ffd98a', 0.16) +
      dot(x, height * 0.3, 32, '#ffd98a', 0.3) +
      line(draw`M${x} ${height * 0.1}V${height * 0.28}`, c.dusk, 3) +
      dot(x, height * 0.3, 12, '#ffe7ae')
    );
  });
  // The courses are thick dashed lines, with odd ones shifted by 30 so the joints do not line up.
  // They precede the vaults and so show only on the wall around them. The floor box then covers
  // everything from y down, before the table and the passer are set on it.
  return (
    box(0, 0, width, height, ink(wall)) +
    line(
      Array.from({ length: 9 }, (_, i) => draw`M${(i % 2) * 30 - 60} ${i * height * 0.09 + 20}H${width}`).join(''),
      ink('#3b1f3f'),
      height * 0.085,
      '72 4',
      0.07,
    ) +
    vaults.join('') +
    box(0, y, width, height, ink('#a8705f')) +
    line(draw`M0 ${y + 30}H${width}M40 ${y + 76}H${width}`, ink('#3b1f3f'), 3, '', 0.16) +
    longTable(stage, r, width * 0.46, height * 0.97, 2) +
    passer(stage, r, width * 0.9, height * 0.98, 210)
  );
};

/** To the host, to the hills, to nothing in particular. */
const cheers: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const y = height * 0.62;
  const x = width / 2;
  const rows = Array.from(
    { length: 13 },
    (_, i) => draw`M${x + (i - 6) * width * 0.07} ${y + 40}L${x + (i - 6) * width * 0.3} ${height}`,
  );
  // Red is listed twice, so it comes up half the time. One pick serves all three glasses.
  const wine = r.pick(['#a82f55', '#a82f55', '#f0c66a', '#f0909a']);
  // Drawn around its own origin, then turned and moved as a group, so turn pivots on the glass and
  // not on the picture's corner. Sleeve and wrist come first, then bowl and wine, and the fingers
  // last, so that they close over the stem.
  const glass = (at: number, up: number, turn: number, sleeve: string, skin: string) =>
    draw`<g transform="translate(${at} ${up})rotate(${turn})">${line('M0 120L10 420', ink(sleeve), 84)}${line('M4 96L8 158', ink(skin), 46)}${path('M-56 -190Q-80 -40 -7 -34V96H7V-34Q80 -40 56 -190Z', '#ffffff', 0.5)}${path('M-65 -116Q-68 -44 0 -44T65 -116Z', ink(wine))}${path('M-52 -104Q-54 -62 -24 -52Q-44 -70 -42 -104Z', '#ffffff', 0.35)}${line('M-20 74H18M-21 94H19M-19 114H18M-15 133H15', ink(skin), 19)}${line('M-18 84H16M-18 104H16M-16 123H14', ink('#5b2f45'), 1.6, '', 0.2)}</g>`;
  // The landscape takes its colours from outside, not from the lamplit stage. The side glasses
  // turn by 13 and -14 degrees, so both lean towards the middle, and the third, lower glass is
  // painted last, in front of them.
  return (
    sky(outside, y) +
    hills(outside, r, y, 90, outside.ink('#b98aa8', 0.4)) +
    cottage(outside, r, width * 0.8, y + 18, 130, 96, 0.14) +
    grove(outside, r, width * 0.86, width, y + 20, 96, 3, 0.14) +
    hills(outside, r, y + 40, 30, meadow(outside, 0.5, 0.12)) +
    line(rows.join(''), meadow(outside, 0.06, 0.06), 26) +
    line(rows.join(''), meadow(outside, 0.42), 8, '', 0.5) +
    glass(x - 122, height * 0.62, 13, '#f2b84b', '#8a5741') +
    glass(x + 128, height * 0.6, -14, '#3f7f8f', '#f3c9a8') +
    glass(x + 2, height * 0.72, 1, HOST, '#d9a07c') +
    line(draw`M${x - 62} ${height * 0.25}l-16 -28M${x} ${height * 0.24}v-34M${x + 62} ${height * 0.25}l16 -28`, '#fff6da', 7)
  );
};

/**
 * The toast comes before the cellar here, unlike the order of the definitions.
 */
export const wine: readonly Scene[] = [amongTheVines, cheers, cellar];
