/** A number from 0 to 1 that belongs to a point of a grid, and to one of several grids. */
export function chance(x: number, y: number, grid = 0) {
  let value = Math.imul(x, 0x27d4eb2d) ^ Math.imul(y, 0x165667b1) ^ Math.imul(grid + 1, 0x9e3779b1);
  value = Math.imul(value ^ (value >>> 15), 0x85ebca6b);
  value = Math.imul(value ^ (value >>> 13), 0xc2b2ae35);
  return ((value ^ (value >>> 16)) >>> 0) / 4294967296;
}

const ease = (share: number) => share * share * (3 - 2 * share);

/** Rolling hills from -1 to 1 over the whole plane; a hill is about one unit wide. */
export function hills(x: number, y: number, grid = 0) {
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const [across, down] = [ease(x - left), ease(y - top)];
  const row = (at: number) => chance(left, at, grid) * (1 - across) + chance(left + 1, at, grid) * across;
  return (row(top) * (1 - down) + row(top + 1) * down) * 2 - 1;
}
