/*
 * Paints three places at night: a street with café tables, a lane under lanterns, and a terrace
 * above the roofs. Each Scene joins SVG strings from the sky forward, so tables and people come
 * late and cover the ground they stand on. Strings of lights are hung from the same base line as
 * the street, floor or lane below them, so moving that line moves both.
 */
import { city, lane, pavement, railing } from '../backdrop';
import { cafeTable } from '../furniture';
import { rooftops, terrace } from '../houses';
import { landmark } from '../landmarks';
import { beads, box, draw, line, mix, path } from '../pen';
import { crowd, passer, tour } from '../people';
import { flowers } from '../plants';
import type { Scene } from '../stage';
import { lamps, lantern, sky } from '../weather';

/** Lamps over a street that doesn't go to bed. */
const lateStreet: Scene = (stage, r) => {
  const { width, height } = stage;
  const y = height * 0.78;
  // Width 1200 gives 4 tables, from about 171 to 1029. Starting at 0.6 and dividing by tables +
  // 0.2 leaves equal margins left and right, and every second table stands 34 lower.
  const tables = Math.max(2, Math.round(width / 300));
  return (
    sky(stage, height * 0.6) +
    landmark(stage, stage.place.landmarks[0], width * 0.56, y - 110, 1.6, 0.34) +
    terrace(stage, r, -30, width, y, 290) +
    box(0, y - 3, width, height, pavement(stage)) +
    path(draw`M0 ${y}H${width}V${y + 36}Q${width / 2} ${y + 60} 0 ${y + 36}Z`, '#ffd98a', 0.22) +
    [0, 1, 2].map((i) => lamps(stage, -30 + i * 30, y - 210 + i * 44, width + 60, 22 + i * 8)).join('') +
    Array.from({ length: tables }, (_, i) =>
      cafeTable(stage, r, (width * (i + 0.6)) / (tables + 0.2), y + 52 + (i % 2) * 34, 124),
    ).join('') +
    tour(stage, r, width * 0.52, height * 0.97, 132, 2, true) +
    lantern(stage, width * 0.05, height * 0.95, 190)
  );
};

const roofTerrace: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.66;
  // The rooftops are set on this line and the terrace box starts 8 above it, so it hides their
  // lower edge. The two poles stand at 0.04 and 0.96 of the width, exactly the 0.92 that the light
  // strings span.
  const floor = height * 0.86;
  return (
    sky(stage, y) +
    city(stage, r, y + 10, 1.2, 0.16, 0.66) +
    box(0, y + 8, width, height, ink(mix(stage.place.leaf, '#5b3a75', 0.4), 0.2)) +
    rooftops(stage, r, -30, width, floor, 110, 0) +
    box(0, floor - 8, width, height, ink('#8a5a75')) +
    railing(stage, -10, floor, width + 20, 62) +
    line(draw`M${width * 0.04} ${height}V${floor - 250}M${width * 0.96} ${height}V${floor - 250}`, ink('#3b2b4f'), 6) +
    lamps(stage, width * 0.04, floor - 248, width * 0.92, 38) +
    lamps(stage, width * 0.04, floor - 200, width * 0.92, 50) +
    cafeTable(stage, r, width * 0.26, height * 0.97, 150, true) +
    cafeTable(stage, r, width * 0.56, height * 0.98, 146) +
    passer(stage, r, width * 0.8, height * 0.97, 146) +
    passer(stage, r, width * 0.87, height * 0.98, 140) +
    flowers(stage, r, width * 0.41, height * 0.98, 66) +
    flowers(stage, r, width * 0.98, height * 0.98, 70)
  );
};

/** A lane under lanterns: the day's heat still in the walls. */
const lanternLane: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.58;
  const x = width / 2;
  const colours = r.pick([
    ['#f2a63b', '#ffd98a'],
    ['#e0503f', '#f2b84b'],
    ['#ffd98a', '#f58ca0'],
  ]);
  // Runs from far to near: half grows from 150 to 426 and the lanterns from 13 to 34, and nearer
  // strings hang higher and cover the earlier ones.
  const strings = [0, 1, 2, 3].map((i) => {
    const half = 150 + i * 92;
    const top = y - 150 - i * 62;
    const d = draw`M${x - half} ${top}q${half} ${44 + i * 16} ${half * 2} 0`;
    const size = 13 + i * 7;
    // Glow, lantern and bright core are three sets of beads on one path with one spacing, so they
    // stay concentric. The group drops them by 0.7 of their size to hang below the cord instead of
    // being threaded on it.
    return (
      line(d, ink('#3b2b3f'), 2) +
      draw`<g transform="translate(0 ${size * 0.7})">${beads(d, colours[i % 2], size * 2.6, size * 3.4, 0.2)}${beads(d, colours[i % 2], size, size * 3.4)}${beads(d, '#fff6dc', size * 0.4, size * 3.4)}</g>`
    );
  });
  return (
    sky(stage, y) +
    lane(stage, r, y, 470, pavement(stage)) +
    path(draw`M${x - 30} ${y + 4}h60L${x + 300} ${height}H${x - 300}Z`, '#ffc27a', 0.26) +
    strings.join('') +
    crowd(stage, r, x - 60, x + 70, y + 48, 58, 3) +
    cafeTable(stage, r, x - 250, height * 0.93, 132) +
    cafeTable(stage, r, x + 262, height * 0.95, 136) +
    tour(stage, r, x + 26, height * 0.94, 150, 3, r.chance(0.5)) +
    flowers(stage, r, x - 360, height * 0.95, 60)
  );
};

export const night: readonly Scene[] = [lateStreet, lanternLane, roofTerrace];
