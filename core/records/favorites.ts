import type { ExperienceList } from './experience-lists';

/** The saved experiences of an account; `data` gives their order. */
export type Favorites = ExperienceList;

export interface NewFavorite {
  experienceId: string;
}
