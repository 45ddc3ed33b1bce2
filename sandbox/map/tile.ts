import { draw } from '../media/pen';
import { chance, hills } from './noise';

/** Pixels along the side of a tile. */
const SIDE = 256;
/** The equator in metres: the plane of web maps is a square of this size. */
const WORLD = 40_075_016;
/** From one street to the next, in metres of that plane. */
const BLOCK = 230;
const RIVER = 190;
/** How far apart two bends of a river are. */
const BEND = 4200;

/** The marketplace's own: plum, sage and warm white. */
const QUARTERS = ['#f7f2f0', '#f9f5f3', '#f5f0ee'];
const HOUSES = '#ede6e6';
const GREEN = '#dbe6df';
const WATER = '#f0dcec';
const STREET = '#fff';
const KERB = '#e8e2e6';

type Point = readonly [number, number];

/** Where two streets cross: on a grid that somebody has bent, so that no quarter looks like the next. */
function crossing(column: number, row: number): Point {
  const bend = (grid: number) => 3 * hills(column / 11, row / 11, grid) + 0.28 * (chance(column, row, grid) - 0.5);
  return [(column + bend(1)) * BLOCK, (row + bend(2)) * BLOCK];
}

/** Four houses around the yard of a block. */
function houses([left, right, below, across]: readonly Point[]) {
  const inside = (x: number, y: number): Point =>
    [0, 1].map((axis) => {
      const [top, bottom] = [left[axis] + x * (right[axis] - left[axis]), below[axis] + x * (across[axis] - below[axis])];
      return top + y * (bottom - top);
    }) as unknown as Point;
  const sides = [0.16, 0.56].flatMap((x) => [0.16, 0.56].map((y) => [x, y] as const));
  return sides.map(([x, y]) => [inside(x, y), inside(x + 0.28, y), inside(x + 0.28, y + 0.28), inside(x, y + 0.28)]);
}

/** The line along which a landscape is at sea level, found square by square. */
function riverBed(from: Point, size: number, margin: number) {
  const step = size / 16;
  const heights = (x: number, y: number) => hills(x / BEND, y / BEND, 3);
  const reach = Math.ceil(margin / step);
  const first = [Math.floor(from[0] / step) - reach, Math.floor(from[1] / step) - reach] as const;
  const count = 17 + 2 * reach;
  const lines: [Point, Point][] = [];
  for (let row = 0; row < count; row++)
    for (let column = 0; column < count; column++) {
      const corners = [0, 1, 3, 2].map((corner): Point => [
        (first[0] + column + (corner & 1)) * step,
        (first[1] + row + (corner >> 1)) * step,
      ]);
      const levels = corners.map(([x, y]) => heights(x, y));
      const shore = corners.flatMap((corner, at): Point[] => {
        const next = (at + 1) % 4;
        if (levels[at] > 0 === levels[next] > 0) return [];
        const share = levels[at] / (levels[at] - levels[next]);
        return [[corner[0] + share * (corners[next][0] - corner[0]), corner[1] + share * (corners[next][1] - corner[1])]];
      });
      for (let at = 0; at + 1 < shore.length; at += 2) lines.push([shore[at], shore[at + 1]]);
    }
  return lines;
}

/** One square of a city that exists nowhere else: the same for everybody, and its edges meet those of its neighbours. */
export function mapTile(zoom: number, column: number, row: number) {
  const size = WORLD / 2 ** zoom;
  const scale = SIDE / size;
  const from: Point = [column * size, row * size];
  const at = ([x, y]: Point) => draw`${(x - from[0]) * scale} ${(y - from[1]) * scale}`;
  const block = BLOCK * scale;
  /** From afar only every second, fourth … street is drawn. */
  const every = 2 ** Math.max(0, Math.ceil(Math.log2(15 / block)));

  /** The streets bend by up to three blocks, and wide ones reach over the edge. */
  const begin = (metres: number) => (Math.floor(metres / BLOCK / every) - Math.ceil(5 / every)) * every;
  const end = (metres: number) => Math.ceil((metres + size) / BLOCK) + 5;
  const streets: Record<'lane' | 'street' | 'avenue', string[]> = { lane: [], street: [], avenue: [] };
  const kindOf = (line: number) => (line % 12 === 0 ? 'avenue' : line % 4 === 0 ? 'street' : 'lane');
  const quarters = new Map<string, string>();

  for (let y = begin(from[1]); y <= end(from[1]); y += every)
    for (let x = begin(from[0]); x <= end(from[0]); x += every) {
      const corners = [crossing(x, y), crossing(x + every, y), crossing(x, y + every), crossing(x + every, y + every)];
      const [here, right, below, across] = corners.map(at);
      const isPark = hills(x / 4, y / 4, 4) > 0.62;
      const fill = (colour: string, shape: string) => quarters.set(colour, (quarters.get(colour) ?? '') + shape);
      fill(isPark ? GREEN : QUARTERS[Math.floor(chance(x, y, 5) * QUARTERS.length)], `M${here}L${right}L${across}L${below}Z`);
      if (!isPark && block > 60) for (const house of houses(corners)) fill(HOUSES, `M${house.map(at).join('L')}Z`);
      // Parks have no lanes, and now and then two blocks have grown together.
      const isOpen = (line: number, grid: number) => kindOf(line) !== 'lane' || (!isPark && chance(x, y, grid) > 0.12);
      if (isOpen(y, 6)) streets[kindOf(y)].push(`M${here}L${right}`);
      if (isOpen(x, 7)) streets[kindOf(x)].push(`M${here}L${below}`);
    }

  const river = riverBed(from, size, RIVER).map(([a, b]) => `M${at(a)}L${at(b)}`);
  const stroke = (lines: readonly string[], colour: string, width: number) =>
    draw`<path d="${lines}" stroke="${colour}" stroke-width="${width}"/>`;
  const wide = Math.max(1, block / 10);
  const road = (lines: readonly string[], width: number) => stroke(lines, KERB, width + 1.5) + stroke(lines, STREET, width);
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 ${SIDE} ${SIDE}">`,
    ...[...quarters].map(([colour, shapes]) => `<path d="${shapes}" fill="${colour}"/>`),
    '<g fill="none" stroke-linecap="round" stroke-linejoin="round">',
    road(streets.lane, wide),
    road(river, RIVER * scale + 3 * wide),
    stroke(river, WATER, Math.max(1.5, RIVER * scale)),
    stroke(streets.street, KERB, 1.9 * wide + 1.5),
    road(streets.avenue, 2.8 * wide),
    stroke(streets.street, STREET, 1.9 * wide),
    '</g></svg>',
  ].join('');
}
