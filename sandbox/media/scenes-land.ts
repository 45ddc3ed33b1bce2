/*
 * Paints country, mountain, jungle, garden and wine pictures as strings of SVG markup. A scene
 * reads size, colours and local features from the stage, fixes a horizon and some anchor points as
 * shares of the width and height, and joins its layers from back to front, so a later piece covers
 * an earlier one. Scene and helpers draw from one shared random source, so adding, dropping or
 * moving a call that uses it changes the values the later calls receive. The scenes leave the
 * module through the table at the end, grouped by theme.
 */
import { city, pavement } from './backdrop';
import { house } from './houses';
import { landmark } from './landmarks';
import { columns, dome } from './masonry';
import { beads, box, dot, draw, line, mix, oval, path, put, strewn, type Random } from './pen';
import { dog, HOST, passer, tour } from './people';
import { bush, flowers, grove, hedge, spray, tree } from './plants';
import type { Scene, Stage } from './stage';
import { vessel } from './vessels';
import { birds, hills, lamps, mirrored, sky, water } from './weather';

/** The colour of open land: greener near, paler far. */
const meadow = (stage: Stage, share: number, distance = 0) => stage.ink(mix(stage.place.leaf, '#d9c86a', share), distance);

/**
 * Falls back to the plain ridge when the place has no mountain, and also when its mountain is
 * hillTower. The caller sets just the vertical position; the horizontal one stays at 62% of the
 * width, which is 744 in a picture 1200 wide.
 */
const ridge = (stage: Stage, y: number) =>
  landmark(
    stage,
    stage.place.mount && stage.place.mount !== 'hillTower' ? stage.place.mount : 'ridge',
    stage.width * 0.62,
    y,
    1.5,
    0.5,
    '#8a72a0',
  );

/** A farm on a hill, the road that winds up to it, and fields in between. */
const hillFarm: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.5;
  // The road, the furrows, the houses and the trees beside them are offset from this point in
  // fixed units, so the farm keeps its shape at any width. The near meadow and the walkers are
  // placed by shares of the width and move on their own.
  const x = width * 0.64;
  // Crest of the farm hill. The road is one closed outline that leaves the crest between x - 8 and
  // x + 14 and reaches the bottom edge between x - 60 and x + 70. Widening from 22 to 130 units is
  // what makes it seem to come nearer.
  const top = height * 0.6;
  const c = stage.coat(0);
  return (
    sky(stage, y) +
    hills(stage, r, y, 86, ink('#c98aa0', 0.42)) +
    hills(stage, r, y + 40, 70, meadow(stage, 0.5, 0.34)) +
    grove(stage, r, 0, width * 0.44, y + 44, 50, 7, 0.26) +
    hills(stage, r, y + 90, 50, meadow(stage, 0.62, 0.1)) +
    path(draw`M${x - 330} ${height}Q${x - 210} ${top - 24} ${x} ${top - 6}T${x + 420} ${height}Z`, meadow(stage, 0.34)) +
    line(
      [0, 1, 2, 3, 4, 5]
        .map((i) => draw`M${x + 30 + i * 34} ${top + 10 + i * 9}Q${x + 40 + i * 56} ${top + 110} ${x + 10 + i * 92} ${height}`)
        .join(''),
      meadow(stage, 0.1),
      11,
      '',
      0.6,
    ) +
    path(
      draw`M${x - 8} ${top}Q${x - 40} ${top + 46} ${x - 120} ${top + 76}T${x - 150} ${top + 150}T${x - 60} ${height}H${x + 70}Q${x - 60} ${top + 190} ${x - 70} ${top + 148}T${x - 50} ${top + 84}T${x + 14} ${top}Z`,
      ink('#f3dcbc'),
    ) +
    house(stage, r, x + 24, top + 2, 96, 110) +
    house(stage, r, x + 92, top + 8, 58, 78) +
    [-96, -70, -44].map((at, i) => tree(stage, place.trees[0], x + at, top + 12 - at * 0.02 + i * 2, 116 - i * 8)).join('') +
    tree(stage, place.trees[1] ?? 'round', x + 150, top + 22, 110) +
    path(draw`M0 ${height * 0.84}Q${width * 0.2} ${height * 0.78} ${width * 0.46} ${height}H0Z`, c.leaf) +
    tour(stage, r, width * 0.2, height * 0.9, 104, 2, false) +
    strewn(r, 0, height * 0.87, width * 0.36, height * 0.12, 34, ink('#e0506a'), 8) +
    strewn(r, 0, height * 0.88, width * 0.36, height * 0.11, 18, ink('#fff3e4'), 6) +
    birds(stage, r, width * 0.3, y * 0.5)
  );
};

/**
 * The shape is drawn around its own origin for a size of 100 and then scaled. It reaches 64 units
 * up and 79 down to the bottom of the basket, so a balloon of size 62 takes about 40 units above y
 * and 49 below it. Leave that room when placing one.
 */
const balloon = (stage: Stage, x: number, y: number, size: number, colour: string) => {
  const c = stage.coat(0.06);
  // The pale middle stripe lies on the coloured envelope, and the faint shadow comes after both so
  // that it darkens the right side of either.
  return put(
    x,
    y,
    size / 100,
    path('M0 56Q-48 10 -46 -18A46 46 0 0 1 46 -18Q48 10 0 56Z', stage.ink(colour)) +
      path('M0 56Q-18 10 -17 -18Q-14 -64 0 -64Q14 -64 17 -18Q18 10 0 56Z', c.white) +
      path('M0 56Q48 10 46 -18A46 46 0 0 0 20 -59Q40 -20 0 56Z', c.dusk, 0.12) +
      line('M-8 50L-5 68M8 50L5 68', c.dusk, 1.4) +
      box(-8, 67, 16, 12, stage.ink('#a8704a'), 2),
  );
};

/** Fields in steps, and balloons above them. */
const terraces: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.48;
  // Built from far to near. Each step is filled down to the bottom edge, so the next one has to be
  // painted after it and leaves just a band of it showing. With a height of 900 the horizon is at
  // 432 and the steps start about 63 units apart, from 458 to roughly 837.
  const steps = Array.from({ length: 7 }, (_, i) => {
    const top = y + 26 + i * ((height - y) / 7.4);
    const lift = 64 - i * 5;
    // The curve is left open on purpose, because it is used twice: closed along the bottom edge
    // for the field, and as it stands for the bright line on the field's rim. T mirrors the last
    // control point, which keeps the bend smooth at half the width.
    const d = draw`M0 ${top + lift * 0.4}Q${width * 0.22} ${top - lift} ${width * 0.5} ${top + 8}T${width} ${top - lift * 0.3}`;
    return (
      path(draw`${d}V${height}H0Z`, meadow(stage, i % 2 ? 0.16 : 0.5, 0.3 - i * 0.05)) +
      line(d, i % 2 ? stage.light.sky[2] : ink('#f6e6b0', 0.2), 5, '', 0.6)
    );
  });
  // The steps are split so that the house and its two trees can go between the fourth and the
  // fifth. They stand on the far fields, and the three nearest steps are still painted in front of
  // them.
  return (
    sky(stage, y) +
    ridge(stage, y + 40) +
    balloon(stage, width * 0.7, y * 0.42, 104, '#e71575') +
    balloon(stage, width * 0.86, y * 0.72, 62, '#f2b84b') +
    balloon(stage, width * 0.5, y * 0.8, 44, '#2f7f86') +
    steps.slice(0, 4).join('') +
    house(stage, r, width * 0.3, height * 0.66, 62, 74, 0.1) +
    tree(stage, place.trees[0], width * 0.36, height * 0.67, 96, 0.1) +
    tree(stage, place.trees[0], width * 0.24, height * 0.67, 110, 0.1) +
    steps.slice(4).join('') +
    tour(stage, r, width * 0.68, height * 0.9, 100, 3, true) +
    tree(stage, place.trees[0], width * 0.96, height * 0.97, 240) +
    spray(stage, r, -6, height * 0.3, 170, 30)
  );
};

/** A cloth in the grass, in the shade, with a village to look at. */
const picnic: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.54;
  const c = stage.coat(0);
  const x = width * 0.52;
  // Ground line of the picnic. The cloth, the people, the basket and the food are measured from
  // here and from x in fixed units, so these two values move the whole group without pulling it
  // apart.
  const base = height * 0.86;
  return (
    sky(stage, y) +
    hills(stage, r, y, 90, ink('#b98aa8', 0.44)) +
    landmark(stage, place.shrine, width * 0.76, y + 4, 0.72, 0.22) +
    [0, 1, 2, 3, 4].map((i) => house(stage, r, width * 0.76 - 120 + i * 56, y + 22 + (i % 2) * 10, 54, 74, 0.2)).join('') +
    hills(stage, r, y + 54, 44, meadow(stage, 0.56, 0.16)) +
    grove(stage, r, 0, width, y + 70, 80, Math.round(width / 150), 0.1) +
    path(draw`M0 ${height * 0.74}Q${width * 0.4} ${height * 0.66} ${width} ${height * 0.76}V${height}H0Z`, c.leaf) +
    tree(stage, 'round', width * 0.13, height * 0.88, 430) +
    path(draw`M${x - 190} ${base + 40}L${x - 130} ${base - 18}H${x + 150}L${x + 220} ${base + 40}Z`, ink('#fff3e4')) +
    line(draw`M${x - 172} ${base + 22}H${x + 198}M${x - 150} ${base}H${x + 172}`, ink('#d8492f'), 10, '20 20', 0.8) +
    put(x - 120, base + 14, 1.3, sitterOnGround(stage, r, HOST)) +
    put(x + 130, base + 12, 1.3, sitterOnGround(stage, r), true) +
    put(x + 196, base + 2, 1.2, sitterOnGround(stage, r), true) +
    box(x - 20, base - 24, 62, 34, ink('#b87a4a'), 5) +
    line(draw`M${x - 16} ${base - 22}q28 -40 54 0`, ink('#a8663a'), 5) +
    path(draw`M${x + 60} ${base + 14}v-34q0 -6 4 -8v-16h8v16q4 2 4 8v34Z`, ink('#5f3a5a')) +
    dot(x - 50, base + 10, 10, ink('#f2b84b')) +
    dot(x - 36, base + 14, 9, ink('#d8492f')) +
    oval(x - 74, base + 18, 22, 7, ink('#e0a258')) +
    strewn(r, width * 0.04, height * 0.93, width * 0.92, height * 0.06, Math.round(width / 26), ink('#fff3e4'), 7) +
    strewn(r, 0, height * 0.93, width, height * 0.06, Math.round(width / 34), ink('#f2b84b'), 6) +
    dog(stage, r, width * 0.3, height * 0.93, 44)
  );
};

/**
 * The figure sits with its origin on the ground, legs stretched to the right and the top of the
 * head 67 units up, which is about 87 at the scale of 1.3 used on the cloth. A coat is picked at
 * random just when the caller passes none, so a call with a given coat makes one pick fewer and
 * shifts the random values that follow.
 */
function sitterOnGround(stage: Stage, r: Random, coat = r.pick(['#f2b84b', '#3f6f9a', '#8fb59a', '#fff3e4'])): string {
  const skin = stage.ink(r.pick(['#f3c9a8', '#d99a72', '#8a5741']));
  const hair = stage.ink(r.pick(['#3b2430', '#6b3f32', '#c98a4b']));
  // The legs have to stay first. The body is painted over their upper end, and sitterAt removes
  // the leading path of this string to get a person without legs.
  return (
    line('M-6 -4L24 -16L34 2h8', stage.ink('#4b3f6a'), 11) +
    path('M-18 2L-14 -38Q-12 -48 -2 -48Q8 -47 9 -38L10 2Z', stage.ink(coat)) +
    line('M4 -38L18 -22L28 -24', stage.ink(coat), 7) +
    dot(-1, -58, 9, skin) +
    path('M-10 -54C-15 -72 8 -74 8 -60Q0 -64 -5 -60Q-5 -46 -12 -44Z', hair)
  );
}

/** Peaks that stand on their heads in a lake. */
const mountainLake: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.62;
  // Splits the stretch into equal slots and puts one fir at a random spot in each, which avoids
  // both bare gaps and heaps. Eight firs over 360 units get slots of 45, so the third stands
  // somewhere between 90 and 135.
  const pines = (from: number, to: number, tall: number, count: number, distance: number) =>
    Array.from({ length: count }, (_, i) =>
      tree(stage, 'fir', from + ((i + r()) * (to - from)) / count, y + 4, tall * r.between(0.7, 1.2), distance),
    ).join('');
  // Whatever should appear upside down in the lake belongs inside the shore group, and the group's
  // id must match the name given to mirrored. The reflection follows the water, or the water would
  // cover it. The house and the boat come later and are no part of that group.
  return (
    sky(stage, y) +
    `<g id="shore">${landmark(stage, 'ridge', width * 0.3, y, 1.3, 0.5, '#8f7fb0')}${landmark(stage, place.mount === 'snowCone' || place.mount === 'volcano' ? place.mount : 'ridge', width * 0.68, y, 1.72, 0.22, '#7a6a9a')}${path(draw`M0 ${y - 36}Q${width * 0.16} ${y - 70} ${width * 0.36} ${y}H0ZM${width} ${y - 50}Q${width * 0.84} ${y - 70} ${width * 0.62} ${y}H${width}Z`, meadow(stage, 0.2, 0.2))}${pines(0, width * 0.3, 92, 8, 0.1)}${pines(width * 0.74, width, 100, 7, 0.06)}</g>` +
    water(stage, y) +
    mirrored('shore', y, 0.3) +
    house(stage, r, width * 0.82, y + 12, 74, 78) +
    vessel(stage, r, width * 0.46, y + 62, 150, 'rowing') +
    path(draw`M0 ${height * 0.84}Q${width * 0.3} ${height * 0.8} ${width * 0.54} ${height}H0Z`, meadow(stage, 0.12)) +
    path(
      draw`M${width} ${height * 0.9}Q${width * 0.84} ${height * 0.88} ${width * 0.72} ${height}H${width}Z`,
      meadow(stage, 0.12),
    ) +
    tour(stage, r, width * 0.2, height * 0.91, 110, 2, false) +
    tree(stage, 'fir', width * 0.97, height * 0.99, 270) +
    tree(stage, 'fir', width * 0.03, height * 0.95, 200) +
    strewn(r, 0, height * 0.92, width * 0.36, height * 0.08, 26, ink('#f58ca0'), 7)
  );
};

/** Up on the ridge, above the clouds. */
const aboveTheClouds: Scene = (stage, r) => {
  const { width, height, ink, place, light } = stage;
  const y = height * 0.6;
  const c = stage.coat(0);
  // One repeat is a rise and a dip that together cover a quarter of the width, so five repeats run
  // a quarter past the right edge. At a width of 1200 that is 1500 units, and the spare length
  // also takes up what rounding may lose. The shape is closed along the bottom, so a layer of mist
  // veils everything painted before it from its top down.
  const mist = (top: number, share: number) =>
    path(
      draw`M0 ${top}${`q${Math.round(width / 16)} -26 ${Math.round(width / 8)} 0t${Math.round(width / 8)} 0`.repeat(5)}V${height}H0Z`,
      light.sky[2],
      share,
    );
  // Mountains and mist take turns, so that the farther a peak is, the more layers lie over its
  // lower part. The walkers stand just inside the rock: at 62% of the width its edge is halfway
  // between 79% and 86% of the height, at 82.5%, and their feet are at 83.5%.
  return (
    sky(stage, y) +
    landmark(stage, 'ridge', width * 0.2, y + 30, 1.2, 0.56, '#9a86b8') +
    mist(y - 10, 0.4) +
    landmark(
      stage,
      place.mount && place.mount !== 'hillTower' ? place.mount : 'ridge',
      width * 0.7,
      y + 70,
      1.5,
      0.34,
      '#7f6a9a',
    ) +
    mist(y + 36, 0.5) +
    path(
      draw`M0 ${y + 60}L${width * 0.14} ${y - 10}L${width * 0.26} ${y + 50}L${width * 0.4} ${y + 96}H0Z`,
      ink('#6f5f8f', 0.14),
    ) +
    mist(y + 84, 0.55) +
    path(
      draw`M${width} ${height * 0.62}L${width * 0.86} ${height * 0.68}L${width * 0.74} ${height * 0.79}L${width * 0.5} ${height * 0.86}L${width * 0.36} ${height * 0.97}L${width * 0.3} ${height}H${width}Z`,
      ink('#6a4f78'),
    ) +
    path(
      draw`M${width} ${height * 0.62}L${width * 0.86} ${height * 0.68}L${width * 0.74} ${height * 0.79}L${width * 0.5} ${height * 0.86}L${width * 0.7} ${height * 0.85}L${width * 0.84} ${height * 0.76}L${width} ${height * 0.7}Z`,
      c.leaf,
    ) +
    tour(stage, r, width * 0.62, height * 0.835, 118, 3, true) +
    line(draw`M${width * 0.9} ${height * 0.67}V${height * 0.5}`, ink('#a8704a'), 6) +
    path(draw`M${width * 0.9} ${height * 0.5}h52l10 10l-10 10h-52Z`, ink('#f2b84b')) +
    path(draw`M${width * 0.9} ${height * 0.55}h-40l-8 8l8 8h40Z`, ink('#fff3e4')) +
    birds(stage, r, width * 0.34, height * 0.34, 4)
  );
};

/**
 * The leaf grows upward from its stem at the origin and is 130 units long at size 100. It is
 * scaled first, then turned about the stem, then moved, so x and y stay the place of the stem
 * whatever the angle. Positive angles lean to the right, negative ones to the left.
 */
const blade = (x: number, y: number, size: number, turn: number, fill: string, rib: string) =>
  draw`<g transform="translate(${x} ${y})rotate(${turn})scale(${size / 100})">${path('M0 0Q-44 -40 -26 -90Q-12 -116 0 -130Q12 -116 26 -90Q44 -40 0 0Z', fill)}${line('M0 -4V-118M0 -30L-24 -54M0 -30L24 -54M0 -58L-20 -80M0 -58L20 -80', rib, 2.6, '', 0.5)}</g>`;

/** Big leaves that close the picture on all sides. */
function thicket(stage: Stage, r: Random): string {
  const { width, height, ink } = stage;
  const greens = ['#1f5a55', '#2f7a5f', '#47946a', '#25506a'];
  // One leaf for every 54 units of width, about 20 at 1080, shifted at random inside its own slot.
  // The stems start 22 units below the picture, so their cut ends don't show.
  const rim = Array.from({ length: Math.round(width / 54) }, (_, i) => {
    const fill = ink(greens[i % 4]);
    return blade((i + r()) * 54, height + 22, r.between(90, 190), r.between(-34, 34), fill, ink('#8fc59a'));
  });
  // Four leaves a side, with stems 14 units outside the picture and angles that turn them inward.
  // They droop further the lower they hang, from 62 to 89 degrees on the left. The right side
  // starts one green later, so that leaves of the same step differ in colour.
  const sides = [0, 1, 2, 3].flatMap((i) => [
    blade(-14, height * (0.36 + i * 0.16), 170, 62 + i * 9, ink(greens[i]), ink('#8fc59a')),
    blade(width + 14, height * (0.3 + i * 0.17), 180, -64 - i * 9, ink(greens[(i + 1) % 4]), ink('#8fc59a')),
  ]);
  // The leaves on a vine begin 20 units lower than its stem and run 20 units less, so both end at
  // the same height. For the first vine that is -10 + 110 and 10 + 90, which is 100 either way.
  const vines = [0.08, 0.2, 0.82, 0.93].map(
    (x, i) =>
      line(draw`M${width * x} -10q${10 - i * 6} 60 ${i * 4 - 6} ${110 + i * 22}`, ink('#2f7a5f'), 4) +
      beads(draw`M${width * x} 10q${10 - i * 6} 50 ${i * 4 - 6} ${90 + i * 22}`, ink('#47946a'), 15, 19),
  );
  // The leaves along the bottom come after those at the sides and cover the lowest of them where
  // they meet. The blossoms go on top of both.
  return (
    vines.join('') +
    sides.join('') +
    rim.join('') +
    [0.16, 0.55, 0.84]
      .map((x) => dot(width * x, height - 40, 13, ink('#e0506a')) + dot(width * x + 4, height - 42, 5, ink('#f2c14e')))
      .join('')
  );
}

const parrot = (stage: Stage, x: number, y: number) => {
  const { ink } = stage;
  // The tail is painted after the branch and before the body, so it hangs in front of the wood
  // while its upper end disappears under the feathers. The origin lies just above the branch, not
  // at the bird's head.
  return put(
    x,
    y,
    1,
    line('M-40 4H44', ink('#6b4a4f'), 6) +
      path('M-6 20L-14 62L2 30Z', ink('#2f6f9a')) +
      path('M-12 -4Q-16 -44 6 -46Q24 -44 18 -10Q12 20 -4 24Q-14 14 -12 -4Z', ink('#d8392f')) +
      path('M-12 -8Q-4 -30 4 -6Q2 18 -6 26Q-14 14 -12 -8Z', ink('#f2b84b')) +
      dot(9, -34, 5, ink('#fff3e4')) +
      dot(10, -34, 2.2, ink('#2b2145')) +
      path('M17 -40Q30 -36 24 -24L16 -30Z', ink('#3b2b3f')),
  );
};

const hangingPath: Scene = (stage, r) => {
  const { width, height, ink, light } = stage;
  const c = stage.coat(0);
  const y = height * 0.58;
  const x = width * 0.5;
  // Two offset rows of round blobs make the leafy upper edge, and the box fills everything from
  // there down in the same colour. Because it hides what lies below its top, the far canopies have
  // to come before the waterfall and the near one after the pool.
  const canopy = (top: number, fill: string, size: number) =>
    beads(draw`M-20 ${top}H${width + 40}M30 ${top + size * 0.3}H${width}`, fill, size, size * 0.62) +
    box(0, top, width, height, fill);
  // The deck and the ropes are curves whose middle lies halfway between their ends and their
  // control point. The deck runs from y - 10 with its control at y + 68, so it hangs at y + 29 in
  // the middle, and the walkers stand at y + 26. The wide dashed line runs between rope and deck
  // and gives the upright bars. Bridge and ropes follow the walkers so that they pass in front of
  // them. Change one of these curves and the others need the same change.
  return (
    sky(stage, y) +
    ridge(stage, y - 40) +
    canopy(height * 0.44, ink('#6fae9a', 0.36), 92) +
    canopy(height * 0.56, ink('#4f947f', 0.16), 104) +
    path(draw`M${x - 46} ${height * 0.42}h92l14 ${height * 0.5}h-120Z`, light.sky[2], 0.85) +
    line(
      draw`M${x - 26} ${height * 0.44}v${height * 0.4}M${x} ${height * 0.43}v${height * 0.42}M${x + 26} ${height * 0.44}v${height * 0.4}`,
      light.water,
      5,
      '44 18',
      0.5,
    ) +
    oval(x, height * 0.93, width * 0.24, 34, light.water) +
    oval(x, height * 0.9, 90, 14, '#ffffff', 0.6) +
    canopy(height * 0.98, ink('#2f7a5f'), 60) +
    tour(stage, r, x + 60, y + 26, 92, 3, true) +
    line(draw`M-10 ${y - 50}Q${x} ${y + 76} ${width + 10} ${y - 50}`, ink('#a8704a'), 4) +
    line(draw`M-10 ${y - 10}Q${x} ${y + 68} ${width + 10} ${y - 10}`, ink('#8a5a45'), 11) +
    line(draw`M-10 ${y - 30}Q${x} ${y + 72} ${width + 10} ${y - 30}`, c.gold, 40, '2 26', 0.7) +
    thicket(stage, r) +
    parrot(stage, width * 0.24, height * 0.34)
  );
};

const greenRiver: Scene = (stage, r) => {
  const { width, height, ink, place, light } = stage;
  const y = height * 0.5;
  // Gives each tree its own slot across the width with a random shift in it. Every third one,
  // beginning with the first, is a palm.
  const trees = (top: number, tall: number, count: number, distance: number) =>
    Array.from({ length: count }, (_, i) =>
      tree(stage, i % 3 ? 'round' : 'palm', (width * (i + r())) / count, top, tall * r.between(0.8, 1.2), distance),
    ).join('');
  // The green bank starts at y + 16 and is painted after the trees and the shrine, so it hides the
  // feet of whatever stands lower than that. The river is then laid on the bank, opening from a
  // tenth of the width at the far end to 84% at the bottom edge. A place whose vessel is a barge
  // gets a rowing boat here.
  return (
    sky(stage, y) +
    ridge(stage, y) +
    trees(y + 10, 170, Math.round(width / 80), 0.4) +
    trees(y + 24, 190, Math.round(width / 110), 0.14) +
    landmark(stage, place.shrine, width * 0.66, y + 26, 0.7, 0.12) +
    box(0, y + 16, width, height, ink('#3f8a6a')) +
    path(
      draw`M${width * 0.46} ${y + 20}H${width * 0.56}Q${width * 0.5} ${y + 60} ${width * 0.74} ${y + 110}T${width * 0.9} ${height}H${width * 0.06}Q${width * 0.2} ${y + 130} ${width * 0.4} ${y + 90}T${width * 0.46} ${y + 20}Z`,
      light.water,
    ) +
    path(
      draw`M${width * 0.5} ${y + 22}Q${width * 0.47} ${y + 60} ${width * 0.58} ${y + 110}T${width * 0.56} ${height}H${width * 0.4}Q${width * 0.5} ${y + 130} ${width * 0.48} ${y + 90}Z`,
      light.sky[2],
      0.28,
    ) +
    vessel(stage, r, width * 0.5, height * 0.84, 250, place.vessel === 'barge' ? 'rowing' : place.vessel) +
    thicket(stage, r) +
    parrot(stage, width * 0.78, height * 0.32)
  );
};

/** Hedges, beds and a fountain on one axis. */
const parterre: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  const c = stage.coat(0);
  const x = width / 2;
  const beds = [0, 1, 2].map((i) => {
    // The distance between the rows grows as they come nearer: the three tops are 36, 103 and 184
    // below the horizon. Beds and gaps grow along with them, which gives the garden its depth.
    const top = y + 36 + i * 60 + i * i * 7;
    const w = 130 + i * 50;
    const gap = 56 + i * 26;
    const colour = ink(['#e0506a', '#f2b84b', '#f58ca0'][i]);
    // Number of beds on one side of the axis. For the first row at a width of 1200 it is 600 /
    // 186, rounded up to 4, and the last of these beds ends 660 units from the axis, past the
    // edge.
    const reach = Math.ceil(width / 2 / (w + gap));
    return Array.from({ length: reach }, (_, n) =>
      [-1, 1]
        .map((side) => {
          // The left edge of a bed. On the left side its own width is taken off as well, so that
          // the two halves mirror each other: the innermost beds of the first row span x + 56 to x
          // + 186 and x - 186 to x - 56.
          const left = x + side * (gap + n * (w + gap * 0.5)) - (side < 0 ? w : 0);
          return (
            hedge(c, left, top + 30, w, 30 + i * 5) + strewn(r, left + 12, top - 6, w - 24, 12, 9 + i * 2, colour, 12 + i * 2)
          );
        })
        .join(''),
    ).join('');
  });
  const jets = line(
    draw`M${x} ${y + 110}Q${x - 8} ${y + 20} ${x - 40} ${y + 96}M${x} ${y + 110}Q${x + 8} ${y + 20} ${x + 40} ${y + 96}M${x} ${y + 110}V${y + 26}`,
    '#ffffff',
    5,
    '',
    0.75,
  );
  // The jets start at y + 110, inside the basin, and the pillar and the upper bowl are painted
  // after them to hide where the water begins. Basin, jets and pillar share x, the middle of the
  // picture, with the path and the palace.
  return (
    sky(stage, y) +
    city(stage, r, y, 0.9, 0.5, 0.16) +
    landmark(stage, 'palaceHotel', x, y + 14, 1.5, 0.16) +
    grove(stage, r, 0, width * 0.3, y + 16, 150, 5, 0.12) +
    grove(stage, r, width * 0.7, width, y + 16, 150, 5, 0.12) +
    box(0, y + 12, width, height, meadow(stage, 0.3)) +
    path(draw`M${x - 34} ${y + 12}h68L${x + 170} ${height}H${x - 170}Z`, pavement(stage)) +
    beds.join('') +
    oval(x, y + 120, 90, 20, c.pale) +
    oval(x, y + 117, 78, 15, stage.light.water) +
    jets +
    box(x - 5, y + 82, 10, 34, c.pale) +
    oval(x, y + 84, 24, 6, c.pale) +
    tour(stage, r, x + 60, height * 0.95, 116, 2, true) +
    passer(stage, r, x - 90, height * 0.84, 84) +
    tree(stage, place.trees[0], width * 0.03, height, 290) +
    tree(stage, place.trees[0], width * 0.97, height, 290)
  );
};

/** A greenhouse full of palms. */
const greenhouse: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const c = stage.coat(0);
  const y = height * 0.78;
  const x = width * 0.58;
  // One glazed hall standing on y and centred on x. The panes let the plants behind show through,
  // so those must be painted earlier.
  const glass = (w: number, h: number, count: number) =>
    box(x - w / 2, y - h, w, h, ink('#cfe8e4'), 0, 0.72) +
    columns(x, y, w, h, count, c.white, 0.12) +
    line(draw`M${x - w / 2} ${y - h * 0.5}h${w}M${x - w / 2} ${y - h}h${w}`, c.white, 5);
  // The dome is made translucent by editing its markup. A closing quote followed by the end of a
  // tag gets an opacity of .45, and where an opacity already stood right before it the second
  // replacement drops the old value, since an element may not carry the same attribute twice. So
  // opacity=".12" ends up as opacity=".45". This depends on the old opacity being the last
  // attribute. The central hall is 170 high, which is exactly where the dome begins.
  return (
    sky(stage, height * 0.6) +
    grove(stage, r, 0, width, y, 200, Math.round(width / 110), 0.34) +
    [-130, -60, 20, 90, 150].map((at) => tree(stage, 'palm', x + at, y, r.between(150, 240), 0.06)).join('') +
    bush(c, x - 180, y, 110) +
    bush(c, x + 180, y, 120) +
    dome({ ...c, dusk: c.white }, x, y - 170, 300, 130, ink('#cfe8e4', 0.1))
      .replaceAll('"/>', '" opacity=".45"/>')
      .replace(/opacity="[^"]+" opacity/g, 'opacity') +
    line(
      draw`M${x - 150} ${y - 170}Q${x - 150} ${y - 300} ${x} ${y - 300}T${x + 150} ${y - 170}M${x} ${y - 300}V${y - 170}M${x - 70} ${y - 170}Q${x - 70} ${y - 280} ${x} ${y - 300}Q${x + 70} ${y - 280} ${x + 70} ${y - 170}`,
      c.white,
      5,
    ) +
    glass(540, 120, 14) +
    glass(300, 170, 8) +
    box(x - 30, y - 86, 60, 86, c.white) +
    box(x - 24, y - 80, 48, 80, ink('#8fc0b0')) +
    box(0, y, width, height, meadow(stage, 0.3)) +
    path(
      draw`M${x - 30} ${y}h60Q${x + 40} ${y + 60} ${x - 100} ${height}H${x - 330}Q${x - 50} ${y + 60} ${x - 30} ${y}Z`,
      ink('#f3dfc2'),
    ) +
    tour(stage, r, x - 130, height * 0.95, 112, 2, false) +
    [0.05, 0.16, 0.76, 0.88, 0.98].map((at) => flowers(stage, r, width * at, height * 0.95, 70)).join('') +
    strewn(r, 0, y + 16, width * 0.34, 40, 26, ink('#f58ca0'), 9) +
    strewn(r, width * 0.66, y + 16, width * 0.34, 60, 36, ink('#f2b84b'), 9) +
    (place.trees.includes('cherry')
      ? tree(stage, 'cherry', width * 0.1, y + 40, 250)
      : tree(stage, 'round', width * 0.1, y + 40, 260))
  );
};

/** Rows of vines down to a table that has been laid for the tour. */
const amongTheVines: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.5;
  const x = width * 0.62;
  // Fifteen rows fan out around the upright one in the middle. The factor at runs from -1 to 1 and
  // is stretched by 42% of the width at the far end but by 150% at the bottom. With a width of
  // 1000 the first row goes from 200 to -880, well out of the picture.
  const rows = Array.from({ length: 15 }, (_, i) => {
    const at = (i - 7) / 7;
    const far = x + at * width * 0.42;
    const near = x + at * width * 1.5;
    return (
      line(draw`M${far} ${y + 34}L${near} ${height}`, meadow(stage, 0.06, 0.05), 20) +
      line(draw`M${far - 3} ${y + 34}L${near - 8} ${height}`, meadow(stage, 0.42), 7, '', 0.6)
    );
  });
  const base = height * 0.92;
  const c = stage.coat(0);
  return (
    sky(stage, y) +
    hills(stage, r, y, 80, ink('#b98aa8', 0.4)) +
    hills(stage, r, y + 34, 44, meadow(stage, 0.5, 0.24)) +
    path(draw`M0 ${y + 40}Q${width * 0.5} ${y + 10} ${width} ${y + 36}V${height}H0Z`, ink('#cfa878')) +
    rows.join('') +
    house(stage, r, width * 0.78, y + 40, 120, 120, 0.06) +
    house(stage, r, width * 0.78 + 84, y + 42, 60, 84, 0.06) +
    [-110, -84, 150].map((at) => tree(stage, place.trees[0], width * 0.78 + at, y + 46, 120, 0.06)).join('') +
    path(draw`M0 ${height * 0.83}Q${width * 0.3} ${height * 0.78} ${width * 0.6} ${height}H0Z`, c.leaf) +
    longTable(stage, r, width * 0.28, base, 1.25) +
    lamps(stage, -10, height * 0.42, width * 0.62, 22)
  );
};

/** A laid table with a bottle, glasses, bread, the host and two guests behind it. */
export function longTable(stage: Stage, r: Random, x: number, y: number, size: number): string {
  const { ink } = stage;
  const c = stage.coat(0);
  // The glass first and the wine over it, since the glass is nearly opaque and would hide it.
  const glass = (at: number) =>
    path(draw`M${at - 7} -76q0 18 6 19v12h-6v3h14v-3h-6v-12q6 -1 6 -19Z`, c.white, 0.85) +
    path(draw`M${at - 6.5} -69q0 11 6.5 11t6.5 -11Z`, ink('#a82f55'));
  // The people come first, so the cloth covers them from the waist down. The table legs end 30
  // units below the origin, so they reach 42 units under y at a size of 1.4.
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

/**
 * The bases of the three figures lie at -46, just inside the table top, and the last one is turned
 * round to face the others.
 */
const cafePeople = (stage: Stage, r: Random) =>
  put(-76, -46, 1, sitterAt(stage, r, HOST)) + put(8, -46, 1, sitterAt(stage, r)) + put(84, -46, 1, sitterAt(stage, r), true);
/**
 * Cuts the first path, the legs, out of the ground figure. It works as long as the legs come first
 * there and are written as a single path tag; otherwise another part is lost or nothing is
 * removed.
 */
const sitterAt = (stage: Stage, r: Random, coat = r.pick(['#f2b84b', '#2f7f86', '#d9785f', '#5b4a8e'])) =>
  sitterOnGround(stage, r, coat).replace(/^<path[^>]+>/, '');

/** Barrels under a vault. */
const cellar: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const c = stage.coat(0);
  const y = height * 0.8;
  const bays = Math.max(2, Math.round(width / 300));
  const step = width / bays;
  // Drawn with a radius of 50 and scaled by size / 100, so size is the diameter of the barrel and
  // its centre is the origin.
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
  const vaults = Array.from({ length: bays }, (_, i) => {
    const x = step * (i + 0.5);
    // The stack is measured in shares of the bay. In a bay of 300 a barrel is 60 across, its
    // centre 30 above the floor, so the lower row rests on it. Neighbours are 63 apart, and the
    // upper row sits 54 higher over the gaps, about 62 from the barrels below. Change the size and
    // these distances have to follow, or the barrels overlap.
    return (
      path(
        draw`M${x - step * 0.42} ${y}V${height * 0.42}Q${x - step * 0.4} ${height * 0.1} ${x} ${height * 0.1}T${x + step * 0.42} ${height * 0.42}V${y}Z`,
        ink('#5b3450'),
      ) +
      path(
        draw`M${x - step * 0.34} ${y}V${height * 0.44}Q${x - step * 0.32} ${height * 0.17} ${x} ${height * 0.17}T${x + step * 0.34} ${height * 0.44}V${y}Z`,
        ink('#472a48'),
      ) +
      [
        [-0.21, 0],
        [0, 0],
        [0.21, 0],
        [-0.105, 1],
        [0.105, 1],
      ]
        .map(([dx, row]) => barrel(x + dx * step, y - step * 0.1 - row * step * 0.18, step * 0.2))
        .join('') +
      dot(x, height * 0.3, 60, '#ffd98a', 0.16) +
      dot(x, height * 0.3, 32, '#ffd98a', 0.3) +
      line(draw`M${x} ${height * 0.1}V${height * 0.28}`, c.dusk, 3) +
      dot(x, height * 0.3, 12, '#ffe7ae')
    );
  });
  return (
    box(0, 0, width, height, ink('#8a5468')) +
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
    longTable(stage, r, width * 0.5, height * 0.95, 1.4) +
    passer(stage, r, width * 0.84, height * 0.96, 140)
  );
};

/**
 * The check with satisfies makes sure that each entry is a list of scenes and still keeps the
 * exact theme names in the type. The scenes themselves are not exported, so one that is missing
 * here can't be reached from outside.
 */
export const LAND = {
  country: [hillFarm, terraces, picnic],
  mountain: [mountainLake, aboveTheClouds],
  jungle: [hangingPath, greenRiver],
  garden: [parterre, greenhouse],
  wine: [amongTheVines, cellar],
} satisfies Record<string, readonly Scene[]>;
