import type { Offer } from './market';

export const byPopularity = (a: Offer, b: Offer) => b.popularity - a.popularity;

/** The most popular first, but not three food tours in a row: each further one of a kind has to be that much better. */
export function mixed(offers: readonly Offer[]): Offer[] {
  const seen = new Map<string, number>();
  const ranked = [...offers].sort(byPopularity).map((offer) => {
    const { subCategoryFormatted: kind } = offer.experience;
    const before = seen.get(kind) ?? 0;
    seen.set(kind, before + 1);
    return { offer, rank: offer.popularity * 0.8 ** before };
  });
  return ranked.sort((a, b) => b.rank - a.rank).map(({ offer }) => offer);
}
