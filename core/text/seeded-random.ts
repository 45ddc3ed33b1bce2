/** Numbers from 0 up to 1 in an order that a text fixes: the same text draws the same numbers, on every device. */
export function seededRandom(seed: string) {
  let state = 0x811c9dc5;
  for (const letter of seed) state = Math.imul(state ^ letter.codePointAt(0)!, 0x01000193);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Changes at midnight: the seed of whatever is shuffled once a day. "Tue Dec 05 2023" */
export const daySeed = () => new Date().toDateString();

/** The same list in another order, which the seed fixes. */
export function shuffled<Item>(items: readonly Item[], seed: string) {
  const draw = seededRandom(seed);
  return items
    .map((item) => ({ item, lot: draw() }))
    .sort((a, b) => a.lot - b.lot)
    .map(({ item }) => item);
}
