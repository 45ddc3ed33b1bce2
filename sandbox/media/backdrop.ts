/*
 * Draws what stands behind the people of a picture: skylines, quays, bridges, lanes and the view
 * from a window. The functions return SVG as strings, and what comes later in a string is painted
 * over what came before, so the order of the parts is their depth. Colours go through the stage,
 * mostly mixed from the place's own stone or leaf. Lanes and windows both build on the same
 * skyline.
 */
import { house, rooftops, terrace } from './houses';
import { landmark, type Landmark } from './landmarks';
import { columns } from './masonry';
import { box, draw, line, mix, path, type Random, strewn } from './pen';
import { cyclist, HOST, passer } from './people';
import type { Stage } from './stage';
import { sky } from './weather';

/** The place from afar: its mountain, its roofs, and its landmarks standing out of them. */
export function city(stage: Stage, r: Random, y: number, size = 1, distance = 0.3, focus = 0.62): string {
  const { width, place } = stage;
  const [first, ...others] = place.landmarks;
  // Two places beside the main landmark: a focus of 0.62 gives 0.22 and 0.92, one of 0.5 gives 0.9
  // and 0.08. A third further landmark would have no spot, hence the slice below.
  const spots = [focus > 0.5 ? focus - 0.4 : focus + 0.4, focus > 0.5 ? 0.92 : 0.08];
  // From back to front: mountain, high roofs, lesser landmarks, the main one, and low roofs over
  // their feet.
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

/** What people walk on; at night it takes on the colour of the sky. */
export const pavement = ({ ink, light, place }: Stage) => ink(mix(place.stone, '#f6e6d6', 0.5), light.dim > 0.3 ? 0.5 : 0);

/** A quay: its wall down to the water, and the street on top. */
export const quay = (stage: Stage, y: number, drop = 20) => {
  const { width } = stage;
  const stone = stage.ink(mix(stage.place.stone, '#7a5a70', 0.5));
  // The dashes are as thick as half the wall: blocks of 26 with gaps of 2 make a course of stone.
  return (
    box(0, y - 7, width, 9, pavement(stage)) +
    box(0, y, width, drop, stone) +
    line(draw`M0 ${y + drop * 0.5}H${width}`, stage.ink('#3b2b4f'), drop * 0.5, '26 2', 0.12)
  );
};

export const railing = (stage: Stage, x: number, y: number, w: number, h: number) => {
  const iron = stage.ink('#3b2b4f');
  // The number of bars follows from the height, so their spacing looks alike at any size: 180 wide
  // and 50 high makes 10.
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
  // A quadratic curve reaches half the height of its control point, so the crown lies `rise` above
  // the ends, not twice that.
  const top = draw`M${x - w / 2} ${y - foot * 0.5}Q${x} ${y - foot * 0.5 - rise * 2} ${x + w / 2} ${y - foot * 0.5}`;
  const openings = Array.from({ length: count }, (_, i) => {
    const span = (w * 0.84) / count;
    const middle = x - w * 0.42 + span * (i + 0.5);
    const half = span * 0.42;
    // The height of the deck above this arch's middle, made smaller so that masonry remains over
    // the opening; outer arches come out lower.
    const high = (foot * 0.5 + rise * (1 - ((middle - x) / (w / 2)) ** 2)) * (count > 1 ? 0.8 : 0.76);
    return draw`M${middle + half} ${y + 6}C${middle + half} ${y - high * 1.2} ${middle - half} ${y - high * 1.2} ${middle - half} ${y + 6}Z`;
  });
  // The same curve as `top`, by the share of the width: x - w * 0.16 is 0.34. Change both
  // together, or people float or sink.
  const at = (t: number) => y - foot * 0.5 - rise * (1 - (t * 2 - 1) ** 2);
  // People come first, so that the parapet covers their legs. The even-odd rule turns the openings
  // into holes that show what lies behind.
  return (
    cyclist(stage, r, x - w * 0.16, at(0.34) - 2, 74, HOST) +
    passer(stage, r, x + w * 0.16, at(0.66) - 2, 58) +
    passer(stage, r, x + w * 0.24, at(0.74) - 1, 56) +
    `<path fill-rule="evenodd" d="${top}V${Math.round(y + 6)}H${Math.round(x - w / 2)}Z${openings.join('')}" fill="${c.wall}"/>` +
    line(top, c.pale, 5) +
    `<g transform="translate(0 -24)">${line(top, c.dusk, 3)}</g><g transform="translate(0 -12)">${line(top, c.dusk, 22, '2 11', 0.75)}</g>`
  );
}

/** Houses that step back on both sides of a lane; the way ends at the landmark. */
export function lane(stage: Stage, r: Random, horizon: number, tall: number, floor: string): string {
  const { width, height, place } = stage;
  // Starts with the farthest house, so that nearer ones overlap it.
  const wing = (side: 1 | -1) =>
    [4, 3, 2, 1, 0]
      .map((i) => {
        const size = 1 - i * 0.16;
        // Steps inwards shrink with distance: 530, 452, 382, 320 and 266 from the middle in a wide
        // picture.
        const x = width / 2 + side * (Math.min(width * 0.5, 520) - i * i * -4 - i * 82 + 10);
        return house(stage, r, x, horizon + (height - horizon) * 0.62 * (1 - i / 4.4) ** 1.3, 150 * size, tall * size, i * 0.08);
      })
      .join('');
  // The same limit as in `wing`; beyond a width of 1120, terraces fill what the lane leaves free
  // at the sides.
  const spread = Math.min(width * 0.5, 520);
  return (
    city(stage, r, horizon + 6, 0.9, 0.36, 0.5) +
    box(0, horizon, width, height - horizon, floor) +
    path(
      draw`M${width / 2 - 40} ${horizon}H${width / 2 + 40}L${width / 2 + spread * 0.9} ${height}H${width / 2 - spread * 0.9}Z`,
      stage.ink('#fff3e4'),
      0.22,
    ) +
    (width > 1120
      ? terrace(stage, r, -40, width / 2 - spread - 50, horizon + (height - horizon) * 0.62, tall * 0.8) +
        terrace(stage, r, width / 2 + spread + 50, width + 20, horizon + (height - horizon) * 0.62, tall * 0.8)
      : '') +
    wing(-1) +
    wing(1) +
    strewn(r, 0, height * 0.86, width, height * 0.13, 40, stage.ink(mix(place.stone, '#7a4a60', 0.35)), 5, 0.4)
  );
}

/** The colour of open land: greener near, paler far. */
export const meadow = (stage: Stage, share: number, distance = 0) => stage.ink(mix(stage.place.leaf, '#d9c86a', share), distance);

/** Palms and cypresses know no snow, and neither do green hills. */
export const isWarm = ({ place }: Stage) => place.trees.includes('palm') || place.trees.includes('cypress');
export const range = (stage: Stage): Landmark => (isWarm(stage) || stage.place.mount === 'peak' ? 'range' : 'ridge');

/**
 * A hill tower doesn't count as a mountain here and gives way to the general range.
 */
export const ridge = (stage: Stage, y: number) =>
  landmark(
    stage,
    stage.place.mount && stage.place.mount !== 'hillTower' ? stage.place.mount : range(stage),
    stage.width * 0.62,
    y,
    1.5,
    0.5,
    '#8a72a0',
  );

/** A part of the picture with edges of its own: a window, a canvas. */
export const cut = (x: number, y: number, w: number, h: number, drawn: string) =>
  draw`<svg x="${x}" y="${y}" width="${w}" height="${h}">${drawn}</svg>`;

/** The city through a window. */
export function view(stage: Stage, r: Random, x: number, y: number, w: number, h: number): string {
  // The skyline spreads over the stage's width, so it needs the window's size to fit in.
  const outside = { ...stage, width: w, height: h };
  const frame = draw`M${x} ${y}h${w}v${h}h${-w}ZM${x + w / 2} ${y}v${h}M${x} ${y + h * 0.36}h${w}`;
  // Renamed so that ids in this sky don't clash with those of another sky in the same picture.
  return (
    cut(x, y, w, h, sky(outside, h * 0.8, true).replaceAll('sky', 'pane') + city(outside, r, h, 0.72, 0.24, 0.6)) +
    line(frame, stage.ink('#fff3e4'), 9) +
    box(x - 14, y + h, w + 28, 12, stage.ink('#fff3e4'), 3)
  );
}
