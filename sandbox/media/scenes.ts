/*
 * Turns a subject, meaning a place, a kind and a number, into the finished drawing of a scene. The
 * scene function looks the kind up in one table, and from the number works out which view of that
 * kind to use and at what hour. It then builds a stage for the place and hands it to the view with
 * a forked random source. The result may be mirrored and gets the shared strokes in front. The
 * same subject string seeds the random source whatever the shape asked for.
 */
import type { Hour } from './light';
import { draw, hash, randomOf, STROKES } from './pen';
import { placeOf } from './places';
import { headerOf } from './scenes/header';
import { baths, hamam } from './scenes/baths';
import { beach } from './scenes/beach';
import { cycling, throughTheFields } from './scenes/bicycle';
import { boat } from './scenes/boat';
import { canal } from './scenes/canal';
import { clothes } from './scenes/clothes';
import { coast, lighthouse } from './scenes/coast';
import { coffee } from './scenes/coffee';
import { country } from './scenes/country';
import { dunes } from './scenes/desert';
import { elephants } from './scenes/elephants';
import { garden } from './scenes/garden';
import { drams, glasses } from './scenes/glasses';
import { jungle } from './scenes/jungle';
import { kitchen } from './scenes/kitchen';
import { upClose } from './scenes/landmark';
import { MAKING } from './scenes/making';
import { bazaar, market } from './scenes/market';
import { mountain } from './scenes/mountain';
import { museum } from './scenes/museum';
import { night } from './scenes/night';
import { onATablet, online, phone } from './scenes/online';
import { SIGHTS } from './scenes/sights';
import { skyline } from './scenes/skyline';
import { driving, street } from './scenes/street';
import { home, table } from './scenes/table';
import { temple } from './scenes/temple';
import { arcades, tunnel } from './scenes/underground';
import { wine } from './scenes/wine';
import { workshop } from './scenes/workshop';
import { stageOf, type Drawing, type Scene } from './stage';

/** Views with a name of their own, for pictures that have to show just that. */
const [pottery, easel, tiles, handiwork] = workshop;
/**
 * These names are bound by position, so changing the order of the views in a scene module silently
 * changes what a name shows.
 */
const [stove, dough, board] = kitchen;
const [masterpiece, sculptures, gallery] = museum;
const [lane, traffic, cafe] = street;
/**
 * The empty slots skip views that stay reachable only through the list as a whole.
 */
const [vines, , cellar] = wine;
const [plates, , , foodcart, dinner] = table;
const [farm, balloons, picnic] = country;
const [lake] = mountain;
const [parterre, pond, greenhouse] = garden;
const [quay] = canal;
const [stalls] = market;

/**
 * A value is one scene or a list that the number walks through. A single scene leaves the number
 * only the hour and chance to vary. The spreads come first, so a key written out below wins over
 * the same key in them.
 */
const SCENES: Record<string, Scene | readonly Scene[]> = {
  ...MAKING,
  ...SIGHTS,
  canal,
  boat,
  coast,
  beach,
  street,
  market,
  night,
  bicycle: cycling,
  skyline,
  country,
  mountain,
  jungle,
  garden,
  wine,
  table,
  coffee,
  museum,
  workshop,
  kitchen,
  temple,
  online,
  phone,
  baths,
  bazaar,
  clothes,
  drams,
  dunes,
  elephants,
  fields: throughTheFields,
  glasses,
  hamam,
  home,
  scooter: driving('scooter'),
  tram: driving('tram'),
  landmark: upClose,
  arcades,
  tunnel,

  pottery,
  easel,
  tiles,
  handiwork,
  stove,
  dough,
  board,
  masterpiece,
  sculptures,
  gallery,
  lane,
  traffic,
  cafe,
  vines,
  cellar,
  plates,
  foodcart,
  dinner,
  farm,
  balloons,
  picnic,
  lake,
  lighthouse,
  parterre,
  pond,
  greenhouse,
  quay,
  stalls,
};

/** The names of all that can be drawn. */
export const KINDS: ReadonlySet<string> = new Set(Object.keys(SCENES));

/** What a picture shows, read from its id. */
export interface Subject {
  readonly place: string;
  /**
   * Has to be a key of SCENES, or 'header', which scene resolves by place instead.
   */
  readonly kind: string;
  /** Which of the pictures of that kind. */
  readonly number: number;
  /** Seen on the screen of a tablet. */
  readonly streamed?: boolean;
}

/**
 * For these kinds the numbers 4, 9, 14 and so on are shown at night, whatever hours the place
 * lists.
 */
const AFTER_DARK = [
  'canal',
  'boat',
  'skyline',
  'street',
  'lane',
  'traffic',
  'cafe',
  'market',
  'foodcart',
  'dinner',
  'quay',
  'stalls',
  'temple',
];

/** With every round through the views the hour moves on, so that neither repeats with the other. */
const hourOf = (kind: string, number: number, round: number, hours: readonly Hour[]): Hour =>
  kind === 'night' || (number % 5 === 4 && AFTER_DARK.includes(kind)) ? 'night' : hours[(number + round) % hours.length];

/** The number of a subject changes the view, the hour, and everything that is left to chance. */
export function scene(subject: Subject, shape: number): Drawing {
  // The inner picture is drawn with the flag cleared, which ends the recursion after one level.
  // Only the tablet around it gets the requested shape.
  if (subject.streamed) return onATablet(scene({ ...subject, streamed: false }, 1.4), shape);
  const { place: slug, kind, number } = subject;
  const random = randomOf(`${slug}/${kind}-${number}`);
  const place = placeOf(slug);
  // The number is left out of this hash, so one kind in one place keeps the same offset and
  // successive numbers step through its views one at a time.
  const turn = hash(`${slug}/${kind}`) % 60;
  // Flattening lets a lone scene and a list be handled alike below.
  const views = [kind === 'header' ? headerOf(slug) : SCENES[kind]].flat();
  // With three views and a turn of 7, number 0 gives view 1 in round 2, and number 2 gives view 0
  // in round 3. A header keeps to the first hour of its place.
  const hour = kind === 'header' ? place.hours[0] : hourOf(kind, number, Math.floor((number + turn) / views.length), place.hours);
  const stage = stageOf(place, hour, shape, random);
  const { width, height } = stage;
  // The index uses the same sum as the round above; the two must change together, or the hour
  // would no longer move on when the views start over.
  let drawn = views[(number + turn) % views.length](stage, random.fork('view'));
  // Four in ten pictures are mirrored, x becoming width minus x. Headers and phones are left out,
  // and a tablet is put around the picture after this step, so it isn't turned itself.
  if (kind !== 'header' && kind !== 'phone' && random.fork('facing').chance(0.4))
    drawn = draw`<g transform="translate(${width} 0)scale(-1 1)">${drawn}</g>`;
  return { width, height, drawn: STROKES + drawn };
}
