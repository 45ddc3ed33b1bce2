/*
 * Paints three elephants on a hillside as one SVG string, with forest behind them and onlookers in
 * front. One function draws an animal at any size and facing; the scene calls it from the farthest
 * to the nearest, since later drawings cover earlier ones.
 */
import { box, dot, draw, line, mix, oval, path, type Random } from '../pen';
import { tour } from '../people';
import { grove, spray, tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { hills, sky } from '../weather';

/** Standing about, 100 high; 0, 0 is the ground below its belly. */
function elephant(stage: Stage, r: Random, x: number, y: number, size: number, looksLeft: boolean): string {
  // Picked anew for each animal, so one random draw is used per elephant; the shade for far legs
  // and ear is common to all.
  const skin = stage.ink(r.pick(['#9a8a96', '#a8959a', '#8f8494']));
  const shade = stage.ink('#7b6c7c');
  const scale = size / 100;
  // The animal is drawn looking right, and a negative horizontal scale turns it left. Its shadow
  // is outside that group and sized directly: 240 gives radii of about 173 and 17. The far legs
  // come before the body and the near legs after it, which puts the belly between them; the ear
  // has to follow the head.
  return (
    oval(x, y + 2, size * 0.72, size * 0.07, stage.ink('#2b2145'), 0.2) +
    draw`<g transform="translate(${x} ${y})scale(${looksLeft ? -scale : scale} ${scale})">` +
    line('M-30 -34V-6M18 -34V-6', shade, 17) +
    path('M-58 -40Q-62 -92 -8 -94Q44 -96 50 -56Q50 -26 30 -26H-36Q-54 -24 -58 -40Z', skin) +
    line('M-42 -34V-6M32 -34V-6', skin, 18) +
    line('M-58 -62Q-70 -50 -66 -34', skin, 4) +
    path('M34 -92Q70 -102 78 -70Q82 -44 78 -16Q76 -2 90 -6L92 2Q70 10 66 -14Q66 -36 58 -44Q36 -48 34 -92Z', skin) +
    path('M30 -90Q2 -96 6 -62Q12 -38 32 -44Q50 -60 42 -86Z', shade) +
    line('M70 -42q12 4 16 -4', stage.ink('#fff6e6'), 5) +
    dot(62, -72, 2.8, stage.ink('#2b2145')) +
    line('M-46 -4h10M28 -4h10', stage.ink('#e8dcd8'), 3) +
    '</g>'
  );
}

/** Old ladies on a hillside, and people who keep their distance. */
export const elephants: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  const x = width * 0.56;
  // The feet go down from 0.72 to 0.75 to 0.88 of the height, in painting order. The two farther
  // animals look towards each other, with the largest between them. The forest has one tree for
  // each 80 of width, so 1200 gives 15.
  return (
    sky(stage, y) +
    hills(stage, r, y, 130, ink('#6f9a8a', 0.4)) +
    grove(stage, r, 0, width, y + 12, 170, Math.round(width / 80), 0.26) +
    box(0, y + 10, width, height, ink(mix(place.leaf, '#d9c86a', 0.4))) +
    path(
      draw`M0 ${height * 0.74}Q${width * 0.4} ${height * 0.64} ${width} ${height * 0.78}V${height}H0Z`,
      ink(mix(place.leaf, '#d9c86a', 0.2)),
    ) +
    elephant(stage, r, x + 220, height * 0.72, 150, true) +
    elephant(stage, r, x - 230, height * 0.75, 160, false) +
    elephant(stage, r, x, height * 0.88, 240, false) +
    tour(stage, r, width * 0.14, height * 0.9, 112, 2, false) +
    tree(stage, place.trees[0], width * 0.95, height * 0.95, 340) +
    spray(stage, r, width + 6, 0, 280, 150) +
    spray(stage, r, -6, height * 0.04, 240, 30)
  );
};
