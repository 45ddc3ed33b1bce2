import { createContext, use } from 'react';
import type { Load } from 'core/store/load-entry';
import { NO_FAVORITES, type FavoriteExperience, type FavoritesAction } from './favorites-state';

export interface FavoritesState {
  /** In the order in which they were saved. */
  favorites: readonly FavoriteExperience[];
  loading: boolean;
  /** The same list for `Loaded`. */
  load: Load<readonly FavoriteExperience[]>;
  /** Changes what is shown; the backend is told by `setFavorite`. */
  dispatch(action: FavoritesAction): void;
}

const nothing = () => {};
export const FavoritesContext = createContext<FavoritesState>({
  favorites: [],
  loading: false,
  load: { status: NO_FAVORITES.status, data: [], retry: nothing },
  dispatch: nothing,
});

/** The saved experiences of the account in use. */
export const useFavorites = () => use(FavoritesContext);
