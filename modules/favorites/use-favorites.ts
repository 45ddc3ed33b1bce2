import { createContext, use } from 'react';
import { NO_FAVORITES, type FavoritesAction, type FavoritesList } from './favorites-state';

export interface FavoritesState extends FavoritesList {
  /** Changes what is shown; the backend is told by `setFavorite`. */
  dispatch(action: FavoritesAction): void;
  /** Loads the list again. */
  reload(): void;
}

const nothing = () => {};
export const FavoritesContext = createContext<FavoritesState>({ ...NO_FAVORITES, dispatch: nothing, reload: nothing });

/** The saved experiences of the account in use. */
export const useFavorites = () => use(FavoritesContext);
