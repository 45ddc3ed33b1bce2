/*
 * Paints three museum rooms: a wall of small pictures, a hall of statues, and one huge painting of
 * the city. Each Scene returns one string of SVG with the room first, then the exhibits, and the
 * visitors last, so that people stand in front of the art. Small canvases and statues are drawn in
 * coordinates of their own and placed by the scenes, and both kinds of painting go through cut
 * with the size of their frame's opening. The room takes its colours from a lamplit stage, while
 * the big painting has a second stage for the world inside it.
 */
import { city, cut } from '../backdrop';
import { arches, columns } from '../masonry';
import { beads, box, dot, draw, line, mix, oval, path, put } from '../pen';
import { crowd, passer, tour } from '../people';
import { stageOf, underLamp, type Scene, type Stage } from '../stage';
import { vessel } from '../vessels';
import { sky } from '../weather';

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
    put(
      w / 2,
      h,
      h / 100,
      path('M-46 0Q-44 -32 -14 -34H14Q44 -32 46 0Z', ink('#8f2f4f')) +
        path('M-16 -30Q-24 -84 0 -84T16 -30Z', ink('#4a2a2f')) +
        box(-5, -44, 10, 14, ink('#d9a07c')) +
        oval(0, -56, 12, 16, ink('#f0c7a2')) +
        path('M-13 -56Q-14 -76 0 -75T13 -56Q8 -68 0 -69T-13 -56Z', ink('#4a2a2f')) +
        beads('M-5 -57H6', ink('#3b2430'), 2, 10) +
        line('M-3 -48q3 2 6 0', ink('#a8504a'), 1.6) +
        oval(0, -31, 13, 3.4, ink('#fff3e4')) +
        dot(13, -48, 2, ink('#fff6e6')),
    ),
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
const gallery: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const floor = height * 0.78;
  const wall = ink(r.pick(['#2f6f6b', '#a83f55', '#3f5a8a', '#7b4a78', '#c9823f']));
  const gold = ink('#e0a83f');
  // Pictures take consecutive canvases from this start, so all five pass before one returns. The
  // canvases draw from 0, 0, and some of their shapes run past w and h, such as boxes that start
  // half way down with the full h; they count on cut to trim them.
  const first = Math.floor(r() * CANVASES.length);
  let hung = '';
  let x = width * 0.05;
  // Hangs pictures until x has passed the wall's end, so the last one may run over the right edge.
  // Each step is the picture's width plus 66; the frames take 14 on either side of that, which
  // leaves 38 between them.
  for (let i = 0; x < width; i++) {
    // The second of every three is large with a fixed size, and only the others draw a width and a
    // height from r.
    const large = i % 3 === 1;
    const w = large ? 300 : r.between(130, 170);
    const h = large ? 210 : r.between(150, 210);
    const y = height * 0.36 - h / 2;
    // Shadow, gilt, dark inner edge and canvas have to stack in this order, as each covers the
    // middle of the one before. The pale beam starts 40 wide above the frame and ends 0.6 w + 40
    // wide, so 220 for a picture of 300.
    hung +=
      box(x - 14 + 5, y - 14 + 9, w + 28, h + 28, '#2b1838', 3, 0.25) +
      box(x - 14, y - 14, w + 28, h + 28, gold, 3) +
      box(x - 6, y - 6, w + 12, h + 12, ink('#a8703a')) +
      cut(x, y, w, h, CANVASES[(first + i) % CANVASES.length](ink, w, h)) +
      path(draw`M${x + w / 2 - 20} ${y - 30}h40l${w * 0.3} ${h + 60}h${-w * 0.6 - 40}Z`, '#fff3c8', 0.1) +
      box(x + w / 2 - 20, y - 34, 40, 6, gold, 3);
    x += w + 66;
  }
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
 * Local units put the foot of the plinth at 0, 0, with 60 for the plinth and up to 120 for the
 * figure; hence the division by 180, which makes a size of 250 a scale of about 1.39. kind wraps
 * over the three outlines, so it can be a plain counter from zero up.
 */
const statue = (stage: Stage, x: number, y: number, size: number, kind: number) => {
  const c = stage.coat(0, '#f3e6da');
  const figures = [
    'M-13 0L-10 -40Q-22 -56 -16 -84Q-12 -96 -3 -97L-4 -102Q-12 -116 0 -120Q12 -117 6 -102L5 -97Q16 -95 18 -82L36 -116L42 -112L24 -66Q22 -50 12 -40L14 0Z',
    'M-24 0Q-30 -30 -18 -46Q-24 -60 -16 -74Q-8 -82 -2 -83Q-14 -96 -3 -106Q12 -110 10 -92L8 -83Q24 -80 24 -60L16 -44Q28 -24 24 0Z',
    'M-30 0V-10L-18 -14V-42Q-28 -70 0 -72Q26 -70 18 -42V-14L30 -10V0Z',
  ];
  // The outlines stand on 0 and rise into negative y, so the group lifts them by 60 onto the slab.
  // One shade shape goes over whichever figure is chosen, so a new outline has to suit it.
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
const sculptureHall: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const c = stage.coat(0, mix(place.stone, '#fff3e4', 0.4));
  const floor = height * 0.76;
  // Width 1000 gives 4 bays of 250. The columns get width + step for bays + 1 parts, which is 250
  // each again, so they keep the rhythm of the arches.
  const bays = Math.max(2, Math.round(width / 230));
  const step = width / bays;
  const niches = Array.from({ length: bays }, (_, i) => statue(stage, step * (i + 0.5), floor + 6, 250, i + 1));
  // The chequered floor is two dashed lines, each 50 thick. The second lies 50 lower and begins 50
  // further right, so its squares fall under the gaps of the first. The wall goes in after the sky
  // and the roof's ribs and hides what reaches below 0.2 of the height.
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

/** The one that everybody came for: the city itself, three metres high. */
const masterpiece: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink, place } = stage;
  const floor = height * 0.8;
  // At width 1000 the canvas is 660 wide; from about 1152 on it stays at 760. x halves what is
  // left over, which keeps the frame centred.
  const w = Math.min(width * 0.66, 760);
  const h = height * 0.5;
  const x = (width - w) / 2;
  const y = height * 0.1;
  const gold = ink('#e0a83f');
  // Overriding width and height makes the painted sky, city and boat fit the canvas and not the
  // room. They also take their random numbers from a fork of their own. The as const keeps the
  // three names as literal types, where a plain array would widen them to string.
  const inside = { ...stageOf(place, r.pick(['gold', 'rose', 'mint'] as const), 1, r.fork('canvas')), width: w, height: h };
  // Each post carries a rope 170 long to the next. At width 1000 there are 7 posts, from -40 to
  // 980, and the last rope ends at 1150, so the barrier runs past both edges.
  const ropes = Array.from({ length: Math.ceil(width / 170) + 1 }, (_, i) => i * 170 - 40);
  // In the markup of the painted sky 'sky' becomes 'canvas' throughout, so a name containing it
  // and the references to that name within the string change together and differ from those of an
  // ordinary sky. The ropes go in before the posts, which then cover the joins.
  return (
    box(0, 0, width, height, ink(r.pick(['#2f6f6b', '#a83f55', '#3f5a8a', '#5b4a7a', '#b8763f']))) +
    line(
      draw`M0 ${floor - 90}H${width}M${x - 76} ${y - 20}v${h + 40}M${x + w + 76} ${y - 20}v${h + 40}`,
      ink('#fff0dc'),
      3,
      '',
      0.3,
    ) +
    box(x - 24, y - 14, w + 60, h + 56, '#2b1838', 4, 0.25) +
    box(x - 30, y - 30, w + 60, h + 60, gold, 6) +
    box(x - 20, y - 20, w + 40, h + 40, ink('#b8803a'), 3) +
    box(x - 12, y - 12, w + 24, h + 24, gold) +
    cut(
      x,
      y,
      w,
      h,
      sky(inside, h * 0.72, true).replaceAll('sky', 'canvas') +
        city(inside, inside.random, h * 0.8, 0.92, 0.12, 0.6) +
        box(0, h * 0.8, w, h, inside.light.water) +
        vessel(inside, inside.random, w * 0.36, h * 0.93, 120),
    ) +
    box(0, floor, width, height, ink('#c98f66')) +
    line([0, 1, 2].map((i) => draw`M0 ${floor + 20 + i * 36}H${width}`).join(''), ink('#7b4a3f'), 2.4, '', 0.3) +
    box(0, floor - 14, width, 14, ink('#fff0dc')) +
    ropes
      .map((at) => draw`M${at} ${floor + 8}q85 34 170 0`)
      .map((d) => line(d, ink('#c2384f'), 6))
      .join('') +
    line(ropes.map((at) => draw`M${at} ${floor + 52}V${floor}`).join(''), gold, 7) +
    tour(stage, r, width * 0.46, height * 0.98, 196, 3, r.chance(0.5)) +
    (width > 800 ? passer(stage, r, width * 0.9, height * 0.98, 190) + passer(stage, r, width * 0.08, height * 0.985, 194) : '')
  );
};

export const museum: readonly Scene[] = [masterpiece, sculptureHall, gallery];
