/*
 * Builds four craft scenes as SVG strings. Pottery and handiwork share one indoor bench layout and
 * differ in the pieces they hand it and in what the shelves hold; the open-air easels and the
 * tiles seen from above have layouts of their own. The indoor scenes draw with a stage from
 * underLamp, the easels with the stage they are given. Layers join from back to front, and random
 * values come from r in call order, so moving a call can change both the overlap and later
 * details.
 */
import { city, cut, view } from '../backdrop';
import { apron, shelf } from '../furniture';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, oval, path, put, strewn, type Random } from '../pen';
import { hand, HOST, sitter } from '../people';
import { grove, spray } from '../plants';
import { underLamp, type Scene, type Stage } from '../stage';
import { sky } from '../weather';

/** A bench with a lamp over each end, shelves on the wall, and something in front of everybody. */
function bench(outside: Stage, r: Random, pieces: (stage: Stage) => readonly string[], kept: 'pots' | 'jars'): string {
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const y = height * 0.84;
  // At least two seats, then one for roughly every 320 of width: 1280 gives four.
  const seats = Math.max(2, Math.round(width / 320));
  const step = width / seats;
  const first = Math.floor(r() * 3);
  // The callback gets the lamplit stage, so the pieces take their inks from the same light as the
  // room. It must return at least one piece, since a remainder by zero would select undefined.
  // Each piece is drawn upwards from its own 0, the point that is placed on the bench.
  const inHand = pieces(stage);
  // The pieces are dealt in turn from a random start: with four seats and first at 2, the order is
  // 2, 0, 1, 2. Neighbours therefore get different pieces as long as there are at least two. The
  // first seat wears the host's colour, and the others leave that choice to sitter.
  const people = Array.from({ length: seats }, (_, i) => {
    const x = step * (i + 0.36);
    return (
      sitter(stage, r, x, y + 12, 330, i === 0 ? HOST : undefined, false) +
      apron(x, y + 12, 330, ink('#f3dfc4')) +
      oval(x + 104, y - 2, 92, 15, ink('#7b5a63')) +
      put(x + 104, y - 4, 1, inHand[(i + first) % inHand.length])
    );
  });
  // The bench front is added after the people, so it hides whatever of them falls below y. The
  // view sits between the shelves, starting at 0.37 of the width and never wider than 0.3 of it,
  // which keeps it clear of the right-hand pair at 0.72. The cords end at 50, behind shades that
  // start at 40, so their ends stay hidden.
  return (
    box(0, 0, width, height, ink(r.pick(['#e8b89a', '#9fbcb2', '#d99a8a', '#e8cf9f']))) +
    view(stage, r, width * 0.37, height * 0.1, Math.min(width * 0.3, 330), height * 0.34) +
    [0.2, 0.4]
      .map(
        (at) =>
          shelf(stage, r, width * 0.02, height * at, width * 0.3, kept) +
          shelf(stage, r, width * 0.72, height * at, width * 0.27, kept),
      )
      .join('') +
    people.join('') +
    box(0, y, width, 20, ink('#b87a52')) +
    box(0, y + 20, width, height, ink('#7b4a4f')) +
    strewn(r, 0, y + 3, width, 12, Math.round(width / 40), ink('#e0b090'), 7) +
    line(draw`M${width * 0.2} 0V50M${width * 0.8} 0V50`, ink('#3b2b3f'), 3) +
    [0.2, 0.8]
      .map((x) => path(draw`M${width * x - 34} 72Q${width * x - 30} 40 ${width * x} 40T${width * x + 34} 72Z`, ink('#f2b84b')))
      .join('')
  );
}

/** Clay on the wheel, and everybody has a go. */
const pottery: Scene = (outside, r) =>
  bench(
    outside,
    r,
    ({ ink }) =>
      [
        path('M-34 0Q-62 -52 -24 -80Q-18 -94 -30 -104H30Q18 -94 24 -80Q62 -52 34 0Z', ink('#c9805a')),
        path('M-24 0L-58 -56H58L24 0Z', ink('#b86a4a')) + oval(0, -56, 58, 9, ink('#8a4f3f')),
        path('M-28 0V-92H28V0Z', ink('#d9a07c')) + oval(0, -92, 28, 6, ink('#8a4f3f')),
      ].map((pot) => pot + line('M-28 -34H28M-22 -58H22', '#ffffff', 4, '', 0.25)),
    'pots',
  );

/** A cloth in its frame, a carved face and a small loom: whatever else people make with their hands. */
const handiwork: Scene = (outside, r) =>
  bench(
    outside,
    r,
    ({ ink, place }) => [
      box(-66, -112, 132, 112, ink('#a8704f'), 5) +
        box(-54, -100, 108, 88, ink('#fff6ea')) +
        path('M0 -22Q-44 -42 -12 -88Q-4 -66 0 -22Q4 -66 12 -88Q44 -42 0 -22Z', ink(place.accent)) +
        beads('M-40 -28h80', ink('#f2b84b'), 9, 20),
      path('M-36 -62Q-36 -112 0 -112T36 -62Q34 -14 0 -4Q-34 -14 -36 -62Z', ink('#d9a872')) +
        line('M-22 -70q9 -8 18 0M4 -70q9 -8 18 0M0 -66v22h-7M-14 -28q14 10 28 0', ink('#7b4a3f'), 5) +
        strewn(r.fork('chips'), -70, -6, 140, 6, 9, ink('#e3c39f'), 9),
      line('M-56 0V-108M56 0V-108M-62 -100H62M-62 -14H62', ink('#8a5a45'), 9) +
        line('M-46 -57H46', ink('#f0e3d6'), 82, '3 5') +
        box(-46, -50, 92, 34, ink(place.accent)) +
        line('M-46 -40H46M-46 -26H46', ink('#f2b84b'), 5),
    ],
    'jars',
  );

/** Easels in the open air: three ways to see one tower. */
const openAirPainting: Scene = (stage, r) => {
  const { width, height, place, ink } = stage;
  const y = height * 0.6;
  const c = stage.coat(0);
  // At least two easels, however narrow the picture.
  const count = Math.max(2, Math.round(width / 330));
  const step = width / count;
  const foot = height * 0.94;
  const skies = ['#f9bd8b', '#a9d6e8', '#f6b3bd', '#b9dccb'];
  // A random start in the four skies. Together with the remainder below, it gives neighbouring
  // canvases different colours. Both fours must match the length of skies.
  const first = Math.floor(r() * 4);
  const easels = Array.from({ length: count }, (_, i) => {
    // Set right of the middle of its share, because the painter sits 154 to the left. At a width
    // of 1320 the first easel stands at 211 and its painter at 57.
    const x = step * (i + 0.64);
    const w = 150;
    const h = 124;
    // The canvas hangs from here, and the legs, ledge and board are measured from it, so easel and
    // picture move together.
    const top = foot - 236;
    // Painted in the canvas's own coordinates, from 0, 0 to w, h; cut is given the real position
    // later. The ground strip comes after the landmark and starts a little above its foot, so the
    // building looks planted. The landmark is the same on each canvas, while sky and ground
    // change.
    const painted =
      box(0, 0, w, h, ink(skies[(first + i) % 4])) +
      dot(w * 0.24, h * 0.3, 15, ink('#fff6da')) +
      landmark(stage, place.landmarks[0], w * 0.6, h * 0.8, 0.42, 0) +
      box(0, h * 0.78, w, h, ink(i % 2 ? '#7fa8a0' : '#8fae6a'));
    // Legs first, then the shadow, the white board and the picture. The board is 10 larger each
    // way, which leaves a border of 5 around the canvas. The painter is added after the easel and
    // the stool.
    return (
      line(
        draw`M${x} ${top - 24}L${x - 54} ${foot}M${x} ${top - 24}L${x + 54} ${foot}M${x} ${top}V${foot - 14}`,
        ink('#a8704f'),
        7,
      ) +
      box(x - w / 2 + 5, top + 8, w, h, '#2b1838', 0, 0.16) +
      box(x - w / 2 - 5, top - 5, w + 10, h + 10, c.white) +
      cut(x - w / 2, top, w, h, painted) +
      box(x - w / 2 - 12, top + h + 4, w + 24, 8, ink('#a8704f')) +
      line(draw`M${x - 176} ${foot}V${foot - 62}M${x - 130} ${foot}V${foot - 62}`, ink('#8a5a45'), 6) +
      line(draw`M${x - 156} ${foot - 66}L${x - 104} ${foot - 62}V${foot - 4}h14`, ink('#4b3f6a'), 21) +
      sitter(stage, r, x - 154, foot - 62, 190, i ? undefined : HOST, false) +
      line(draw`M${x - 110} ${foot - 90}l34 -20`, ink('#7b4a3f'), 4)
    );
  });
  return (
    sky(stage, y) +
    city(stage, r, y, 1.15, 0.24, 0.6) +
    grove(stage, r, 0, width, y + 10, 100, Math.round(width / 120), 0.14) +
    box(0, y + 6, width, height, ink(mix(place.leaf, '#d9c86a', 0.4))) +
    path(
      draw`M0 ${height * 0.78}Q${width * 0.5} ${height * 0.7} ${width} ${height * 0.78}V${height}H0Z`,
      ink(mix(place.leaf, '#d9c86a', 0.16)),
    ) +
    easels.join('') +
    strewn(r, 0, height * 0.95, width, height * 0.05, Math.round(width / 20), ink('#fff3e4'), 7) +
    spray(stage, r, -6, 10, 240, 30)
  );
};

/** Tiles in the making, from above. */
const tilePainting: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  // The 75 and 72 used below depend on this: 75 is half a tile and centres it, while 72 makes the
  // white square 144 wide and leaves a joint of 6.
  const size = 150;
  const blue = ink(place.accent);
  const warm = ink(r.pick(['#f2b84b', '#d8492f', '#e0708a']));
  const white = ink('#fffaf2');
  // Three motifs drawn around 0, 0, so they can be turned in place and dropped on a tile's centre.
  // The turns of 45, 135, 225 and 315 degrees point the petals and dots into the corners.
  const tiles = [
    dot(0, 0, 30, blue) +
      dot(0, 0, 15, white) +
      [45, 135, 225, 315]
        .map((turn) => `<path transform="rotate(${turn})" d="M24 0Q48 -26 76 0Q48 26 24 0Z" fill="${warm}"/>`)
        .join(''),
    path('M-70 -70H0A70 70 0 0 1 -70 0ZM70 70H0A70 70 0 0 1 70 0Z', blue) +
      path('M70 -70V0A70 70 0 0 1 0 -70ZM-70 70V0A70 70 0 0 1 0 70Z', warm) +
      dot(0, 0, 15, blue),
    path('M0 -66L20 -20L66 0L20 20L0 66L-20 20L-66 0L-20 -20Z', blue) +
      dot(0, 0, 13, warm) +
      [45, 135, 225, 315].map((turn) => `<circle transform="rotate(${turn})" cx="76" r="15" fill="${warm}"/>`).join(''),
  ];
  const cols = Math.ceil(width / size);
  // Both counts round up, so part tiles cover the right and bottom edges. A picture of 1440 by 900
  // needs 10 columns and 6 rows.
  const laid = Array.from({ length: cols * Math.ceil(height / size) }, (_, i) => {
    const column = i % cols;
    const row = Math.floor(i / cols);
    // Leaves one tile in seven of each row unpainted, showing just a half-faded sketch, and shifts
    // the place from row to row: column 3 in the first, 1 in the second, 6 in the third.
    const blank = (column + row * 2) % 7 === 3;
    // The motif number runs along the diagonals. Its 3 must equal the number of motifs, and the
    // name must match the ids written in the defs below.
    return `<g transform="translate(${column * size + 75} ${row * size + 75})">${box(-72, -72, 144, 144, white, 4)}${blank ? line('M0 -50Q30 -30 50 0M0 -50Q-30 -30 -50 0', blue, 5, '', 0.5) : `<use href="#tile${(column + row) % 3}"/>`}</g>`;
  });
  // The origin is where bristles meet handle: the handle runs 120 to the right and the bristles
  // point left before the turn is applied.
  const brush = (x: number, y: number, turn: number, colour: string) =>
    draw`<g transform="translate(${x} ${y})rotate(${turn})">${line('M0 0H120', ink('#b87a4a'), 9)}${line('M-16 0H0', ink('#c9c0c8'), 10)}${path('M-16 -6Q-36 -6 -46 2Q-34 7 -16 6Z', colour)}</g>`;
  const paint = (x: number, y: number, colour: string) =>
    dot(x + 5, y + 8, 46, '#2b1838', 0.18) +
    dot(x, y, 45, ink('#f0e3d6')) +
    dot(x, y, 36, colour) +
    oval(x - 10, y - 10, 12, 8, '#ffffff', 0.3);
  // Each motif is defined once and reused by reference, which keeps the markup short. The hand
  // goes in before the last brush, so that the brush lies over it.
  return (
    box(0, 0, width, height, ink('#d9c0a8')) +
    `<defs>${tiles.map((drawn, i) => `<g id="tile${i}">${drawn}</g>`).join('')}</defs>` +
    laid.join('') +
    paint(width * 0.16, height * 0.78, blue) +
    paint(width * 0.27, height * 0.88, warm) +
    paint(width * 0.13, height * 0.58, ink('#35503f')) +
    brush(width * 0.36, height * 0.74, 40, warm) +
    hand(stage, width * 0.64, height * 0.44, 28, HOST, '#e0a47c') +
    brush(width * 0.6, height * 0.42, -50, blue)
  );
};

/**
 * Only these four are exported; bench stays private to the two scenes that call it.
 */
export const workshop: readonly Scene[] = [pottery, openAirPainting, tilePainting, handiwork];
