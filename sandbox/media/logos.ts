import { draw, hash, line } from './pen';

/** Round letters drawn with one pen: strokes within 40 by 40, stems up to -20, tails down to 60, and how wide each is. */
const LETTERS: Record<string, readonly [strokes: string, width: number]> = {
  a: ['M40 20A20 20 0 1 1 0 20A20 20 0 1 1 40 20M40 0V40', 40],
  b: ['M0 -20V40M0 20A20 20 0 1 1 40 20A20 20 0 1 1 0 20', 40],
  c: ['M34 6A20 20 0 1 0 34 34', 34],
  d: ['M40 -20V40M40 20A20 20 0 1 1 0 20A20 20 0 1 1 40 20', 40],
  e: ['M0 20H40A20 20 0 1 0 34 34', 40],
  f: ['M24 -20Q8 -22 8 -4V40M-2 4H22', 22],
  g: ['M40 20A20 20 0 1 1 0 20A20 20 0 1 1 40 20M40 0V42Q40 60 20 60Q8 60 4 54', 40],
  h: ['M0 -20V40M0 18Q0 0 17 0T34 18V40', 34],
  i: ['M0 0V40M0 -17h0', 0],
  j: ['M8 0V46Q8 60 -6 58M8 -17h0', 8],
  k: ['M0 -20V40M28 0L2 22L30 40', 29],
  l: ['M0 -20V40', 0],
  m: ['M0 0V40M0 16Q0 0 14 0T28 16V40M28 16Q28 0 42 0T56 16V40', 56],
  n: ['M0 0V40M0 18Q0 0 17 0T34 18V40', 34],
  o: ['M40 20A20 20 0 1 1 0 20A20 20 0 1 1 40 20', 40],
  p: ['M0 0V60M0 20A20 20 0 1 1 40 20A20 20 0 1 1 0 20', 40],
  q: ['M40 0V60M40 20A20 20 0 1 1 0 20A20 20 0 1 1 40 20', 40],
  r: ['M0 0V40M0 18Q0 0 20 1', 18],
  s: ['M27 6Q20 0 13 0Q1 0 1 10T14 20T28 30T14 40Q6 40 0 33', 28],
  t: ['M8 -14V28Q8 42 24 39M-2 2H22', 22],
  u: ['M0 0V22Q0 40 17 40T34 22V0M34 0V40', 34],
  v: ['M0 0L17 40L34 0', 34],
  w: ['M0 0L14 40L28 4L42 40L56 0', 56],
  x: ['M0 0L30 40M30 0L0 40', 30],
  y: ['M0 0L17 38M34 0L10 60', 34],
  z: ['M2 0H30L0 40H32', 31],
  '-': ['M0 20H18', 18],
};

const INKS = ['#2f5f8a', '#b4336f', '#2f7f72', '#d05a3a', '#5b3f8e', '#35354f'];

/** Every mark starts from the same square of 56, to the left of the name. */
const MARKS = [
  (ink: string) => `<circle cx="20" cy="20" r="26" fill="${ink}"/><path d="M20 -6a26 26 0 0 1 0 52Z" fill="#fff" opacity=".35"/>`,
  (ink: string) =>
    `<path d="M-6 -6h24v24h-24ZM22 22h24v24h-24Z" fill="${ink}"/><circle cx="34" cy="6" r="12" fill="${ink}" opacity=".5"/><circle cx="6" cy="34" r="12" fill="${ink}" opacity=".5"/>`,
  (ink: string) => `<path d="M20 -8L48 20L20 48L-8 20Z" fill="${ink}"/><path d="M20 6L34 20L20 34L6 20Z" fill="#fff"/>`,
  (ink: string) =>
    `<path d="M-6 46Q-6 -6 46 -6Q46 46 -6 46Z" fill="${ink}"/><path d="M-6 46L28 12" stroke="#fff" stroke-width="5"/>`,
];

/** The wordmark of a company, and how wide it has become; 92 high, with little around it, since it's shown as small as 28 pixels. */
export function logo(name: string, onColor = false): { width: number; drawn: string } {
  const chance = hash(name);
  const ink = onColor ? '#fff' : INKS[chance % INKS.length]!;
  let x = 74;
  const letters = Array.from(name.toLowerCase(), (letter) => {
    const [strokes, width] = LETTERS[letter] ?? ['', 14];
    const placed = draw`<g transform="translate(${x} 0)">${line(strokes, ink, 12)}</g>`;
    x += width + 20;
    return placed;
  });
  const mark = MARKS[(chance >>> 5) % MARKS.length](ink);
  return { width: x + 18, drawn: `<g transform="translate(20 26)">${mark}${letters.join('')}</g>` };
}
