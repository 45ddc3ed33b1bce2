/*
 * Two rainforest pictures, a hanging bridge before a waterfall and a boat on a quiet river. Both
 * stack bands of treetops from far to near, place their subject in the middle, and finish with the
 * same frame of large leaves and a parrot. The leaves are one outline, reused at many sizes and
 * angles. Since the frame is painted over the finished scene, it covers whatever reaches into the
 * corners.
 */
import { ridge } from '../backdrop';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, oval, path, put, type Random } from '../pen';
import { tour } from '../people';
import { tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { vessel } from '../vessels';
import { sky } from '../weather';

/**
 * The leaf is drawn upright with its stalk at 0 0 and is 130 long at size 100, so size 200 makes
 * it 260. SVG applies the transforms from right to left: scale, turn about the stalk, then move. A
 * positive turn leans it to the right.
 */
const blade = (x: number, y: number, size: number, turn: number, fill: string, rib: string) =>
  draw`<g transform="translate(${x} ${y})rotate(${turn})scale(${size / 100})">${path('M0 0Q-44 -40 -26 -90Q-12 -116 0 -130Q12 -116 26 -90Q44 -40 0 0Z', fill)}${line('M0 -4V-118M0 -30L-24 -54M0 -30L24 -54M0 -58L-20 -80M0 -58L20 -80', rib, 2.6, '', 0.5)}</g>`;

/** Big leaves in the corners: one parts them, and looks through. */
function thicket(stage: Stage, r: Random): string {
  const { width, height, ink } = stage;
  const greens = ['#1f5a55', '#2f7a5f', '#47946a', '#25506a'];
  const rib = ink('#8fc59a');
  // Builds one side, -1 for left and 1 for right, and mirrors by sign: the stalks step inwards and
  // the leaves lean inwards. On the left the third leaf starts at -14 + 34 = 20 and turns by 40.
  // The colours start two further on at the right, so the corners don't match exactly.
  const corner = (side: 1 | -1) => {
    const x = side < 0 ? -14 : width + 14;
    const leaves = [78, 58, 40, 24, 8, -12].map((turn, i) =>
      blade(
        x - side * (i * 17),
        height + 26,
        r.between(150, 230) - i * 8,
        -side * turn,
        ink(greens[(i + (side < 0 ? 0 : 2)) % 4]),
        rib,
      ),
    );
    // Turns beyond 90 degrees point downwards, so these hang in from above the top edge.
    const above = [118, 150, 178].map((turn, i) =>
      blade(x - side * i * 24, -26, r.between(110, 170), -side * turn, ink(greens[(i + 1) % 4]), rib),
    );
    return leaves.join('') + above.join('');
  };
  // One leaf to each slot of 60, shifted at random inside it: uneven, yet without large holes.
  const low = Array.from({ length: Math.round(width / 60) }, (_, i) =>
    blade((i + r()) * 60, height + 24, r.between(50, 84), r.between(-30, 30), ink(greens[i % 4]), rib),
  );
  // The beads follow nearly the same curve as the stem but start 20 lower, which leaves its top
  // bare.
  const vine = (x: number, long: number) =>
    line(draw`M${x} -10q8 ${long / 2} -4 ${long}`, ink('#2f7a5f'), 4) +
    beads(draw`M${x} 10q8 ${long / 2 - 8} -4 ${long - 16}`, ink('#47946a'), 15, 19);
  // One petal, centred 13 above the middle, turned about that middle in steps of 72 degrees; the
  // dot covers the place where the five meet.
  const flower = (x: number, y: number) =>
    [0, 72, 144, 216, 288]
      .map(
        (turn) =>
          draw`<ellipse cx="${x}" cy="${y - 13}" rx="8" ry="14" transform="rotate(${turn} ${x} ${y})" fill="${ink('#f0607a')}"/>`,
      )
      .join('') + dot(x, y, 6, ink('#f2c14e'));
  return (
    vine(width * 0.24, 120) +
    vine(width * 0.78, 150) +
    low.join('') +
    corner(-1) +
    corner(1) +
    flower(width * 0.17, height - 66) +
    flower(width * 0.86, height - 84)
  );
}

const parrot = (stage: Stage, x: number, y: number) => {
  const { ink } = stage;
  // Drawn around its own origin, with the perch at height 4, and then moved to x and y. The body
  // follows the perch and so covers it, and the wing, eye and beak lie on top of the body.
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

/** Treetops side by side, and the forest below them. */
const canopy = ({ width, height }: Stage, y: number, fill: string, size: number) =>
  beads(draw`M-20 ${y}H${width + 40}M30 ${y + size * 0.3}H${width}`, fill, size, size * 0.62) + box(0, y, width, height, fill);

const hangingPath: Scene = (stage, r) => {
  const { width, height, ink, light } = stage;
  const c = stage.coat(0);
  const y = height * 0.58;
  const x = width * 0.5;
  // The bridge is three sagging curves, each hanging midway between its ends and its control
  // point: in the middle the rope is at y + 13 and the walkway at y + 29. The gold stroke between
  // them is 40 thick with dashes of 2, so it reads as upright ties. The tour stands at y + 26 and
  // is painted first, so that walkway and ropes cross in front; a deeper sag means moving them as
  // well.
  return (
    sky(stage, y) +
    ridge(stage, y - 40) +
    canopy(stage, height * 0.44, ink('#6fae9a', 0.36), 92) +
    canopy(stage, height * 0.56, ink('#4f947f', 0.16), 104) +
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
    canopy(stage, height * 0.98, ink('#2f7a5f'), 60) +
    tour(stage, r, x + 60, y + 26, 92, 3, true) +
    line(draw`M-10 ${y - 50}Q${x} ${y + 76} ${width + 10} ${y - 50}`, ink('#a8704a'), 4) +
    line(draw`M-10 ${y - 10}Q${x} ${y + 68} ${width + 10} ${y - 10}`, ink('#8a5a45'), 11) +
    line(draw`M-10 ${y - 30}Q${x} ${y + 72} ${width + 10} ${y - 30}`, c.gold, 40, '2 26', 0.7) +
    thicket(stage, r) +
    parrot(stage, width * 0.24, height * 0.34)
  );
};

/** Round the bend, where it gets quiet. */
const greenRiver: Scene = (stage, r) => {
  const { width, height, ink, place, light } = stage;
  const y = height * 0.52;
  const x = width * 0.5;
  // One shape for both banks, mirrored about x by the sign of side. At width 1000 the open water
  // between them is 80 wide at the bend, 440 further down and 840 at the bottom edge.
  const bank = (side: 1 | -1) => {
    const edge = side < 0 ? 0 : width;
    return path(
      draw`M${edge} ${y - 6}Q${x + side * 150} ${y + 6} ${x + side * 40} ${y + 22}Q${x + side * 90} ${y + 56} ${x + side * width * 0.22} ${y + 96}T${x + side * width * 0.42} ${height}H${edge}Z`,
      ink(side < 0 ? '#3f8a6a' : '#47946a', 0.04),
    );
  };
  // Splits the stretch into equal slots and puts one tree at a random spot in each, two at the
  // least: a stretch of 300 gives 3 slots of 100. Array.from passes just a value and an index, so
  // the default for all applies; its formula has to stay equal to the length.
  const trees = (from: number, to: number, foot: number, tall: number, distance: number) =>
    Array.from({ length: Math.max(2, Math.round((to - from) / 90)) }, (_, i, all = Math.max(2, Math.round((to - from) / 90))) =>
      tree(
        stage,
        i % 3 === 1 ? 'palm' : 'round',
        from + ((i + r()) * (to - from)) / all,
        foot + r() * 14,
        tall * r.between(0.8, 1.2),
        distance,
      ),
    ).join('');
  // Water is laid across the full width and the banks are painted over it, which leaves the
  // winding channel. The boat follows the banks, so it isn't cut off by them.
  return (
    sky(stage, y) +
    ridge(stage, y - 30) +
    canopy(stage, y - 110, ink('#6fae9a', 0.4), 96) +
    canopy(stage, y - 58, ink('#5a9c84', 0.24), 88) +
    landmark(stage, place.shrine, width * 0.66, y - 20, 0.8, 0.16) +
    canopy(stage, y - 10, ink('#4f947f', 0.14), 64) +
    box(0, y + 18, width, height, light.water) +
    path(
      draw`M${x - 20} ${y + 20}h40Q${x + 10} ${y + 90} ${x + 80} ${height}H${x - 60}Q${x - 10} ${y + 100} ${x - 20} ${y + 20}Z`,
      light.sky[2],
      0.3,
    ) +
    bank(-1) +
    bank(1) +
    trees(0, width * 0.3, y + 40, 190, 0.06) +
    trees(width * 0.74, width, y + 40, 190, 0.06) +
    vessel(stage, r, x, height * 0.82, 300, place.vessel === 'longtail' ? 'longtail' : 'rowing') +
    thicket(stage, r) +
    parrot(stage, width * 0.78, height * 0.32)
  );
};

export const jungle: readonly Scene[] = [hangingPath, greenRiver];
