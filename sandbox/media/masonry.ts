import { box, draw, line, path } from './pen';

/** The colours that a building wears, already as the light of the picture shows them. */
export interface Coat {
  readonly wall: string;
  /** The wall's darker neighbour, for mouldings and recesses. */
  readonly shade: string;
  readonly roof: string;
  readonly ridge: string;
  /** Laid thinly over whatever the sun doesn't reach. */
  readonly dusk: string;
  readonly pane: string;
  readonly accent: string;
  readonly leaf: string;
  readonly pale: string;
  readonly white: string;
  readonly gold: string;
  readonly red: string;
}

/** All of these stand with the middle of their foot at x, y; the sun is on their left. */
export const block = (c: Coat, x: number, y: number, w: number, h: number, wall = c.wall) =>
  box(x - w / 2, y - h, w, h, wall) + box(x + w * 0.18, y - h, w * 0.32, h, c.dusk, 0, 0.2);

export const spike = (c: Coat, x: number, y: number, w: number, h: number, roof = c.roof) =>
  path(draw`M${x - w / 2} ${y}L${x} ${y - h}L${x + w / 2} ${y}Z`, roof) +
  path(draw`M${x + w * 0.1} ${y}L${x} ${y - h}L${x + w / 2} ${y}Z`, c.dusk, 0.24);

/** A dome; `tip` draws its top up into a point. */
export const dome = (c: Coat, x: number, y: number, w: number, h: number, roof = c.roof, tip = 0) => {
  const r = w / 2;
  const top = y - h;
  const left = draw`M${x - r} ${y}C${x - r * 1.06} ${y - h * 0.62} ${x - r * 0.5} ${top} ${x} ${top - tip}`;
  const right = draw`C${x + r * 0.5} ${top} ${x + r * 1.06} ${y - h * 0.62} ${x + r} ${y}`;
  return (
    path(`${left}${right}Z`, roof) +
    path(draw`M${x} ${top - tip}${right}H${x + r * 0.3}Q${x + r * 0.5} ${y - h * 0.6} ${x} ${top - tip}Z`, c.dusk, 0.22)
  );
};

/** Openings with round heads, `count` of them spread over the width. */
export const arches = (x: number, y: number, w: number, h: number, count: number, fill: string, share = 0.56) => {
  const step = w / count;
  const r = (step * share) / 2;
  const openings = Array.from(
    { length: count },
    (_, i) => draw`M${x - w / 2 + step * (i + 0.5) - r} ${y}v${r - h}a${r} ${r} 0 0 1 ${r * 2} 0V${y}Z`,
  );
  return path(openings.join(''), fill);
};

/** Upright bars over a width: columns, ribs, railings. */
export const columns = (x: number, y: number, w: number, h: number, count: number, fill: string, share = 0.4) => {
  const bar = (w / count) * share;
  return line(draw`M${x - w / 2} ${y - h / 2}h${w}`, fill, h, draw`0 ${(w / count - bar) / 2} ${bar} ${(w / count - bar) / 2}`);
};

/** Rows of windows in one stroke. */
export const panes = (
  x: number,
  y: number,
  w: number,
  h: number,
  rows: number,
  count: number,
  fill: string,
  wide = 0.46,
  high = 0.5,
) => {
  const step = w / count;
  const rise = h / rows;
  const levels = Array.from({ length: rows }, (_, i) => draw`M${x - w / 2} ${y - rise * (i + 0.5)}h${w}`);
  return line(levels.join(''), fill, rise * high, draw`0 ${(step * (1 - wide)) / 2} ${step * wide} ${(step * (1 - wide)) / 2}`);
};

export const pole = (x: number, y: number, h: number, fill: string, width = 2) => line(draw`M${x} ${y}v${-h}`, fill, width);
