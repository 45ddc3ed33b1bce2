import type { Experience } from './experience';
import type { ListReply, Related } from './list-reply';

/** One entry of a list of experiences; the experience itself is among the relations. */
export interface ListedExperience {
  id: string;
  /** From 1. */
  order: number;
}

/** The top list, the lists of a place or a partner, and the favourites of an account. */
export type ExperienceList = ListReply<ListedExperience, Related<'experience', Experience>>;
