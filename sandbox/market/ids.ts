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

/** Letters without their accents, for addresses and picture names. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[’']/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
