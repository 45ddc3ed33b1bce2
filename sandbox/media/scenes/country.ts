/*
 * Builds three country scenes, a hill farm, stepped fields and a picnic, as SVG strings. Each
 * fixes a horizon and a few anchor points, then stacks layers from the sky down to the nearest
 * grass, where each layer covers the lower part of those before it. Figures and houses are slipped
 * in between the layers at the depth where they belong. Counts that should look equally dense on
 * any stage are derived from its width.
 */
import { meadow, ridge } from '../backdrop';
import { cottage } from '../houses';
import { landmark } from '../landmarks';
import { box, dot, draw, line, oval, path, put, strewn } from '../pen';
import { dog, HOST, sitterOnGround, tour } from '../people';
import { grove, spray, tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { hills, sky } from '../weather';

/** A farm on a hill, the road that winds up to it, and fields in between. */
const hillFarm: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.5;
  // Middle of the hill. Slope, furrows, road, cottages and trees are placed by fixed distances
  // from x and top, so the farm keeps its shape while the stage gets wider.
  const x = width * 0.64;
  const top = height * 0.6;
  const c = stage.coat(0);
  // The last argument to meadow drops from 0.34 to 0.1 and then away as the layers come nearer.
  // The furrows fan out because their spacing grows from 34 at the top, through 56 at the bend, to
  // 92 at the bottom: the sixth starts at x + 200 and ends at x + 470. A place with a single kind
  // of tree gets 'round' for the second.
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
    cottage(stage, r, x + 84, top + 8, 84, 66) +
    cottage(stage, r, x + 20, top + 4, 132, 104) +
    [-96, -70, -44].map((at, i) => tree(stage, place.trees[0], x + at, top + 12 - at * 0.02 + i * 2, 116 - i * 8)).join('') +
    tree(stage, place.trees[1] ?? 'round', x + 150, top + 22, 110) +
    path(draw`M0 ${height * 0.84}Q${width * 0.2} ${height * 0.78} ${width * 0.46} ${height}H0Z`, c.leaf) +
    tour(stage, r, width * 0.2, height * 0.9, 104, 2, false) +
    strewn(r, 0, height * 0.87, width * 0.36, height * 0.12, 34, ink('#e0506a'), 8) +
    strewn(r, 0, height * 0.88, width * 0.36, height * 0.11, 18, ink('#fff3e4'), 6)
  );
};

const balloon = (stage: Stage, x: number, y: number, size: number, colour: string) => {
  const c = stage.coat(0.06);
  // In local units the balloon reaches from -64 to 79, basket included, so a size of 104 comes out
  // about 149 high. A white middle panel and a faint dark flank go over the full envelope to make
  // it look round.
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
  // Seven fields from far to near. Dividing by 7.4 keeps the last edge inside the picture: at
  // height 800 the steps are about 56 apart and the seventh begins near 747.
  const steps = Array.from({ length: 7 }, (_, i) => {
    const top = y + 26 + i * ((height - y) / 7.4);
    const lift = 64 - i * 5;
    // The T mirrors the first control point about the middle, so an edge that bulges up on the
    // left sags on the right. For the first field, with a lift of 64, the mirrored point lies at
    // top + 80.
    const d = draw`M0 ${top + lift * 0.4}Q${width * 0.22} ${top - lift} ${width * 0.5} ${top + 8}T${width} ${top - lift * 0.3}`;
    // Each field is filled down to the bottom and relies on the next one to cover the rest. The
    // same curve is stroked as its rim, so fill and rim cannot drift apart.
    return (
      path(draw`${d}V${height}H0Z`, meadow(stage, i % 2 ? 0.16 : 0.5, 0.3 - i * 0.05)) +
      line(d, i % 2 ? stage.light.sky[2] : ink('#f6e6b0', 0.2), 5, '', 0.6)
    );
  });
  // Cottage and trees are painted over the first four fields and under the last three, which is
  // why the steps are joined in two parts.
  return (
    sky(stage, y) +
    ridge(stage, y + 74) +
    balloon(stage, width * 0.7, y * 0.42, 104, '#e71575') +
    balloon(stage, width * 0.86, y * 0.72, 62, '#f2b84b') +
    balloon(stage, width * 0.5, y * 0.8, 44, '#2f7f86') +
    steps.slice(0, 4).join('') +
    cottage(stage, r, width * 0.3, height * 0.66, 96, 76, 0.1) +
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
  // Level of the cloth. The sitters, basket, bottle and fruit are all offset from x and base, so
  // the whole picnic can be moved by changing these two.
  const base = height * 0.86;
  // The grove and the scattered flowers grow in number with the width: 1300 gives 9 trees, 50 pale
  // flowers and 38 yellow ones. The five cottages stand around the landmark, every second one 12
  // lower to break up the line.
  return (
    sky(stage, y) +
    hills(stage, r, y, 90, ink('#b98aa8', 0.44)) +
    landmark(stage, place.shrine, width * 0.76, y + 4, 0.72, 0.22) +
    [0, 1, 2, 3, 4].map((i) => cottage(stage, r, width * 0.76 - 120 + i * 62, y + 22 + (i % 2) * 12, 76, 62, 0.2)).join('') +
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

export const country: readonly Scene[] = [hillFarm, terraces, picnic];
