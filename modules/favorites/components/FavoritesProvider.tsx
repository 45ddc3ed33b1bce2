import { useCallback, useEffect, useMemo, useReducer, useRef, useState, type ReactNode } from 'react';
import { whenIdle } from 'core/analytics/when-idle';
import { getExperience } from 'core/api/experiences';
import { fetchFavorites, setFavorite } from 'core/api/favorites';
import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import { watchAccountChange } from 'core/http/watch-account-change';
import { hub } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { useStream } from 'core/streams/use-stream';
import { favoritesOf, favoritesReducer, inOrder, NO_FAVORITES } from '../favorites-state';
import { FavoritesContext } from '../use-favorites';
import { FavoritesNotChanged } from './FavoritesNotChanged';

/** Everywhere else the page itself goes first: of the list it only needs to know which hearts are full. */
const soon = (work: () => void) => (browserHistory.location.pathname.endsWith('/favorites/') ? work() : whenIdle(work));

/** Stands once around all views, and begins anew with every account. */
export function FavoritesProvider({ children }: { children: ReactNode }) {
  const [list, dispatch] = useReducer(favoritesReducer, NO_FAVORITES);
  const session = useStream(() => hub.authState$, null);
  const accountId = session?.authInfo?.accountId;
  const [attempt, setAttempt] = useState(0);
  const [nrOfRefusals, setNrOfRefusals] = useState(0);
  /** The last request for each experience. The next one waits for it, so that the backend ends with the last wish. */
  const requests = useRef(new Map<string, Promise<boolean>>());

  useEffect(() => {
    if (!accountId) return;
    let isCurrent = true;
    dispatch({ type: 'FETCHING' });
    soon(() => {
      if (!isCurrent) return;
      fetchFavorites().then(
        (answer) => isCurrent && dispatch({ type: 'FETCHING_SUCCESS', favorites: inOrder(answer) }),
        () => isCurrent && dispatch({ type: 'FETCHING_ERROR' }),
      );
    });
    return () => {
      isCurrent = false;
    };
  }, [accountId, attempt]);

  // Nothing of one account is left for the next, or for whoever sits there after a logout.
  useEffect(() => (accountId ? () => dispatch({ type: 'ACCOUNT_LEFT' }) : undefined), [accountId]);

  const change = useCallback(async (id: string, isFavorite: boolean) => {
    const wish = { experience: { id }, isFavorite };
    dispatch({ type: 'CHANGE', change: wish });
    const account = watchAccountChange();
    const request = Promise.resolve(requests.current.get(id)).then(() => account.isInUse() && setFavorite(id, isFavorite));
    requests.current.set(id, request);
    const isSaved = await request;
    dispatch({ type: isSaved ? 'CHANGE_SAVED' : 'CHANGE_REFUSED', change: wish });
    if (!isSaved) setNrOfRefusals((before) => before + 1);
    if (!isSaved || !isFavorite) return;
    const experience = await getExperience(id, Translator.getLanguageCode()).catch(() => undefined);
    if (experience) dispatch({ type: 'SET_EXPERIENCE', experience });
  }, []);

  const isVisitor = !accountId && session?.loading === false;
  const value = useMemo(() => {
    const status = isVisitor ? LOADING_STATUS.LOADED : list.status;
    const favorites = favoritesOf(list);
    const retry = () => setAttempt((before) => before + 1);
    return { favorites, loading: isPending(status), load: { status, data: favorites, retry }, change };
  }, [list, isVisitor, change]);
  return (
    <FavoritesContext value={value}>
      {children}
      {nrOfRefusals > 0 && <FavoritesNotChanged key={nrOfRefusals} />}
    </FavoritesContext>
  );
}
