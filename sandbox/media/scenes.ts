import type { Hour } from './light';
import { draw, hash, randomOf, STROKES } from './pen';
import { isKnown, placeOf } from './places';
import { headerOf } from './scenes-header';
import { INDOORS } from './scenes-indoors';
import { LAND } from './scenes-land';
import { TABLE } from './scenes-table';
import { TEMPLE } from './scenes-temple';
import { TOWN } from './scenes-town';
import { WATER } from './scenes-water';
import { stageOf, type Scene, type Stage } from './stage';

const SCENES: Record<string, readonly Scene[]> = { ...WATER, ...TOWN, ...LAND, ...TABLE, ...INDOORS, ...TEMPLE };
const kinds = Object.keys(SCENES);

const AFTER_DARK = ['canal', 'boat', 'skyline', 'street', 'market', 'temple'];

const hourOf = (kind: string, number: number, hours: readonly Hour[], turn: number): Hour => {
  if (kind === 'night') return 'night';
  return number % 5 === 4 && AFTER_DARK.includes(kind) ? 'night' : hours[(number + turn) % hours.length];
};

const svg = ({ width, height }: Stage, drawn: string) =>
  draw`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${STROKES}${drawn}</svg>`.replace(
    / d="[^"]+"/g,
    (d) => d.replaceAll(' -', '-'),
  );

/** `<place>/<kind>-<number>`: the number changes the view, the hour, and everything that is left to chance. */
export function scene(id: string, shape: number): string {
  const [slug, rest = ''] = id.split('/');
  const random = randomOf(id);
  if (rest === 'header') {
    const place = placeOf(slug);
    const stage = stageOf(place, place.hours[0], shape, random);
    return svg(stage, headerOf(slug)(stage, random.fork('view')));
  }
  const [, word = '', digits = '0'] = /^([a-z]+)-(\d{1,6})$/.exec(rest) ?? [];
  const kind = Object.hasOwn(SCENES, word) ? word : random.fork('kind').pick(kinds);
  const number = Number(digits);
  const place = placeOf(isKnown(slug) || word ? slug : id);
  const turn = hash(`${slug}/${kind}`);
  const stage = stageOf(place, hourOf(kind, number, place.hours, turn), shape, random);
  const views = SCENES[kind];
  const drawn = views[(number + (turn >>> 8)) % views.length](stage, random.fork('view'));
  return svg(
    stage,
    random.fork('facing').chance(0.4) ? draw`<g transform="translate(${stage.width} 0)scale(-1 1)">${drawn}</g>` : drawn,
  );
}
