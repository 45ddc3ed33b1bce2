/*
 * Draws cooked dishes as strings of SVG, painted from the back to the front: the plate or pan,
 * then the food, then what lies on top. Colours pass through ink except for a few faint shadows
 * and highlights. Where r is used, it scatters or tilts the pieces, and the order of its calls
 * decides which piece gets which value. Grids are worked out from an index or from pairs of x and
 * y.
 */
import { around, leaf, lemon, turned, type Dish } from './food';
import { beads, box, dot, draw, line, oval, path, strewn } from './pen';

const iron = '#4f4a55';
/**
 * Makes a dish out of a string that is already finished, so the string must have its colours inked
 * beforehand. A caller whose food needs ink or r itself passes an empty string and paints on top,
 * as the croissants do.
 */
const tray =
  (drawn: string): Dish =>
  (ink) =>
    box(-128, -88, 256, 176, ink(iron), 14) + box(-116, -76, 232, 152, ink('#6b6470'), 8) + drawn;

/** What comes out of a cooking class, seen from above, within 130 around 0, 0. */
export const MADE_OF_FOOD = {
  // The pairs run column by column, six in all, and r gives a tilt to each in that order. Without
  // "as const" they would be plain arrays of numbers, not pairs.
  croissants: (ink, r) =>
    tray('')(ink, r) +
    [-78, 0, 78]
      .flatMap((x) => [-36, 36].map((y) => [x, y] as const))
      .map(([x, y]) =>
        turned(
          x,
          y,
          r.between(-24, 24),
          path('M-32 14Q-34 -18 0 -20T32 14Q24 20 20 12Q12 -2 0 -2T-20 12Q-24 20 -32 14Z', ink('#d9954a')) +
            line('M-22 -6L-14 4M-9 -16L-6 -3M9 -16L6 -3M22 -6L14 4', ink('#a8683a'), 3.4) +
            path('M-16 -12Q0 -20 16 -12Q0 -14 -16 -12Z', ink('#ffdf9a')),
        ),
      )
      .join(''),
  layers: (ink) =>
    box(-118, -80, 236, 160, ink('#f6ece0'), 16) +
    box(-106, -68, 212, 136, ink('#fff8ea'), 10) +
    ['#7b4a3a', '#f8e6c0', '#8a5a45', '#f8e6c0', '#6b3f32']
      .map((layer, i) => box(-106, -68 + i * 27, 150, 27, ink(layer)))
      .join('') +
    box(52, -60, 46, 120, ink('#8a5a45'), 6) +
    beads('M62 -48V50M86 -48V50', ink('#c99a7a'), 5, 14) +
    turned(74, 0, 20, leaf(ink)),
  rainbow: (ink) =>
    dot(0, 0, 124, ink('#3f6f55')) +
    dot(0, 0, 112, ink('#5f9a6a')) +
    [-62, 0, 62]
      .flatMap((x) => [-38, 38].map((y) => [x, y] as const))
      .map(([x, y]) =>
        ['#e86a8a', '#fff3e4', '#7fbf8a', '#fff3e4', '#5f9fd0']
          .map((layer, i) => box(x - 25, y - 26 + i * 10.4, 50, 10.4, ink(layer)))
          .join(''),
      )
      .join(''),
  // The tilt follows from the place: -66 gives about -9 degrees and 72 about 10, so the outer two
  // lean away from the middle.
  riceballs: (ink) =>
    box(-124, -84, 248, 168, ink('#3f5f55'), 18) +
    box(-112, -72, 224, 144, ink('#5f8f7a'), 12) +
    [
      [-66, -4],
      [4, 6],
      [72, -6],
    ]
      .map(([x, y]) =>
        turned(
          x!,
          y!,
          x! * 0.14,
          path('M-10 -40Q0 -52 10 -40L36 18Q40 34 24 34H-24Q-40 34 -36 18Z', ink('#fffaf0')) +
            path('M14 -31L36 18Q40 34 24 34H8Q24 10 14 -31Z', '#2b1838', 0.08) +
            box(-15, 4, 30, 31, ink('#2f3f3a'), 2) +
            dot(0, -20, 5, ink('#d8492f')),
        ),
      )
      .join('') +
    [-40, 0, 40].map((x) => dot(x, 56, 7, ink('#f2b84b'))).join(''),
  samoosas: (ink, r) =>
    dot(0, 0, 124, ink('#f0b25a')) +
    dot(0, 0, 108, ink('#fff3dc')) +
    around(8, 68, (x, y, turn) =>
      turned(
        x,
        y,
        turn + 90,
        path('M-30 20L0 -30L30 20Q0 28 -30 20Z', ink('#d9954a')) + line('M-20 14L0 -18L20 14', ink('#b8733a'), 3),
      ),
    ) +
    dot(0, 0, 30, ink('#8a4a3a')) +
    dot(0, 0, 24, ink('#d8592f')) +
    strewn(r, -14, -14, 28, 28, 8, ink('#ffd98a'), 4),
  rolls: (ink) =>
    oval(0, 0, 128, 92, ink('#3f7f8f')) +
    oval(0, 0, 116, 80, ink('#e8f0ee')) +
    [-66, -26, 14, 54]
      .map(
        (x) =>
          box(x - 16, -48, 32, 96, ink('#fffaf0'), 15, 0.95) +
          beads(draw`M${x} -30V34`, ink('#f58a7a'), 17, 21) +
          line(draw`M${x - 7} -34V34`, ink('#7fae5a'), 6, '', 0.8),
      )
      .join('') +
    dot(92, 0, 22, ink('#7b4a3a')) +
    dot(92, 0, 17, ink('#e0903a')),
  // The handle starts at 96 and is painted first, so the pan of radius 122 covers its end. The
  // grains fall in a square whose corners are 107.5 from the middle, just within the rice at 108.
  risotto: (ink, r) =>
    line('M96 0H210', ink(iron), 20) +
    dot(0, 0, 122, ink(iron)) +
    dot(0, 0, 108, ink('#f2b93f')) +
    strewn(r, -76, -76, 152, 152, 90, ink('#fff0b8'), 9) +
    line('M-60 20Q-40 -50 20 -46T54 20Q20 56 -16 34', ink('#e0a02f'), 8, '', 0.6) +
    line('M10 10L120 -110', ink('#b87f4f'), 15) +
    oval(4, 16, 24, 18, ink('#c9935f')),
  omelette: (ink, r) =>
    line('M100 0H214', ink('#2f2a38'), 18) +
    dot(0, 0, 120, ink(iron)) +
    dot(0, 0, 104, ink('#f0b94a')) +
    dot(-4, -4, 94, ink('#f8cf6a')) +
    around(9, 60, (x, y) => oval(x + r() * 8, y, 17, 12, ink('#f0d9a0'))) +
    around(5, 28, (x, y) => oval(x, y, 15, 11, ink('#f3e0ae')), 1) +
    strewn(r, -60, -60, 120, 120, 18, ink('#7fae5a'), 6),
  fritti: (ink, r) =>
    path('M-120 -66L104 -96L128 70L-84 98Z', ink('#fff6e6')) +
    path('M-120 -66L-96 -69L-62 96L-84 98Z', ink('#e8d9c4')) +
    Array.from({ length: 13 }, (_, i) => {
      // Thirteen pieces in rows of five fill two rows and three places of the third, which leaves
      // the lower right to the lemon. Piece 12 is in column 2 of row 2, at 10, 44 before it is
      // shifted by up to 6 and 8.
      const x = -58 + (i % 5) * 34 + r.between(-6, 6);
      const y = -48 + Math.floor(i / 5) * 46 + r.between(-8, 8);
      // The lighter oval is turned along with the piece, so its highlight ends up on a different
      // side each time.
      return turned(x, y, r.between(0, 180), oval(0, 0, 25, 16, ink('#d98f3f')) + oval(-3, -4, 16, 8, ink('#f2b866')));
    }).join('') +
    turned(82, 30, 0, lemon(ink, 1.4)) +
    turned(60, -60, 30, leaf(ink, '#7f9a6a')),
  // T mirrors the control point before it, so moving one point of the spiral bends all the curves
  // that follow.
  pie: (ink) =>
    dot(0, 0, 122, ink('#8a5a45')) +
    dot(0, 0, 110, ink('#e8b05f')) +
    line('M-100 0Q-90 -90 0 -92T92 0T0 84T-78 0T0 -66T66 0T0 56T-48 0T0 -36T34 0T0 22', ink('#c98a3f'), 7) +
    beads('M-84 -20Q-70 -70 0 -78T78 -6', ink('#fff0c8'), 5, 24) +
    path('M0 0L62 100L-30 108Z', ink('#6b4a3f')) +
    path('M4 10L52 92L-18 100Z', ink('#4f8a4a')),
  spices: (ink, r) =>
    [
      '#8a2f2f',
      '#d8492f',
      '#f2a63b',
      '#f2cf4a',
      '#6b3f32',
      '#3b2b2f',
      '#a8b84f',
      '#c9783f',
      '#e8d0a8',
      '#7b3a4a',
      '#d9954a',
      '#5f7a3f',
    ]
      .map((powder, i) => {
        // Four to a row in steps of 64, so bowls 58 across stay 6 apart; powder 6 lands at 32, 0.
        const x = -96 + (i % 4) * 64;
        const y = -64 + Math.floor(i / 4) * 64;
        return (
          dot(x, y, 29, ink('#f6ece0')) + dot(x, y, 23, ink(powder)) + strewn(r, x - 12, y - 12, 24, 24, 6, '#ffffff', 3, 0.3)
        );
      })
      .join(''),
  // The scattered bits share their centre, 4, 6, with the green paste, and the corners of their
  // square are 66.5 away, inside its radius of 78. Move the paste and both squares have to follow.
  mortar: (ink, r) =>
    dot(0, 0, 120, ink('#7f8490')) +
    dot(0, 0, 92, ink('#5b5f6c')) +
    dot(4, 6, 78, ink('#7fa04a')) +
    strewn(r, -44, -40, 96, 92, 34, ink('#c2d67a'), 8) +
    strewn(r, -44, -40, 96, 92, 12, ink('#d8392f'), 7) +
    line('M10 14L112 -104', ink('#9aa0ac'), 34) +
    line('M16 4L108 -102', ink('#c3c8d0'), 9, '', 0.6),
} satisfies Record<string, Dish>;
