import type { Random } from '../media/pen';

/** Gives out what many share, the least used first, so that neighbours seldom say the same. */
export function leastUsedFirst<Item>() {
  const turns = new Map<Item, number>();
  return (items: readonly Item[], count: number, random: Random): Item[] => {
    const ranked = items.map((item) => ({ item, rank: (turns.get(item) ?? 0) + random() * 0.9 }));
    const taken = ranked
      .sort((a, b) => a.rank - b.rank)
      .slice(0, count)
      .map(({ item }) => item);
    for (const item of taken) turns.set(item, (turns.get(item) ?? 0) + 1);
    return taken;
  };
}
