/*
 * Draws two places to bathe, an open-air pool before a palace and a domed steam bath, each as one
 * string of shapes. What comes later in the string is painted over what came before, so both
 * scenes run from the back wall to the nearest people. They share the bather helper, which draws a
 * figure in units of its own and then scales it into place. Positions are mostly fractions of the
 * stage, while people and props have fixed sizes in pixels.
 */
import { arches, panes } from '../masonry';
import { box, dot, draw, line, mix, path, type Random } from '../pen';
import { underLamp, type Scene, type Stage } from '../stage';
import { sky } from '../weather';

/** Heads and shoulders in hot water, some of them in thought. */
function bather({ ink }: Stage, r: Random, x: number, y: number, size: number, hat = r.chance(0.2)) {
  // When the caller gives no hat, the default has already taken a draw from r by now. Passing true
  // or false skips that draw and so shifts the colours that follow. Hair is picked even under a
  // hat.
  const skin = ink(r.pick(['#f3c9a8', '#e0a47c', '#b87a56', '#8a5741']));
  const hair = ink(r.pick(['#3b2430', '#6b3f32', '#c98a4b', '#d9d0d4']));
  // The figure is drawn around 0, 0 at the water line, and size 100 means one unit to a pixel. At
  // size 62 the head has a radius of about 17 and its centre sits about 35 above y.
  return draw`<g transform="translate(${x} ${y})scale(${size / 100})">${path('M-46 6Q-44 -24 -12 -28H12Q44 -24 46 6Z', skin)}${line('M-54 8Q0 -2 54 8', '#ffffff', 6, '', 0.5)}${dot(0, -56, 27, skin)}${path('M-29 -54Q-32 -90 0 -90T29 -54Q12 -70 -10 -66Q-20 -64 -29 -54Z', hat ? ink('#e71575') : hair)}${line('M-10 -54h1M11 -54h1', ink('#3b2b3f'), 5)}${line('M-7 -42Q1 -36 9 -42', ink('#8a3a4a'), 3)}</g>`;
}

/** An open-air pool before a yellow palace, steam, and a game that nobody wants to finish. */
export const baths: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  // The far edge of the pool; the palace stands above it and the water fills everything below.
  const y = height * 0.52;
  const c = stage.coat(0, '#f2c46a', '#7f8fa0');
  // One arch to about 150 pixels, but never fewer than four: a width of 1200 gives eight, a width
  // of 500 still four.
  const bays = Math.max(4, Math.round(width / 150));
  // One wisp to about 120 pixels. The shift of at most 30 either way keeps neighbours at least 60
  // apart.
  const steam = Array.from({ length: Math.round(width / 120) }, (_, i) => {
    const x = (i + 0.5) * 120 + r.between(-30, 30);
    // Each wisp starts 30 to 90 below the edge of the pool and climbs 126, so it ends 36 to 96
    // above it, in front of the palace.
    return line(draw`M${x} ${y + r.between(30, 90)}q-26 -34 0 -66t0 -60`, '#ffffff', r.between(16, 30), '', 0.22);
  });
  // The middle between the two players, who sit 150 to the left and 156 to the right of it.
  const x = width * 0.47;
  // The far edge of the game board, which widens from 148 to 192 over its 62 pixels of depth. The
  // three dashed lines on it make the squares and have to follow if it moves.
  const board = height * 0.78;
  // Steam is painted after the three distant bathers and before the two players, which veils the
  // first and leaves the game clear.
  return (
    sky(stage, y) +
    box(0, height * 0.24, width, y - height * 0.24, c.wall) +
    box(0, height * 0.22, width, 16, c.pale) +
    box(width * 0.38, height * 0.16, width * 0.24, height * 0.1, c.wall) +
    path(draw`M${width * 0.37} ${height * 0.17}Q${width * 0.5} ${height * -0.08} ${width * 0.63} ${height * 0.17}Z`, c.roof) +
    panes(width * 0.5, height * 0.24, width * 0.2, height * 0.06, 1, 5, c.pane, 0.6, 0.9) +
    arches(width / 2, y - 4, width, height * 0.2, bays, c.pane, 0.5) +
    box(0, y - 6, width, 18, c.pale) +
    box(0, y + 12, width, height, ink('#5fb8c0')) +
    path(
      draw`M0 ${height * 0.7}Q${width * 0.3} ${height * 0.64} ${width * 0.6} ${height * 0.72}T${width} ${height * 0.68}V${height}H0Z`,
      ink(mix('#5fb8c0', '#2f8fa0', 0.5)),
    ) +
    bather(stage, r, width * 0.12, height * 0.68, 62) +
    bather(stage, r, width * 0.78, height * 0.66, 58) +
    bather(stage, r, width * 0.92, height * 0.8, 84) +
    steam.join('') +
    bather(stage, r, x - 150, height * 0.88, 120, false) +
    bather(stage, r, x + 156, height * 0.87, 118, true) +
    path(draw`M${x - 74} ${board}H${x + 74}L${x + 96} ${board + 62}H${x - 96}Z`, ink('#fff3dc')) +
    line(
      draw`M${x - 78} ${board + 12}H${x + 78}M${x - 84} ${board + 30}H${x + 84}M${x - 90} ${board + 48}H${x + 90}`,
      ink('#7b4a3f'),
      12,
      '15 15',
    ) +
    [-50, -14, 26, 58]
      .map((at, i) => path(draw`M${x + at - 8} ${board + 34}l3 -22h10l3 22Z`, ink(i % 2 ? '#3b2b3f' : '#fffaf2')))
      .join('')
  );
};

/** Below a dome with stars in it, on a stone that is warm right through. */
export const hamam: Scene = (outside, r) => {
  // From here on the lamp-lit stage replaces the one passed in, so that all colours go through its
  // ink.
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const x = width / 2;
  const y = height * 0.6;
  // Half the width of the dome, held back by the height on very wide stages: 1600 by 900 gives
  // 800, while 2400 by 900 gives 855.
  const reach = Math.min(width * 0.5, height * 0.95);
  const stone = ink('#f0e3da');
  // Three rows of nine, seven and five stars, from the lowest to the highest, narrowing as the
  // dome does.
  const stars = [0.3, 0.52, 0.74].flatMap((up, row) =>
    Array.from({ length: 9 - row * 2 }, (_, i) => {
      // Centres each row on x. In the lowest row i runs from 0 to 8 around 4, so the outer stars
      // stand at 0.76 of the reach; in the highest they stand at 0.30.
      const at = x + (i - (8 - row * 2) / 2) * reach * (0.19 - row * 0.02);
      // A line of no length, which round caps turn into a dot. The further a star is from the
      // middle, the lower it hangs, to follow the curve.
      return draw`M${at} ${y * (0.86 - up * 0.84) + Math.abs(at - x) * 0.16}h0`;
    }),
  );
  // Each beam is 28 wide at the top and 120 at the floor, and slants to the right.
  const beams = [-0.42, -0.06, 0.34].map((at) =>
    path(draw`M${x + at * reach - 14} ${y * 0.3}h28L${x + at * reach + 130} ${height}H${x + at * reach + 10}Z`, '#fff6dc', 0.12),
  );
  const basin = (at: number) =>
    path(draw`M${at - 62} ${height * 0.72}h124q-6 54 -38 60v30h-48v-30q-32 -6 -38 -60Z`, ink('#fffaf2')) +
    line(draw`M${at} ${height * 0.6}v52`, '#ffffff', 8, '', 0.7) +
    box(at - 16, height * 0.57, 32, 18, ink('#d9a84b'), 6);
  // The beams come before the warm stone and the people, so they fall behind both. Each cloth is
  // painted before its bather, so that the shoulders overlap it. The three positions and the three
  // cloth colours are matched by index, and only the third bather wears a hat.
  return (
    box(0, 0, width, height, ink('#8fb0b0')) +
    path(draw`M${x - reach} ${y}Q${x - reach} ${-height * 0.14} ${x} ${-height * 0.14}T${x + reach} ${y}Z`, ink('#5f8f96')) +
    line(stars.join(''), '#fff3c8', 20) +
    box(0, y - 12, width, 16, stone) +
    arches(x, height * 0.88, width * 1.04, height * 0.27, Math.max(4, Math.round(width / 190)), ink('#4f7a84'), 0.6) +
    basin(width * 0.09) +
    basin(width * 0.91) +
    box(0, height * 0.86, width, height, ink('#cfc0ba')) +
    beams.join('') +
    path(draw`M${x - 340} ${height * 0.82}H${x + 340}L${x + 390} ${height * 0.9}H${x - 390}Z`, ink('#fffaf2')) +
    path(draw`M${x - 390} ${height * 0.9}H${x + 390}L${x + 360} ${height}H${x - 360}Z`, stone) +
    [-170, 20, 196]
      .map(
        (at, i) =>
          path(
            draw`M${x + at - 56} ${height * 0.75}h112q10 50 22 72h-156q12 -22 22 -72Z`,
            ink(['#e0506a', '#3f6f9a', '#f2b84b'][i]!),
          ) +
          line(draw`M${x + at - 58} ${height * 0.79}h116M${x + at - 64} ${height * 0.83}h128`, ink('#fffaf2'), 7, '', 0.7) +
          bather(stage, r, x + at, height * 0.75, 118, i === 2),
      )
      .join('') +
    path(draw`M${x - 86} ${height * 0.84}h60q-4 30 -30 30t-30 -30Z`, ink('#d9a84b'))
  );
};
