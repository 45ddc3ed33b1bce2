import { createContext, use } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Load } from 'core/store/load-entry';
import type { FavoriteExperience } from './favorites-state';

export interface FavoritesState {
  /** In the order in which they were saved. */
  favorites: readonly FavoriteExperience[];
  loading: boolean;
  /** The same list for `Loaded`. */
  load: Load<readonly FavoriteExperience[]>;
  /** Saves an experience or forgets it. What is shown changes at once, and back when the backend refuses. */
  change(experienceId: string, isFavorite: boolean): void;
}

const nothing = () => {};
export const FavoritesContext = createContext<FavoritesState>({
  favorites: [],
  loading: false,
  load: { status: LOADING_STATUS.INITIAL, data: [], retry: nothing },
  change: nothing,
});

/** The saved experiences of the account in use. */
export const useFavorites = () => use(FavoritesContext);

/** Whether an experience is saved, and how to change that. Right after logging in it works, too. */
export function useFavorite(experienceId: string) {
  const { favorites, change } = useFavorites();
  return {
    isFavorite: favorites.some(({ id }) => id === experienceId),
    setAsFavorite: (isFavorite: boolean) => change(experienceId, isFavorite),
  };
}
