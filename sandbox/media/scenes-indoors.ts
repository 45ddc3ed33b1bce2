/*
 * Draws indoor scenes as SVG strings: galleries, workshops and kitchens, grouped by kind of room
 * at the end. A scene takes its size and colours from the stage and its variety from the random
 * source r, then joins its layers from back to front, so the order of the joined pieces decides
 * what hides what. Pieces built before the return draw from r first, so moving them changes which
 * random values the rest receives. Small helpers for windows, shelves, aprons and statues are
 * shared between scenes or called repeatedly within one.
 */
import { city } from './backdrop';
import { arches, columns, panes } from './masonry';
import { beads, box, dot, draw, line, mix, oval, path, put, strewn, type Random } from './pen';
import { crowd, HOST, passer, sitter, tour } from './people';
import { flowers } from './plants';
import { hand } from './scenes-town';
import type { Scene, Stage } from './stage';
import { sky } from './weather';

/** A part of the picture with edges of its own: a window, a canvas. */
const cut = (x: number, y: number, w: number, h: number, drawn: string) =>
  draw`<svg x="${x}" y="${y}" width="${w}" height="${h}">${drawn}</svg>`;

/** The city through a window. */
function view(stage: Stage, r: Random, x: number, y: number, w: number, h: number): string {
  // A copy with the window's own size makes sky and city lay themselves out for the opening, while
  // the caller's stage keeps its full width and height.
  const outside = { ...stage, width: w, height: h };
  // The outline is followed by an upright bar at half the width and a crossbar at 0.36 of the
  // height. A window 250 wide has its upright at x + 125.
  const frame = draw`M${x} ${y}h${w}v${h}h${-w}ZM${x + w / 2} ${y}v${h}M${x} ${y + h * 0.36}h${w}`;
  // The nested svg clips the view at the opening. Renaming sky to pane applies to the sky's markup
  // only, before the city is added, and changes an id and its references alike, so they still
  // match and stay apart from a sky drawn under the usual name. The frame follows, to cover the
  // cut edges, and the sill sticks out by 14 on both sides.
  return (
    cut(x, y, w, h, sky(outside, h * 0.8, true).replaceAll('sky', 'pane') + city(outside, r, h, 0.72, 0.24, 0.6)) +
    line(frame, stage.ink('#fff3e4'), 9) +
    box(x - 14, y + h, w + 28, 12, stage.ink('#fff3e4'), 3)
  );
}

/** Small canvases in the manner of many centuries. */
const CANVASES = [
  (ink: (colour: string) => string, w: number, h: number) =>
    box(0, 0, w, h, ink('#f6c08a')) +
    dot(w * 0.6, h * 0.4, w * 0.15, ink('#fff0c8')) +
    box(0, h * 0.56, w, h, ink('#3f7f9a')) +
    line(draw`M${w * 0.5} ${h * 0.66}h${w * 0.2}M${w * 0.44} ${h * 0.76}h${w * 0.3}`, ink('#fff0c8'), 3) +
    path(
      draw`M${w * 0.16} ${h * 0.62}h${w * 0.22}l-6 9h${-w * 0.14}ZM${w * 0.27} ${h * 0.6}V${h * 0.34}l${w * 0.12} ${h * 0.24}Z`,
      ink('#5b2f55'),
    ),
  (ink: (colour: string) => string, w: number, h: number) =>
    box(0, 0, w, h, ink('#3f4f4a')) +
    path(draw`M${w * 0.14} ${h}Q${w * 0.16} ${h * 0.66} ${w * 0.5} ${h * 0.64}T${w * 0.86} ${h}Z`, ink('#7b2f4f')) +
    oval(w * 0.5, h * 0.42, w * 0.19, h * 0.19, ink('#eec09a')) +
    path(
      draw`M${w * 0.28} ${h * 0.6}Q${w * 0.2} ${h * 0.16} ${w * 0.5} ${h * 0.17}T${w * 0.72} ${h * 0.6}Q${w * 0.7} ${h * 0.3} ${w * 0.46} ${h * 0.3}T${w * 0.28} ${h * 0.6}Z`,
      ink('#4a2a2f'),
    ) +
    dot(w * 0.66, h * 0.5, 3.4, ink('#fff6e6')) +
    oval(w * 0.5, h * 0.68, w * 0.18, h * 0.05, ink('#fff3e4')),
  (ink: (colour: string) => string, w: number, h: number) =>
    box(0, 0, w, h, ink('#fff3e0')) +
    box(0, 0, w * 0.3, h * 0.4, ink('#d8392f')) +
    box(w * 0.7, h * 0.62, w * 0.3, h * 0.38, ink('#2f5f9a')) +
    box(w * 0.3, h * 0.86, w * 0.4, h * 0.14, ink('#f2c14e')) +
    line(
      draw`M${w * 0.3} 0V${h}M${w * 0.7} 0V${h}M0 ${h * 0.4}H${w}M${w * 0.7} ${h * 0.62}H${w}M0 ${h * 0.86}H${w * 0.7}`,
      ink('#2b2433'),
      6,
    ),
  (ink: (colour: string) => string, w: number, h: number) =>
    box(0, 0, w, h, ink('#27406f')) +
    beads(draw`M${w * 0.12} ${h * 0.2}H${w}M${w * 0.3} ${h * 0.42}H${w}`, ink('#f2c14e'), 15, w * 0.27) +
    line(
      draw`M0 ${h * 0.34}Q${w * 0.3} ${h * 0.16} ${w * 0.5} ${h * 0.34}T${w} ${h * 0.3}M0 ${h * 0.5}Q${w * 0.3} ${h * 0.36} ${w * 0.6} ${h * 0.52}T${w} ${h * 0.46}`,
      ink('#7fb0d0'),
      5,
    ) +
    path(
      draw`M0 ${h}V${h * 0.78}Q${w * 0.4} ${h * 0.6} ${w} ${h * 0.8}V${h}ZM${w * 0.12} ${h}Q${w * 0.1} ${h * 0.5} ${w * 0.2} ${h * 0.3}Q${w * 0.32} ${h * 0.6} ${w * 0.3} ${h}Z`,
      ink('#2f5a4f'),
    ),
  (ink: (colour: string) => string, w: number, h: number) =>
    box(0, 0, w, h, ink('#cfa07a')) +
    path(
      draw`M${w * 0.36} ${h * 0.74}Q${w * 0.28} ${h * 0.5} ${w * 0.42} ${h * 0.44}h${w * 0.16}Q${w * 0.72} ${h * 0.5} ${w * 0.64} ${h * 0.74}Z`,
      ink('#3f6f9a'),
    ) +
    beads(
      draw`M${w * 0.3} ${h * 0.34}L${w * 0.5} ${h * 0.2}L${w * 0.74} ${h * 0.36}M${w * 0.42} ${h * 0.38}H${w * 0.7}`,
      ink('#f2c14e'),
      w * 0.17,
      w * 0.17,
    ) +
    beads(draw`M${w * 0.3} ${h * 0.34}L${w * 0.5} ${h * 0.2}L${w * 0.74} ${h * 0.36}`, ink('#7b3a2f'), w * 0.07, w * 0.17) +
    box(0, h * 0.74, w, h, ink('#8a5a45')),
];

/** Pictures in heavy frames, and people with their heads tilted. */
const gallery: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const floor = height * 0.78;
  const wall = ink(r.pick(['#2f6f6b', '#a83f55', '#3f5a8a', '#7b4a78', '#c9823f']));
  const gold = ink('#e0a83f');
  // Only the starting canvas is random. The loop then takes them in turn, so neighbours differ and
  // none returns before all five have hung.
  const first = Math.floor(r() * CANVASES.length);
  let hung = '';
  let x = width * 0.05;
  // Hangs pictures until x passes the right edge, so the last one may run out of the picture. A
  // step is at least 130 + 66 = 196, which guarantees an end.
  for (let i = 0; x < width; i++) {
    // The second of every three pictures is large, with a fixed size that takes nothing from r;
    // the others draw both width and height.
    const large = i % 3 === 1;
    const w = large ? 300 : r.between(130, 170);
    const h = large ? 210 : r.between(150, 210);
    // Centres pictures of different heights on one line: at a scene height of 600 that line is
    // 216, and a canvas 210 high starts at 111.
    const y = height * 0.36 - h / 2;
    // Painted from the wall outwards: shadow, gilt frame, inner edge, canvas, light, lamp. The
    // light leaves the lamp 40 wide and spreads by 0.3 w to either side, so over a canvas 300 wide
    // it ends 220 wide. The lamp comes last to cover the top of the beam.
    hung +=
      box(x - 14 + 5, y - 14 + 9, w + 28, h + 28, '#2b1838', 3, 0.25) +
      box(x - 14, y - 14, w + 28, h + 28, gold, 3) +
      box(x - 6, y - 6, w + 12, h + 12, ink('#a8703a')) +
      cut(x, y, w, h, CANVASES[(first + i) % CANVASES.length](ink, w, h)) +
      path(draw`M${x + w / 2 - 20} ${y - 30}h40l${w * 0.3} ${h + 60}h${-w * 0.6 - 40}Z`, '#fff3c8', 0.1) +
      box(x + w / 2 - 20, y - 34, 40, 6, gold, 3);
    // The frames take 14 on either side, so 38 of the 66 stays visible as wall.
    x += w + 66;
  }
  // The floor goes on after the pictures, then the skirting over its edge, then bench and people.
  // Its box is as tall as the whole scene and simply runs past the bottom. The extra passer needs
  // a width above 800.
  return (
    box(0, 0, width, height, wall) +
    box(0, 0, width, 26, ink('#fff0dc')) +
    line(draw`M0 ${floor - 120}H${width}`, ink('#fff0dc'), 3, '', 0.3) +
    hung +
    box(0, floor, width, height, ink('#c98f66')) +
    line([0, 1, 2].map((i) => draw`M0 ${floor + 22 + i * 38}H${width}`).join(''), ink('#7b4a3f'), 2.4, '', 0.3) +
    box(0, floor - 14, width, 14, ink('#fff0dc')) +
    box(width * 0.7, height * 0.87, 150, 15, ink('#7b3a4f'), 5) +
    line(draw`M${width * 0.7 + 14} ${height * 0.9}v30M${width * 0.7 + 136} ${height * 0.9}v30`, ink('#4b2f45'), 6) +
    tour(stage, r, width * 0.44, height * 0.93, 178, 2, false) +
    (width > 800 ? passer(stage, r, width * 0.92, height * 0.95, 176) : '')
  );
};

/**
 * x, y is the foot of the plinth. kind wraps around the three figures, so any whole number from 0
 * up works.
 */
const statue = (stage: Stage, x: number, y: number, size: number, kind: number) => {
  const c = stage.coat(0, '#f3e6da');
  // The figures stand on y = 0 and are lifted by 60 onto the plinth below. The third is a bust
  // that reaches only 72 high, so it ends lower than the tallest at 120.
  const figures = [
    'M-13 0L-10 -40Q-22 -56 -16 -84Q-12 -96 -3 -97L-4 -102Q-12 -116 0 -120Q12 -117 6 -102L5 -97Q16 -95 18 -82L36 -116L42 -112L24 -66Q22 -50 12 -40L14 0Z',
    'M-24 0Q-30 -30 -18 -46Q-24 -60 -16 -74Q-8 -82 -2 -83Q-14 -96 -3 -106Q12 -110 10 -92L8 -83Q24 -80 24 -60L16 -44Q28 -24 24 0Z',
    'M-30 0V-10L-18 -14V-42Q-28 -70 0 -72Q26 -70 18 -42V-14L30 -10V0Z',
  ];
  // Plinth 60 plus figure 120 makes 180, hence the divisor: a size of 250 scales by about 1.39.
  return put(
    x,
    y,
    size / 180,
    box(-34, -52, 68, 52, c.pale) +
      box(-40, -60, 80, 9, c.wall) +
      box(14, -52, 20, 52, c.dusk, 0, 0.12) +
      `<g transform="translate(0 -60)">${path(figures[kind % 3], c.white)}${path('M4 0Q14 -40 12 -92Q24 -70 16 -40L14 0Z', c.dusk, 0.1)}</g>`,
  );
};

/** Marble under a glass roof. */
const sculptureHall: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const c = stage.coat(0, mix(place.stone, '#fff3e4', 0.4));
  const floor = height * 0.76;
  // About one bay per 230, but never fewer than two. A width of 1200 gives 5 bays with a step of
  // 240.
  const bays = Math.max(2, Math.round(width / 230));
  const step = width / bays;
  // Each statue stands in the middle of its bay. Starting from i + 1 gives the figures in the
  // order 1, 2, 0, so the first bay shows the second figure.
  const niches = Array.from({ length: bays }, (_, i) => statue(stage, step * (i + 0.5), floor + 6, 250, i + 1));
  // The sky comes first and the wall, starting at 0.2 of the height, covers its lower part,
  // leaving a strip as the glass roof. The roof bars spread from 0.05 to 0.16 of the width apart.
  // Columns get one more than the bays over width + step, which keeps the spacing: 1440 over 6 is
  // again 240. The two floor rows, 50 thick with 50 dashes and shifted by 50, make a chequerboard.
  return (
    sky(stage, height * 0.4, true) +
    line(
      Array.from(
        { length: 11 },
        (_, i) => draw`M${width / 2 + (i - 5) * width * 0.05} 0L${width / 2 + (i - 5) * width * 0.16} ${height * 0.2}`,
      ).join('') + draw`M0 ${height * 0.07}H${width}M0 ${height * 0.14}H${width}`,
      c.white,
      5,
    ) +
    box(0, height * 0.2, width, height, c.wall) +
    box(0, height * 0.2, width, 16, c.white) +
    line(draw`M0 ${height * 0.25}H${width}`, c.shade, 8, '8 8') +
    arches(width / 2, floor, width, floor - height * 0.3, bays, ink(mix(place.accent, '#5b3a6a', 0.3)), 0.66) +
    columns(width / 2, floor, width + step, floor - height * 0.3, bays + 1, c.white, 0.12) +
    niches.join('') +
    box(0, floor, width, height, ink('#e8d3c4')) +
    line(draw`M0 ${floor + 50}H${width}`, ink('#c9909a'), 50, '50 50', 0.4) +
    line(draw`M50 ${floor + 100}H${width}`, ink('#c9909a'), 50, '50 50', 0.4) +
    [0.24, 0.5, 0.74]
      .map((x) => path(draw`M${width * x} ${height * 0.2}h70L${width * x - 60} ${height}h-130Z`, '#ffffff', 0.13))
      .join('') +
    tour(stage, r, width * 0.4, height * 0.93, 156, 3, false) +
    crowd(stage, r, width * 0.6, width, height * 0.9, 142, Math.max(1, Math.round(width / 450)))
  );
};

/**
 * y is the top of the board, and the things stand on it. Random values are taken per thing in the
 * order size, colour, height, gap.
 */
const shelf = (stage: Stage, r: Random, x: number, y: number, w: number, things: 'pots' | 'jars') => {
  const colours = ['#d9785f', '#3f7f8f', '#f2b84b', '#fff0dc', '#7b4a63', '#8fb59a'];
  let at = x + 10;
  let drawn = '';
  // A thing starts only while more than 22 of the board is left, so a shelf of 32 or less stays
  // empty. Widths vary from 20 to 34, so the last one can reach slightly past the end.
  while (at < x + w - 22) {
    const size = r.between(20, 34);
    const colour = stage.ink(r.pick(colours));
    // The lowest possible value is 20 * 0.9 = 18, which keeps the jar's glint, tall - 14, at a
    // positive height of 4.
    const tall = size * r.between(0.9, 1.7);
    drawn +=
      things === 'jars'
        ? box(at, y - tall, size, tall, colour, 4) +
          box(at + 2, y - tall - 5, size - 4, 7, stage.ink('#6b3f45'), 2) +
          box(at + 4, y - tall + 6, 4, tall - 14, '#ffffff', 2, 0.4)
        : path(
            draw`M${at + size * 0.3} ${y}Q${at - size * 0.2} ${y - tall * 0.5} ${at + size * 0.32} ${y - tall * 0.8}V${y - tall}H${at + size * 0.68}V${y - tall * 0.8}Q${at + size * 1.2} ${y - tall * 0.5} ${at + size * 0.7} ${y}Z`,
            colour,
          ) + line(draw`M${at + size * 0.12} ${y - tall * 0.5}h${size * 0.76}`, '#ffffff', 3, '', 0.4);
    at += size + r.between(6, 16);
  }
  return drawn + box(x, y, w, 9, stage.ink('#a8684a'));
};

/**
 * Takes the same x, y and size as the sitter it belongs to, and has to be drawn after that sitter
 * to lie on top.
 */
const apron = (x: number, y: number, size: number, cloth: string) =>
  put(x, y, size / 100, path('M-10 2V-24Q0 -20 10 -24V2Z', cloth) + line('M-9 -24L-6 -42M9 -24L6 -42', cloth, 2.4));

/** Clay on the wheel, and everybody has a go. */
const pottery: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const y = height * 0.7;
  const c = stage.coat(0);
  // One potter per 300 of width, at least two. For 900 there are three, centred at 150, 450 and
  // 750.
  const seats = Math.max(2, Math.round(width / 300));
  const benches = Array.from({ length: seats }, (_, i) => {
    const x = (width * (i + 0.5)) / seats;
    const clay = ink('#c9805a');
    // The three shapes, a vase, a bowl and a cylinder, repeat along the row. All have their foot
    // at y = 0, so they sit on the wheel without further adjustment.
    const pot = [
      path('M-22 0Q-40 -34 -16 -52Q-12 -62 -20 -68H20Q12 -62 16 -52Q40 -34 22 0Z', clay),
      path('M-16 0L-38 -36H38L16 0Z', clay),
      path('M-18 0V-60H18V0Z', clay),
    ][i % 3];
    // The second seat goes to HOST. The pot's foot is 4 above the wheel's centre, so it rests
    // within the disc, and the disc covers part of the sitter and apron behind it.
    return (
      sitter(stage, r, x - 8, y + 40, 220, i === 1 ? HOST : undefined, false) +
      apron(x - 8, y + 40, 220, ink('#f3dfc4')) +
      oval(x + 50, y + 46, 62, 12, ink('#7b5a63')) +
      put(x + 50, y + 42, 1, pot + line('M-18 -24H18M-14 -40H14', '#ffffff', 3, '', 0.25))
    );
  });
  // The table edge and its front follow the benches and hide whatever hangs below y + 54. The
  // front's line is 96 thick with dashes of 3 and gaps of 88, which turns it into upright joints
  // 91 apart. The lamp shades start at 48 and cover the ends of the 60 long cords.
  return (
    box(0, 0, width, height, ink(r.pick(['#e8b89a', '#8fb0a8', '#d99a8a']))) +
    view(stage, r, width * 0.36, height * 0.08, Math.min(width * 0.3, 330), height * 0.36) +
    shelf(stage, r, width * 0.03, height * 0.2, width * 0.28, 'pots') +
    shelf(stage, r, width * 0.03, height * 0.38, width * 0.28, 'pots') +
    shelf(stage, r, width * 0.74, height * 0.2, width * 0.24, 'pots') +
    shelf(stage, r, width * 0.74, height * 0.38, width * 0.24, 'pots') +
    benches.join('') +
    box(0, y + 54, width, 18, ink('#a8684a')) +
    box(0, y + 72, width, height, ink('#7b4a4f')) +
    line(draw`M0 ${y + 120}H${width}`, c.dusk, 96, '3 88', 0.25) +
    line(draw`M${width * 0.2} 0V60M${width * 0.8} 0V60`, c.dusk, 3) +
    [0.2, 0.8]
      .map((x) => path(draw`M${width * x - 30} 76Q${width * x - 26} 48 ${width * x} 48T${width * x + 30} 76Z`, ink('#f2b84b')))
      .join('')
  );
};

/** Tiles in the making, from above. */
const tilePainting: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const size = 150;
  const blue = ink(place.accent);
  const warm = ink(r.pick(['#f2b84b', '#d8492f', '#e0708a']));
  const white = ink('#fffaf2');
  // Patterns are centred on 0, 0 and must stay within the 72 of the white base. The corner dots
  // sit at 76 along a diagonal, about 54 on either axis, so with radius 15 they reach 69.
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
  // Rounding up covers the whole picture, with tiles cut at the right and bottom: a width of 1000
  // needs 7 columns, or 1050.
  const laid = Array.from({ length: cols * Math.ceil(height / size) }, (_, i) => {
    const column = i % cols;
    const row = Math.floor(i / cols);
    // Leaves one tile in seven along a row unpainted, shifted from row to row: column 3 in row 0,
    // column 1 in row 1, column 6 in row 2.
    const blank = (column + row * 2) % 7 === 3;
    // A base of 144 in a cell of 150 leaves joints of 6. Painted tiles only refer to the patterns
    // tile0 to tile2, which the defs below must provide under those names. Since column + row
    // picks the pattern, tiles side by side or one above the other differ.
    return `<g transform="translate(${column * size + 75} ${row * size + 75})">${box(-72, -72, 144, 144, white, 4)}${blank ? line('M0 -50Q30 -30 50 0M0 -50Q-30 -30 -50 0', blue, 5, '', 0.5) : `<use href="#tile${(column + row) % 3}"/>`}</g>`;
  });
  // x, y is where the handle meets the metal, and the brush turns about it. The bristles point to
  // negative x, so at turn 0 they face left. The colour must already have gone through ink.
  const brush = (x: number, y: number, turn: number, colour: string) =>
    draw`<g transform="translate(${x} ${y})rotate(${turn})">${line('M0 0H120', ink('#b87a4a'), 9)}${line('M-16 0H0', ink('#c9c0c8'), 10)}${path('M-16 -6Q-36 -6 -46 2Q-34 7 -16 6Z', colour)}</g>`;
  const paint = (x: number, y: number, colour: string) =>
    dot(x + 5, y + 8, 46, '#2b1838', 0.18) +
    dot(x, y, 45, ink('#f0e3d6')) +
    dot(x, y, 36, colour) +
    oval(x - 10, y - 10, 12, 8, '#ffffff', 0.3);
  // The hand lies between the two brushes: it comes after the first and before the blue one, which
  // is therefore drawn across it.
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

/** Steam, copper pans, and flour on everybody's sleeves. */
const cookingClass: Scene = (stage, r) => {
  const { width, height, ink, place } = stage;
  const c = stage.coat(0);
  const y = height * 0.72;
  // The minimum of three also brings dough, pot and board all onto the worktop, because they are
  // dealt out one per cook.
  const cooks = Math.max(3, Math.round(width / 260));
  const pans = Array.from({ length: Math.round(width / 190) }, (_, i) => {
    const x = 60 + i * 190 + r.between(-20, 20);
    const size = r.between(20, 32);
    // The centre lies one radius below the end of the 44 long hook, so pans of any size hang from
    // their top edge.
    return (
      line(draw`M${x} ${height * 0.07}v${44}`, ink('#5b3a4f'), 5) +
      dot(x, height * 0.07 + 44 + size, size, ink(i % 2 ? '#d98a4f' : '#5b5a6a')) +
      dot(x - size * 0.2, height * 0.07 + 40 + size, size * 0.6, '#ffffff', 0.18)
    );
  });
  // Pot, board and dough take only x; they share y, the top of the worktop, as the level they
  // stand on.
  const pot = (x: number) =>
    path(draw`M${x - 44} ${y - 48}h88v40q0 10 -12 10h-64q-12 0 -12 -10Z`, ink('#d8492f')) +
    box(x - 52, y - 56, 104, 10, ink('#a83a35'), 5) +
    line(draw`M${x - 16} ${y - 66}q-12 -16 0 -30t0 -30M${x + 14} ${y - 66}q-12 -16 0 -30t0 -26`, '#ffffff', 6, '', 0.5);
  const board = (x: number) =>
    box(x - 56, y - 10, 112, 12, ink('#d9a872'), 4) +
    beads(draw`M${x - 40} ${y - 18}h50`, ink('#d8392f'), 19, 17) +
    beads(draw`M${x + 16} ${y - 15}h34`, ink('#7fae5a'), 13, 10);
  // The crumbs draw from r when the dough is placed, so the number of doughs changes what later
  // pieces of the scene receive.
  const dough = (x: number) =>
    path(draw`M${x - 50} ${y}q0 -34 46 -34t50 34Z`, ink('#fbe8c4')) + strewn(r, x - 70, y - 4, 150, 3, 10, ink('#fff6e6'), 4);
  // The second cook is HOST and wears the pale apron; the others wear the place's accent colour.
  // Apron and sitter share position and size.
  const row = Array.from({ length: cooks }, (_, i) => {
    const x = (width * (i + 0.5)) / cooks;
    return (
      sitter(stage, r, x, y + 6, 226, i === 1 ? HOST : undefined, i > 1) +
      apron(x, y + 6, 226, ink(i === 1 ? '#fff3e4' : place.accent))
    );
  });
  // Wall tiles are dashes of 49 with gaps of 3, in rows 28 apart and 25 thick; odd rows start at
  // 26, half a tile on. Things lie at 0.86 of a cook's share, to the right of the cook, in the
  // order dough, pot, board. The worktop follows and hides what falls below it. Replacing by a
  // string changes only the first match, so the opacity goes to the first self-closing tag that
  // panes returns.
  return (
    box(0, 0, width, height, ink(mix(place.accent, '#fff3e4', 0.62))) +
    line(
      [0, 1, 2, 3, 4, 5].map((i) => draw`M${(i % 2) * 26} ${height * 0.3 + i * 28}H${width}`).join(''),
      ink('#fffaf2'),
      25,
      '49 3',
      0.6,
    ) +
    view(stage, r, width * 0.56, height * 0.14, 250, height * 0.3) +
    line(draw`M0 ${height * 0.07}H${width}`, ink('#5b3a4f'), 6) +
    shelf(stage, r, width * 0.06, height * 0.34, width * 0.36, 'jars') +
    pans.join('') +
    row.join('') +
    Array.from({ length: cooks }, (_, i) => [board, dough, pot][(i + 1) % 3]((width * (i + 0.86)) / cooks)).join('') +
    box(0, y, width, 20, ink('#fff0dc')) +
    box(0, y + 20, width, height, ink(mix(place.roof, '#5b2f45', 0.4))) +
    panes(width / 2, height + 20, width, height * 0.27, 1, Math.round(width / 180), c.dusk, 0.9, 0.8).replace(
      '/>',
      ' opacity=".2"/>',
    ) +
    flowers(stage, r, width * 0.95, y, 54)
  );
};

/** Dough, a rolling pin and two pairs of hands. */
const onTheWorktop: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const x = width * 0.46;
  const y = height * 0.52;
  // Position as a share of width and height, then filling, then glaze. The bowls keep near the
  // edges, so the middle stays free for the dough.
  const bowls = [
    [0.1, 0.2, '#fff6e0', '#3f7f8f'],
    [0.88, 0.18, '#d8392f', '#fff0dc'],
    [0.76, 0.88, '#7fae5a', '#d9785f'],
    [0.12, 0.84, '#f2b84b', '#7b4a63'],
    [0.6, 0.1, '#8a5138', '#f2b84b'],
  ] as const;
  // Bowls alternate between radius 74 and 58. The sprinkles start inside a square of 0.84 size,
  // whose corners lie about 0.59 size from the centre, well within the filling at 0.8: 44 against
  // 59 for the larger bowl.
  const filled = bowls.map(([bx, by, filling, glaze], i) => {
    const size = i % 2 ? 58 : 74;
    return (
      dot(width * bx + 5, height * by + 9, size, '#2b1838', 0.15) +
      dot(width * bx, height * by, size, ink(glaze)) +
      dot(width * bx, height * by, size * 0.8, ink(filling)) +
      strewn(
        r,
        width * bx - size * 0.42,
        height * by - size * 0.42,
        size * 0.84,
        size * 0.84,
        12,
        ink(mix(filling, '#fff6e6', 0.5)),
        9,
        0.8,
      )
    );
  });
  // Flour lies under everything else, then come the dough and the rolling pin. The pin is drawn
  // level around 0, 0 and turned as a group, shadow included; its handles are one line of 368 that
  // shows beyond the 252 wide roller. The hands come last, to lie over pin and bowls.
  return (
    box(0, 0, width, height, ink(r.pick(['#c98f6f', '#8fb0b4', '#d9b894']))) +
    strewn(r, 0, 0, width, height, Math.round(width / 12), ink('#fff9ee'), 5, 0.6) +
    oval(x, y, 230, 180, ink('#fff9ee'), 0.4) +
    oval(x + 6, y + 10, 180, 132, '#2b1838', 0.12) +
    oval(x, y, 180, 132, ink('#f6dcae')) +
    oval(x - 14, y - 12, 150, 104, ink('#fbe9c8')) +
    draw`<g transform="translate(${x + 30} ${y + 10})rotate(-28)">${box(-124, -16, 248, 44, '#2b1838', 20, 0.14)}${line('M-184 0H184', ink('#a8684a'), 19)}${box(-126, -25, 252, 50, ink('#d9a26c'), 18)}${box(-110, -17, 220, 9, '#ffffff', 4, 0.25)}</g>` +
    filled.join('') +
    hand(stage, x + 186, y - 78, -22, HOST, '#d9a07c') +
    hand(stage, x - 126, y + 92, 152, '#f2b84b', '#8a5741')
  );
};

/**
 * satisfies checks that the lists hold scenes yet keeps the exact keys in the type, so a misspelt
 * room name fails to compile.
 */
export const INDOORS = {
  museum: [gallery, sculptureHall],
  workshop: [pottery, tilePainting],
  kitchen: [cookingClass, onTheWorktop],
} satisfies Record<string, readonly Scene[]>;
