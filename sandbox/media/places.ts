/*
 * Keeps the look of each city as plain data and answers for any slug, known or not. Ten regions
 * hold the shared traits, some built by spreading another; a city spreads one region, adds its
 * walls and landmarks and overrides what differs. placeOf returns a known city's entry as it is,
 * and for other slugs combines three entries picked by a stream seeded with the slug. The table's
 * order therefore matters: the picks go by position, so adding, removing or moving a city can
 * change how unknown places look.
 */
import type { Cuisine } from './food';
import type { HouseStyle } from './houses';
import type { Landmark } from './landmarks';
import type { Hour } from './light';
import { randomOf } from './pen';
import type { Tree } from './plants';
import type { Vessel } from './vessels';

/** What makes a place look like itself. */
export interface Place {
  /** The colours of its houses. */
  readonly walls: readonly string[];
  /** What its great buildings are made of. */
  readonly stone: string;
  /**
   * Like the other colours here this is written as #rrggbb, the form that mix can read. The region
   * supplies it and a city may replace it, as paris does with #66789a.
   */
  readonly roof: string;
  /**
   * No city replaces this, so it changes for a whole region at once. CANALS passes its value on to
   * NORTH, MIDDLE and METROPOLIS, SOUTH to IBERIA, DESERT and ANDES.
   */
  readonly leaf: string;
  /**
   * Comes from the region unless the city has its own, as london, seoul and bali do.
   */
  readonly accent: string;
  /**
   * A single style rather than a list, so a place doesn't mix them: tokyo is 'tower' throughout,
   * though its region says 'machiya'.
   */
  readonly houses: HouseStyle;
  /**
   * Repeats act as weights in an even pick: from 'round', 'round', 'poplar' two trees in three are
   * round. The list must not be empty, since pick would then return undefined.
   */
  readonly trees: readonly Tree[];
  /**
   * Independent of the region's other traits: sydney is built like METROPOLIS but has the food of
   * 'iberia'.
   */
  readonly food: Cuisine;
  /**
   * Required for each place, inland ones too, so code that draws water needs no fallback; madrid
   * and kathmandu have 'rowing'.
   */
  readonly vessel: Vessel;
  /** Where people pray, or once did. */
  readonly shrine: Landmark;
  /** The light that suits it, the most typical first. */
  readonly hours: readonly Hour[];
  /** The silhouette, the best known first. */
  readonly landmarks: readonly Landmark[];
  /**
   * No region sets a bridge, so it is there only where a city names one, and a reader has to cope
   * with undefined. An unknown place inherits it together with the houses, not with the
   * silhouette.
   */
  readonly bridge?: Landmark;
  /**
   * Also absent from the regions and undefined for many cities. In an unknown place it comes with
   * the landmarks, so that hill and skyline belong together.
   */
  readonly mount?: Landmark;
}

/**
 * Leaving out walls and landmarks makes the compiler demand both from each city; the remaining
 * required traits have to be complete in the region itself.
 */
type Region = Omit<Place, 'walls' | 'landmarks'>;

/**
 * Complete in itself, and the base of NORTH and MIDDLE, and through NORTH of METROPOLIS. A change
 * to leaf or food here reaches all of them, while houses and hours are replaced in each.
 */
const CANALS: Region = {
  stone: '#d9a27c',
  roof: '#7b4a63',
  leaf: '#5f8f6b',
  accent: '#3f7f8f',
  houses: 'gable',
  trees: ['round', 'round', 'poplar'],
  food: 'north',
  vessel: 'barge',
  shrine: 'church',
  hours: ['mint', 'rose', 'blue', 'violet'],
};
/**
 * The spread has to come first, because later keys win; placed last, it would undo the values set
 * here. Leaf, accent, trees, food and shrine remain those of CANALS.
 */
const NORTH: Region = {
  ...CANALS,
  stone: '#cfae94',
  roof: '#5f6f86',
  houses: 'brick',
  vessel: 'ferry',
  hours: ['blue', 'gold', 'mint', 'violet'],
};
/**
 * Keeps only leaf, trees and food from CANALS. Cities such as paris and berlin then replace the
 * roof as well, so a new roof here doesn't reach them.
 */
const MIDDLE: Region = {
  ...CANALS,
  stone: '#e6cfa8',
  roof: '#b4563f',
  accent: '#4f8a8f',
  houses: 'mansard',
  vessel: 'rowing',
  shrine: 'cathedral',
  hours: ['gold', 'mint', 'rose', 'blue'],
};
/**
 * Complete in itself, and the base of IBERIA and DESERT, and through IBERIA of ANDES. Its roof,
 * leaf and accent carry through to all three, so changing one of them recolours cities far outside
 * this region.
 */
const SOUTH: Region = {
  stone: '#ecc494',
  roof: '#c8603f',
  leaf: '#5b8055',
  accent: '#2f7f86',
  houses: 'tile',
  trees: ['cypress', 'pine', 'olive'],
  food: 'south',
  vessel: 'sail',
  shrine: 'cathedral',
  hours: ['gold', 'blue', 'rose', 'violet'],
};
/**
 * Spreading is shallow: a list is replaced as a whole, not added to. The cypress and pine of SOUTH
 * are therefore gone here, and only the olive, named again, remains.
 */
const IBERIA: Region = { ...SOUTH, trees: ['palm', 'olive', 'round'], food: 'iberia', hours: ['blue', 'gold', 'mint', 'rose'] };
/**
 * Stone, roof, leaf, accent and vessel are still those of SOUTH. The vessel is 'sail', which
 * marrakech, istanbul and mumbai replace.
 */
const DESERT: Region = {
  ...SOUTH,
  houses: 'adobe',
  trees: ['palm', 'palm', 'olive'],
  food: 'orient',
  shrine: 'mosque',
  hours: ['gold', 'rose', 'blue', 'violet'],
};
/**
 * Complete in itself, and the base of TROPICS, which takes over very little of it.
 */
const EAST: Region = {
  stone: '#e8d3b8',
  roof: '#4f5a74',
  leaf: '#5a8f72',
  accent: '#c2504f',
  houses: 'machiya',
  trees: ['cherry', 'pine', 'round'],
  food: 'east',
  vessel: 'rowing',
  shrine: 'pagoda',
  hours: ['rose', 'mint', 'violet', 'blue'],
};
/**
 * Only the stone is left from EAST; the other nine traits are set here. Changing the roof or trees
 * of EAST has no effect on these cities, but changing its stone does, except in bali, which has
 * its own.
 */
const TROPICS: Region = {
  ...EAST,
  roof: '#b4563f',
  leaf: '#3f8f6b',
  accent: '#2f7f86',
  houses: 'shophouse',
  trees: ['palm', 'round', 'palm'],
  food: 'spice',
  vessel: 'longtail',
  shrine: 'thai',
  hours: ['gold', 'mint', 'rose', 'blue'],
};
/**
 * Built on NORTH, which is built on CANALS: food, leaf and accent come from CANALS, the 'ferry'
 * from NORTH. Not each city of towers belongs here; tokyo and hong-kong spread EAST and set houses
 * to 'tower' themselves.
 */
const METROPOLIS: Region = {
  ...NORTH,
  stone: '#d8c3b4',
  roof: '#6f5a78',
  houses: 'tower',
  trees: ['round', 'poplar'],
  shrine: 'cathedral',
  hours: ['rose', 'blue', 'violet', 'gold'],
};
/**
 * Third in the chain after SOUTH and IBERIA. Roof, leaf, accent and the 'tile' houses come down
 * from SOUTH. The hours equal those of IBERIA but are written out, so a change there doesn't carry
 * over.
 */
const ANDES: Region = {
  ...IBERIA,
  stone: '#e3b184',
  trees: ['round', 'olive'],
  food: 'latin',
  vessel: 'rowing',
  shrine: 'mission',
  hours: ['blue', 'gold', 'mint', 'rose'],
};

/**
 * Turns 'b4485b 7b4a63' into '#b4485b' and '#7b4a63'. Nothing is checked: a doubled space would
 * yield a bare '#', and a word that isn't six hex digits goes through as it is.
 */
const walls = (colours: string) => colours.split(' ').map((colour) => `#${colour}`);

/**
 * The key is the slug that placeOf looks up, in lower case with hyphens. In an entry the region is
 * spread first and the city's own traits follow, so that they win. The Record type promises a
 * Place for any string, even one without an entry, so reads by an arbitrary slug need the hasOwn
 * check first.
 */
const PLACES: Record<string, Place> = {
  amsterdam: {
    ...CANALS,
    walls: walls('b4485b 7b4a63 d9785f 5d7f8e efe0cf c96a7c'),
    landmarks: ['canalChurch', 'windmill', 'church'],
  },
  rome: {
    ...SOUTH,
    walls: walls('e8a46a d9785f f0c48a e39a86 f3dcc2'),
    landmarks: ['arena', 'basilica', 'column'],
    trees: ['pine', 'cypress'],
    shrine: 'basilica',
  },
  paris: {
    ...MIDDLE,
    walls: walls('f0dfc8 e6cdb6 f3e6d6 d9bfae'),
    roof: '#66789a',
    landmarks: ['lattice', 'whiteDomes', 'triumphArch'],
    hours: ['rose', 'mint', 'violet', 'gold'],
    trees: ['round', 'poplar'],
  },
  barcelona: {
    ...IBERIA,
    walls: walls('f0c48a e08a5f 7fb0a8 f3dcc2 d96a5f'),
    landmarks: ['spires', 'bullet', 'column'],
    shrine: 'spires',
  },
  london: {
    ...NORTH,
    walls: walls('a8534f efe0cf 8a4a55 c98a70 5f6f86'),
    accent: '#3f6f9a',
    landmarks: ['clockTower', 'wheel', 'glassShard'],
    bridge: 'towerBridge',
    hours: ['gold', 'blue', 'violet', 'mint'],
  },
  lisbon: {
    ...IBERIA,
    walls: walls('f2c45f f0a6a0 7fb8c8 fff0dc e8866a'),
    roof: '#d9693f',
    landmarks: ['rockCastle', 'triumphArch', 'mission'],
    bridge: 'redBridge',
    hours: ['blue', 'rose', 'gold', 'mint'],
  },
  porto: {
    ...IBERIA,
    walls: walls('e8a93f c2504f 5f8fae f6e3c8 d9785f'),
    landmarks: ['bellGallery', 'church', 'mission'],
    bridge: 'ironArch',
    vessel: 'rabelo',
    hours: ['gold', 'violet', 'blue', 'rose'],
  },
  berlin: {
    ...MIDDLE,
    walls: walls('d9b48a a8b8a8 e8cfb0 c98a78 8fa0b0'),
    roof: '#a8503f',
    landmarks: ['ballTower', 'columnGate', 'modernTemple'],
    hours: ['mint', 'violet', 'gold', 'blue'],
    trees: ['round', 'poplar'],
  },
  prague: {
    ...MIDDLE,
    walls: walls('f0c98a e8a890 c9cf9a f3e0c0 d98a70'),
    roof: '#c2563f',
    landmarks: ['castleHill', 'stoneTowerBridge', 'church'],
    hours: ['gold', 'rose', 'violet', 'mint'],
  },
  budapest: {
    ...MIDDLE,
    walls: walls('e8c48a d99a78 f0dcc0 a8a88a'),
    roof: '#a8483f',
    landmarks: ['parliament', 'church', 'whiteDomes'],
    bridge: 'hangingBridge',
    vessel: 'ferry',
    hours: ['violet', 'gold', 'blue', 'rose'],
  },
  athens: {
    ...SOUTH,
    walls: walls('fdf3e3 f3e0c4 f0cfa8 e8bfa0'),
    landmarks: ['acropolis', 'greek', 'mission'],
    shrine: 'greek',
    houses: 'white',
    hours: ['blue', 'gold', 'rose', 'violet'],
  },
  florence: {
    ...SOUTH,
    walls: walls('f0c48a e8a878 f3dcb8 d99068'),
    landmarks: ['duomo', 'bellTower'],
    bridge: 'houseBridge',
    vessel: 'rowing',
    hours: ['rose', 'gold', 'mint', 'violet'],
  },
  venice: {
    ...SOUTH,
    walls: walls('d9705f f0b58a e8d0b0 c2506a f3c4a8'),
    landmarks: ['bellTower', 'basilica', 'mission'],
    vessel: 'gondola',
    trees: ['cypress', 'round'],
    hours: ['mint', 'rose', 'violet', 'gold'],
  },
  milan: {
    ...SOUTH,
    walls: walls('f0cf98 e3b088 d9c8b8 c98878'),
    stone: '#f0dcd0',
    landmarks: ['pinnacles', 'gardenTower', 'triumphArch'],
    shrine: 'pinnacles',
    vessel: 'rowing',
    trees: ['round', 'poplar'],
  },
  naples: {
    ...SOUTH,
    walls: walls('f0a85f e07a5f f6cf8f d9607a f3e0c0'),
    landmarks: ['rockCastle', 'basilica'],
    mount: 'volcano',
    hours: ['rose', 'blue', 'gold', 'violet'],
  },
  madrid: {
    ...IBERIA,
    walls: walls('e8b07a f0d0a0 d98a6a f3e3cc'),
    landmarks: ['triumphArch', 'palaceHotel', 'clockTower'],
    hours: ['gold', 'blue', 'violet', 'rose'],
    vessel: 'rowing',
  },
  seville: {
    ...IBERIA,
    walls: walls('f6c04f fff3dc d96a4f f3d6a0'),
    landmarks: ['bellGallery', 'buttresses', 'round'],
    hours: ['gold', 'blue', 'rose', 'violet'],
    vessel: 'rowing',
  },
  valencia: { ...IBERIA, walls: walls('f3d088 e8946a fff0d8 8fc0b8'), landmarks: ['eyeHall', 'bellGallery', 'round'] },
  istanbul: {
    ...DESERT,
    walls: walls('c2606a e8b08a 8fa8a0 f0d8b8 a85a4f'),
    roof: '#6f8fa0',
    houses: 'tile',
    landmarks: ['mosque', 'round'],
    bridge: 'hangingBridge',
    vessel: 'ferry',
    trees: ['cypress', 'round'],
    hours: ['rose', 'violet', 'blue', 'gold'],
  },
  marrakech: {
    ...DESERT,
    walls: walls('d9785f e08f6a c9604f eaa878'),
    stone: '#dd8a5f',
    accent: '#2f8f8f',
    landmarks: ['minaretSquare', 'walls'],
    shrine: 'minaretSquare',
    mount: 'ridge',
    vessel: 'rowing',
  },
  'cape-town': {
    ...NORTH,
    walls: walls('f2a65f 7fc0b0 f07f8f f6d86f 8f9fd0'),
    houses: 'white',
    trees: ['pine', 'palm'],
    landmarks: ['clockTower', 'wheel'],
    mount: 'tableTop',
    vessel: 'sail',
    food: 'iberia',
    hours: ['blue', 'mint', 'gold', 'rose'],
  },
  bangkok: {
    ...TROPICS,
    walls: walls('f0b25a e8866a 8fb8a8 f6dfb0'),
    landmarks: ['prang', 'thai', 'needle'],
    shrine: 'prang',
    hours: ['gold', 'violet', 'rose', 'mint'],
  },
  'chiang-mai': {
    ...TROPICS,
    walls: walls('c98a5a e8c48a a86a4f d9a878'),
    landmarks: ['chedi', 'thai'],
    mount: 'peak',
    hours: ['mint', 'gold', 'rose', 'violet'],
  },
  hanoi: {
    ...TROPICS,
    walls: walls('f0c45f 8fb89a e89a6a f6e3c0'),
    landmarks: ['eightPagoda', 'gate'],
    bridge: 'redBridge',
    shrine: 'eightPagoda',
    vessel: 'rowing',
    hours: ['mint', 'rose', 'gold', 'violet'],
  },
  'hoi-an': {
    ...TROPICS,
    walls: walls('f2b84b f0a83f f6cc6f e8a050'),
    roof: '#9a4f45',
    landmarks: ['eastBridge', 'eightPagoda'],
    shrine: 'gate',
    vessel: 'rowing',
    hours: ['violet', 'gold', 'mint', 'rose'],
  },
  'ho-chi-minh-city': {
    ...TROPICS,
    walls: walls('f0a88f f3d08a 8fc0b8 e8806a'),
    landmarks: ['helipad', 'cathedral', 'needle'],
    shrine: 'cathedral',
    hours: ['rose', 'gold', 'violet', 'mint'],
  },
  bali: {
    ...TROPICS,
    walls: walls('c9805a e0a878 a8604f f0d0a0'),
    stone: '#b87a5f',
    accent: '#b8664f',
    landmarks: ['splitGate', 'meru'],
    shrine: 'meru',
    mount: 'volcano',
    hours: ['rose', 'mint', 'gold', 'violet'],
  },
  'kuala-lumpur': {
    ...TROPICS,
    walls: walls('8fb8c0 f0c08a e88a78 f3e3cc'),
    landmarks: ['twins', 'ballTower', 'mosque'],
    shrine: 'mosque',
    hours: ['violet', 'blue', 'gold', 'rose'],
  },
  singapore: {
    ...TROPICS,
    walls: walls('7fc0b8 f6b8a8 f3d08a a8b8e0 f08a78'),
    landmarks: ['shipTop', 'superTrees', 'wheel'],
    shrine: 'gate',
    vessel: 'junk',
    hours: ['violet', 'mint', 'blue', 'rose'],
  },
  tokyo: {
    ...EAST,
    walls: walls('8f9ab8 f0d8c8 c97a8a 6f7a9a e8b8a8'),
    houses: 'tower',
    landmarks: ['redLattice', 'pagoda', 'needle'],
    mount: 'snowCone',
    vessel: 'ferry',
    hours: ['rose', 'violet', 'blue', 'mint'],
  },
  kyoto: {
    ...EAST,
    walls: walls('a8705a c98f6a 8a5a55 dcb890'),
    landmarks: ['pagoda', 'torii', 'gate'],
    mount: 'peak',
    hours: ['rose', 'mint', 'gold', 'violet'],
  },
  seoul: {
    ...EAST,
    walls: walls('c98a78 e8d0b8 8fa8a0 a8606a'),
    accent: '#3f8f80',
    landmarks: ['gate', 'needle'],
    shrine: 'gate',
    mount: 'hillTower',
    hours: ['blue', 'rose', 'mint', 'violet'],
  },
  'hong-kong': {
    ...EAST,
    walls: walls('7f8fb0 d9788a f0c8a8 5f7a9a c9a0b8'),
    houses: 'tower',
    landmarks: ['glassShard', 'crown', 'helipad'],
    mount: 'peak',
    vessel: 'junk',
    shrine: 'gate',
    trees: ['round', 'palm'],
    hours: ['violet', 'rose', 'blue', 'mint'],
  },
  mumbai: {
    ...DESERT,
    walls: walls('f0b86f e88a6a 8fb8b0 f6d8b0 d9708a'),
    houses: 'shophouse',
    landmarks: ['gateway', 'palaceHotel'],
    shrine: 'mosque',
    food: 'spice',
    vessel: 'longtail',
    hours: ['gold', 'rose', 'violet', 'blue'],
  },
  kathmandu: {
    ...TROPICS,
    walls: walls('b8604f d98a5f e8c090 9a5050'),
    landmarks: ['stupa', 'pagoda'],
    shrine: 'stupa',
    mount: 'ridge',
    trees: ['fir', 'round'],
    vessel: 'rowing',
    hours: ['blue', 'gold', 'rose', 'mint'],
  },
  'new-york-city': {
    ...METROPOLIS,
    walls: walls('a8606a d99a80 7f7f9f e8c8a8 8a5a6f'),
    landmarks: ['setback', 'crown', 'statue'],
    bridge: 'hangingBridge',
  },
  'san-francisco': {
    ...METROPOLIS,
    walls: walls('f0b8a8 a8c8c0 f6d898 b8a8d0 f3e6d6'),
    houses: 'painted',
    landmarks: ['pyramidTower', 'mission'],
    bridge: 'redBridge',
    vessel: 'sail',
    hours: ['mint', 'gold', 'blue', 'rose'],
  },
  'mexico-city': {
    ...ANDES,
    walls: walls('e8507a f2b03f 3f9fa8 f07a4f 8f6fb0'),
    landmarks: ['column', 'mission', 'setback'],
    mount: 'volcano',
    vessel: 'longtail',
    trees: ['round', 'palm'],
    hours: ['gold', 'blue', 'rose', 'mint'],
  },
  'buenos-aires': {
    ...ANDES,
    walls: walls('f2c03f 3f8fb8 e0604f 5fa880 f6e0c0'),
    landmarks: ['obelisk', 'palaceHotel'],
    bridge: 'harp',
    hours: ['blue', 'violet', 'gold', 'rose'],
  },
  lima: {
    ...ANDES,
    walls: walls('f0c05f d9705f f6e0b8 7fa8b8'),
    landmarks: ['cathedral', 'palaceHotel'],
    shrine: 'cathedral',
    vessel: 'sail',
  },
  cusco: { ...ANDES, walls: walls('f3e0c4 e8b890 d98a68 fff3dc'), landmarks: ['mission', 'church'], mount: 'ridge' },
  copenhagen: {
    ...CANALS,
    walls: walls('e8703f f2b84b 3f7f9a c2404f f3e0c8 7fa88f'),
    landmarks: ['twistedSpire', 'church', 'windmill'],
    vessel: 'sail',
    hours: ['blue', 'gold', 'mint', 'rose'],
  },
  dublin: {
    ...NORTH,
    walls: walls('a8504a c27a60 8a4a4f e8d0b8'),
    accent: '#3f8f6b',
    landmarks: ['church', 'obelisk'],
    bridge: 'dock',
    vessel: 'rowing',
    hours: ['mint', 'gold', 'blue', 'violet'],
  },
  edinburgh: {
    ...NORTH,
    walls: walls('a89a8a c9b49a 8a7f80 d9c8ae'),
    stone: '#b8a890',
    landmarks: ['rockCastle', 'clockTower', 'belfry'],
    vessel: 'rowing',
    hours: ['violet', 'mint', 'gold', 'blue'],
  },
  brussels: {
    ...CANALS,
    walls: walls('d9b078 c9906a f0dcb8 a87060'),
    landmarks: ['atoms', 'belfry', 'triumphArch'],
    hours: ['blue', 'gold', 'mint', 'violet'],
  },
  bruges: {
    ...CANALS,
    walls: walls('b8604f d98f6a f0d8b0 a8504a c9a878'),
    landmarks: ['belfry', 'windmill', 'church'],
    hours: ['gold', 'mint', 'rose', 'blue'],
  },
  krakow: {
    ...MIDDLE,
    walls: walls('f0c078 d98a6a c9cfa8 f3dcc0'),
    landmarks: ['unevenTowers', 'rockCastle'],
    shrine: 'unevenTowers',
    hours: ['mint', 'gold', 'blue', 'rose'],
  },
  warsaw: {
    ...MIDDLE,
    walls: walls('e8a860 c2705a 9ab89a f0d8b0 d99080'),
    landmarks: ['cultureTower', 'column', 'glassShard'],
    hours: ['blue', 'violet', 'gold', 'mint'],
  },
  dubrovnik: {
    ...SOUTH,
    walls: walls('f3dfbe f0cf9f fbeed6 e8c090'),
    roof: '#d9633f',
    landmarks: ['walls', 'bellTower'],
    mount: 'peak',
    hours: ['blue', 'gold', 'rose', 'violet'],
  },
  vienna: {
    ...MIDDLE,
    walls: walls('f3d998 f6e8c8 d9c0a0 e8b890'),
    roof: '#6f8f80',
    landmarks: ['patternedRoof', 'wheel', 'modernTemple'],
    shrine: 'patternedRoof',
    hours: ['mint', 'rose', 'gold', 'violet'],
  },
  sydney: {
    ...METROPOLIS,
    walls: walls('7fa8b8 f0d0a8 d98a78 a8b8c8'),
    landmarks: ['sails', 'ballTower', 'needle'],
    bridge: 'harbourArch',
    vessel: 'ferry',
    food: 'iberia',
    trees: ['palm', 'round'],
    hours: ['blue', 'gold', 'rose', 'mint'],
  },
  melbourne: {
    ...METROPOLIS,
    walls: walls('c98a6a 8fa0a8 e8c898 a8606a'),
    landmarks: ['modernTemple', 'needle', 'wheel'],
    vessel: 'rowing',
    hours: ['gold', 'mint', 'violet', 'blue'],
  },
  dubai: {
    ...DESERT,
    walls: walls('f0cfa0 e0b080 a8b8c0 f6e3c8'),
    landmarks: ['needle', 'sailHotel', 'mosque'],
    mount: 'dune',
    vessel: 'sail',
    hours: ['gold', 'rose', 'violet', 'blue'],
  },
  'tel-aviv': {
    ...DESERT,
    walls: walls('fffaf0 f6ead8 f0dcc0 d8e3e0'),
    houses: 'white',
    landmarks: ['clockTower', 'needle', 'helipad'],
    vessel: 'sail',
    hours: ['blue', 'gold', 'mint', 'rose'],
  },
  palermo: {
    ...SOUTH,
    walls: walls('f0bf78 e08a5a f6dcb0 c97060'),
    landmarks: ['redDomes', 'basilica'],
    shrine: 'redDomes',
    mount: 'peak',
    trees: ['palm', 'cypress', 'olive'],
    hours: ['gold', 'blue', 'rose', 'violet'],
  },
  verona: {
    ...SOUTH,
    walls: walls('e8a088 f0c898 d97f6a f6e0c4'),
    landmarks: ['arena', 'bellTower', 'walls'],
    vessel: 'rowing',
    hours: ['rose', 'gold', 'mint', 'violet'],
  },
  bologna: {
    ...SOUTH,
    walls: walls('d9693f e88a4f c2503f f0b070'),
    landmarks: ['leaning', 'basilica'],
    vessel: 'rowing',
    hours: ['gold', 'rose', 'mint', 'violet'],
  },
  'palma-de-mallorca': {
    ...IBERIA,
    walls: walls('f3d8a8 e8b078 fff0d8 d99870'),
    landmarks: ['buttresses', 'windmill'],
    shrine: 'buttresses',
    mount: 'peak',
    hours: ['blue', 'gold', 'rose', 'mint'],
  },
  online: {
    ...MIDDLE,
    walls: walls('c96a8a 7f8fc0 f0b878 7fb8a8 f3dcd0'),
    landmarks: ['ballTower', 'wheel', 'lattice'],
    food: 'south',
    hours: ['violet', 'rose', 'mint', 'gold'],
  },
};

/**
 * Read once at load, in the order of the table. With these 59 names a random 0.5 gives index 29,
 * which is tokyo; with one more name at the end it would give index 30, kyoto.
 */
const slugs = Object.keys(PLACES);

/** A place nobody has drawn yet gets the houses of one, the colours of a second and the silhouette of a third, always the same. */
export function placeOf(slug: string): Place {
  // hasOwn rather than a plain lookup, because a slug like 'constructor' would otherwise find
  // something inherited from Object. The entry is returned itself, not copied, so callers share it
  // and must not change it.
  if (Object.hasOwn(PLACES, slug)) return PLACES[slug];
  // The slug is the whole seed and a new stream starts on each call, so the result doesn't depend
  // on earlier calls, and nothing has to be stored.
  const r = randomOf(slug);
  // The first pick supplies what isn't replaced below: roof, leaf, accent, houses, trees, food,
  // vessel, shrine and, where there is one, the bridge. The three picks have to stay in this
  // order, as each takes the next number of the stream.
  const like = PLACES[r.pick(slugs)];
  // Landmarks, mountain and stone come from one place, so the great buildings keep the material
  // they are listed with. Nothing stops this pick from hitting the same place as the first.
  const { landmarks, mount, stone } = PLACES[r.pick(slugs)];
  // Walls and hours are taken as a pair, so the colours keep the light chosen for them. The new
  // name avoids hiding the walls helper above.
  const { walls: colours, hours } = PLACES[r.pick(slugs)];
  // The mountain is written even when undefined, and that matters: if the first pick is naples and
  // the second paris, the volcano that came with naples is cleared instead of standing behind the
  // skyline of paris.
  return { ...like, walls: colours, hours, landmarks, mount, stone };
}

/**
 * placeOf answers for any slug and doesn't tell which kind of answer it gave; this does. The match
 * is exact, so 'Rome' is unknown while 'rome' is known.
 */
export const isKnown = (slug: string) => Object.hasOwn(PLACES, slug);
