/*
 * Paints three mountain views, each as one string of SVG in which later pieces cover earlier ones,
 * from the sky forward to the plants and walkers in front. The scenes share one choice of tree and
 * one of main peak, both read from the stage. Positions are largely shares of width and height,
 * while huts, figures and trees keep fixed sizes, so a wider stage spreads them out instead of
 * enlarging them.
 */
import { isWarm, meadow, range } from '../backdrop';
import { cottage } from '../houses';
import { landmark, type Landmark } from '../landmarks';
import { draw, line, path, strewn } from '../pen';
import { passer, tour } from '../people';
import { tree, type Tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { vessel } from '../vessels';
import { onTheShore, sky } from '../weather';

/**
 * A warm place gives its first tree that isn't a palm, or 'round' if it has no other. Anywhere
 * else the place's own list isn't consulted at all.
 */
const wood = (stage: Stage): Tree => (isWarm(stage) ? (stage.place.trees.find((name) => name !== 'palm') ?? 'round') : 'fir');

/**
 * The element type admits undefined just so that includes accepts a place without a mount; the
 * list itself holds none. The ! below relies on that, since a mount that passes the test is one of
 * these three. Any other falls back to range.
 */
const OWN: readonly (Landmark | undefined)[] = ['snowCone', 'volcano', 'tableTop'];
/** The place's own mountain, where it has one. */
const peak = (stage: Stage): Landmark => (OWN.includes(stage.place.mount) ? stage.place.mount! : range(stage));

/** Peaks that stand on their heads in a lake. */
const mountainLake: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.62;
  // Each tree gets a slot of its own and a random spot inside it, so the row is uneven but has no
  // long gaps. Between 0 and 300 with 8 trees a slot is 37.5 wide, and the third tree lands
  // between 75 and 112.5.
  const pines = (from: number, to: number, tall: number, count: number, distance: number) =>
    Array.from({ length: count }, (_, i) =>
      tree(stage, wood(stage), from + ((i + r()) * (to - from)) / count, y + 4, tall * r.between(0.7, 1.2), distance),
    ).join('');
  return (
    sky(stage, y) +
    onTheShore(
      stage,
      y,
      landmark(stage, range(stage), width * 0.3, y, 1.3, 0.5, '#8f7fb0') +
        landmark(stage, peak(stage), width * 0.68, y, 1.72, 0.22, '#7a6a9a') +
        path(
          draw`M0 ${y - 36}Q${width * 0.16} ${y - 70} ${width * 0.36} ${y}H0ZM${width} ${y - 50}Q${width * 0.84} ${y - 70} ${width * 0.62} ${y}H${width}Z`,
          meadow(stage, 0.2, 0.2),
        ) +
        pines(0, width * 0.3, 92, 8, 0.1) +
        pines(width * 0.74, width, 100, 7, 0.06),
      0.3,
    ) +
    cottage(stage, r, width * 0.82, y + 12, 92, 74) +
    vessel(stage, r, width * 0.46, y + 62, 150, 'rowing') +
    path(draw`M0 ${height * 0.84}Q${width * 0.3} ${height * 0.8} ${width * 0.54} ${height}H0Z`, meadow(stage, 0.12)) +
    path(
      draw`M${width} ${height * 0.9}Q${width * 0.84} ${height * 0.88} ${width * 0.72} ${height}H${width}Z`,
      meadow(stage, 0.12),
    ) +
    tour(stage, r, width * 0.2, height * 0.91, 110, 2, false) +
    tree(stage, wood(stage), width * 0.97, height * 0.99, 270) +
    tree(stage, wood(stage), width * 0.03, height * 0.95, 200) +
    strewn(r, 0, height * 0.92, width * 0.36, height * 0.08, 26, ink('#f58ca0'), 7)
  );
};

/** A layer of mist that lies in the valleys. */
const mist = ({ width, height, light }: Stage, top: number, share: number, step = width / 8) =>
  path(
    draw`M${-step} ${top}${draw`q${step / 2} -24 ${step} 0t${step} 0`.repeat(Math.ceil(width / step / 2) + 1)}V${height}H${-step}Z`,
    light.sky[2],
    share,
  );

/** Up on the ridge, above the clouds. */
const aboveTheClouds: Scene = (stage, r) => {
  // Each mist follows a mountain, so it veils the foot of that one and not of the nearer ones. Its
  // wave starts one step left of the picture and repeats in pairs of steps: at width 1000 and step
  // 130 that makes 5 pairs, ending at 1170, past the right edge.
  const { width, height, ink } = stage;
  const y = height * 0.6;
  // The ridge is drawn twice along the same points, from 1, 0.62 to 0.5, 0.86: first as rock, then
  // as a strip of meadow on top. Both outlines have to move together, and the walkers with them:
  // at 0.62 of the width the edge lies at 0.825 of the height, and they stand at 0.835.
  return (
    sky(stage, y) +
    landmark(stage, range(stage), width * 0.2, y + 30, 1.2, 0.56, '#9a86b8') +
    mist(stage, y - 16, 0.36) +
    landmark(stage, peak(stage), width * 0.7, y + 70, 1.5, 0.34, '#7f6a9a') +
    mist(stage, y + 36, 0.4, 130) +
    landmark(stage, range(stage), width * 0.1, height * 0.86, 1.3, 0.12, '#6f5f98') +
    mist(stage, height * 0.76, 0.36, 150) +
    path(draw`M0 ${height * 0.86}H${width}V${height}H0Z`, meadow(stage, 0.06, 0.3)) +
    Array.from({ length: Math.round(width / 34) }, (_, i) =>
      tree(stage, wood(stage), i * 34 + r() * 20, height * 0.88 + r() * 40, r.between(60, 110), 0.2),
    ).join('') +
    path(
      draw`M${width} ${height * 0.62}L${width * 0.86} ${height * 0.68}L${width * 0.74} ${height * 0.79}L${width * 0.5} ${height * 0.86}L${width * 0.36} ${height * 0.97}L${width * 0.3} ${height}H${width}Z`,
      ink('#6a4f78'),
    ) +
    path(
      draw`M${width} ${height * 0.62}L${width * 0.86} ${height * 0.68}L${width * 0.74} ${height * 0.79}L${width * 0.5} ${height * 0.86}L${width * 0.7} ${height * 0.85}L${width * 0.84} ${height * 0.76}L${width} ${height * 0.7}Z`,
      meadow(stage, 0.1),
    ) +
    tour(stage, r, width * 0.62, height * 0.835, 118, 3, true) +
    line(draw`M${width * 0.9} ${height * 0.67}V${height * 0.5}`, ink('#a8704a'), 6) +
    path(draw`M${width * 0.9} ${height * 0.5}h52l10 10l-10 10h-52Z`, ink('#f2b84b')) +
    path(draw`M${width * 0.9} ${height * 0.55}h-40l-8 8l8 8h40Z`, ink('#fff3e4'))
  );
};

/** A path through flowers, the hut in sight. */
const toTheHut: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  // The track, the hut, the two trees beside it and the walkers are all placed from this x, so the
  // path still leads to the hut at another width.
  const x = width * 0.66;
  // count holds for a width of 850: 40 flowers there become 80 at 1700, which keeps the meadow
  // equally dense.
  const bloom = (colour: string, size: number, count: number) =>
    strewn(r, 0, height * 0.84, width, height * 0.15, Math.round((width * count) / 850), ink(colour), size);
  return (
    sky(stage, y) +
    landmark(stage, range(stage), width * 0.16, y, 1.3, 0.5, '#9a86b8') +
    landmark(stage, peak(stage), width * 0.64, y + 10, 1.9, 0.24, '#7f6fa0') +
    path(draw`M0 ${y - 20}Q${width * 0.3} ${y + 30} ${width} ${y - 46}V${height}H0Z`, meadow(stage, 0.4, 0.24)) +
    Array.from({ length: Math.round(width / 60) }, (_, i) =>
      tree(stage, wood(stage), i * 60 + r() * 40, y + 26 + r() * 16, r.between(50, 84), 0.14),
    ).join('') +
    path(draw`M0 ${height * 0.74}Q${width * 0.4} ${height * 0.6} ${width} ${height * 0.7}V${height}H0Z`, meadow(stage, 0.46)) +
    path(
      draw`M${x} ${height * 0.65}Q${x - 110} ${height * 0.7} ${x - 40} ${height * 0.77}T${x - 190} ${height}H${x + 20}Q${x + 90} ${height * 0.84} ${x + 14} ${height * 0.76}T${x + 14} ${height * 0.65}Z`,
      ink('#f0d9b4'),
    ) +
    cottage(stage, r, x + 50, height * 0.665, 140, 104) +
    tree(stage, wood(stage), x + 146, height * 0.68, 150) +
    tree(stage, place.trees.includes('palm') ? 'round' : wood(stage), x - 54, height * 0.66, 120) +
    tour(stage, r, x - 60, height * 0.93, 140, 2, false) +
    passer(stage, r, x + 4, height * 0.74, 60) +
    bloom('#e0506a', 9, 40) +
    bloom('#fff3e4', 8, 40) +
    bloom('#b58ad0', 10, 26) +
    tree(stage, wood(stage), width * 0.04, height * 0.98, 300)
  );
};

export const mountain: readonly Scene[] = [mountainLake, aboveTheClouds, toTheHut];
