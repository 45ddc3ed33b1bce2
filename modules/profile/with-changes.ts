import deepEqual from 'fast-deep-equal';

/**
 * The same as `withChangedFields` for a stored list: what came or went in another window stays so. `keyOf` tells by what an entry
 * is the same although its details differ.
 */
export function withChanges<Entry>(
  now: readonly Entry[],
  before: readonly (readonly Entry[])[],
  after: readonly Entry[],
  keyOf: (entry: Entry) => string,
): Entry[] {
  const find = (list: readonly Entry[], entry: Entry) => list.find((one) => keyOf(one) === keyOf(entry));
  const isAsBefore = (entry: Entry) => before.every((list) => deepEqual(entry, find(list, entry)));
  const chosen = after.flatMap((entry) => (isAsBefore(entry) ? (find(now, entry) ?? []) : entry));
  return [...chosen, ...now.filter((entry) => ![...before, after].some((list) => find(list, entry)))];
}
