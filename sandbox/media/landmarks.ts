import { HALLS, MOUNTS } from './landmarks-halls';
import { SHRINES } from './landmarks-shrines';
import { TOWERS } from './landmarks-towers';
import { put } from './pen';
import type { Stage } from './stage';

const LANDMARKS = { ...TOWERS, ...SHRINES, ...HALLS, ...MOUNTS };
export type Landmark = keyof typeof LANDMARKS;

export const landmark = (stage: Stage, name: Landmark, x: number, y: number, scale: number, distance = 0, wall?: string) =>
  put(x, y, scale, LANDMARKS[name](stage.coat(distance, wall)));
