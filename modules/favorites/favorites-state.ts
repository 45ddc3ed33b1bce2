import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import type { Favorites } from 'core/records/favorites';

/** One that was saved a moment ago may hold nothing but its id. */
export type FavoriteExperience = Pick<Experience, 'id'> & Partial<Experience>;

export interface FavoritesList {
  /** In the order in which they were saved. */
  favorites: readonly FavoriteExperience[];
  status: LoadingStatus;
}

export type FavoritesAction =
  | { type: 'FETCHING' | 'FETCHING_ERROR'; payload?: undefined }
  | { type: 'FETCHING_SUCCESS' | 'SET'; payload: { favorites: readonly FavoriteExperience[] } }
  | { type: 'SET_EXPERIENCE'; payload: { experience: FavoriteExperience } };

export const NO_FAVORITES: FavoritesList = { favorites: [], status: LOADING_STATUS.INITIAL };

export function favoritesReducer(state: FavoritesList, action: FavoritesAction): FavoritesList {
  switch (action.type) {
    case 'FETCHING':
      return { ...state, status: LOADING_STATUS.LOADING };
    case 'FETCHING_SUCCESS':
      return { favorites: action.payload.favorites, status: LOADING_STATUS.LOADED };
    case 'FETCHING_ERROR':
      return { ...state, status: LOADING_STATUS.FAILED };
    case 'SET':
      return { ...state, favorites: action.payload.favorites };
    case 'SET_EXPERIENCE': {
      const { experience } = action.payload;
      return { ...state, favorites: state.favorites.map((one) => (one.id === experience.id ? experience : one)) };
    }
    default:
      throw new Error('No such action');
  }
}

/** The saved experiences in their order, without those that are gone. */
export const inOrder = ({ data, relations }: Favorites): FavoriteExperience[] =>
  data
    .toSorted((a, b) => a.order - b.order)
    .flatMap(({ id }) => relations.find((related) => related.id === id && related._type === 'experience') ?? []);
