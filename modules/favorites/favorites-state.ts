import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import type { Favorites } from 'core/records/favorites';

/** One that was saved a moment ago may hold nothing but its id. */
export type FavoriteExperience = Pick<Experience, 'id'> & Partial<Experience>;

/** A heart that was pressed. */
export interface FavoriteChange {
  experience: FavoriteExperience;
  isFavorite: boolean;
}

export interface FavoritesList {
  /** As the backend has them. */
  saved: readonly FavoriteExperience[];
  /** What was changed since, oldest first: shown at once, and gone without a trace when the backend refuses it. */
  changes: readonly FavoriteChange[];
  /** What has been read since of those that were saved here, by their ids. */
  details: Readonly<Record<string, Experience>>;
  status: LoadingStatus;
}

export type FavoritesAction =
  | { type: 'FETCHING' | 'FETCHING_ERROR' | 'ACCOUNT_LEFT' }
  | { type: 'FETCHING_SUCCESS'; favorites: readonly FavoriteExperience[] }
  | { type: 'CHANGE' | 'CHANGE_SAVED' | 'CHANGE_REFUSED'; change: FavoriteChange }
  | { type: 'SET_EXPERIENCE'; experience: Experience };

export const NO_FAVORITES: FavoritesList = { saved: [], changes: [], details: {}, status: LOADING_STATUS.INITIAL };

const applied = (favorites: readonly FavoriteExperience[], { experience, isFavorite }: FavoriteChange) => [
  ...favorites.filter(({ id }) => id !== experience.id),
  ...(isFavorite ? [experience] : []),
];

/** What the guest sees, in the order in which it was saved. */
export const favoritesOf = ({ saved, changes, details }: FavoritesList) =>
  changes.reduce(applied, saved).map((favorite) => details[favorite.id] ?? favorite);

export function favoritesReducer(state: FavoritesList, action: FavoritesAction): FavoritesList {
  switch (action.type) {
    case 'FETCHING':
      return { ...state, status: LOADING_STATUS.LOADING };
    case 'FETCHING_SUCCESS':
      return { ...state, saved: action.favorites, status: LOADING_STATUS.LOADED };
    case 'FETCHING_ERROR':
      return { ...state, status: LOADING_STATUS.FAILED };
    case 'ACCOUNT_LEFT':
      return NO_FAVORITES;
    case 'CHANGE':
      return { ...state, changes: [...state.changes, action.change] };
    case 'CHANGE_SAVED':
      // A list that is on its way may be older than the change, which therefore stays on top of it.
      if (state.status === LOADING_STATUS.LOADING || !state.changes.includes(action.change)) return state;
      return { ...state, saved: applied(state.saved, action.change), changes: without(state.changes, action.change) };
    case 'CHANGE_REFUSED':
      return { ...state, changes: without(state.changes, action.change) };
    case 'SET_EXPERIENCE':
      return { ...state, details: { ...state.details, [action.experience.id]: action.experience } };
  }
}

const without = (changes: readonly FavoriteChange[], change: FavoriteChange) => changes.filter((one) => one !== change);

/** The saved experiences in their order, without those that are gone. */
export const inOrder = ({ data, relations }: Favorites): FavoriteExperience[] =>
  data.toSorted((a, b) => a.order - b.order).flatMap(({ id }) => relations.find((related) => related.id === id) ?? []);
