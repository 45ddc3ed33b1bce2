/*
 * Reads a picture's id and tells what to draw for it: a place, a kind of scene and a number. An id
 * of the strict form place/kind-number is split by one pattern. Other ids are cut into words,
 * which are matched against known places and a table of topics, and gaps are filled from a hash,
 * so the same id gets the same picture again.
 */
import { hash } from './pen';
import { isKnown } from './places';
import { KINDS, type Subject } from './scenes';

/** Words of ids and the kind of picture that they ask for, in this order: "Food tours at night" is about food. */
const WORDS: readonly (readonly [RegExp, string])[] = [
  [/^(avatar|faces?|guy|portraits?)$/, 'face'],
  [/^(logos?|tripadvisor)$/, 'logo'],
  [/^(screenshots?|app)$/, 'phone'],
  [/^(online|virtual|streaming|livestream)$/, 'online'],
  [/^(videos?|poster)$/, 'film'],
  [/^(cook(ing)?|kitchen|herbs|garlic|ingredients|recipes?)$/, 'kitchen'],
  [/^(markets?|shopping|shop)$/, 'market'],
  [/^(wine|beer|drinks?|bar)$/, 'wine'],
  [/^(coffee|cafe|breakfast)$/, 'coffee'],
  [/^(food|eat(ing)?|dinners?|lunch|meal|tast(e|ings?)|foodies|restaurant|pizza)$/, 'table'],
  [/^(bikes?|bicycles?|cycling|sports?)$/, 'bicycle'],
  [/^(nights?|nightlife|evening|party)$/, 'night'],
  [/^(museums?|art|arts|history|culture|architecture)$/, 'museum'],
  [/^(workshops?|craft|music|photo(graphy)?)$/, 'workshop'],
  [/^(boats?|cruise|sail(ing)?)$/, 'boat'],
  [/^(beach|sea|sun)$/, 'beach'],
  [/^(coast|island)$/, 'coast'],
  [/^(mountains?|hik(e|ing)|adventure)$/, 'mountain'],
  [/^(wildlife|jungle)$/, 'jungle'],
  [/^(nature|garden|park|wellness)$/, 'garden'],
  [/^ff$/, 'landmark'],
  [/^(family|kids|children|country|outdoors)$/, 'country'],
  [/^(day|trips?)$/, 'lake'],
  [/^(temples?|church|highlights?)$/, 'temple'],
  [/^(canals?|water)$/, 'canal'],
  [/^(walk(ing|s)?|alley|streets?|discover|local|locals|locallife|lifestyle|explore|tours?)$/, 'street'],
  [/^(hero|header|banner|city|skyline|fallback|background)$/, 'header'],
];

/**
 * Asked after the full names, so a known place in the id wins over a short form.
 */
const SHORT = new Map([
  ['hk', 'hong-kong'],
  ['kl', 'kuala-lumpur'],
  ['ny', 'new-york-city'],
  ['mallorca', 'palma-de-mallorca'],
]);

/** Endings that name a size of a picture, not another picture. */
const SIZES = /[-_](xs|sm|md|lg|xl|square|landscape|small|large|optimized|mobile|desktop)(?=[-_.]|$)/g;

/**
 * Tries runs of four words first and single words last, so that a longer name wins over a shorter
 * one inside it: new-york-city is tried before new-york.
 */
function placeIn(words: readonly string[]): string | undefined {
  for (const length of [4, 3, 2, 1])
    for (let i = 0; i + length <= words.length; i++) {
      const name = words.slice(i, i + length).join('-');
      if (isKnown(name)) return name;
    }
  return words.map((word) => SHORT.get(word)).find(Boolean);
}

const ANY = ['street', 'table', 'skyline', 'market', 'country', 'garden', 'bicycle', 'coffee'];

/** `<place>/<kind>-<number>` says it all; of any other id the words are read, and what they leave open the name decides. */
export function subjectOf(id: string): Subject {
  const [, slug, header, named, digits] = /^([a-z-]+)\/(?:(header)|([a-z]+)-(\d{1,6}))$/.exec(id) ?? [];
  if (header) return { place: slug, kind: slug === 'online' ? 'online' : 'header', number: 0 };
  // A kind that KINDS lacks falls through to the words below, yet its digits still give the
  // number.
  if (named && KINDS.has(named)) return { place: slug, kind: named, number: Number(digits) };

  const name = id.toLowerCase().replace(SIZES, '');
  const words = name.split(/[^a-z]+/).filter(Boolean);
  // Hashed without the size ending, so tour_sm and tour_lg get the same subject.
  const chance = hash(name);
  const place = placeIn(words) ?? 'some-town';
  const [, series] = /-(\d{1,2})$/.exec(name) ?? [];
  // The order of WORDS decides, not that of the id: in night-food the food row comes first, so the
  // kind is table. The unsigned shift keeps the index from being negative.
  const kind = WORDS.find(([pattern]) => words.some((word) => pattern.test(word)))?.[1] ?? ANY[(chance >>> 12) % ANY.length];
  return { place, kind, number: Number(digits ?? series ?? (chance >>> 1) % 12), streamed: words.includes('ipad') };
}
