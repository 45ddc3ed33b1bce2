/*
 * Draws palaces as SVG strings from a Coat, joined in painting order with later parts in front.
 * Ground is y 0 and up is negative. The battlement helper takes the top of a wall and centres a
 * dashed stroke 8 thick 4 above it, so the teeth stand on that line; callers must work out foot
 * minus height themselves.
 */
import { arches, block, dome, panes, pole, spike, type Coat } from './masonry';
import { box, draw, line, path } from './pen';

/** The top of a wall that archers stood behind. */
const battlements = (x: number, y: number, w: number, colour: string) =>
  line(draw`M${x - w / 2} ${y - 4}h${w}`, colour, 8, '9 6');

/** What stands at the end of a park. */
export const PALACES = {
  // The chimneys go first and reach down to -76, so the roof, which tops out at -78, hides their
  // feet.
  chateau: (c: Coat) =>
    [-96, -40, 40, 96].map((x) => box(x - 4, -100, 8, 24, c.shade)).join('') +
    block(c, 0, 0, 320, 54, c.pale) +
    arches(0, -3, 312, 20, 26, c.pane) +
    panes(0, -28, 312, 20, 1, 26, c.pane, 0.4) +
    path('M-162 -54L-152 -78H152L162 -54Z', c.roof) +
    [-142, 0, 142]
      .map((x) => {
        // Zero is falsy, so the middle pavilion at x 0 gets width 84 and five bays, and the two at
        // the sides get 46 and three.
        const w = x ? 46 : 84;
        return (
          block(c, x, 0, w, 64, c.white) +
          arches(x, -3, w - 8, 24, x ? 3 : 5, c.pane) +
          panes(x, -32, w - 8, 24, 1, x ? 3 : 5, c.pane, 0.4) +
          path(draw`M${x - w / 2 - 3} -64L${x - w / 2 + 8} -100H${x + w / 2 - 8}L${x + w / 2 + 3} -64Z`, c.roof) +
          line(draw`M${x - w / 2 + 8} -100H${x + w / 2 - 8}`, c.gold, 3)
        );
      })
      .join(''),
  villa: (c: Coat) =>
    [-58, 58]
      .map(
        (x) =>
          block(c, x, -80, 40, 30) +
          arches(x, -82, 34, 20, 2, c.pane) +
          path(draw`M${x - 25} -110L${x} -124L${x + 25} -110Z`, c.roof),
      )
      .join('') +
    block(c, 0, 0, 200, 80) +
    panes(0, -54, 192, 22, 1, 11, c.pane, 0.4) +
    arches(0, 0, 192, 42, 9, c.pane, 0.66) +
    line('M-100 -48H100', c.pale, 4) +
    path('M-106 -80L-94 -92H94L106 -80Z', c.roof),
  // Heights chain by hand: the red hall is -34 - 62 = -96, which is where its battlements go, and
  // its tower at -34 - 112 = -146 carries the dome.
  storybook: (c: Coat) =>
    path('M-190 0Q-150 -44 -90 -40T60 -50T190 0Z', c.leaf) +
    block(c, -62, -34, 96, 62, c.red) +
    panes(-62, -52, 84, 36, 2, 6, c.pane, 0.36) +
    battlements(-62, -96, 96, c.red) +
    block(c, -84, -34, 26, 112, c.red) +
    dome(c, -84, -146, 26, 20, c.gold, 8) +
    block(c, 54, -38, 128, 48, c.gold) +
    arches(54, -42, 118, 26, 7, c.pane) +
    battlements(54, -86, 128, c.gold) +
    [4, 104].map((x) => block(c, x, -38, 24, 78, c.gold) + dome(c, x, -116, 28, 24, c.pale, 6)).join('') +
    block(c, 56, -86, 34, 34, c.pale) +
    dome(c, 56, -120, 38, 30, c.gold, 10) +
    pole(56, -156, 14, c.red),
  // The outer domes start at -50 and the wall painted after them is 54 high, so their lowest 4
  // stay covered.
  towerGate: (c: Coat) =>
    dome(c, -112, -50, 66, 36) +
    dome(c, 112, -50, 66, 36) +
    block(c, 0, 0, 320, 54) +
    battlements(0, -54, 320, c.wall) +
    block(c, 0, 0, 84, 74, c.pale) +
    battlements(0, -74, 84, c.pale) +
    arches(0, 0, 60, 52, 1, c.pane, 0.8) +
    [-56, 56].map((x) => block(c, x, 0, 36, 92, c.pale) + arches(x, -60, 24, 18, 2, c.pane) + spike(c, x, -92, 42, 56)).join(''),
  arcade: (c: Coat) =>
    block(c, 0, 0, 250, 84, c.pale) +
    battlements(0, -84, 250, c.pale) +
    line('M-120 -66H120', c.accent, 12, '10 3') +
    arches(0, 0, 236, 50, 7, c.pane, 0.7) +
    line('M-118 -2H118', c.gold, 5) +
    block(c, 0, 0, 74, 104, c.gold) +
    arches(0, 0, 62, 66, 1, c.pane, 0.8) +
    arches(0, -74, 60, 18, 5, c.pane) +
    path('M-44 -104L-32 -118H32L44 -104Z', c.roof),
};
