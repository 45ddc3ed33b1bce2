import type { Context } from 'hono';
import { tryGetContext } from 'hono/context-storage';

/** What a guest has thought of an experience since the sandbox started. */
export interface NewRating {
  readonly experienceId: string;
  readonly hostId: string;
  /** Out of five. */
  readonly stars: number;
}

let newRatings: (c: Context) => readonly NewRating[] = () => [];
/** The bookings, which stand on the market, tell it here what guests have written since. */
export const countRatingsOf = (source: typeof newRatings) => void (newRatings = source);

interface Rated {
  readonly count: number;
  readonly mean: number;
}

/** Count and mean as they are by now in the world of whoever is asking. */
export function withNewRatings({ count, mean }: Rated, isMeant: (rating: NewRating) => boolean): Rated {
  const context = tryGetContext();
  const given = context ? newRatings(context).filter(isMeant) : [];
  const total = given.reduce((sum, { stars }) => sum + stars, count * mean);
  return given.length > 0 ? { count: count + given.length, mean: total / (count + given.length) } : { count, mean };
}
