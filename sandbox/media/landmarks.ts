/*
 * Merges six sets of drawings into one lookup by name, and places the chosen one, coloured by the
 * stage for its distance.
 */
import { BRIDGES } from './landmarks-bridges';
import { HALLS } from './landmarks-halls';
import { MOUNTS } from './landmarks-mounts';
import { PALACES } from './landmarks-palaces';
import { SHRINES } from './landmarks-shrines';
import { TOWERS } from './landmarks-towers';
import { put } from './pen';
import type { Stage } from './stage';

/**
 * Later spreads win, so a name used in two sets would keep only the last drawing.
 */
const LANDMARKS = { ...TOWERS, ...SHRINES, ...HALLS, ...BRIDGES, ...MOUNTS, ...PALACES };
export type Landmark = keyof typeof LANDMARKS;

/** Whether it is higher than wide. */
export const isTower = (name: Landmark) => Object.hasOwn(TOWERS, name);

export const landmark = (stage: Stage, name: Landmark, x: number, y: number, scale: number, distance = 0, wall?: string) =>
  put(x, y, scale, LANDMARKS[name](stage.coat(distance, wall)));
