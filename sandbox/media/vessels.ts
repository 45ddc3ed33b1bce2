/*
 * Draws a boat with its people as a stack of layers: what stands behind them, the people, the hull
 * that hides their knees, and the wake. Each kind of boat is a record of two drawing functions and
 * the places of its seats, in one system of coordinates with the waterline at y 0. One function
 * reads the record, seats the people, and scales the whole to the length asked for.
 */
import { panes, type Coat } from './masonry';
import { beads, box, draw, line, path, put, type Random } from './pen';
import { HOST, sitter } from './people';
import type { Stage } from './stage';

/** What lies behind the passengers and what hides their knees; 0, 0 is the middle of the waterline, 200 is the length. */
interface Build {
  readonly back: (c: Coat) => string;
  readonly hull: (c: Coat) => string;
  /**
   * Distances from the middle, before scaling. The first entry is the host's seat, wherever it
   * lies in the boat.
   */
  readonly seats: readonly number[];
  /**
   * Height of the seats, where negative is up. In these builds it lies 2 to 4 units below the
   * hull's upper edge amidships, so that the hull covers where the people end.
   */
  readonly deck: number;
  /** How tall its people are. */
  readonly people?: number;
}

/**
 * satisfies checks each build but keeps the keys as they are written, so Vessel is a list of these
 * names and not any string.
 */
const VESSELS = {
  barge: {
    // The posts stand behind the people, while the roof on them is drawn with the hull and so goes
    // over the heads.
    back: (c) => line('M-46 -20V-62M56 -20V-62', c.white, 3),
    hull: (c) =>
      path('M-100 -24H104L88 4H-84Z', c.red) +
      path('M-100 -24H104L102 -18H-97Z', c.white) +
      path('M-92 -6H96L88 4H-84Z', c.dusk, 0.25) +
      path('M-56 -62H66L60 -70H-50Z', c.white) +
      beads('M-48 -58H60', c.gold, 4, 12),
    seats: [-74, -30, 2, 34],
    deck: -20,
  },
  gondola: {
    back: () => '',
    hull: (c) =>
      path('M-112 -46Q-104 -22 -76 -18H76Q98 -20 108 -50Q116 -14 82 4H-80Q-112 -4 -112 -46Z', c.dusk) +
      line('M-112 -46L-122 -52M-111 -38L-120 -42M-109 -30L-118 -33', c.white, 3) +
      line('M-70 -18H74', c.gold, 3) +
      path('M-34 -18Q-30 -30 -20 -30H24Q32 -30 34 -18Z', c.red),
    seats: [-52, -8, 14],
    deck: -16,
  },
  longtail: {
    // The posts reach down to -10, below the hull's edge at -16, so no gap shows at their feet.
    back: (c) => line('M-40 -10V-56M44 -10V-56', c.shade, 3),
    hull: (c) =>
      path('M-130 -60Q-104 -20 -60 -16H92L84 4H-66Q-104 -4 -130 -60Z', c.accent) +
      line('M-126 -54Q-100 -18 -58 -15H92', c.gold, 4) +
      beads('M-126 -56L-119 -44', c.red, 9, 7) +
      path('M-58 -56Q0 -74 62 -56Z', c.gold) +
      line('M92 -12L132 2', c.dusk, 3),
    seats: [-54, -18, 14, 70],
    deck: -13,
  },
  sail: {
    back: (c) =>
      line('M4 -16V-172', c.pale, 4) +
      path('M10 -166Q70 -96 82 -34H10Z', c.white) +
      path('M10 -166Q70 -96 82 -34H56Q44 -100 10 -166Z', c.dusk, 0.08) +
      path('M-2 -150Q-44 -90 -74 -34H-2Z', c.gold, 0.9),
    hull: (c) => path('M-96 -24H104Q96 0 76 6H-66Q-88 0 -96 -24Z', c.red) + line('M-94 -22H102', c.white, 4),
    seats: [-44, 40, 66],
    deck: -20,
  },
  junk: {
    back: (c) =>
      line('M-34 -16V-112M30 -16V-152', c.shade, 4) +
      path('M-66 -40Q-80 -84 -30 -114L-8 -100V-40ZM-4 -44Q-16 -110 34 -154L70 -130Q74 -80 66 -44Z', c.red) +
      line(
        'M-70 -58L-8 -56M-68 -76L-8 -72M-58 -94L-8 -88M-4 -66L70 -64M-3 -88L72 -84M4 -110L72 -106M14 -130L60 -126',
        c.dusk,
        2,
        '',
        0.4,
      ),
    hull: (c) => path('M-104 -34L-84 -20H70L98 -46H108L92 4H-80Z', c.shade) + line('M-84 -20H70', c.gold, 4),
    seats: [-58, -16, 84],
    deck: -18,
  },
  ferry: {
    // The cabin fills x -64 to 64, so the seats lie before and behind it, and the people are 40
    // tall instead of the usual 58.
    back: (c) =>
      box(-64, -58, 128, 38, c.white, 4) +
      panes(0, -30, 116, 20, 1, 8, c.pane, 0.6, 0.9) +
      box(-20, -76, 46, 18, c.white, 3) +
      panes(3, -62, 36, 10, 1, 3, c.pane, 0.7, 0.9) +
      box(34, -86, 13, 28, c.red),
    hull: (c) => path('M-104 -24H106L94 5H-88Z', c.accent) + path('M-104 -24H106L104 -17H-101Z', c.gold),
    seats: [-90, -76, 72, 86, 98],
    deck: -20,
    people: 40,
  },
  rowing: {
    back: () => '',
    hull: (c) =>
      path('M-80 -22Q-40 -14 0 -14T84 -24Q76 2 52 5H-50Q-72 0 -80 -22Z', c.accent) +
      line('M-78 -20Q-40 -12 0 -12T82 -22', c.white, 4) +
      line('M-20 -14L-52 10M24 -14L54 10', c.shade, 4),
    seats: [-34, 6, 42],
    deck: -12,
  },
  rabelo: {
    back: (c) =>
      line('M-10 -12V-126', c.shade, 4) +
      path('M-54 -118H38Q46 -80 32 -48H-50Q-60 -84 -54 -118Z', c.white) +
      path('M-54 -118H38L40 -100H-55Z', c.red, 0.85),
    // The three banded boxes take up x -30 to 38, between the seats at -62 and 62.
    hull: (c) =>
      path('M-118 -40Q-90 -16 -50 -14H60Q94 -16 118 -44Q108 0 74 4H-74Q-108 0 -118 -40Z', c.shade) +
      [-30, -6, 18]
        .map((x) => box(x, -28, 20, 15, c.ridge, 5) + line(draw`M${x + 5} -27v13M${x + 15} -27v13`, c.gold, 1.5))
        .join(''),
    seats: [-62, 62],
    deck: -12,
  },
} satisfies Record<string, Build>;
export type Vessel = keyof typeof VESSELS;

/** A boat of the place with its host and guests aboard, `length` long. */
export function vessel(
  stage: Stage,
  r: Random,
  x: number,
  y: number,
  length: number,
  kind: Vessel = stage.place.vessel,
  mirrored = r.chance(0.5),
): string {
  // The annotation widens the entry to Build. Without it people could not be read here, as it is
  // missing from the type of the other entries.
  const { back, hull, seats, deck, people: tall = 58 }: Build = VESSELS[kind];
  const coat = stage.coat(0);
  const people = seats.map((seat, i) => sitter(stage, r, seat, deck, tall, i === 0 ? HOST : undefined, i > 0));
  const wake = line('M-128 6H-98M96 8H140M-70 12H60', coat.white, 2.4, '', 0.5);
  // A length of 300 scales by 1.5, which puts a deck at -20 on a height of 30 above the water.
  // Bows and wake reach beyond the nominal 200, so the drawing comes out somewhat longer than
  // asked.
  return put(x, y, length / 200, back(coat) + people.join('') + hull(coat) + wake, mirrored);
}
