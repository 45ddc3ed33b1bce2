import { LIGHTS, seen, type Hour, type Light } from './light';
import type { Coat } from './masonry';
import { mix, type Random } from './pen';
import type { Place } from './places';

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
}

/** The size a scene is composed for: as wide as the crop asks, with figures of the same size in every shape. */
export function measure(shape: number): { width: number; height: number } {
  const bounded = Math.min(Math.max(shape, 0.4), 6);
  if (bounded >= 1.5) return { width: 600 * bounded, height: 600 };
  const width = 900 * Math.sqrt(bounded / 1.5);
  return { width, height: width / bounded };
}

export function stageOf(place: Place, hour: Hour, shape: number, random: Random): Stage {
  const light: Light = LIGHTS[hour];
  const known = new Map<string, string>();
  const ink = (colour: string, distance = 0) => {
    const key = colour + distance;
    let shown = known.get(key);
    if (!shown) known.set(key, (shown = seen(light, colour, distance)));
    return shown;
  };
  const coat = (distance = 0, wall = place.stone, roof = place.roof): Coat => {
    const at = (colour: string) => ink(colour, distance);
    return {
      wall: at(wall),
      shade: at(mix(wall, '#5b2f55', 0.24)),
      roof: at(roof),
      ridge: at(mix(roof, '#3a1f4a', 0.28)),
      dusk: at('#3a1f4a'),
      pane: light.lit ? mix('#ffdc8f', light.haze, distance * 0.5) : at(mix('#5b4468', wall, 0.16)),
      accent: at(place.accent),
      leaf: at(place.leaf),
      pale: at(mix('#fff3e4', wall, 0.16)),
      white: at('#fffaf2'),
      gold: at('#f2b84b'),
      red: at('#d8492f'),
    };
  };
  return { ...measure(shape), place, light, random, ink, coat };
}

/** A composition, drawn anew for each shape; whatever it leaves open is decided by `r`. */
export type Scene = (stage: Stage, r: Random) => string;
