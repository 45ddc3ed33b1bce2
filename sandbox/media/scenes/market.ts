/*
 * Paints places where things are sold: a street of stalls, crates seen from above, and a covered
 * hall with goods on hooks. Each Scene joins SVG strings from back to front, so sellers go in
 * before the counters that hide their lower halves. crates serves both the stalls and the hall.
 * hallWith turns a Wares function into a Scene, which is how one hall yields both the food market
 * and the bazaar.
 */
import { pavement } from '../backdrop';
import { shelf } from '../furniture';
import { awning, terrace } from '../houses';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, oval, path, put, type Random } from '../pen';
import { crowd, hand, HOST, passer, sitter, tour } from '../people';
import { underLamp, type Scene, type Stage } from '../stage';
import { bunting, sky } from '../weather';

/**
 * Eight entries, which crates walks in steps of three. Three and eight share no divisor, so a row
 * shows all eight colours before one comes back: from 6 the order runs 6, 1, 4, 7. With a length
 * divisible by three, a row would see just a third of them.
 */
const PRODUCE = ['#f28a3a', '#d8392f', '#f2c14e', '#7fae5a', '#6a3f7a', '#f58ca0', '#4f8a4a', '#f6e3c0'];
const CLOTHS = ['#d8492f', '#2f7f86', '#f2b84b', '#e0708a'];

/** Crates along a counter, heaped with whatever is in season. */
function crates(stage: Stage, r: Random, x: number, y: number, w: number, size = 1): string {
  // x is the middle of the row and y the surface it stands on. At size 1 a width of 300 gives
  // round(4.84), so 5 crates with a step of 60.
  const count = Math.max(2, Math.round(w / (62 * size)));
  const step = w / count;
  const first = Math.floor(r() * PRODUCE.length);
  return Array.from({ length: count }, (_, i) => {
    const goods = stage.ink(PRODUCE[(first + i * 3) % PRODUCE.length]);
    const at = x - w / 2 + i * step;
    const wide = step - 6 * size;
    // Two rows of goods, the upper one inset further so that they form a heap. They are painted
    // before the box, whose top at 24 covers the undersides of the row centred at 26.
    const d = draw`M${at + 9 * size} ${y - 26 * size}h${wide - 14 * size}M${at + 15 * size} ${y - 35 * size}h${wide - 26 * size}`;
    return (
      beads(d, goods, 15 * size, 12.5 * size) +
      box(at, y - 24 * size, wide, 24 * size, stage.ink('#c98f5f')) +
      line(draw`M${at} ${y - 12 * size}h${wide}`, stage.ink('#a8704a'), 2 * size)
    );
  }).join('');
}

/** A stall with its cloth, its crates and whoever sells there. */
function stall(stage: Stage, r: Random, x: number, y: number, w: number, colour: string): string {
  // y is the ground and the counter is 53 high, so the crates at y - 52 overlap it slightly. The
  // stripes on its front are a single line as thick as the counter is high: dashes of 3 with gaps
  // of 21 turn into thin upright bars.
  const c = stage.coat(0);
  const { lit } = stage.light;
  return (
    line(draw`M${x - w / 2 + 5} ${y}V${y - 176}M${x + w / 2 - 5} ${y}V${y - 176}`, stage.ink('#7b5a5a'), 5) +
    box(x - w * 0.46, y - 176, w * 0.92, 120, lit ? '#e8a860' : c.dusk, 0, lit ? 0.75 : 0.3) +
    sitter(stage, r, x + r.between(-0.2, 0.2) * w, y - 76, 104) +
    crates(stage, r, x, y - 52, w * 0.9) +
    box(x - w * 0.47, y - 53, w * 0.94, 53, stage.ink(mix(colour, '#3a1f4a', 0.3))) +
    line(draw`M${x - w * 0.47} ${y - 27}h${w * 0.94}`, c.white, 53, '3 21', 0.2) +
    awning(x, y - 200, w * 1.08, 44, stage.ink(colour), c.white) +
    (lit ? dot(x, y - 132, 40, '#ffe7ae', 0.3) + dot(x, y - 140, 9, '#fff3cf') : '')
  );
}

const stalls: Scene = (stage, r) => {
  const { width, height, place } = stage;
  const y = height * 0.8;
  // A width of 1200 gives 4 stalls of 240, each in a share of 300. The modulo 4 further down
  // stands for the length of CLOTHS and has to change with it.
  const count = Math.max(2, Math.round(width / 270));
  const first = Math.floor(r() * 4);
  return (
    sky(stage, height * 0.56) +
    landmark(stage, place.landmarks[0], width * 0.62, y - 130, 1.45, 0.26) +
    terrace(stage, r, -40, width, y - 40, 300, 0.2) +
    box(0, y - 44, width, height, pavement(stage)) +
    Array.from({ length: count }, (_, i) =>
      stall(stage, r, (width * (i + 0.5)) / count, y + (i % 2) * 10, (width / count) * 0.8, CLOTHS[(first + i) % 4]),
    ).join('') +
    bunting(stage, r, -20, y - 290, width * 0.56, 24, true) +
    bunting(stage, r, width * 0.5, y - 300, width * 0.56, 24, true) +
    tour(stage, r, width * r.between(0.4, 0.5), height * 0.95, 136, 2, false) +
    crowd(stage, r, width * 0.62, width, height * 0.96, 132, Math.max(2, Math.round(width / 420))) +
    passer(stage, r, width * 0.07, height * 0.97, 136)
  );
};

/** Crates side by side, from above, and the hand of somebody who knows which ones are ripe. */
const cratesFromAbove: Scene = (outside, r) => {
  const stage = underLamp(outside);
  const { width, height, ink } = stage;
  const cols = Math.round(width / 225);
  const rows = Math.round(height / 200);
  const w = width / cols;
  const h = height / rows;
  const first = Math.floor(r() * PRODUCE.length);
  const filled = Array.from({ length: cols * rows }, (_, i) => {
    const x = (i % cols) * w + 7;
    const y = Math.floor(i / cols) * h + 7;
    const goods = PRODUCE[(first + i * 3 + Math.floor(i / cols)) % PRODUCE.length];
    const size = r.pick([26, 34, 44]);
    // With w 225 and size 34, (225 - 44) / 34 gives 5 fruits across. With h 200, (200 - 44 - 34) /
    // 29.24 gives 4, and the first row makes it 5 down. left and top are the middle of the first
    // fruit, set so that the whole block is centred in the crate.
    const across = Math.floor((w - 44) / size);
    const down = Math.floor((h - 44 - size) / (size * 0.86)) + 1;
    const left = x + (w - 14 - (across - 1) * size) / 2;
    const top = y + (h - 14 - (down - 1) * size * 0.86) / 2;
    const d = Array.from({ length: down }, (_row, n) => {
      // Odd rows start half a fruit in and hold one less, so they sit in the gaps of the row
      // above; that is why rows can be 0.86 of a size apart. The extra 1 makes the path slightly
      // longer than the way to the last bead, which would otherwise fall exactly on its end.
      const shift = (n % 2) * size;
      return draw`M${left + shift / 2} ${top + n * size * 0.86}h${(across - 1) * size - shift + 1}`;
    }).join('');
    // The same path is beaded three times: dark at full size, then the goods a little smaller and
    // shifted up and left, then small highlights. The spacing has to stay the same in all three,
    // or the layers would drift apart along the row.
    return (
      box(x, y, w - 14, h - 14, ink('#c98f5f'), 5) +
      box(x + 10, y + 10, w - 34, h - 34, ink('#6b4250'), 3) +
      beads(d, ink(mix(goods, '#3a1f4a', 0.2)), size, size) +
      `<g transform="translate(-2 -3)">${beads(d, ink(goods), size * 0.88, size)}</g>` +
      `<g transform="translate(${-Math.round(size * 0.18)} ${-Math.round(size * 0.22)})">${beads(d, ink('#fffaf2'), size * 0.2, size, 0.55)}</g>`
    );
  });
  const bag =
    path('M-92 -66L92 -74L104 84L-98 92Z', '#2b1838', 0.16) +
    path('M-98 -76L86 -82L96 74L-104 82Z', ink('#f0d9b4')) +
    path('M-84 -60L72 -64L80 58L-88 64Z', ink('#a8805a')) +
    beads('M-52 -24H46M-64 14H56', ink('#d8392f'), 42, 38) +
    beads('M-58 -30H46M-70 8H56', ink('#ffb9a0'), 9, 38) +
    path('M30 48q-16 -50 26 -84q30 40 4 86Z', ink('#6f9a4a'));
  return (
    box(0, 0, width, height, ink('#8a5a55')) +
    filled.join('') +
    put(width * 0.22, height * 0.74, 1.15, bag) +
    hand(stage, width * 0.6, height * 0.5, 38, HOST)
  );
};

type Wares = (stage: Stage) => readonly string[];

/** What hangs over a counter, from its hook at 0, 0 downwards. */
const food: Wares = ({ ink, place }) => {
  // The ham is left out for two kinds of place.food, so the list has three or four entries and its
  // length can't be assumed.
  const ham =
    path('M-9 0h18l4 26q16 30 0 56q-12 14 -26 0q-16 -26 0 -56Z', ink('#b4533f')) +
    path('M4 30q10 24 2 48q8 -22 4 -46Z', '#ffffff', 0.3);
  return [
    ...(place.food === 'orient' || place.food === 'spice' ? [] : [ham]),
    line('M0 0V70', ink('#e8d3b0'), 3) + beads('M-5 20L5 34L-5 48L5 62L0 74', ink('#fff3e4'), 19, 15),
    line('M0 0V60', ink('#5b7a3f'), 3) + beads('M-4 16L4 28L-4 40L4 52L-3 64', ink('#d8392f'), 13, 12),
    oval(0, 40, 20, 27, ink('#f2c14e')) + line('M0 0V14M-12 22Q0 30 12 22', ink('#a8704a'), 3),
  ];
};
const goods: Wares = ({ ink }) => [
  line('M0 0V20', ink('#3b2b3f'), 2) +
    dot(0, 44, 34, '#ffd98a', 0.3) +
    path('M-20 24H20L26 44L14 66H-14L-26 44Z', ink('#e0708a')) +
    line('M-20 24H20M-26 44H26M-14 66H14', ink('#f2b84b'), 3),
  path('M-17 4H17L20 92Q0 100 -20 92Z', ink('#2f7f86')) + line('M-17 26H17M-18 50H18M-19 74H19', ink('#f2b84b'), 5),
  line('M-14 34Q0 -14 14 34', ink('#7b4a3f'), 4) +
    path('M-23 32H23L27 78H-27Z', ink('#c2643f')) +
    box(-7, 46, 14, 9, ink('#f2cf4a'), 3),
  line('M0 0V22', ink('#3b2b3f'), 2) +
    dot(0, 44, 34, '#ffd98a', 0.3) +
    oval(0, 46, 21, 24, ink('#5f9fd0')) +
    beads('M-14 46H16', ink('#fff3c8'), 6, 14),
];

/** Under the roof of an old hall, where everything hangs, lies on ice or is cut to measure. */
const hallWith =
  (wares: Wares): Scene =>
  (outside, r) => {
    // Two stages are in use from here on: the sky and the landmark get outside, while the hall and
    // its people get the lamplit one.
    const stage = underLamp(outside);
    const { width, height, ink, place } = stage;
    const c = stage.coat(0);
    const counter = height * 0.74;
    const bays = Math.max(2, Math.round(width / 300));
    const step = width / bays;
    const iron = ink(mix(place.accent, '#2b2145', 0.35));
    const hooks = wares(stage);
    // i may run past the list, as the modulo wraps it. The pieces pass n + i, so neighbouring bays
    // begin with different goods.
    const hung = (x: number, i: number) => draw`<g transform="translate(${x} ${height * 0.36})">${hooks[i % hooks.length]!}</g>`;
    const stands = Array.from({ length: bays }, (_, i) => {
      const x = step * (i + 0.5);
      const cloth = CLOTHS[(i + Math.floor(r() * 2)) % 4];
      const pieces = Array.from({ length: Math.floor((step - 60) / 44) }, (_, n) => hung(x - step / 2 + 52 + n * 44, n + i));
      // Crates go on the counter only when wares is the very function food, compared by identity;
      // any other Wares gets a shelf of pots.
      return (
        box(x - step * 0.46, height * 0.33, step * 0.92, counter - height * 0.33, ink(mix(cloth, '#fff0dc', 0.62))) +
        dot(x, height * 0.42, 90, '#ffe7ae', 0.35) +
        line(draw`M${x - step * 0.44} ${height * 0.36}h${step * 0.88}`, ink('#6b4a55'), 5) +
        pieces.join('') +
        sitter(stage, r, x + r.between(-30, 30), counter - 30, 190) +
        (wares === food
          ? crates(stage, r, x, counter, step * 0.9, 1.25)
          : shelf(stage, r, x - step * 0.44, counter, step * 0.88, 'pots')) +
        box(x - step * 0.48, counter, step * 0.96, height, ink(mix(cloth, '#3a1f4a', 0.24))) +
        box(x - step * 0.48, counter, step * 0.96, 11, c.white) +
        awning(x, height * 0.27, step * 0.98, 40, ink(cloth), c.white)
      );
    });
    // Each bay gets an arch and three uprights. The control point lies above the picture at -0.16
    // of the height, but a quadratic curve goes just half way towards it, so the crown comes out
    // at 0.02, barely inside the top edge.
    const roof = Array.from(
      { length: bays },
      (_, i) =>
        draw`M${step * i} ${height * 0.2}Q${step * (i + 0.5)} ${-height * 0.16} ${step * (i + 1)} ${height * 0.2}M${step * (i + 0.5)} 0V${height * 0.2}M${step * (i + 0.22)} ${height * 0.05}V${height * 0.2}M${step * (i + 0.78)} ${height * 0.05}V${height * 0.2}`,
    );
    return (
      sky(outside, height * 0.3, true) +
      landmark(outside, place.landmarks[0], width * 0.5, height * 0.24, 0.6, 0.4) +
      line(roof.join('') + draw`M0 ${height * 0.2}H${width}`, iron, 7) +
      box(0, height * 0.2, width, height, ink('#8a5a68')) +
      stands.join('') +
      line(Array.from({ length: bays + 1 }, (_, i) => draw`M${step * i} ${height * 0.19}V${height}`).join(''), iron, 15) +
      box(0, height * 0.95, width, height, pavement(stage)) +
      tour(stage, r, width * 0.5, height * 0.99, 200, 2, r.chance(0.5))
    );
  };

export const market: readonly Scene[] = [stalls, cratesFromAbove, hallWith(food)];
/** The same for lamps, scarves and bags. */
export const bazaar = hallWith(goods);
