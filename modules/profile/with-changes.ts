import deepEqual from 'fast-deep-equal';

/**
 * A stored list with what somebody has changed of it: all else stays as it is now, also what came or went in another window.
 * `keyOf` tells by what an entry is the same although its details differ.
 */
export function withChanges<Entry>(
  now: readonly Entry[],
  before: readonly Entry[],
  after: readonly Entry[],
  keyOf: (entry: Entry) => string,
): Entry[] {
  const find = (list: readonly Entry[], entry: Entry) => list.find((one) => keyOf(one) === keyOf(entry));
  const chosen = after.flatMap((entry) => (deepEqual(entry, find(before, entry)) ? (find(now, entry) ?? []) : entry));
  return [...chosen, ...now.filter((entry) => !find(before, entry) && !find(after, entry))];
}
