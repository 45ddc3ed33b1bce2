type Piece = string | number | false | undefined | readonly string[];

const short = (value: number) => {
  const size = Math.abs(value);
  const steps = size < 8 ? 100 : size < 60 ? 10 : 2;
  return String(Math.round(value * steps) / steps).replace(/^(-?)0\./, '$1.');
};

/** SVG text: numbers lose their long tails, lists are joined, what is false is left out. */
export function draw(texts: TemplateStringsArray, ...pieces: Piece[]): string {
  let drawn = texts[0];
  for (const [i, piece] of pieces.entries()) {
    if (typeof piece === 'number') drawn += short(piece);
    else if (piece) drawn += typeof piece === 'string' ? piece : piece.join('');
    drawn += texts[i + 1];
  }
  return drawn;
}

const faint = (opacity: number) => (opacity < 1 ? draw` opacity="${opacity}"` : '');

export const path = (d: string, fill: string, opacity = 1) => `<path d="${d}" fill="${fill}"${faint(opacity)}/>`;
export const box = (x: number, y: number, w: number, h: number, fill: string, round = 0, opacity = 1) =>
  round > 0
    ? draw`<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${fill}"${faint(opacity)}/>`
    : path(draw`M${x} ${y}h${w}v${h}h${-w}Z`, fill, opacity);
export const dot = (x: number, y: number, r: number, fill: string, opacity = 1) =>
  draw`<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"${faint(opacity)}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, opacity = 1) =>
  draw`<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${faint(opacity)}/>`;

/** The rules that every stroke would otherwise carry along: r for round ends, d for dashes. */
export const STROKES = '<style>.r,.d{fill:none}.r{stroke-linecap:round;stroke-linejoin:round}</style>';

/** A stroke with round ends; with `dashes` it has square ones, and draws rows of windows, planks or columns in one go. */
export const line = (d: string, stroke: string, width: number, dashes = '', opacity = 1) =>
  draw`<path class="${dashes ? 'd' : 'r'}" d="${d}" stroke="${stroke}" stroke-width="${width}"${dashes && ` stroke-dasharray="${dashes}"`}${faint(opacity)}/>`;

/** A row of round dots along a path: lamps on a string, cabins of a wheel, beads. */
export const beads = (d: string, fill: string, size: number, gap: number, opacity = 1) =>
  draw`<path class="r" d="${d}" stroke="${fill}" stroke-width="${size}" stroke-dasharray="0 ${gap}"${faint(opacity)}/>`;

/** Dots strewn over an area: petals, pebbles, seeds. */
export const strewn = (
  r: Random,
  x: number,
  y: number,
  w: number,
  h: number,
  count: number,
  fill: string,
  size: number,
  opacity = 1,
) => line(Array.from({ length: count }, () => draw`M${x + r() * w} ${y + r() * h}h0`).join(''), fill, size, '', opacity);

/** Something drawn around its own origin, set down at a point of the picture; a negative width mirrors it. */
export const put = (x: number, y: number, scale: number, drawn: string, mirrored = false) =>
  draw`<g transform="translate(${x} ${y})scale(${mirrored ? -scale : scale}${mirrored && draw` ${scale}`})">${drawn}</g>`;

/** Numbers by chance, the same for the same seed. */
export interface Random {
  (): number;
  between(low: number, high: number): number;
  pick<Item>(items: readonly Item[]): Item;
  chance(share: number): boolean;
  /** A stream of its own, so that a wider crop with more houses keeps the same sun. */
  fork(name: string): Random;
}

export function hash(text: string): number {
  let value = 2166136261;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 16777619);
  return value >>> 0;
}

export function randomOf(seed: string): Random {
  let state = hash(seed);
  const next = () => {
    state += 0x6d2b79f5;
    let value = Math.imul(state ^ (state >>> 15), state | 1);
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61);
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
  return Object.assign(next, {
    between: (low: number, high: number) => low + next() * (high - low),
    pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)],
    chance: (share: number) => next() < share,
    fork: (name: string) => randomOf(`${seed}/${name}`),
  });
}

const channels = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** The colour at `share` of the way from one to the other; both as #rrggbb. */
export function mix(from: string, to: string, share: number): string {
  if (share <= 0) return from;
  const target = channels(to);
  const mixed = channels(from).map((value, i) => Math.round(value + (target[i] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
