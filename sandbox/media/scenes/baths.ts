import { arches, panes } from '../masonry';
import { box, dot, draw, line, mix, path, type Random } from '../pen';
import type { Scene, Stage } from '../stage';
import { sky } from '../weather';

/** Heads and shoulders in hot water, some of them in thought. */
function bather({ ink }: Stage, r: Random, x: number, y: number, size: number, hat = r.chance(0.2)) {
  const skin = ink(r.pick(['#f3c9a8', '#e0a47c', '#b87a56', '#8a5741']));
  const hair = ink(r.pick(['#3b2430', '#6b3f32', '#c98a4b', '#d9d0d4']));
  return draw`<g transform="translate(${x} ${y})scale(${size / 100})">${path('M-46 6Q-44 -24 -12 -28H12Q44 -24 46 6Z', skin)}${line('M-54 8Q0 -2 54 8', '#ffffff', 6, '', 0.5)}${dot(0, -56, 27, skin)}${path('M-29 -54Q-32 -90 0 -90T29 -54Q12 -70 -10 -66Q-20 -64 -29 -54Z', hat ? ink('#e71575') : hair)}${line('M-10 -54h1M11 -54h1', ink('#3b2b3f'), 5)}${line('M-7 -42Q1 -36 9 -42', ink('#8a3a4a'), 3)}</g>`;
}

/** An open-air pool before a yellow palace, steam, and a game that nobody wants to finish. */
export const baths: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.52;
  const c = stage.coat(0, '#f2c46a', '#7f8fa0');
  const bays = Math.max(4, Math.round(width / 150));
  const steam = Array.from({ length: Math.round(width / 120) }, (_, i) => {
    const x = (i + 0.5) * 120 + r.between(-30, 30);
    return line(draw`M${x} ${y + r.between(30, 90)}q-26 -34 0 -66t0 -60`, '#ffffff', r.between(16, 30), '', 0.22);
  });
  const x = width * 0.47;
  const board = height * 0.78;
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
