/*
 * Draws four street scenes as SVG text, joined from back to front: sky, buildings, ground, then
 * people and things. `passingBy` depends on the place most, since its ride decides the road
 * markings and the traffic. It hands over to `narrowLane` where the vessel is a gondola, and that
 * test comes before the ride is read. So `driving`, which passes it a copy of the stage with
 * another ride, still gets the lane in such a place.
 */
import { city, lane, pavement } from '../backdrop';
import { cafeTable } from '../furniture';
import { awning, house, rooftops, terrace } from '../houses';
import { landmark } from '../landmarks';
import { box, draw, line, mix, put } from '../pen';
import { bicycle, crowd, dog, passer, tour } from '../people';
import { flowers, tree } from '../plants';
import type { Scene } from '../stage';
import { vehicle, type Vehicle } from '../vehicles';
import { bunting, lamps, lantern, sky } from '../weather';

const narrowLane: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.6;
  // Most things stand at fixed distances from the middle, so a wider picture shows more at the
  // sides instead of spreading them out.
  const middle = width / 2;
  return (
    sky(stage, y) +
    lane(stage, r, y, 460, pavement(stage)) +
    bunting(stage, r, middle - 250, y - 180, 500, 22) +
    bunting(stage, r, middle - 190, y - 96, 370, 15) +
    passer(stage, r, middle - 30, y + 40, 54) +
    passer(stage, r, middle + 12, y + 44, 56) +
    tour(stage, r, middle + 34, height * 0.9, 122, 3, false) +
    flowers(stage, r, middle - 270, height * 0.9, 58) +
    cafeTable(stage, r, middle + 250, height * 0.94, 128) +
    flowers(stage, r, middle + 352, height * 0.95, 62) +
    dog(stage, r, middle - 190, height * 0.95, 36)
  );
};

const upTheSteps: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.5;
  const middle = width / 2;
  // Each step is 30 wider than the one above, from 170 to 470, and starts an eleventh of the lower
  // half further down. The boxes are 60 high and overlap: 36 apart at a height of 800. Above a
  // height of 1320 they would no longer meet, and the pavement would show between them.
  const steps = Array.from({ length: 11 }, (_, i) => {
    const w = 170 + i * 30;
    const top = y + 8 + i * ((height - y) / 11);
    return box(middle - w / 2, top, w, 60, ink(mix(place.stone, i % 2 ? '#fff3e4' : '#a8707f', i % 2 ? 0.6 : 0.16)));
  });
  // Counts down so that the far house is painted first. House 3 stands 152 from the middle at y +
  // 66, house 0 stands 338 away at y + 252, larger and with no haze, and covers part of its
  // neighbour.
  const wall = (side: 1 | -1) =>
    [3, 2, 1, 0]
      .map((i) =>
        house(stage, r, middle + side * (152 + (3 - i) * 62), y + 66 + (3 - i) * 62, 132 - i * 12, 300 - i * 30, i * 0.06),
      )
      .join('');
  const pots = [0, 1, 2, 3].map(
    (i) =>
      flowers(stage, r, middle - 96 - i * 38, y + 100 + i * 78, 38 + i * 5) +
      flowers(stage, r, middle + 100 + i * 38, y + 120 + i * 78, 38 + i * 5, '#3f7f8f'),
  );
  // Terraces fill the sides only beyond a width of 900, ending 400 from the middle to leave room
  // for the stairs. Pavement comes before steps and houses, or it would bury them.
  return (
    sky(stage, y) +
    city(stage, r, y + 20, 0.8, 0.5, 0.2) +
    landmark(stage, place.shrine, middle, y + 14, 1.05, 0.12) +
    box(0, y + 60, width, height, pavement(stage)) +
    (width > 900
      ? terrace(stage, r, -50, middle - 400, height * 0.86, 300, 0.05) +
        terrace(stage, r, middle + 400, width, height * 0.86, 300, 0.05)
      : '') +
    steps.join('') +
    wall(-1) +
    wall(1) +
    pots.join('') +
    bunting(stage, r, middle - 190, y - 20, 380, 20, true) +
    passer(stage, r, middle + 30, y + 66, 60) +
    tour(stage, r, middle + 40, height * 0.84, 108, 2, false)
  );
};

/** A café on the corner, seen from across the street. */
const cornerCafe: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.84;
  const c = stage.coat(0);
  // One table per 330 of width, never fewer than two. At 1200 there are 4, at 648, 774, 900 and
  // 1026; dividing by the count keeps the last one short of 0.96 of the width.
  const tables = Math.max(2, Math.round(width / 330));
  return (
    sky(stage, height * 0.5) +
    landmark(stage, stage.place.landmarks[0], width * 0.3, y - 110, 1.9, 0.36) +
    terrace(stage, r, width * 0.42, width + 40, y, 440) +
    terrace(stage, r, -40, width * 0.14, y, 400) +
    rooftops(stage, r, width * 0.12, width * 0.44, y, 150, 0.3) +
    box(0, y - 4, width, height, pavement(stage)) +
    line(draw`M0 ${y + 42}H${width}`, c.dusk, 3, '46 6', 0.16) +
    awning(width * 0.7, y - 150, width * 0.5, 34, c.red, c.white) +
    lamps(stage, width * 0.12, y - 196, width * 0.32, 26) +
    tree(stage, stage.place.trees[0], width * 0.24, y + 6, 230) +
    Array.from({ length: tables }, (_, i) =>
      cafeTable(stage, r, width * (0.54 + (i * 0.42) / tables), y + 34 + (i % 2) * 14, 118, i === 0),
    ).join('') +
    passer(stage, r, width * 0.12, y + 50, 124) +
    passer(stage, r, width * 0.33, y + 56, 126) +
    put(width * 0.22, y + 74, 0.98, bicycle(stage, r)) +
    flowers(stage, r, width * 0.45, y + 44, 56) +
    flowers(stage, r, width * 0.97, y + 52, 60)
  );
};

/** Whatever drives here drives by, and somebody waves. */
const passingBy: Scene = (stage, r) => {
  if (stage.place.vessel === 'gondola') return narrowLane(stage, r); // nothing drives there
  const { width, height, place, ink } = stage;
  const y = height * 0.72;
  const c = stage.coat(0);
  const road = height * 0.8;
  // The road box ends at 0.93 of the height, where the front pavement begins; that pavement
  // follows the vehicle and so lies over its lower edge. A tram gets two rails and a wire overhead
  // in place of the dashed line. A scooter is drawn larger and gets a second one behind it.
  return (
    sky(stage, height * 0.5) +
    landmark(stage, place.landmarks[0], width * 0.66, y - 130, 1.7, 0.3) +
    terrace(stage, r, -60, width, y, 330, 0.03) +
    box(0, y - 3, width, height, pavement(stage)) +
    box(0, road, width, height * 0.13, ink(mix(place.stone, '#5b4468', 0.6))) +
    (place.ride === 'tram'
      ? line(draw`M0 ${height * 0.9}H${width}M0 ${height * 0.915}H${width}M0 ${height * 0.3}H${width}`, c.dusk, 3, '', 0.7)
      : line(draw`M0 ${road + height * 0.03}H${width}`, c.white, 5, '40 30', 0.7)) +
    crowd(stage, r, 0, width, y + 30, 104, Math.round(width / 190)) +
    [0.06, 0.94].map((x) => tree(stage, place.trees[0], width * x, y + 30, 250)).join('') +
    vehicle(stage, r, width * 0.52, height * 0.91, place.ride === 'scooter' ? 1.7 : 1.4) +
    (place.ride === 'scooter' ? vehicle(stage, r, width * 0.16, height * 0.86, 1.1, false) : '') +
    box(0, height * 0.93, width, height, pavement(stage)) +
    flowers(stage, r, width * 0.14, height * 0.985, 72) +
    flowers(stage, r, width * 0.86, height * 0.985, 66) +
    lantern(stage, width * 0.28, height * 0.975, 190)
  );
};

/** The same street, with what a title has promised. */
export const driving =
  (ride: Vehicle): Scene =>
  (stage, r) =>
    passingBy({ ...stage, place: { ...stage.place, ride } }, r);

/**
 * A place with gondolas gets the narrow lane from both of the first two entries.
 */
export const street: readonly Scene[] = [narrowLane, passingBy, cornerCafe, upTheSteps];
