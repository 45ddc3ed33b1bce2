import { mix } from './pen';

/** A time of day: the sky, and what it does to every colour below it. */
export interface Light {
  /** From the zenith to the horizon. */
  readonly sky: readonly [string, string, string];
  readonly sun: string;
  /** What far things fade into. */
  readonly haze: string;
  /** What lies over near things, and how thickly. */
  readonly shade: string;
  readonly dim: number;
  readonly water: string;
  /** Lamps and windows are lit. */
  readonly lit: boolean;
}

export const LIGHTS = {
  mint: {
    sky: ['#7fb8a2', '#b9dccb', '#edf5ea'],
    sun: '#fffbea',
    haze: '#cfe6d8',
    shade: '#2f6f73',
    dim: 0.03,
    water: '#6fa9b0',
    lit: false,
  },
  blue: {
    sky: ['#6db1d3', '#a9d6e8', '#eef6f1'],
    sun: '#fffdf0',
    haze: '#c8e4ec',
    shade: '#2f5f8a',
    dim: 0.03,
    water: '#4f9fb5',
    lit: false,
  },
  gold: {
    sky: ['#e58074', '#f9bd8b', '#fdebcd'],
    sun: '#fff6da',
    haze: '#f8cfa6',
    shade: '#8a3f55',
    dim: 0.06,
    water: '#7f9fa8',
    lit: false,
  },
  rose: {
    sky: ['#c85a8a', '#f59c8f', '#fcd9c4'],
    sun: '#fff0dc',
    haze: '#f3b3a6',
    shade: '#6d2f63',
    dim: 0.1,
    water: '#7c86a8',
    lit: false,
  },
  violet: {
    sky: ['#6f4a8e', '#c97fa8', '#ffd5c8'],
    sun: '#ffeede',
    haze: '#d79bb4',
    shade: '#43275f',
    dim: 0.2,
    water: '#6b6398',
    lit: true,
  },
  night: {
    sky: ['#231b40', '#4b3270', '#b4588a'],
    sun: '#fff4d6',
    haze: '#6c4380',
    shade: '#221a42',
    dim: 0.36,
    water: '#3a2a5c',
    lit: true,
  },
} satisfies Record<string, Light>;

export type Hour = keyof typeof LIGHTS;

/** A colour as this light shows it at a distance: 0 is near, where the street lamps reach; 1 has faded into the haze. */
export const seen = (light: Light, colour: string, distance = 0) =>
  mix(mix(colour, light.shade, distance ? light.dim : light.dim * 0.7), light.haze, distance);
