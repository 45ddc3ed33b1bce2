/*
 * Draws three pictures with bicycles: riders along the water, a road through striped fields, and
 * one bicycle left at a wall. Each scene places its horizon first and then paints downwards to the
 * ground in front, so riders and flowers land on top. The scene in the fields gives way to the one
 * at the wall in places by the sea. It is also exported by itself, and that choice holds there
 * too.
 */
import { city, meadow, pavement, quay } from '../backdrop';
import { cottage } from '../houses';
import { landmark } from '../landmarks';
import { box, draw, line, mix, path, put, strewn } from '../pen';
import { bicycle, cyclist, dog, HOST } from '../people';
import { flowers, grove, spray } from '../plants';
import type { Scene } from '../stage';
import { hills, sky, water } from '../weather';

/** Riding along the water in the evening wind. */
const rideAlong: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.56;
  const road = height * 0.72;
  // One rider to about 330 pixels and at least two, so that the host has company.
  const riders = Math.max(2, Math.round(width / 330));
  // Four riders stand from about 14 to 86 percent of the width, every second one 34 lower to ride
  // in a lane of its own. The last is the host. The water runs a little below the top of the road,
  // so no gap shows at the quay.
  return (
    sky(stage, y) +
    city(stage, r, y, 1.05, 0.24, 0.64) +
    water(stage, y, road + 10) +
    quay(stage, road, 8) +
    box(0, road + 4, width, height, pavement(stage)) +
    box(0, road + 44, width, height * 0.16, ink('#c9707f'), 0, 0.85) +
    line(draw`M0 ${road + 44 + height * 0.08}H${width}`, ink('#fff3e4'), 5, '44 34') +
    grove(stage, r, 0, width, road + 12, 250, Math.max(2, Math.round(width / 330))) +
    Array.from({ length: riders }, (_, i) =>
      cyclist(stage, r, (width * (i + 0.6)) / (riders + 0.2), road + 74 + (i % 2) * 34, 172, i === riders - 1 ? HOST : undefined),
    ).join('') +
    strewn(r, 0, height * 0.95, width, 20, 30, ink('#d98a6f'), 8, 0.6)
  );
};

/** Fields in stripes out of town, and a road through them; tulips and a windmill where there are any. */
export const throughTheFields: Scene = (stage, r) => {
  // Returns before anything is drawn from r, so the other scene gets an untouched random source.
  if (stage.place.water === 'sea') return restingBicycle(stage, r); // no fields between a city and its beach
  const { width, height, ink } = stage;
  const y = height * 0.5;
  const first = Math.floor(r() * 5);
  // Gabled houses stand for flat country here: they bring the bright flower colours and the
  // windmill, and the others get fields of grain and hills.
  const isFlat = stage.place.houses === 'gable';
  const colours = isFlat
    ? ['#e0506a', '#f2b84b', '#f58ca0', '#8f6fb0', '#f0784f']
    : ['#d9c06a', '#a8b860', '#e3cf8a', '#93ad62', '#c9b45f'];
  const deep = height * 0.26;
  // Even stripes carry colour and flowers, odd ones are green. With first at 3 the coloured ones
  // take 3, 4, 0, 1, 2 and 3 again, so the one repeat lies far from its twin.
  const stripes = Array.from({ length: 12 }, (_, i) => {
    const from = width * (i / 12);
    // Pushes a point 2.1 times as far from the middle, which makes the stripes fan out towards the
    // viewer. At 1200 wide, 300 becomes -30, so the outer ones leave the picture.
    const spread = (x: number) => width / 2 + (x - width / 2) * 2.1;
    const next = width * ((i + 1) / 12);
    return (
      path(
        draw`M${from} ${y}H${next}L${spread(next)} ${y + deep}H${spread(from)}Z`,
        i % 2 ? ink('#6f9a5a') : ink(colours[(first + i / 2) % 5]),
      ) + (i % 2 ? '' : strewn(r, Math.max(0, from), y + 12, next - from, deep * 0.7, 7, ink('#fff3e4'), 4, 0.5))
    );
  });
  // The stripes were built above, so their flowers have used r before hills and cottages do. The
  // loose flowers in front repeat the first two colours of the fields.
  return (
    sky(stage, y) +
    (isFlat
      ? landmark(stage, 'windmill', width * 0.72, y + 4, 1.3, 0.16)
      : hills(stage, r, y, 70, ink('#a98aa8', 0.46)) + hills(stage, r, y + 6, 34, meadow(stage, 0.5, 0.3))) +
    [0.2, 0.28, 0.37].map((x) => cottage(stage, r, width * x, y + 4, 74, 58, 0.2)).join('') +
    grove(stage, r, 0, width, y + 4, 62, Math.round(width / 90), 0.24) +
    stripes.join('') +
    box(0, y + deep, width, height, ink('#8fae6a')) +
    box(0, y + deep + 20, width, height * 0.13, ink('#ecd2b4')) +
    cyclist(stage, r, width * 0.34, height * 0.885, 176) +
    cyclist(stage, r, width * 0.6, height * 0.87, 172, HOST) +
    strewn(r, 0, height * 0.93, width, height * 0.07, Math.round(width / 12), ink(colours[first]), 13) +
    strewn(r, 0, height * 0.94, width, height * 0.06, Math.round(width / 16), ink('#fff3e4'), 9) +
    strewn(r, 0, height * 0.93, width, height * 0.07, Math.round(width / 22), ink(colours[(first + 1) % 5]), 11)
  );
};

/** One bicycle, left against a wall while its owner looks at the view. */
const restingBicycle: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.58;
  // The top of the wall. The water goes 4 below it and the pale coping reaches 6 below, which
  // hides the seam.
  const wall = height * 0.7;
  const stone = ink(mix(place.stone, '#9a6a80', 0.25));
  return (
    sky(stage, y) +
    city(stage, r, y, 1.3, 0.2, 0.7) +
    water(stage, y, wall + 4) +
    box(0, wall, width, height * 0.2, stone) +
    line(draw`M0 ${wall + 24}H${width}M30 ${wall + 70}H${width}`, ink('#3b2b4f'), 44, '74 4', 0.1) +
    box(0, wall - 10, width, 16, ink('#fff3e4')) +
    box(0, height * 0.88, width, height, pavement(stage)) +
    put(width * 0.4, height * 0.93, 2.3, bicycle(stage, r, HOST)) +
    flowers(stage, r, width * 0.82, wall - 8, 84) +
    flowers(stage, r, width * 0.9, wall - 8, 66, '#3f7f8f') +
    spray(stage, r, -6, 20, 260, 24) +
    spray(stage, r, 40, -10, 220, 50) +
    dog(stage, r, width * 0.74, height * 0.95, 64)
  );
};

/**
 * In places by the sea the second and third entries both show the resting bicycle.
 */
export const cycling: readonly Scene[] = [rideAlong, throughTheFields, restingBicycle];
