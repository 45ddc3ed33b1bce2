import { useEffect, useReducer, useState, type ReactNode } from 'react';
import { fetchFavorites } from 'core/api/favorites';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useAuthState } from 'modules/auth/use-auth-state';
import { favoritesReducer, inOrder, NO_FAVORITES } from '../favorites-state';
import { FavoritesContext } from '../use-favorites';

/** Stands once around all views, and begins anew with every account. */
export function FavoritesProvider({ children }: { children: ReactNode }) {
  const [list, dispatch] = useReducer(favoritesReducer, NO_FAVORITES);
  const accountId = useAuthState().authInfo?.accountId;
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!accountId) return;
    let isCurrent = true;
    dispatch({ type: 'FETCHING' });
    fetchFavorites().then(
      (answer) => isCurrent && dispatch({ type: 'FETCHING_SUCCESS', payload: { favorites: inOrder(answer) } }),
      () => isCurrent && dispatch({ type: 'FETCHING_ERROR' }),
    );
    return () => {
      isCurrent = false;
    };
  }, [accountId, attempt]);

  // Nothing of one account is left for the next, or for whoever sits there after a logout.
  useEffect(() => () => dispatch({ type: 'FETCHING_SUCCESS', payload: { favorites: [] } }), [accountId]);

  const { favorites, status } = list;
  const load = { status, data: favorites, retry: () => setAttempt((before) => before + 1) };
  return (
    <FavoritesContext value={{ favorites, loading: status === LOADING_STATUS.LOADING, load, dispatch }}>
      {children}
    </FavoritesContext>
  );
}
