/*
 * Draws meals as SVG text, joined from back to front: a table from above, guests along a table, a
 * food cart and dinner outdoors. `company` draws the guests, cloth and plates for both
 * `lunchWithFriends` and `home`, and the caller passes in the function that draws the glass.
 * Scenes that mix indoors and outdoors keep two stages: the one they were given for what lies
 * outside, and the one from `underLamp` for what is near. Both share one `r`, so the order of the
 * calls decides which numbers each part gets.
 */
import { pavement, view } from '../backdrop';
import { CUISINES, dish, drink } from '../food';
import { cafeTable, longTable, shelf, tabletop } from '../furniture';
import { awning, house, terrace } from '../houses';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, oval, path, put, type Random } from '../pen';
import { hand, HOST, passer, sitter, tour } from '../people';
import { flowers, tree } from '../plants';
import { underLamp, type Scene, type Stage } from '../stage';
import { hills, lamps, sky } from '../weather';

/** Small plates and large ones, set so that they touch the edges, and hands that can't wait. */
const fromAbove: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, place } = stage;
  const { dishes } = CUISINES[place.food];
  // One set of five dishes is meant for a stretch 1.18 times as wide as the picture is high.
  const span = height * 1.18;
  const first = Math.floor(r() * dishes.length);
  // Each triple is x, y and size: x as a share of the set's width, y of the height. Some dishes
  // lie close enough to an edge to be cut off, so keep that in mind when moving one.
  const spots: readonly (readonly [number, number, number])[] = r.pick([
    [
      [0.2, 0.3, 0.25],
      [0.62, 0.24, 0.19],
      [0.46, 0.72, 0.25],
      [0.92, 0.62, 0.24],
      [0.1, 0.86, 0.17],
    ],
    [
      [0.42, 0.46, 0.31],
      [0.08, 0.24, 0.2],
      [0.84, 0.22, 0.21],
      [0.86, 0.8, 0.22],
      [0.1, 0.8, 0.2],
    ],
    [
      [0.3, 0.74, 0.27],
      [0.16, 0.18, 0.19],
      [0.56, 0.26, 0.24],
      [0.96, 0.2, 0.18],
      [0.8, 0.72, 0.25],
    ],
  ]);
  const sets = Math.max(1, Math.round(width / span));
  // At 1600 by 800 there are 2 sets of 800 each. The spot 0.2, 0.3, 0.25 in set 1 lands at 960,
  // 240 with a size of 144, since 0.72 of the set's width, 576, is less than the height. That
  // limit keeps plates from crowding when a set is narrow. Dishes wrap around the list, and every
  // further set starts two dishes on.
  const laid = Array.from(
    { length: sets },
    (_, set) =>
      spots
        .map(([x, y, size], i) =>
          dish(
            stage,
            r,
            dishes[(first + i + set * 2) % dishes.length],
            ((set + x) * width) / sets,
            y * height,
            size * Math.min(height, (width / sets) * 0.72),
          ),
        )
        .join('') +
      drink(stage, ((set + 0.36) * width) / sets, height * 0.1, 27) +
      drink(stage, ((set + 0.66) * width) / sets, height * 0.93, 27),
  );
  // `laid` is already built here, so its dishes have had their numbers from `r` before `tabletop`
  // gets its turn, although the tabletop is painted first. Hands come last, to reach over the
  // plates; a narrow picture has room for only one.
  return (
    tabletop(stage, r) +
    laid.join('') +
    hand(stage, width * 0.7, height * 0.5, -24, HOST, '#d9a07c') +
    (width > 700 ? hand(stage, width * 0.2, height * 0.6, 158, '#f2b84b', '#8a5741') : '')
  );
};

/** Dinner outside, under lamps. */
const dinnerOutside: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const y = height * 0.56;
  const base = height * 0.9;
  // One long table per 620 of width, and at least one. At 1200 there are two, centred on 336 and
  // 936.
  const tables = Math.max(1, Math.round(width / 620));
  return (
    sky(stage, y) +
    hills(stage, r, y, 80, ink('#b98aa8', 0.4)) +
    landmark(stage, place.landmarks[0], width * 0.72, y + 22, 1.15, 0.24) +
    terrace(stage, r, width * 0.5, width, y + 60, 130, 0.16) +
    box(0, y + 50, width, height, pavement(stage)) +
    house(stage, r, width * 0.1, height * 0.8, 260, 430) +
    tree(stage, place.trees[place.trees.length - 1], width * 0.9, height * 0.82, 330) +
    lamps(stage, width * 0.06, height * 0.2, width * 0.9, 36) +
    lamps(stage, width * 0.06, height * 0.3, width * 0.9, 30) +
    Array.from({ length: tables }, (_, i) => longTable(stage, r, (width * (i + 0.56)) / tables, base, 1.75)).join('') +
    passer(stage, r, width * 0.9, height * 0.95, 160) +
    flowers(stage, r, width * 0.06, height * 0.95, 80)
  );
};

/** A plate from the side, heaped with something of the place. */
const helping = (stage: Stage, x: number, y: number, size: number, kind: number) => {
  const { ink } = stage;
  // Four heaps, all drawn to rest on a plate whose middle is the origin. `kind` wraps, so 5 gives
  // heap 1; it must be a whole number and not negative, or no heap is found.
  const heap = [
    path('M-40 -6Q-34 -34 0 -38T40 -6Z', ink('#f0c56b')) +
      line('M-24 -14Q-10 -30 6 -20T28 -14M-14 -24Q4 -38 20 -22', ink('#fbe6b8'), 5) +
      beads('M-12 -30H16', ink('#cf4a3a'), 11, 13),
    beads('M-30 -12H34M-18 -24H24M-6 -35H10', ink('#8fa655'), 17, 15) + beads('M-22 -14H26M-4 -26H16', ink('#d8392f'), 9, 22),
    path('M-42 -6Q-40 -26 -16 -26T16 -26T42 -6Z', ink('#d99a5b')) +
      line('M-26 -22l8 14M-4 -25l8 16M18 -23l8 14', ink('#fbe3b4'), 5),
    path('M-38 -6L-24 -30H30L40 -6Z', ink('#f28a5a')) +
      line('M-24 -20H32', ink('#fff3e4'), 5) +
      beads('M-20 -33H26', ink('#5f9a4f'), 9, 11),
  ];
  return put(
    x,
    y,
    size / 100,
    oval(0, 0, 62, 11, ink('#fffaf2')) + oval(0, -3, 50, 7, ink('#e8dccf')) + heap[kind % heap.length],
  );
};

/**
 * Stands with its foot at `x`, `y` and is 100 units tall before scaling. The pale glass goes first
 * and the wine over it. `tumbler` takes the same arguments, which is what lets `company` use
 * either.
 */
const wineGlass = (stage: Stage, x: number, y: number, size: number) =>
  put(
    x,
    y,
    size / 100,
    path('M-20 -100Q-28 -46 -3 -44V-5H-16V0H16V-5H3V-44Q28 -46 20 -100Z', stage.ink('#fffaf2'), 0.72) +
      path('M-23 -74Q-22 -48 0 -48T23 -74Z', stage.ink('#a82f55')),
  );

/** Nothing that anybody could mind. */
const tumbler = (stage: Stage, x: number, y: number, size: number) =>
  put(
    x,
    y,
    size / 100,
    path('M-24 -70L-18 0H18L24 -70Z', stage.ink('#fffaf2'), 0.72) + path('M-21 -44L-18 -3H18L21 -44Z', stage.ink('#f2a84b')),
  );

/** Friends around a table, so close that one could reach for the bread. */
function company(stage: Stage, r: Random, glass: typeof wineGlass): string {
  const { width, height, ink } = stage;
  const edge = height * 0.8;
  // One guest per 270 of width, two at least. `step` then shares out the whole width, so the row
  // always fills it.
  const guests = Math.max(2, Math.round(width / 270));
  const step = width / guests;
  const cloth = ink(r.pick(['#fff6ea', '#fbe3d5', '#e3eef0']));
  const first = Math.floor(r() * 4);
  // Picks one guest to wear the `HOST` colour, so there is exactly one at each table.
  const host = Math.floor(r() * guests);
  // With a width of 1080 four guests sit at about 124, 394, 664 and 934. Those in the right half,
  // here 2 and 3, get true as the last argument, those in the left half false.
  const people = Array.from({ length: guests }, (_, i) =>
    sitter(stage, r, step * (i + 0.46), edge + 20, r.between(325, 350), i === host ? HOST : undefined, i >= guests / 2),
  );
  // Each guest has a plate at the far edge, a glass, and a larger plate nearer the viewer. The two
  // kinds differ by 2, and with four heaps they are never the same for one guest.
  const served = Array.from(
    { length: guests },
    (_, i) =>
      helping(stage, step * (i + 0.8), edge + 26, 150, first + i) +
      glass(stage, step * (i + 0.2), edge + 34, 104) +
      helping(stage, step * (i + 0.5), height * 0.95, 190, first + i + 2),
  );
  // The cloth must follow the people: they sit 20 below the table's edge, and it hides everything
  // from there down.
  return people.join('') + box(0, edge, width, height, cloth) + box(0, edge, width, 9, '#2b1838', 0, 0.07) + served.join('');
}

const lunchWithFriends: Scene = (outside, r) => {
  const { width, height, place } = outside;
  const y = height * 0.58;
  // Street and sky use the stage as given; only the company in front is lit by `underLamp`.
  return (
    sky(outside, y) +
    landmark(outside, place.landmarks[0], width * 0.5, y + 40, 1.5, 0.3) +
    terrace(outside, r, -40, width * 0.34, y + 90, 280, 0.14) +
    terrace(outside, r, width * 0.68, width, y + 90, 280, 0.14) +
    box(0, y + 88, width, height, pavement(outside)) +
    lamps(outside, -20, height * 0.1, width + 40, 34) +
    lamps(outside, -20, height * 0.2, width + 40, 26) +
    company(underLamp(outside), r, wineGlass)
  );
};

/** At somebody's own table: a lamp, a window, and what has always stood on the shelf. */
export const home: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const wall = r.pick([place.accent, '#d9785f', '#e8a05a', '#8fb59a', '#7f8fc0', '#c96a7c', '#5f8f9a']);
  const left = r.chance(0.5);
  // Window and shelves swap sides. On the left the window takes 0.08 to 0.38 of the width and the
  // shelves 0.58 to 0.9; otherwise the shelves end at 0.4 and the window starts at 0.62. The lamp
  // hangs between 0.44 and 0.52, so its cord misses both.
  const window = width * (left ? 0.08 : 0.62);
  const kept = width * (left ? 0.58 : 0.08);
  const lamp = width * r.between(0.44, 0.52);
  // Wallpaper is either stripes or dots. The stripes are one line as thick as 0.8 of the height,
  // dashed 3 on and 41 off, ending where the table's edge begins. The dots are eight rows, every
  // other one shifted by 36, half their spacing.
  const papered = r.chance(0.5)
    ? line(draw`M0 ${height * 0.4}H${width}`, ink('#fff3e4'), height * 0.8, '3 41', 0.22)
    : beads(
        [0, 1, 2, 3, 4, 5, 6, 7].map((i) => draw`M${(i % 2) * 36} ${20 + i * 62}H${width}`).join(''),
        ink('#fff3e4'),
        9,
        72,
        0.26,
      );
  // The view gets `outside`, so the lamp inside doesn't change the light beyond the window. The
  // glow lies under the shade and the bulb over it.
  return (
    box(0, 0, width, height, ink(mix(wall, '#fff3e4', 0.34))) +
    papered +
    view(outside, r, window, height * 0.1, width * 0.3, height * 0.38) +
    shelf(stage, r, kept, height * 0.22, width * 0.32, 'jars') +
    shelf(stage, r, kept, height * 0.42, width * 0.32, 'pots') +
    line(draw`M${lamp} 0V${height * 0.12}`, ink('#3b2b3f'), 4) +
    dot(lamp, height * 0.2, 150, '#ffd98a', 0.2) +
    path(
      draw`M${lamp - 62} ${height * 0.2}Q${lamp - 52} ${height * 0.11} ${lamp} ${height * 0.11}T${lamp + 62} ${height * 0.2}Z`,
      ink('#f2b84b'),
    ) +
    dot(lamp, height * 0.2, 15, '#fff6dc') +
    company(stage, r, tumbler)
  );
};

/** Lanterns, steam and a queue: the cart that everybody here knows. */
const foodCart: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.7;
  // The cart is measured from `x` and `foot` throughout, so changing these two moves all of it,
  // cook and steam included.
  const x = width * 0.6;
  const foot = height * 0.93;
  const c = stage.coat(0);
  const colour = r.pick(['#d8492f', '#2f7f86', '#f2b84b']);
  const steam = line(
    [-60, -20, 30].map((at) => draw`M${x + at} ${foot - 196}q-14 -18 0 -34t0 -34t0 -30`).join(''),
    '#ffffff',
    9,
    '',
    0.45,
  );
  // The cook comes after the back panel and before pans, counter and body, which hide the lower
  // half. When the stage is lit the panel glows warm and strong; by day it is only a faint shade.
  // Body and awning share `colour`, so they match.
  return (
    sky(stage, height * 0.56) +
    landmark(stage, place.landmarks[0], width * 0.24, y - 60, 1.6, 0.3) +
    terrace(stage, r, -30, width, y, 300, 0.1) +
    box(0, y - 3, width, height, pavement(stage)) +
    lamps(stage, -20, height * 0.16, width + 40, 40) +
    cafeTable(stage, r, width * 0.17, height * 0.93, 190) +
    line(draw`M${x - 150} ${foot - 100}V${foot - 300}M${x + 150} ${foot - 100}V${foot - 300}`, ink('#7b5a5a'), 7) +
    box(x - 146, foot - 300, 292, 200, stage.light.lit ? '#f0b060' : c.dusk, 0, stage.light.lit ? 0.7 : 0.24) +
    sitter(stage, r, x + 44, foot - 112, 200, undefined, true) +
    steam +
    box(x - 108, foot - 158, 84, 50, ink('#5b5a6a'), 6) +
    box(x - 114, foot - 166, 96, 11, ink('#8a8a9a'), 5) +
    beads(draw`M${x - 4} ${foot - 122}h130M${x + 8} ${foot - 136}h104`, ink('#f2b84b'), 21, 19) +
    box(x - 172, foot - 112, 344, 14, c.white, 3) +
    box(x - 160, foot - 98, 320, 74, ink(colour)) +
    line(draw`M${x - 150} ${foot - 62}h300`, c.white, 34, '34 16', 0.26) +
    [-104, 104]
      .map(
        (at) =>
          dot(x + at, foot - 18, 33, c.dusk) + dot(x + at, foot - 18, 24, ink('#d9a872')) + dot(x + at, foot - 18, 6, c.dusk),
      )
      .join('') +
    awning(x, foot - 330, 372, 52, ink(colour), c.white) +
    beads(draw`M${x - 130} ${foot - 252}h262`, ink('#d8492f'), 32, 130) +
    tour(stage, r, x - 200, height * 0.98, 176, 2, false) +
    passer(stage, r, width * 0.94, height * 0.98, 172)
  );
};

/**
 * `fromAbove` stands here twice, so stepping through the list reaches it two times in five. `home`
 * is exported by itself and is not part of the list.
 */
export const table: readonly Scene[] = [fromAbove, lunchWithFriends, fromAbove, foodCart, dinnerOutside];
