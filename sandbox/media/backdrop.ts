import { rooftops } from './houses';
import { landmark } from './landmarks';
import { arches, block, columns } from './masonry';
import { box, draw, line, mix, path, type Random } from './pen';
import { cyclist, HOST, passer } from './people';
import type { Stage } from './stage';

/** The place from afar: its mountain, its roofs, and its landmarks standing out of them. */
export function city(stage: Stage, r: Random, y: number, size = 1, distance = 0.3, focus = 0.62): string {
  const { width, place } = stage;
  const [first, ...others] = place.landmarks;
  const spots = [focus > 0.5 ? focus - 0.4 : focus + 0.4, focus > 0.5 ? 0.92 : 0.08];
  return (
    (place.mount
      ? landmark(
          stage,
          place.mount,
          width * (focus > 0.5 ? 0.3 : 0.7),
          y,
          1.25 * size,
          Math.min(0.8, distance + 0.36),
          mix(place.stone, '#7a5f96', 0.6),
        )
      : '') +
    rooftops(stage, r, -20, width, y, 92 * size, Math.min(0.8, distance + 0.3)) +
    others
      .slice(0, 2)
      .map((name, i) => landmark(stage, name, width * spots[i], y, 0.8 * size, distance + 0.16))
      .join('') +
    landmark(stage, first, width * focus, y, 1.1 * size, distance) +
    rooftops(stage, r, -30, width, y, 44 * size, distance + 0.06)
  );
}

/** What people walk on. */
export const pavement = (stage: Stage) => stage.ink(mix(stage.place.stone, '#f6e6d6', 0.5));

/** A quay: its wall down to the water, and the street on top. */
export const quay = (stage: Stage, y: number, drop = 20) => {
  const { width } = stage;
  const stone = stage.ink(mix(stage.place.stone, '#7a5a70', 0.5));
  return (
    box(0, y - 7, width, 9, pavement(stage)) +
    box(0, y, width, drop, stone) +
    line(draw`M0 ${y + drop * 0.5}H${width}`, stage.ink('#3b2b4f'), drop * 0.5, '26 2', 0.12)
  );
};

export const railing = (stage: Stage, x: number, y: number, w: number, h: number) => {
  const iron = stage.ink('#3b2b4f');
  return (
    line(draw`M${x} ${y - h}h${w}M${x} ${y - h * 0.2}h${w}`, iron, h * 0.09) +
    columns(x + w / 2, y, w, h, Math.round(w / (h * 0.36)), iron, 0.16)
  );
};

/** A stone bridge of one or more arches, with somebody crossing. */
export function stoneBridge(stage: Stage, r: Random, x: number, y: number, w: number, count = 1): string {
  const rise = w * (count > 1 ? 0.1 : 0.2);
  const foot = w * (count > 1 ? 0.13 : 0.2);
  const c = stage.coat(0, mix(stage.place.stone, '#a86a6a', 0.35));
  const top = draw`M${x - w / 2} ${y - foot * 0.5}Q${x} ${y - foot * 0.5 - rise * 2} ${x + w / 2} ${y - foot * 0.5}`;
  const openings = Array.from({ length: count }, (_, i) => {
    const span = (w * 0.84) / count;
    const middle = x - w * 0.42 + span * (i + 0.5);
    const half = span * 0.42;
    const high = (foot * 0.5 + rise * (1 - ((middle - x) / (w / 2)) ** 2)) * (count > 1 ? 0.8 : 0.76);
    return draw`M${middle + half} ${y + 6}C${middle + half} ${y - high * 1.2} ${middle - half} ${y - high * 1.2} ${middle - half} ${y + 6}Z`;
  });
  const at = (t: number) => y - foot * 0.5 - rise * (1 - (t * 2 - 1) ** 2);
  return (
    cyclist(stage, r, x - w * 0.16, at(0.34) - 2, 74, HOST) +
    passer(stage, r, x + w * 0.16, at(0.66) - 2, 58) +
    passer(stage, r, x + w * 0.24, at(0.74) - 1, 56) +
    `<path fill-rule="evenodd" d="${top}V${Math.round(y + 6)}H${Math.round(x - w / 2)}Z${openings.join('')}" fill="${c.wall}"/>` +
    line(top, c.pale, 5) +
    `<g transform="translate(0 -24)">${line(top, c.dusk, 3)}</g><g transform="translate(0 -12)">${line(top, c.dusk, 22, '2 11', 0.75)}</g>`
  );
}

/** An arcade with the light behind it. */
export const arcade = (stage: Stage, x: number, y: number, w: number, h: number, count: number) => {
  const c = stage.coat(0);
  return (
    block(c, x, y, w, h) +
    arches(x, y, w * 0.96, h * 0.74, count, c.pane, 0.7) +
    path(draw`M${x - w / 2 - 5} ${y - h}h${w + 10}v7h${-w - 10}Z`, c.pale)
  );
};
