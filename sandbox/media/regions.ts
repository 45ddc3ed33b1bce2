/*
 * Describes how a kind of place looks and offers ready-made regions to start from. A region holds
 * the shared traits, while walls, landmarks and water are still needed to make a full Place.
 * Several regions spread an earlier one and override some keys, so a change to CANALS also reaches
 * NORTH and MIDDLE, and METROPOLIS through NORTH. A base must be declared before the regions that
 * spread it.
 */
import type { Cuisine } from './food';
import type { HouseStyle } from './houses';
import type { Landmark } from './landmarks';
import type { Hour } from './light';
import type { Tree } from './plants';
import type { Vehicle } from './vehicles';
import type { Vessel } from './vessels';

/** What makes a place look like itself. */
export interface Place {
  /** The colours of its houses. */
  readonly walls: readonly string[];
  /** What its great buildings are made of. */
  readonly stone: string;
  readonly roof: string;
  readonly leaf: string;
  readonly accent: string;
  readonly houses: HouseStyle;
  /**
   * grove picks from this list, so a repeated name weights the choice: in CANALS, round fills two
   * of the three slots.
   */
  readonly trees: readonly Tree[];
  readonly food: Cuisine;
  readonly vessel: Vessel;
  readonly ride: Vehicle;
  /** Where most people are dark. */
  readonly people?: 'dark';
  /** Where people pray, or once did. */
  readonly shrine: Landmark;
  /** Where kings and popes spent the summer. */
  readonly palace?: Landmark;
  /** The light that suits it, the most typical first. */
  readonly hours: readonly Hour[];
  /** The silhouette, the best known first. */
  readonly landmarks: readonly Landmark[];
  readonly bridge?: Landmark;
  readonly mount?: Landmark;
  /** What it lies on; boats with sails keep to the sea. */
  readonly water: 'sea' | 'river' | 'none';
}

/**
 * The optional palace, bridge, mount and people remain allowed here, though none of the regions
 * below sets them.
 */
type Region = Omit<Place, 'walls' | 'landmarks' | 'water'>;

export const CANALS: Region = {
  stone: '#d9a27c',
  roof: '#7b4a63',
  leaf: '#5f8f6b',
  accent: '#3f7f8f',
  houses: 'gable',
  trees: ['round', 'round', 'poplar'],
  food: 'north',
  vessel: 'barge',
  shrine: 'church',
  ride: 'tram',
  hours: ['mint', 'rose', 'blue', 'violet'],
};
export const NORTH: Region = {
  ...CANALS,
  stone: '#cfae94',
  roof: '#5f6f86',
  houses: 'brick',
  vessel: 'ferry',
  ride: 'bus',
  hours: ['blue', 'gold', 'mint', 'violet'],
};
/**
 * ride repeats the value inherited from CANALS, so changing it there would not change it here.
 */
export const MIDDLE: Region = {
  ...CANALS,
  stone: '#e6cfa8',
  roof: '#b4563f',
  accent: '#4f8a8f',
  houses: 'mansard',
  vessel: 'rowing',
  shrine: 'cathedral',
  ride: 'tram',
  hours: ['gold', 'mint', 'rose', 'blue'],
};
export const SOUTH: Region = {
  stone: '#ecc494',
  roof: '#c8603f',
  leaf: '#5b8055',
  accent: '#2f7f86',
  houses: 'tile',
  trees: ['cypress', 'pine', 'olive'],
  food: 'south',
  vessel: 'sail',
  shrine: 'cathedral',
  ride: 'scooter',
  hours: ['gold', 'blue', 'rose', 'violet'],
};
/**
 * Stone, roof, leaf, accent, houses, vessel and shrine still come from SOUTH; the spread stands
 * first so that the keys after it win.
 */
export const IBERIA: Region = {
  ...SOUTH,
  trees: ['palm', 'olive', 'round'],
  food: 'iberia',
  ride: 'tram',
  hours: ['blue', 'gold', 'mint', 'rose'],
};
export const DESERT: Region = {
  ...SOUTH,
  houses: 'adobe',
  trees: ['palm', 'palm', 'olive'],
  food: 'orient',
  shrine: 'mosque',
  ride: 'taxi',
  hours: ['gold', 'rose', 'blue', 'violet'],
};
export const EAST: Region = {
  stone: '#e8d3b8',
  roof: '#4f5a74',
  leaf: '#5a8f72',
  accent: '#c2504f',
  houses: 'machiya',
  trees: ['cherry', 'pine', 'round'],
  food: 'east',
  vessel: 'rowing',
  shrine: 'pagoda',
  ride: 'taxi',
  hours: ['rose', 'mint', 'violet', 'blue'],
};
/**
 * Only stone is still inherited from EAST; the other keys are all replaced.
 */
export const TROPICS: Region = {
  ...EAST,
  roof: '#b4563f',
  leaf: '#3f8f6b',
  accent: '#2f7f86',
  houses: 'shophouse',
  trees: ['palm', 'round', 'palm'],
  food: 'spice',
  vessel: 'longtail',
  shrine: 'thai',
  ride: 'tuktuk',
  hours: ['gold', 'mint', 'rose', 'blue'],
};
/**
 * Built on NORTH, which is itself built on CANALS: the ferry comes from the former, the leaf,
 * accent and food from the latter.
 */
export const METROPOLIS: Region = {
  ...NORTH,
  stone: '#d8c3b4',
  roof: '#6f5a78',
  houses: 'tower',
  trees: ['round', 'poplar'],
  shrine: 'cathedral',
  ride: 'taxi',
  hours: ['rose', 'blue', 'violet', 'gold'],
};
/**
 * Roof, leaf, accent and houses pass from SOUTH through IBERIA. The spread is shallow, so a list
 * that is not overridden is the same array in both regions.
 */
export const ANDES: Region = {
  ...IBERIA,
  stone: '#e3b184',
  trees: ['round', 'olive'],
  food: 'latin',
  vessel: 'rowing',
  shrine: 'mission',
  ride: 'taxi',
  hours: ['blue', 'gold', 'mint', 'rose'],
};
