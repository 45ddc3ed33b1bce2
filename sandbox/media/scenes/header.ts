/*
 * Wide title pictures for a place, chosen by its slug. headerOf looks the place up and returns one
 * of two scenes, a waterside or a park, without running it; the caller supplies the stage and the
 * random source. Both scenes set their own horizon and get the skyline above it from panorama,
 * then paint their foreground over its foot.
 */
import { pavement, quay } from '../backdrop';
import { rooftops, terrace } from '../houses';
import { landmark } from '../landmarks';
import { box, draw, hash, mix, path, type Random, strewn } from '../pen';
import { crowd, cyclist, dog, tour } from '../people';
import { placeOf } from '../places';
import { grove, tree } from '../plants';
import type { Scene, Stage } from '../stage';
import { vessel } from '../vessels';
import { hills, lantern, onTheShore, sky } from '../weather';

/** The whole silhouette of a place, spread over a wide picture; the upper left stays calm, since words stand there. */
function panorama(stage: Stage, r: Random, y: number): string {
  const { width, height, place } = stage;
  const wide = width / height > 2;
  // The first landmark is drawn without a check, so a place needs at least one; the second and
  // third may be absent.
  const [first, second, third] = place.landmarks;
  // A picture counts as wide only above 2 to 1, so 1600 by 800 still takes the narrow layout.
  const size = wide ? 1.5 : 1.3;
  // Painted from the distance forwards, with the main landmark after the others. In the wide
  // layout it moves from 0.6 to 0.69 of the width, and a lower row of roofs then covers its foot.
  return (
    hills(stage, r, y, 80, stage.ink(mix(place.stone, '#7a5f96', 0.6), 0.62)) +
    (place.mount
      ? landmark(stage, place.mount, width * (wide ? 0.46 : 0.3), y, size * 1.15, 0.5, mix(place.stone, '#7a5f96', 0.6))
      : '') +
    rooftops(stage, r, -20, width, y, 104, 0.46) +
    (third ? landmark(stage, third, width * 0.9, y, size * 0.8, 0.24) : '') +
    (second ? landmark(stage, second, width * (wide ? 0.4 : 0.16), y, size * 0.84, 0.26) : '') +
    landmark(stage, first, width * (wide ? 0.69 : 0.6), y, size, 0.1) +
    (wide ? rooftops(stage, r, -40, width, y, 62, 0.22) : '')
  );
}

const alongTheWater: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.72;
  // Skyline and terrace go into onTheShore as one string, so they are treated alike. The quay
  // follows and the boats come last. The third boat needs a width above 1300.
  return (
    sky(stage, y) +
    onTheShore(stage, y, panorama(stage, r, y) + terrace(stage, r, -20, width * 0.26, y, 170, 0.06), 0.16) +
    quay(stage, y, 12) +
    grove(stage, r, width * 0.28, width, y - 2, 74, Math.round(width / 190), 0.05) +
    (place.bridge ? landmark(stage, place.bridge, width * 0.3, y + 30, 1.1, 0.04) : '') +
    crowd(stage, r, width * 0.4, width, y - 3, 42, Math.round(width / 240)) +
    vessel(stage, r, width * 0.56, height * 0.93, 260, place.vessel, false) +
    vessel(stage, r, width * 0.84, height * 0.86, 150, place.water === 'sea' ? 'sail' : 'rowing', true) +
    (width > 1300 ? vessel(stage, r, width * 0.14, height * 0.9, 180, 'rowing', false) : '')
  );
};

const inThePark: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.74;
  const c = stage.coat(0);
  // Lawn and pavement are painted over the foot of the skyline and grove. The trees at the two
  // edges are the first and last of the place's list, which are the same kind if it has just one.
  return (
    sky(stage, y) +
    panorama(stage, r, y) +
    grove(stage, r, 0, width, y + 8, 92, Math.round(width / 130), 0.12) +
    path(
      draw`M0 ${y + 6}Q${width * 0.3} ${y - 18} ${width * 0.6} ${y + 8}T${width} ${y}V${height}H0Z`,
      ink(mix(place.leaf, '#d9c86a', 0.34)),
    ) +
    path(
      draw`M0 ${height * 0.9}Q${width * 0.3} ${height * 0.82} ${width * 0.62} ${height * 0.9}T${width} ${height * 0.84}v30Q${width * 0.8} ${height * 0.88} ${width * 0.6} ${height * 0.96}T0 ${height * 0.97}Z`,
      pavement(stage),
    ) +
    tour(stage, r, width * 0.56, height * 0.93, 96, 3, false) +
    cyclist(stage, r, width * 0.8, height * 0.92, 112) +
    crowd(stage, r, width * 0.06, width * 0.34, height * 0.92, 88, 3) +
    dog(stage, r, width * 0.4, height * 0.94, 34) +
    tree(stage, place.trees[0], width * 0.95, height * 0.95, 260) +
    tree(stage, place.trees[place.trees.length - 1], width * 0.02, height * 0.97, 230) +
    lantern(stage, width * 0.68, height * 0.9, 110) +
    strewn(r, 0, height * 0.96, width, height * 0.05, Math.round(width / 22), ink('#f58ca0'), 9) +
    strewn(r, 0, height * 0.96, width, height * 0.05, Math.round(width / 30), ink('#f2b84b'), 8) +
    box(0, height - 4, width, 4, c.leaf)
  );
};

/**
 * Without water it is the park, with water and a bridge the waterside. With water but no bridge
 * the parity of the slug's hash decides, odd for the waterside, so the choice hangs on the slug
 * and not on a random draw.
 */
export function headerOf(slug: string): Scene {
  const { bridge, water } = placeOf(slug);
  return water !== 'none' && (bridge || hash(slug) % 2) ? alongTheWater : inThePark;
}
