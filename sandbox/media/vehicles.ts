/*
 * Draws the vehicle that a place has for its tours, with the people sitting in it. Each drawing
 * takes a coat of colours and the finished people as markup, and puts them in before the bodywork,
 * because SVG paints later pieces over earlier ones. The seats are kept apart but in the same
 * coordinates, so whoever moves a window must move its seats as well. At the end the two are
 * joined, scaled, placed and perhaps mirrored.
 */
import { panes, type Coat } from './masonry';
import { beads, box, dot, draw, line, path, put, type Random } from './pen';
import { HOST, sitter } from './people';
import type { Stage } from './stage';

/**
 * The centre lies one radius above the ground, so a tyre of any size stands on y 0.
 */
const tyre = (c: Coat, x: number, size = 17) => dot(x, -size, size, c.dusk) + dot(x, -size, size * 0.5, c.pale);

/** What drives by; 0, 0 is the ground below its middle, and it goes to the right. */
const VEHICLES = {
  // The gold bar from -70 to -57 comes after the people and covers their lower ends, as the seats
  // lie at -60.
  tram: (c: Coat, people: string) =>
    line('M-40 -146L0 -184L44 -184', c.dusk, 4) +
    box(-176, -146, 352, 16, c.pale, 8) +
    box(-170, -134, 340, 122, c.gold, 12) +
    box(-170, -58, 340, 12, c.white) +
    box(-152, -120, 304, 56, c.pane, 4) +
    people +
    box(-152, -70, 304, 13, c.gold) +
    panes(0, -64, 304, 56, 1, 6, c.gold, 0.14, 1) +
    box(96, -122, 38, 108, c.white, 4) +
    box(102, -116, 26, 56, c.pane, 3) +
    dot(160, -34, 7, c.white) +
    box(-150, -14, 300, 10, c.dusk) +
    beads('M-110 -7H120', c.dusk, 17, 55),
  // Two rows of windows end at -144 and -62. The seats lie just under these edges, three at -142
  // and two at -60.
  bus: (c: Coat, people: string) =>
    box(-160, -208, 320, 196, c.red, 16) +
    box(-146, -194, 292, 50, c.pane, 4) +
    box(-146, -112, 292, 50, c.pane, 4) +
    people +
    box(-160, -66, 320, 8, c.red) +
    panes(0, -144, 292, 50, 1, 6, c.red, 0.12, 1) +
    panes(0, -62, 292, 50, 1, 6, c.red, 0.12, 1) +
    box(-160, -138, 320, 12, c.gold) +
    box(112, -114, 36, 98, c.white, 4) +
    box(118, -108, 24, 50, c.pane, 3) +
    dot(146, -34, 7, c.gold) +
    tyre(c, -92, 21) +
    tyre(c, 84, 21),
  // The people come after the glass and before the gold body, whose upper edge at -60 hides where
  // they end at -56.
  taxi: (c: Coat, people: string) =>
    path('M-66 -58Q-54 -98 -34 -100H36Q54 -98 74 -58Z', c.gold) +
    path('M-54 -60Q-44 -90 -30 -92H-2V-60ZM6 -60V-92H34Q46 -90 60 -60Z', c.pane) +
    people +
    path('M-66 -58H74L74 -50H-66Z', c.gold) +
    path('M-120 -20V-46Q-118 -60 -66 -60H74Q122 -56 124 -36V-20Z', c.gold) +
    line('M-116 -40H122', c.dusk, 9, '9 9') +
    box(-14, -113, 34, 13, c.white, 3) +
    dot(118, -38, 6, c.white) +
    box(-122, -24, 248, 8, c.dusk, 4) +
    tyre(c, -72) +
    tyre(c, 76),
  // The riders come first, and body and saddle go over them. The saddle spans -74 to -66, around
  // the seats at -70.
  scooter: (c: Coat, people: string) =>
    people +
    tyre(c, -58, 20) +
    tyre(c, 66, 20) +
    path('M-92 -40Q-88 -66 -50 -66H0L10 -26H38L52 -92H64L74 -40Q50 -44 40 -14H-30Q-40 -44 -92 -40Z', c.accent) +
    path('M-86 -66H-4V-74H-80Z', c.dusk) +
    line('M58 -92L50 -108H38', c.dusk, 5) +
    dot(68, -84, 7, c.white),
  // Posts, then people, then roof and body. The side is high before the two rear seats and drops
  // to -40 between x -10 and 22, which leaves the third seat at x 20 in view.
  tuktuk: (c: Coat, people: string) =>
    line('M-92 -60V-146M-6 -60V-146M66 -60L48 -146', c.dusk, 5) +
    people +
    path('M-108 -146Q-100 -164 -80 -164H34Q56 -162 64 -142H-108Z', c.gold) +
    line('M-104 -143H62', c.red, 6, '9 7') +
    path('M-112 -22V-74H-10V-40H22L40 -78H74Q96 -60 98 -28L94 -20Z', c.accent) +
    line('M-108 -52H-12', c.white, 5) +
    dot(90, -52, 8, c.white) +
    tyre(c, -70) +
    tyre(c, 70),
};
/**
 * Taken from the drawings, so a new vehicle without its row in SEATS does not compile.
 */
export type Vehicle = keyof typeof VEHICLES;

/** Where heads show above the bodywork: x, y and size. */
const SEATS: Record<Vehicle, readonly (readonly [number, number, number])[]> = {
  tram: [
    [-116, -60, 64],
    [-66, -60, 60],
    [-16, -60, 64],
    [34, -60, 62],
  ],
  bus: [
    [-110, -142, 58],
    [-60, -142, 60],
    [36, -142, 58],
    [-84, -60, 60],
    [-10, -60, 58],
  ],
  taxi: [
    [-30, -56, 50],
    [24, -56, 50],
  ],
  scooter: [
    [-46, -70, 104],
    [-8, -70, 108],
  ],
  tuktuk: [
    [-74, -66, 84],
    [-40, -66, 80],
    [20, -58, 84],
  ],
};

/** A vehicle of the place with the tour aboard. */
export function vehicle(stage: Stage, r: Random, x: number, y: number, size: number, mirrored = r.chance(0.5)): string {
  // The default of mirrored asks r before the people do, so passing a value leaves out that draw
  // and may change how they look.
  const { ride } = stage.place;
  // The second seat is the host's, so the order of the seats matters.
  const people = SEATS[ride].map(([at, up, tall], i) => sitter(stage, r, at, up, tall, i === 1 ? HOST : undefined, false));
  return (
    draw`<ellipse cx="${x}" cy="${y}" rx="${size * 150}" ry="${size * 8}" fill="#2b1838" opacity=".2"/>` +
    put(x, y, size, VEHICLES[ride](stage.coat(), people.join('')), mirrored)
  );
}
