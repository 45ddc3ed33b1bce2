import { hash } from '../media/pen';

const taken = new Map<string, string>();

/** The same eight characters for the same name in every run, and for no other name. */
function shortIdOf(name: string) {
  let short = hash(name).toString(16).padStart(8, '0');
  while (taken.has(short) && taken.get(short) !== name) short = hash(`${short}${name}`).toString(16).padStart(8, '0');
  taken.set(short, name);
  return short;
}

/** A UUID whose first and last eight characters agree. */
export function idOf(name: string) {
  const short = shortIdOf(name);
  return `${short}-0000-4000-8000-0000${short}`;
}

/** Letters that no accent tells apart from those of the alphabet. */
const LETTERS: Readonly<Record<string, string>> = { đ: 'd', ı: 'i', ø: 'o', ł: 'l', ß: 'ss', æ: 'ae', œ: 'oe' };
const unaccented = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}|[’']/gu, '')
    .toLowerCase()
    .replace(/[đıøłßæœ]/g, (letter) => LETTERS[letter]!);

/** The words of a text in any script, however they are typed. */
export const wordsOf = (text: string) => unaccented(text).match(/[\p{L}\p{N}]+/gu) ?? [];

/** Letters without their accents, for addresses and picture names. */
export const plain = (text: string) =>
  unaccented(text)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** The same place by all its names: "The Netherlands", "netherlands", "the netherlands". */
export const placeSlug = (name: string) => plain(name).replace(/^the-/, '');
