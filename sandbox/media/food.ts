/*
 * Draws plates of food and glasses, seen from above, as strings of SVG markup. Each recipe in
 * DISHES paints around 0, 0 at a nominal radius of 100, and what is concatenated later lies on
 * top. A cuisine lists which recipes and which drink belong together, by key, so that the compiler
 * rejects a name that does not exist. To put food on a table, dish scales and turns a recipe at
 * its place, while drink looks up its two colours through the food of the stage's place.
 */
import { beads, box, dot, draw, line, oval, path, put, type Random } from './pen';
import type { Stage } from './stage';

/**
 * Recipes name their plain colours and pass them through this function, which dish binds to the
 * stage; a colour written without it would not follow the stage's own colouring.
 */
export type Ink = (colour: string) => string;
/** Seen from above, within 100 around 0, 0. */
export type Dish = (ink: Ink, r: Random) => string;

/**
 * Spreads count drawings evenly over a circle and joins them. The start is in radians, but the
 * turn handed to the drawing is in whole degrees, ready for an SVG rotate: a count of 4 gives 0,
 * 90, 180 and 270. Since y grows downwards, it begins at the right and goes clockwise.
 */
export const around = (count: number, radius: number, drawn: (x: number, y: number, turn: number) => string, start = 0) =>
  Array.from({ length: count }, (_, i) => {
    const turn = start + (i * Math.PI * 2) / count;
    return drawn(Math.cos(turn) * radius, Math.sin(turn) * radius, Math.round((turn * 180) / Math.PI));
  }).join('');
/**
 * SVG applies the rotation first and the shift second, so the drawing turns about its own 0, 0 and
 * must be centred there.
 */
export const turned = (x: number, y: number, turn: number, drawn: string) =>
  draw`<g transform="translate(${x} ${y})rotate(${turn})">${drawn}</g>`;

const plate = (ink: Ink, rim = '#fffaf4', base = '#f3e8dc') => dot(0, 0, 98, ink(rim)) + dot(0, 0, 74, ink(base));
/**
 * The filling has a radius of 79 and sits 2 lower than the faint dark disc of 82, which leaves 5
 * of shade at the top but only 1 at the bottom and so gives the bowl its depth.
 */
const bowl = (ink: Ink, glaze: string, filling: string) =>
  dot(0, 0, 96, ink(glaze)) + dot(0, 0, 82, ink('#3b2b3f'), 0.16) + dot(0, 2, 79, ink(filling));
/**
 * Lies along the x axis, so a turn taken from around makes it point outwards from the middle.
 */
export const leaf = (ink: Ink, colour = '#5f9a4f') =>
  path('M-16 0Q0 -13 18 0Q0 13 -16 0Z', ink(colour)) + line('M-10 0H12', ink('#cfe0a0'), 1.5);
/**
 * The three lines all cross the centre, 60 degrees apart, and cut the slice into six segments.
 */
export const lemon = (ink: Ink, size = 1) =>
  put(
    0,
    0,
    size,
    dot(0, 0, 17, ink('#f2c14e')) +
      dot(0, 0, 13.5, ink('#fff0b8')) +
      line('M-11 0H11M-5.5 -9.5L5.5 9.5M5.5 -9.5L-5.5 9.5', ink('#f2c14e'), 2),
  );
const egg = (ink: Ink) => oval(0, 0, 21, 17, ink('#fffaf4')) + dot(1, 0, 9.5, ink('#f2a63b'));

/**
 * With satisfies, the recipes are checked as Dish while their names stay literal keys, which is
 * what CUISINES and dish are typed by.
 */
export const DISHES = {
  // The one recipe that uses r. The start of the first ring is an argument, so it is drawn before
  // the six shifts inside the ring; another order would change the picture for the same seed. The
  // last line makes three cuts, hence six slices.
  pizza: (ink, r) =>
    dot(0, 0, 96, ink('#d99a5b')) +
    dot(0, 0, 84, ink('#cf4a3a')) +
    dot(2, -2, 78, ink('#f6cf7f')) +
    around(6, 52, (x, y) => dot(x + r() * 8, y, 13, ink('#c2384f')) + dot(x - 3, y - 4, 4, ink('#f0a6a0'), 0.6), r()) +
    around(5, 28, (x, y, turn) => turned(x, y, turn * 2, leaf(ink)), r() * 6) +
    around(4, 62, (x, y) => dot(x, y, 6, ink('#fffaf4')), 1) +
    line('M-94 0H94M-47 -81L47 81M47 -81L-47 81', ink('#b8693f'), 2.4, '', 0.5),
  // Nine slices stand 40 degrees apart, and those whose turn is a multiple of 80 are tomato: 0,
  // 80, 160, 240 and 320. The test relies on around rounding the turn to whole degrees.
  caprese: (ink) =>
    plate(ink) +
    around(
      9,
      46,
      (x, y, turn) =>
        dot(x, y, 20, ink(turn % 80 ? '#fffdf8' : '#d8492f')) + dot(x, y, 13, ink(turn % 80 ? '#f3ead8' : '#ee7a5a')),
    ) +
    around(5, 42, (x, y, turn) => turned(x, y, turn, leaf(ink, '#4f8a4a')), 0.4) +
    turned(0, 0, 30, leaf(ink)),
  pasta: (ink) =>
    plate(ink, '#fffaf4', '#ead9c8') +
    dot(0, 0, 54, ink('#f0c56b')) +
    line(
      'M-40 -8Q-20 -44 14 -34T38 12Q20 44 -14 36T-30 -2Q-14 -24 10 -16T16 14Q4 22 -8 12M-34 18Q-6 50 32 26M-22 -36Q20 -52 42 -14',
      ink('#fbe0a0'),
      6,
    ) +
    around(4, 22, (x, y) => dot(x, y, 9, ink('#cf4a3a')), 0.5) +
    turned(4, -4, 40, leaf(ink)),
  // The ring of spring green is shifted by -18, -16 to keep it off the eggs below. The chopsticks
  // come last to lie over the rim, and reach beyond the radius of 100.
  ramen: (ink) =>
    bowl(ink, '#b4485b', '#e8b36b') +
    line('M-60 -6Q-40 -44 0 -40T58 -10M-56 8Q-30 -26 6 -22T54 8M-52 24Q-26 -4 8 -4T46 26', ink('#fbe6b8'), 6) +
    turned(-28, 36, 20, egg(ink)) +
    turned(22, 40, -10, egg(ink)) +
    path('M28 -66L66 -42L46 -12L12 -38Z', ink('#35503f')) +
    around(7, 30, (x, y) => dot(x - 18, y - 16, 4.5, ink('#7fae5a'))) +
    line('M20 -96L108 66M36 -104L122 56', ink('#6b3f32'), 6),
  dumplings: (ink) =>
    dot(0, 0, 98, ink('#c98f55')) +
    dot(0, 0, 84, ink('#f0d5a0')) +
    line('M-80 0H80M-74 -28H74M-74 28H74M-52 -60H52M-52 60H52', ink('#d9b071'), 3) +
    around(6, 48, (x, y, turn) =>
      turned(x, y, turn, oval(0, 0, 24, 19, ink('#fffaf0')) + line('M-11 -6Q0 4 11 -6M-8 5Q0 -2 9 5', ink('#dcc9b0'), 2.4)),
    ) +
    dot(0, 0, 21, ink('#fffaf0')) +
    line('M-10 -5Q0 4 10 -5M0 -12V10', ink('#dcc9b0'), 2.4),
  // Each piece is rice first, then the fish 2 wider over it, in two colours by turns. The board is
  // about 204 wide and 104 high, so unlike the round dishes it does not fill its circle.
  sushi: (ink) =>
    path('M-96 -52H96Q102 -52 102 -46V46Q102 52 96 52H-96Q-102 52 -102 46V-46Q-102 -52 -96 -52Z', ink('#3f4a5f')) +
    [-66, -22, 22, 66]
      .map(
        (x, i) =>
          box(x - 15, -40, 30, 42, ink('#fffaf0'), 9) +
          box(x - 16, -38, 32, 38, ink(i % 2 ? '#f0805a' : '#f6b09a'), 9) +
          line(draw`M${x - 10} -28l18 8M${x - 10} -16l18 8`, ink('#ffe0d0'), 3),
      )
      .join('') +
    [-70, -34, 2]
      .map((x) => dot(x, 27, 16, ink('#22302f')) + dot(x, 27, 11.5, ink('#fffaf0')) + dot(x, 27, 5, ink('#7fae5a')))
      .join('') +
    dot(52, 27, 11, ink('#a9c97a')) +
    dot(78, 28, 12, ink('#f6b3bd')),
  tagine: (ink) =>
    bowl(ink, '#c2643f', '#d98a3f') +
    around(6, 44, (x, y, turn) => turned(x, y, turn, oval(0, 0, 21, 13, ink('#f0b25a')))) +
    around(5, 24, (x, y) => dot(x, y, 9, ink('#5f7a3f')), 0.6) +
    dot(0, 0, 17, ink('#a8503f')) +
    around(8, 62, (x, y) => dot(x, y, 4.4, ink('#c2384f')), 0.2) +
    turned(-8, -8, 60, leaf(ink)),
  hummus: (ink) =>
    bowl(ink, '#3f7f8f', '#efd3a0') +
    line('M0 0Q22 -18 30 8T-8 40Q-48 34 -42 -10T20 -52', ink('#dcb578'), 9) +
    line('M4 6Q20 -8 24 10', ink('#c99a2f'), 7) +
    around(7, 58, (x, y) => dot(x, y, 6, ink('#d9a86b'))) +
    turned(34, 36, 30, leaf(ink)) +
    dot(-6, -8, 6, ink('#c2384f')),
  // The rice is a quarter of a circle about 0, 2 with radius 79, the same as the filling in bowl,
  // so its outer edge follows the rim; change the two together.
  curry: (ink) =>
    bowl(ink, '#f2b84b', '#e07a3a') +
    path('M-79 2A79 79 0 0 1 0 -77Q-8 -30 -79 2Z', ink('#fff8ea')) +
    around(4, 34, (x, y) => oval(x + 12, y + 12, 17, 13, ink('#f6c98a')), 0.3) +
    line('M-10 46Q20 60 46 26', ink('#fff0d8'), 6) +
    around(3, 18, (x, y, turn) => turned(x + 20, y + 14, turn, leaf(ink))),
  // The three tacos are tilted by -5, 0 and 5 degrees. The thick line along the fold is painted
  // after the fillings and covers their lower edge.
  tacos: (ink) =>
    plate(ink, '#3f7f8f', '#5f9fa8') +
    [-40, 0, 40]
      .map((y, i) =>
        turned(
          0,
          y,
          i * 5 - 5,
          path('M-58 14Q-58 -26 0 -26T58 14Z', ink('#f0c56b')) +
            beads('M-44 10H46', ink('#7fae5a'), 17, 13) +
            beads('M-36 13H42', ink('#c2384f'), 11, 19) +
            beads('M-28 11H44', ink('#fffaf0'), 8, 22) +
            line('M-56 18H56', ink('#e0a94f'), 7),
        ),
      )
      .join(''),
  // Tripling the turn sets neighbouring cubes 135 degrees apart instead of 45, so they look strewn
  // rather than arranged.
  ceviche: (ink) =>
    bowl(ink, '#8fb59a', '#fff3dc') +
    around(8, 44, (x, y, turn) => turned(x, y, turn * 3, box(-14, -10, 28, 20, ink('#fffdf8'), 6))) +
    line('M-46 -26Q-10 -56 30 -36M-40 34Q0 58 46 24M-12 -8Q10 -28 30 4', ink('#b0548a'), 4) +
    turned(34, -28, 0, lemon(ink, 1.1)) +
    around(5, 26, (x, y) => dot(x, y, 6, ink('#f28a3a'))) +
    turned(-30, 18, 50, leaf(ink)),
  // The grooves at 24 from the middle stop at 50, since a chord there is about 50.6 long on each
  // side in a disc of radius 56.
  waffles: (ink) =>
    plate(ink) +
    dot(0, 0, 56, ink('#e0a258')) +
    line('M-50 -24H50M-56 0H56M-50 24H50M-24 -50V50M0 -56V56M24 -50V50', ink('#b87a3a'), 5) +
    path('M-22 -20Q-4 -40 16 -24Q36 -20 24 0Q28 20 4 18Q-24 22 -22 2Q-32 -10 -22 -20Z', ink('#fffdf8')) +
    around(4, 14, (x, y) => dot(x, y, 9, ink('#d23a52')) + dot(x - 2, y - 3, 2.4, ink('#ffc9c0')), 0.5),
  fish: (ink) =>
    plate(ink, '#5d7f8e', '#e8eef0') +
    path('M-62 6Q-20 -40 36 -8L64 -28L58 4L66 32L36 12Q-20 42 -62 6Z', ink('#8fb0b8')) +
    path('M-62 6Q-20 -40 36 -8L34 2Q-14 -12 -62 6Z', ink('#6f95a3')) +
    dot(-42, 2, 4, ink('#2b2b3f')) +
    line('M-24 -10Q-18 2 -24 14M-8 -13Q-2 2 -8 17M8 -12Q14 2 8 15', ink('#6f95a3'), 2.4) +
    turned(-12, 50, 0, lemon(ink)) +
    turned(22, 48, 20, lemon(ink)) +
    turned(30, -40, -20, leaf(ink)),
  cheese: (ink) =>
    dot(0, 0, 96, ink('#b87f52')) +
    dot(0, 0, 88, ink('#cb9566')) +
    line('M-84 -24H84M-84 26H84', ink('#b87f52'), 2) +
    path('M-64 -22L-4 -58L4 -12Z', ink('#f6d27a')) +
    path('M-64 -22L4 -12V2L-64 -8Z', ink('#e0a94f')) +
    dot(-22, -28, 5, ink('#e0a94f')) +
    dot(32, -32, 27, ink('#fffaf0')) +
    path('M32 -32L60 -32A27 27 0 0 1 44 -8Z', ink('#f3dfb5')) +
    around(7, 18, (x, y) => dot(x + 34, y + 38, 10.5, ink('#7b3a6a')) + dot(x + 31, y + 35, 3, ink('#c99ac0'))) +
    [-52, -34, -16].map((x) => oval(x, 38, 13, 21, ink('#e0a972')) + oval(x, 38, 9, 16, ink('#f8e3bd'))).join(''),
  // The handles are painted first, so that the pan hides their inner ends. They reach 118 from the
  // middle, so the dish is wider than its radius says.
  paella: (ink) =>
    line('M-100 0H-118M100 0H118', ink('#4f4a55'), 14) +
    dot(0, 0, 99, ink('#4f4a55')) +
    dot(0, 0, 88, ink('#f0b53f')) +
    around(7, 56, (x, y, turn) => turned(x, y, turn, line('M-12 8A14 14 0 1 1 12 8', ink('#f0805a'), 9))) +
    around(5, 28, (x, y) => path(draw`M${x - 11} ${y + 6}Q${x} ${y - 16} ${x + 11} ${y + 6}Z`, ink('#3b3f5a')), 0.4) +
    around(9, 72, (x, y) => dot(x, y, 4.5, ink('#7fae5a')), 0.3) +
    turned(0, 0, 0, lemon(ink)),
  // A melon slice is drawn with its rind upwards, and the extra 90 degrees turns that rind
  // outwards. The orange halves start at 1.05 radians, about 60 degrees, which puts them in the
  // gaps between the three slices.
  fruit: (ink) =>
    plate(ink, '#f6b3a0', '#fbe3d5') +
    around(3, 40, (x, y, turn) =>
      turned(
        x,
        y,
        turn + 90,
        path('M-32 10A32 32 0 0 1 32 10Z', ink('#4f9a6a')) +
          path('M-27 8A27 27 0 0 1 27 8Z', ink('#ee5a5f')) +
          beads('M-14 0H18', ink('#3b2430'), 4, 12),
      ),
    ) +
    around(3, 40, (x, y) => dot(x, y, 15, ink('#f2a63b')) + dot(x, y, 10, ink('#ffd98a')), 1.05) +
    dot(0, 0, 14, ink('#8fb55a')),
  olives: (ink) =>
    bowl(ink, '#d9785f', '#7b8f45') +
    around(8, 52, (x, y) => dot(x, y, 17, ink('#8fa655')) + dot(x + 4, y - 4, 4, ink('#d8492f'))) +
    around(4, 24, (x, y) => dot(x, y, 16, ink('#5b4468')) + dot(x - 5, y - 5, 4, ink('#b59ac0')), 0.4),
  herring: (ink) =>
    plate(ink, '#fffaf4', '#d6e3ea') +
    [-24, 16]
      .map(
        (y) =>
          path(
            draw`M-56 ${y + 4}Q-10 ${y - 20} 40 ${y}L60 ${y - 13}L56 ${y + 16}L40 ${y + 8}Q-10 ${y + 24} -56 ${y + 4}Z`,
            ink('#9fb8c8'),
          ) + line(draw`M-44 ${y + 4}Q0 ${y - 4} 40 ${y + 4}`, ink('#6f8fa8'), 3),
      )
      .join('') +
    beads('M-30 46L34 48M-20 56L22 58', ink('#fffdf8'), 10, 11) +
    beads('M-34 -48L30 -52', ink('#7fae5a'), 12, 15),
} satisfies Record<string, Dish>;

/**
 * The first colour fills the glass, the second is the lighter patch at its upper left.
 */
const DRINKS = {
  wine: ['#8f2f4f', '#b4485b'],
  beer: ['#f2b84b', '#fff6dc'],
  tea: ['#a8b84f', '#c9d67a'],
  mint: ['#d9a24f', '#7fae5a'],
  juice: ['#f28a3a', '#ffc98a'],
};

/**
 * The keys are the values that a place may have for its food. Both the dishes and the drink have
 * to be keys of the tables above, or this does not compile.
 */
export const CUISINES = {
  north: { dishes: ['herring', 'waffles', 'cheese', 'fish', 'olives'], drink: 'beer' },
  south: { dishes: ['pizza', 'caprese', 'pasta', 'olives', 'cheese'], drink: 'wine' },
  iberia: { dishes: ['paella', 'olives', 'fish', 'cheese', 'fruit'], drink: 'wine' },
  orient: { dishes: ['tagine', 'hummus', 'olives', 'fruit', 'curry'], drink: 'mint' },
  east: { dishes: ['ramen', 'sushi', 'dumplings', 'fish', 'fruit'], drink: 'tea' },
  spice: { dishes: ['curry', 'ramen', 'fruit', 'dumplings', 'tagine'], drink: 'juice' },
  latin: { dishes: ['tacos', 'ceviche', 'fruit', 'hummus', 'fish'], drink: 'juice' },
} satisfies Record<string, { dishes: (keyof typeof DISHES)[]; drink: keyof typeof DRINKS }>;
export type Cuisine = keyof typeof CUISINES;

/** A dish on the table, with the shadow that it throws. */
export const dish = (stage: Stage, r: Random, name: keyof typeof DISHES, x: number, y: number, radius: number) =>
  dot(x + radius * 0.05, y + radius * 0.1, radius * 0.99, '#2b1838', 0.16) +
  draw`<g transform="translate(${x} ${y})scale(${radius / 100})rotate(${Math.round(r() * 40 - 20)})">${DISHES[name]((colour) => stage.ink(colour), r)}</g>`;

/** A glass, seen from above. */
export function drink(stage: Stage, x: number, y: number, radius: number): string {
  const [deep, light] = DRINKS[CUISINES[stage.place.food].drink];
  return (
    dot(x + 4, y + 7, radius, '#2b1838', 0.14) +
    dot(x, y, radius, stage.ink('#fffdf8'), 0.75) +
    dot(x, y, radius * 0.8, stage.ink(deep)) +
    dot(x - radius * 0.14, y - radius * 0.14, radius * 0.5, stage.ink(light), 0.7)
  );
}
