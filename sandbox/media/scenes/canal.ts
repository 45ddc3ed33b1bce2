/*
 * Draws a canal from three standpoints: along the quay, from the middle of a bridge, and from
 * below one. All of them set the far shore at y and lay the nearer things over it, ending with the
 * stonework or railing closest to the viewer. The boats go through craft, which swaps tall ones
 * for a rowing boat. Landmarks, houses and the choice between bicycles and people on foot follow
 * the place.
 */
import { city, quay, railing, stoneBridge } from '../backdrop';
import { house, terrace } from '../houses';
import { landmark } from '../landmarks';
import { box, draw, line, mix, path, put } from '../pen';
import { bicycle, crowd, passer } from '../people';
import { flowers, grove, spray } from '../plants';
import type { Scene, Stage } from '../stage';
import { vessel } from '../vessels';
import { lantern, onTheShore, sky, water } from '../weather';

/** No mast fits below these bridges. */
const craft = ({ place }: Stage) => (place.vessel === 'sail' || place.vessel === 'junk' ? 'rowing' : place.vessel);

/** Houses, trees and a bridge along the water. */
const alongTheQuay: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.66;
  // The bridge keeps to the left, while trees, crowd and boat are placed from 45 percent of the
  // width onwards.
  const bridge = width * r.between(0.2, 0.34);
  return (
    sky(stage, y) +
    onTheShore(
      stage,
      y,
      landmark(stage, place.landmarks[0], width * 0.72, y, 1.5, 0.34) + terrace(stage, r, -30, width, y, 196),
    ) +
    quay(stage, y, 18) +
    grove(stage, r, width * 0.45, width, y - 4, 104, Math.round(width / 260)) +
    crowd(stage, r, width * 0.48, width, y - 3, 50, Math.round(width / 240)) +
    lantern(stage, width * 0.56, y - 4, 88) +
    stoneBridge(stage, r, bridge, y + 34, 420) +
    vessel(stage, r, width * r.between(0.64, 0.76), height * 0.87, 250, craft(stage))
  );
};

/** From the middle of a bridge, with bicycles against its railing. */
const fromTheBridge: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.56;
  // One side of the canal, -1 for left and 1 for right. It starts with the farthest house, number
  // 4, so that each nearer one overlaps the one behind it.
  const wing = (side: 1 | -1) =>
    [4, 3, 2, 1, 0]
      .map((i) => {
        const size = 1 - i * 0.15;
        // The nearest house has its middle 14 outside the picture, the farthest 282 inside it.
        const x = width / 2 + side * (width * 0.5 - i * 74 + 14);
        // The foot rises from 88 below the horizon to about 11 below it as the houses shrink from
        // full size to 0.4, which gives the depth.
        return house(stage, r, x, y + 88 * (1 - i / 4.6), 118 * size, 330 * size, i * 0.07);
      })
      .join('');
  const floor = height * 0.94;
  // The floor and the railing cover the water, and whoever or whatever stands on the bridge is
  // painted in front of the railing.
  return (
    sky(stage, y) +
    city(stage, r, y, 0.8, 0.44, 0.5) +
    water(stage, y) +
    wing(-1) +
    wing(1) +
    vessel(stage, r, width * r.between(0.42, 0.58), y + 118, 170, craft(stage)) +
    box(0, floor, width, height - floor, stage.ink(mix(place.stone, '#8a5a6a', 0.4))) +
    railing(stage, -10, floor + 4, width + 20, 96) +
    (place.vessel === 'gondola' // there nobody has a bicycle
      ? passer(stage, r, width * 0.28, floor + 20, 190) + passer(stage, r, width * 0.6, floor + 20, 186)
      : put(width * 0.26, floor + 14, 1.4, bicycle(stage, r)) + put(width * 0.56, floor + 16, 1.36, bicycle(stage, r), true)) +
    [0.06, 0.42, 0.78, 0.93].map((x) => flowers(stage, r, width * x, floor - 62, 64, '#3b2b4f')).join('')
  );
};

/** Looking out from below a bridge. */
const underTheBridge: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.62;
  // Half the span of the arch, limited by the height too: 1200 by 800 gives 504, while 1600 by 400
  // gives 520 instead of 672.
  const half = Math.min(width * 0.42, height * 1.3);
  // Runs from the right foot up, over the arch and down to the left foot. The dark wall is the
  // whole picture with this edge cut out of it: it joins in from the first V on, so the line
  // before it must end at the same right foot.
  const rim = draw`M${width / 2 + half} ${height}V${y}A${half} ${y * 0.88} 0 0 0 ${width / 2 - half} ${y}V${height}`;
  return (
    sky(stage, y) +
    onTheShore(
      stage,
      y,
      landmark(stage, stage.place.landmarks[0], width * 0.62, y, 1.3, 0.3) +
        terrace(stage, r, width / 2 - half - 60, width / 2 + half, y, 150, 0.06),
    ) +
    quay(stage, y, 13) +
    crowd(stage, r, width * 0.26, width * 0.74, y - 3, 38, 4) +
    vessel(stage, r, width * 0.47, height * 0.84, 330, craft(stage)) +
    path(draw`M0 0H${width}V${height}H${width / 2 + half}${rim.slice(rim.indexOf('V'))}H0Z`, stage.ink('#6a4668')) +
    line(rim, stage.ink('#8a5f7f'), 26, '34 3') +
    spray(stage, r, width * 0.1, height * 0.02, 190, 62) +
    spray(stage, r, width * 0.2, -6, 150, 80)
  );
};

/**
 * Changing the order changes which view a given number shows.
 */
export const canal: readonly Scene[] = [alongTheQuay, fromTheBridge, underTheBridge];
