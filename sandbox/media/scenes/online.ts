/*
 * Builds SVG text for pictures of screens: a grid of hosts, a telephone, and a tablet standing on
 * a table. A Scene takes a stage and a random source `r` and returns pieces joined in painting
 * order, so a later piece covers an earlier one. The four Screen functions draw only what lies
 * between a telephone's title and its button; `inAPocket` hands them the size and the `card`
 * helper and puts the device around them. `onATablet` works the other way round: it takes a
 * finished Drawing, scales it into a frame and returns a new Drawing.
 */
import { city, cut } from '../backdrop';
import { landmark } from '../landmarks';
import { beads, box, dot, draw, line, mix, path, randomOf, strewn, STROKES } from '../pen';
import { HOST, sitter } from '../people';
import { placeOf } from '../places';
import { measure, stageOf, underLamp, type Drawing, type Scene } from '../stage';
import { sky } from '../weather';

/**
 * Tiles step through this list by 3 and wrap. Ten and 3 share no factor, so ten tiles in a row
 * show ten different homes; with a length divisible by 3 they would repeat much sooner.
 */
const HOMES = ['tokyo', 'rome', 'lisbon', 'bali', 'paris', 'mexico-city', 'amsterdam', 'marrakech', 'kyoto', 'cape-town'];

/** Hosts from everywhere on one screen, each with home behind them. */
const onScreen: Scene = (stage, r) => {
  const { width, height, ink } = stage;
  const rows = width / height > 2.4 ? 2 : width / height > 1.1 ? 2 : 3;
  const h = (height - 24) / rows;
  // Cells come out about 1.4 times as wide as high, with at least two columns. A picture of 1200
  // by 800 has 2 rows of 388, 1200 / 543 rounds to 2 columns, and each cell is 588 wide; tile 3
  // then starts at 600, 400.
  const columns = Math.max(2, Math.round(width / (h * 1.4)));
  const w = (width - 24) / columns;
  const first = Math.floor(r() * HOMES.length);
  const ground = ink('#4b2f5f');
  const tiles = Array.from({ length: rows * columns }, (_, i) => {
    // Takes one number from the shared `r` per tile and seeds a separate source with it, so what
    // one tile draws doesn't shift the choices of the next.
    const seed = randomOf(`${i}/${r()}`);
    const home = stageOf(
      placeOf(HOMES[(first + i * 3) % HOMES.length]),
      seed.pick(['gold', 'mint', 'blue', 'rose'] as const),
      1.4,
      seed,
    );
    // Helpers read the size from the stage, so the tile needs a copy with its own: the cell less 8
    // on each side.
    const small = { ...home, width: w - 16, height: h - 16 };
    const x = 12 + (i % columns) * w;
    const y = 12 + Math.floor(i / columns) * h;
    const [top, middle] = small.light.sky;
    // Traces the tile's edge for a thick line in the ground colour, painted after the nested svg
    // so that it covers the rim of the picture.
    const frame = draw`M${x + 8} ${y + 8}h${w - 16}v${h - 16}h${16 - w}Z`;
    return (
      draw`<svg x="${x + 8}" y="${y + 8}" width="${w - 16}" height="${h - 16}">` +
      box(0, 0, w, h, middle) +
      box(0, 0, w, h * 0.3, top, 0, 0.4) +
      landmark(small, home.place.landmarks[0], w * 0.72, h * 0.82, h / 330, 0.24) +
      box(0, h * 0.8, w, h, home.ink(home.place.leaf, 0.2)) +
      sitter(small, seed, w * 0.36, h * 0.98, h * 0.84, i === 1 ? HOST : undefined, false) +
      '</svg>' +
      line(frame, ground, 13) +
      line(draw`M${x + w - 40} ${y + h - 30}h0`, i === 1 ? ink(HOST) : '#ffffff', 15)
    );
  });
  return box(0, 0, width, height, ground) + tiles.join('');
};

const TEXT = '#4b2f5f';

/** What a screen shows below its title: `w` and `h` are its size, `card` draws a city `tall` high at a height. */
type Screen = (w: number, h: number, card: (top: number, at: number, tall: number) => string) => string;

const aList: Screen = (w, h, card) => {
  // The 180 covers 96 above the first card and 84 below the last, where the button starts at h -
  // 76. With w 300 and h 640 there are 2 steps of 230; each card is 178 high, and the 52 left over
  // hold its two caption bars.
  const count = Math.max(1, Math.round((h - 180) / (w * 0.72)));
  const step = (h - 180) / count;
  return (
    box(12, 54, w - 24, 26, '#f3ecf2', 13) + Array.from({ length: count }, (_, i) => card(96 + i * step, i, step - 52)).join('')
  );
};

const aConversation: Screen = (w, h) =>
  dot(w - 34, 34, 15, '#f2b84b') +
  [0.7, 0.48, 0.62, 0.36, 0.66, 0.5]
    .map((share, i) => {
      // Messages 1 and 4 are one's own: pink, and set against the right edge instead of the left.
      const own = i % 3 === 1;
      const tall = i % 2 ? 34 : 52;
      const top = 66 + (i * (h - 170)) / 6;
      const x = own ? w - 14 - w * share : 14;
      return (
        box(x, top, w * share, tall, own ? '#fbd3e4' : '#f0eaf0', 14) +
        line(
          draw`M${x + 14} ${top + 17}h${w * share - 36}${i % 2 ? '' : draw`M${x + 14} ${top + 34}h${w * share * 0.5}`}`,
          TEXT,
          6,
          '',
          0.35,
        )
      );
    })
    .join('');

const oneTour: Screen = (w, h, card) =>
  card(54, 2, h * 0.42) +
  dot(w * 0.24, h * 0.42 + 112, 21, '#f2b84b') +
  dot(w * 0.36, h * 0.42 + 112, 21, '#2f7f86') +
  dot(w * 0.48, h * 0.42 + 112, 21, '#d9785f') +
  line([0, 1, 2, 3].map((i) => draw`M18 ${h * 0.42 + 156 + i * 20}h${w * (i === 3 ? 0.4 : 0.82)}`).join(''), TEXT, 7, '', 0.25);

const aMonth: Screen = (w, h) => {
  // Six steps make seven columns, from 20 to w - 20.
  const step = (w - 40) / 6;
  // Nine rows at most, fewer if the screen is too short to keep them above the button. The marked
  // days sit at 2.3 steps down, which is row 2 at 1.15 steps a row, so the two factors must change
  // together.
  const rows = Array.from({ length: 9 }, (_, i) => draw`M20 ${86 + i * step * 1.15}H${w - 18}`).slice(
    0,
    Math.floor((h - 190) / (step * 1.15)),
  );
  return (
    beads(rows.join(''), '#f0e3ec', step * 0.74, step) +
    dot(20 + step * 3, 86 + step * 2.3, step * 0.42, HOST) +
    dot(20 + step * 4, 86 + step * 2.3, step * 0.42, '#f7a8c8') +
    dot(20 + step * 5, 86 + step * 2.3, step * 0.42, '#f7a8c8')
  );
};

/** The program in somebody's pocket. */
const inAPocket =
  (shown: Screen): Scene =>
  (outside, r) => {
    const stage = underLamp(outside);
    const { width, height, ink, place } = stage;
    // A picture as narrow as a telephone is one, from edge to edge.
    const isAlone = height > width * 1.5;
    const tall = height * (isAlone ? 1 : 0.86);
    const w = isAlone ? width : tall * 0.49;
    const first = Math.floor(r() * HOMES.length);
    // Draws around its own centre, so `x` and `y` are the middle of the telephone. The parameter
    // `first` hides the outer one, which lets a second device start at another home.
    const device = (x: number, y: number, first: number, content = shown) => {
      const inner = w - 22;
      // Text from `sky` has 'sky' replaced by a name made of `first` and `at`, such as card72 for
      // 7 and 2. Several skies share one picture, and without this they would share names too.
      const card = (top: number, at: number, high: number) => {
        const home = stageOf(
          placeOf(HOMES[(first + at) % HOMES.length]),
          (['gold', 'mint', 'rose'] as const)[at % 3],
          1,
          r.fork(`${first}${at}`),
        );
        const small = { ...home, width: inner - 24, height: high };
        return (
          cut(
            12,
            top,
            small.width,
            small.height,
            sky(small, small.height * 0.8, true).replaceAll('sky', `card${first}${at}`) +
              city(small, home.random, small.height, 0.62, 0.14, 0.6),
          ) +
          box(12, top + small.height + 10, inner * 0.62, 9, '#4b2f5f', 4) +
          box(12, top + small.height + 26, inner * 0.36, 7, '#4b2f5f', 3, 0.3) +
          dot(inner - 26, top + 16, 8, HOST)
        );
      };
      const screen =
        box(0, 0, inner, tall, '#ffffff') +
        box(14, 26, inner * 0.5, 14, TEXT, 6) +
        content(inner, tall, card) +
        box(inner * 0.2, tall - 76, inner * 0.6, 32, HOST, 16);
      return draw`<g transform="translate(${x} ${y})">${isAlone ? '' : box(-w / 2 + 10, -tall / 2 + 16, w, tall, '#2b1838', 30, 0.18)}${box(-w / 2, -tall / 2, w, tall, '#33203f', 30)}${cut(-w / 2 + 11, -tall / 2 + 11, inner, tall - 22, screen)}${box(-26, -tall / 2 + 16, 52, 9, '#33203f', 4)}</g>`;
    };
    if (isAlone) return device(width / 2, height / 2, first);
    // The pair reaches 1.12 w to the right of the middle, so it needs 2.24 w; the limit of 2.3 w
    // keeps it inside. The second device is painted first and shows a list, or a tour if the first
    // already shows the list.
    const ground = ink(mix(place.accent, '#ffffff', 0.66));
    return (
      box(0, 0, width, height, ground) +
      path(
        draw`M0 ${height * 0.7}Q${width * 0.3} ${height * 0.5} ${width * 0.6} ${height * 0.72}T${width} ${height * 0.6}V${height}H0Z`,
        '#ffffff',
        0.4,
      ) +
      strewn(r, 0, 0, width, height, 22, ink('#f2b84b'), 12, 0.8) +
      (width > w * 2.3 ? device(width * 0.5 + w * 0.62, height * 0.54, first + 3, shown === aList ? oneTour : aList) : '') +
      device(width > w * 2.3 ? width * 0.5 - w * 0.5 : width / 2, height * 0.5, first)
    );
  };

/** A lesson from far away, propped up against the fruit bowl. */
export function onATablet(lesson: Drawing, shape: number): Drawing {
  const { width, height } = measure(shape);
  // Takes the smaller of two limits, so the tablet fits both ways. At 1200 by 800 that is 576
  // rather than 686, and the width becomes 806.
  const h = Math.min(height * 0.72, (width * 0.8) / 1.4);
  const w = h * 1.4;
  const x = (width - w) / 2;
  const y = height * 0.44 - h / 2;
  // The viewBox scales the lesson to the frame. A lesson of another shape than 1.4 keeps its
  // proportions and is centred, with the dark case showing beside it.
  const screen = draw`<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="0 0 ${lesson.width} ${lesson.height}">${lesson.drawn}</svg>`;
  const orange = (at: number, size: number) =>
    dot(at + 5, height * 0.84 + 6, size, '#2b1838', 0.12) +
    dot(at, height * 0.84, size, '#f28a3a') +
    dot(at - size * 0.3, height * 0.84 - size * 0.3, size * 0.2, '#ffe0b8');
  const drawn =
    STROKES +
    box(0, 0, width, height, '#f6e6ee') +
    box(0, height * 0.8, width, height, '#e3c39f') +
    box(x - 14, y - 4, w + 44, h + 40, '#2b1838', 26, 0.12) +
    box(x - 22, y - 22, w + 44, h + 44, '#33203f', 26) +
    screen +
    dot(x + w - 26, y + 26, 9, HOST) +
    box(x + w * 0.3, y + h - 34, w * 0.4, 16, '#ffffff', 8, 0.6) +
    orange(x - 30, 34) +
    orange(x + 30, 28);
  return { width, height, drawn };
}

export const online: readonly Scene[] = [onScreen];
/**
 * `map` also passes an index, which `inAPocket` ignores; a second parameter there would receive
 * it.
 */
export const phone: readonly Scene[] = [aList, aConversation, oneTour, aMonth].map(inAPocket);
