/*
 * Draws handmade things as strings of SVG, one function for each, painted from the back to the
 * front. Colours go through ink, apart from a few white highlights that are written as they are.
 * Three of them also take r, a source of chance, for scattered specks or the choice of a tile's
 * colour; the order of the calls to r is part of the picture, so moving one can change what comes
 * after it. The type check at the end keeps the exact names as keys.
 */
import { around, turned, type Dish } from './food';
import { beads, box, dot, draw, line, oval, path, strewn } from './pen';

/** What comes out of a workshop, seen from above, within 130 around 0, 0. */
export const MADE_BY_HAND = {
  // The whole face is painted first and its right half again over it, along the same edge, so both
  // outlines have to change together. The last shape is drawn lying down and turned by 90 to run
  // down the forehead, ending at -20 where the nose begins.
  mask: (ink) =>
    path('M-84 -40Q-90 -112 0 -112T84 -40Q84 60 0 112Q-84 60 -84 -40Z', ink('#fff3e0')) +
    path('M0 -112Q84 -112 84 -40Q84 60 0 112Z', ink('#f0d9b8')) +
    path('M-62 -24Q-36 -50 -12 -22Q-36 -4 -62 -24ZM62 -24Q36 -50 12 -22Q36 -4 62 -24Z', ink('#3b2430')) +
    line('M-68 -56Q-36 -78 -10 -52M68 -56Q36 -78 10 -52', ink('#d9a22f'), 9) +
    line('M0 -20V24l-12 8M-26 62Q0 46 26 62Q0 80 -26 62Z', ink('#c2384f'), 7) +
    beads('M-58 -92Q0 -128 58 -92', ink('#d9a22f'), 15, 22) +
    turned(0, -104, 90, path('M0 -9Q40 -34 84 0Q40 34 0 9Z', ink('#7b3a8a'))),
  // The upright threads are a single level line, 158 thick and dashed: 2 drawn, 6 left out, so a
  // thread appears every 8. The coloured stripes pile upward from 70 by their own height of 17;
  // the sixth starts at -15 and leaves the threads above it bare.
  loom: (ink) =>
    box(-126, -96, 252, 192, ink('#a8704f'), 8) +
    box(-108, -80, 216, 160, ink('#f6e8d4')) +
    line('M-104 0H104', ink('#e0c8a8'), 158, '2 6') +
    ['#c2384f', '#f2b84b', '#2f7f86', '#fff3e4', '#c2384f', '#3f4f8a']
      .map((weft, i) => box(-108, 70 - i * 17, 216, 17, ink(weft)))
      .join('') +
    beads('M-96 36H96', ink('#fff3e4'), 9, 24) +
    turned(30, -34, -8, path('M-52 0Q0 -20 52 0Q0 20 -52 0Z', ink('#8a5a45')) + box(-18, -6, 36, 12, ink('#d8492f'), 5)),
  batik: (ink) =>
    path('M-128 -86Q-60 -98 0 -88T128 -90L124 88Q60 98 0 90T-126 92Z', ink('#2f4f86')) +
    [
      [-70, -30, 20],
      [10, 30, -30],
      [74, -34, 50],
      [-50, 52, 80],
    ]
      .map(([x, y, turn]) =>
        turned(
          x,
          y,
          turn,
          around(5, 20, (at, up, angle) => turned(at, up, angle, path('M-18 0Q0 -16 22 0Q0 16 -18 0Z', ink('#f2c46a')))) +
            dot(0, 0, 9, ink('#c2643f')),
        ),
      )
      .join('') +
    line('M-116 10Q-60 -10 -30 12T40 -10T118 24', ink('#fff3dc'), 4) +
    beads('M-110 -70Q0 -84 110 -72M-110 76Q0 84 108 74', ink('#fff3dc'), 7, 15),
  // The strings end where the hands and feet do, as at -70, 20 for a hand at -70, 22, and are
  // drawn first so that the limbs cover their ends. Move a limb and its string together.
  puppet: (ink) =>
    line('M-70 -104H70M0 -128V-84', ink('#8a5a45'), 13) +
    line('M-66 -104L-70 20M66 -104L72 20M-14 -98L-12 -52M14 -98L12 -52M-34 -104L-30 92M34 -104L30 92', ink('#fff9ee'), 1.8) +
    line('M-26 -6L-70 22M26 -6L72 22', ink('#c2384f'), 17) +
    line('M-14 50L-28 92h-14M14 50L28 92h14', ink('#3f4f7f'), 17) +
    path('M-34 -14Q0 -30 34 -14L26 58H-26Z', ink('#c2384f')) +
    beads('M0 0V46', ink('#f2b84b'), 9, 18) +
    dot(0, -46, 29, ink('#f0c8a0')) +
    path('M-31 -50Q-26 -90 0 -98T31 -50Q0 -66 -31 -50Z', ink('#2f7f86')) +
    beads('M-10 -46H12', ink('#3b2430'), 6, 20) +
    path('M-4 -44L4 -44L2 -24Z', ink('#e08a70')) +
    line('M-10 -30Q0 -22 10 -30', ink('#a8384a'), 3),
  stencil: (ink, r) =>
    box(-120, -92, 240, 184, ink('#d9b07c'), 4) +
    strewn(r, -100, -80, 200, 160, 46, ink('#e71575'), 15, 0.35) +
    strewn(r, -100, -80, 200, 160, 30, ink('#2f7f86'), 11, 0.4) +
    path('M-60 60Q-80 -20 -30 -58L-36 -84L-8 -68H8L36 -84L30 -58Q80 -20 60 60Z', ink('#3b2b4f')) +
    dot(-22, -28, 17, ink('#f2b84b')) +
    dot(22, -28, 17, ink('#f2b84b')) +
    dot(-22, -28, 7, ink('#3b2b4f')) +
    dot(22, -28, 7, ink('#3b2b4f')) +
    path('M-7 -14H7L0 2Z', ink('#f28a3a')) +
    beads('M-24 22H28M-14 40H18', ink('#d9b07c'), 10, 19),
  // The tape and its marks use the same path, written twice; if only one changes, the marks slide
  // off the tape.
  velvet: (ink) =>
    path('M-126 -70Q-40 -98 40 -80T126 -66L118 84Q30 96 -40 82T-120 88Z', ink('#a82f45')) +
    path('M-126 -70Q-40 -98 40 -80L28 84Q-10 90 -40 82T-120 88Z', ink('#c23f55')) +
    line('M34 -76L24 82', ink('#fff3dc'), 4, '11 8') +
    turned(
      -54,
      10,
      -36,
      line('M-44 -9L46 9M-44 9L46 -9', ink('#c9ced8'), 9) +
        `<circle cx="-58" cy="-16" r="16" class="r" stroke="${ink('#3f6f9a')}" stroke-width="9"/><circle cx="-58" cy="16" r="16" class="r" stroke="${ink('#3f6f9a')}" stroke-width="9"/>`,
    ) +
    line('M52 -30Q110 -8 74 22T96 66', ink('#f2cf4a'), 15) +
    beads('M52 -30Q110 -8 74 22T96 66', ink('#3b2b3f'), 3, 12) +
    [
      [-90, -46],
      [-30, 60],
      [-84, 64],
    ]
      .map(([x, y]) => dot(x, y, 13, ink('#f6e3c0')) + beads(draw`M${x - 3} ${y}h7`, ink('#8a5a45'), 4, 7))
      .join(''),
  // Everything is drawn level along the x axis and tilted once as a whole, so the strings stay in
  // line with the neck. The ring of small dots is shifted by 4 because the sound hole is centred
  // at 4, not at 0.
  lute: (ink) =>
    turned(
      0,
      0,
      -24,
      box(-196, -13, 130, 26, ink('#4f3444'), 5) +
        path('M-84 0Q-60 -78 22 -82Q118 -76 118 0T22 82Q-60 78 -84 0Z', ink('#b8703f')) +
        path('M-72 0Q-50 -66 22 -70Q104 -66 104 0T22 70Q-50 66 -72 0Z', ink('#e0a86a')) +
        dot(4, 0, 31, ink('#5b3040')) +
        around(8, 18, (x, y) => dot(x + 4, y, 6, ink('#e0a86a'))) +
        dot(4, 0, 7, ink('#e0a86a')) +
        box(66, -28, 9, 56, ink('#4f3444'), 3) +
        line('M-190 -9H70M-190 -4H70M-190 1H70M-190 6H70M-190 10H70', ink('#fff6e0'), 1.5),
    ),
  lacquer: (ink, r) =>
    box(-122, -88, 244, 176, ink('#1f1a2b'), 6) +
    box(-112, -78, 224, 156, ink('#2f2338'), 3) +
    path('M-92 34Q-40 -10 10 26T96 16V64Q20 74 -92 64Z', ink('#8f2f2f')) +
    dot(52, -34, 25, ink('#e0a93f')) +
    path('M-70 10Q-34 -44 22 -10L46 -26L40 4L48 26L22 12Q-30 38 -70 10Z', ink('#fff6e6')) +
    strewn(r, -50, -18, 66, 34, 30, ink('#1f1a2b'), 2.6, 0.7) +
    dot(-50, 4, 4, ink('#1f1a2b')),
  // The rows mix a number with strings, so TypeScript sees either type in each place; Number and
  // String settle which it is without changing the value. Only the first figure gets the pointed
  // crown, the others a cap in a colour of their own.
  figures: (ink) =>
    [
      [-78, '#7b3a8a', '#f2b84b'],
      [0, '#8a5a45', '#d9b07c'],
      [78, '#2f7f86', '#fff3e4'],
    ]
      .map(([x, robe, cloth], i) =>
        turned(
          Number(x),
          10,
          0,
          path('M-30 78Q-36 -10 0 -34Q36 -10 30 78Z', ink(String(robe))) +
            path('M-9 78V-10Q0 -18 9 -10V78Z', ink(String(cloth))) +
            dot(0, -48, 21, ink('#eec39a')) +
            (i === 0
              ? path('M-21 -58L-23 -86L-11 -74L0 -90L11 -74L23 -86L21 -58Z', ink('#f2b84b'))
              : path('M-22 -46Q-22 -74 0 -74T22 -46Q0 -62 -22 -46Z', ink(i === 1 ? '#c2643f' : '#fff9ee'))) +
            beads('M-7 -46H9', ink('#3b2430'), 4.5, 14),
        ),
      )
      .join('') + line('M106 76V-70q0 -22 18 -20t12 20', ink('#8a5a45'), 7),
  sweets: (ink) =>
    box(-122, -82, 244, 164, ink('#3b2b3f'), 10) +
    box(-112, -72, 224, 144, ink('#8a3a3f'), 5) +
    dot(-66, 0, 41, ink('#f9c4cf')) +
    around(8, 25, (x, y, turn) => turned(x - 66, y, turn, path('M-14 0Q0 -13 16 0Q0 13 -14 0Z', ink('#f08aa6')))) +
    dot(-66, 0, 9, ink('#f2cf4a')) +
    path('M-10 34Q-14 -34 22 -38Q52 -30 48 34Q18 46 -10 34Z', ink('#a9cf8a')) +
    line('M20 -30V34M20 -6L2 8M20 -6L38 8', ink('#6f9a55'), 4) +
    dot(86, 4, 29, ink('#dfeaf6')) +
    dot(80, -4, 9, '#ffffff', 0.9),
  skeins: (ink) =>
    dot(0, 0, 78, ink('#5b4a55')) +
    dot(0, 0, 64, ink('#a82f4f')) +
    oval(-14, -14, 30, 16, '#ffffff', 0.2) +
    around(6, 104, (x, y, turn) => {
      // Finds the colour from the angle, as six places lie 60 apart: a turn of 120 gives index 2.
      // Rounding absorbs small fractions and the remainder brings 360 back to 0. The turn must not
      // be negative, since the remainder would keep the sign and miss the list.
      const colour = ['#c2384f', '#e8703f', '#f2b84b', '#7b3a8a', '#3f6f9a', '#5f8a5a'][Math.round(turn / 60) % 6]!;
      // The extra quarter turn lays the oval across the direction in which petals placed by the
      // bare turn point.
      return turned(
        x,
        y,
        turn + 90,
        oval(0, 0, 44, 20, ink(colour)) + line('M-36 -6Q0 -18 36 -6M-38 4Q0 -6 38 4M-30 12Q0 6 30 12', '#ffffff', 2.4, '', 0.35),
      );
    }),
  mosaic: (ink, r) =>
    box(-124, -92, 248, 184, ink('#b8a898'), 5) +
    Array.from({ length: 12 * 9 }, (_, i) => {
      // Tiles are 17 wide in steps of 20, leaving 3 of the ground showing between them. Tile 13 is
      // column 1 of row 1, at -98, -66.5.
      const x = -118 + (i % 12) * 20;
      const y = -86 + Math.floor(i / 12) * 19.5;
      // Tests the tile's top left corner, not its middle. The body is an ellipse around -20, -4,
      // reaching 82 sideways and 40 up and down. The tail is a wedge that widens to the right:
      // three tiles high at x 62 and four at 82.
      const isFish = ((x + 20) / 82) ** 2 + ((y + 4) / 40) ** 2 < 1 || (x > 42 && x < 92 && Math.abs(y + 4) < (x - 30) * 0.8);
      return box(
        x,
        y,
        17,
        16.5,
        ink(isFish ? r.pick(['#e8703f', '#f2a63b', '#d8492f']) : r.pick(['#3f7f8f', '#5f9fa8', '#8fc0c0', '#2f6070'])),
        2,
      );
    }).join('') +
    dot(-62, -12, 8, ink('#fff9ee')),
} satisfies Record<string, Dish>;
