import type { Experience } from 'core/records/experience';

/** How many the backend is asked for at once. */
export const PAGE_SIZE = 15;
/** The first experiences of the list of all stand above it. */
const TOP_PICKS = 3;
/** By how many the list grows at a press, and as many are asked for ahead. */
export const STEP = 12;

export interface OnlineList {
  /** Missing for the list of all. */
  categoryOrTag?: string;
  held?: readonly Experience[];
  /** How many pages of them are held. */
  pages: number;
  /** How many the backend has. */
  total: number;
  /** How many may stand in the list. */
  length: number;
}

/** The favourites, which only the list of all has, and what is on show of the rest. */
export function splitTopResults({ held = [], categoryOrTag, length }: OnlineList) {
  const count = !categoryOrTag && held.length > TOP_PICKS ? TOP_PICKS : 0;
  return { topResults: held.slice(0, count), experiences: held.slice(count).slice(0, length) };
}

/** Whether the backend has more, and the next press could show it. */
export const canFetchMore = ({ held = [], pages, total, length }: OnlineList) =>
  length + STEP > held.length && total > pages * PAGE_SIZE;

export const hasMoreToShow = ({ categoryOrTag, total, length }: OnlineList) => length < total - (categoryOrTag ? 0 : TOP_PICKS);
