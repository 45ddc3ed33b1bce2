import { accountCache } from 'core/browser/storage-cache';

const WEEK = 7 * 24 * 60;
const TYPED = 'typed-';

interface Typed<Values> {
  values: Values;
  /** The entry of the history in which they were typed, where it matters: a reload and the way back find it again. */
  entry?: string;
}

/** What stands in a form of many words, by the id of whom or what it is about. It stays until it is sent, also when the form is closed. */
export const typedForms = {
  read: <Values>(id: string) => accountCache.get<Typed<Values>>(TYPED + id),
  keep: <Values>(id: string, typed: Typed<Values>) => accountCache.set(TYPED + id, typed, WEEK),
  drop: (id: string) => accountCache.remove(TYPED + id),
};
