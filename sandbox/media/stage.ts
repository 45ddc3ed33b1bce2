import { LIGHTS, seen, type Hour, type Light } from './light';
import type { Coat } from './masonry';
import { mix, type Random } from './pen';
import type { Place } from './regions';

/** Where a drawing happens: its measures, its place and its light. */
export interface Stage {
  readonly width: number;
  readonly height: number;
  readonly place: Place;
  readonly light: Light;
  readonly random: Random;
  /** A colour as the light shows it; at distance 1 it has faded into the haze. */
  ink(colour: string, distance?: number): string;
  /** The colours of a building in this place. */
  coat(distance?: number, wall?: string, roof?: string): Coat;
  /** Draws a thing in full the first time, and afterwards only refers to it. */
  again(name: string, drawn: () => string): string;
}

/** The size a scene is composed for: as wide as the crop asks, with figures of the same size in every shape. */
export function measure(shape: number): { width: number; height: number } {
  const bounded = Math.min(Math.max(shape, 0.4), 6);
  if (bounded >= 1.5) return { width: 600 * bounded, height: 600 };
  const width = 900 * Math.sqrt(bounded / 1.5);
  return { width, height: width / bounded };
}

type Ground = Pick<Stage, 'width' | 'height' | 'place' | 'random'>;

function lit(ground: Ground, light: Light): Stage {
  const known = new Map<string, string>();
  const ink = (colour: string, distance = 0) => {
    const key = colour + distance;
    let shown = known.get(key);
    if (!shown) known.set(key, (shown = seen(light, colour, distance)));
    return shown;
  };
  const { stone, roof: tiles, accent, leaf } = ground.place;
  const coat = (distance = 0, wall = stone, roof = tiles): Coat => {
    const at = (colour: string) => ink(colour, distance);
    return {
      wall: at(wall),
      shade: at(mix(wall, '#5b2f55', 0.24)),
      roof: at(roof),
      ridge: at(mix(roof, '#3a1f4a', 0.28)),
      dusk: at('#3a1f4a'),
      pane: light.lit ? mix('#ffdc8f', light.haze, distance * 0.5) : at(mix('#5b4468', wall, 0.16)),
      accent: at(accent),
      leaf: at(leaf),
      pale: at(mix('#fff3e4', wall, 0.16)),
      white: at('#fffaf2'),
      gold: at('#f2b84b'),
      red: at('#d8492f'),
    };
  };
  const drawnBefore = new Set<string>();
  const again = (name: string, drawn: () => string) => {
    if (drawnBefore.has(name)) return `<use href="#${name}"/>`;
    drawnBefore.add(name);
    return `<g id="${name}">${drawn()}</g>`;
  };
  return { ...ground, light, ink, coat, again };
}

export const stageOf = (place: Place, hour: Hour, shape: number, random: Random): Stage =>
  lit({ ...measure(shape), place, random }, LIGHTS[hour]);

/** The same place under a lamp: what lies on the table is bright at any hour. */
export const underLamp = (stage: Stage): Stage => lit(stage, { ...stage.light, dim: Math.min(stage.light.dim, 0.03) });

/** A composition, drawn anew for each shape; whatever it leaves open is decided by `r`. */
export type Scene = (stage: Stage, r: Random) => string;

/** A finished drawing and the measures of its canvas. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly drawn: string;
}
