import { act, cleanup, render, screen } from '@testing-library/react';
import { BehaviorSubject } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { provideServices } from 'core/hub';
import { UnloggedAuthState, type AuthState } from 'modules/auth/auth-state';
import { FavoritesProvider } from './components/FavoritesProvider';
import { useFavorites } from './use-favorites';

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

const session = (accountId: string): AuthState => ({
  loading: false,
  offline: false,
  authInfo: { accountId, realAccountId: accountId, token: accountId },
});

function List() {
  const { favorites, loading, load } = useFavorites();
  return (
    <p>
      {load.status === LOADING_STATUS.FAILED ? 'failed' : loading ? 'loading' : favorites.map(({ id }) => id).join(' ') || 'none'}
    </p>
  );
}

test('the list belongs to the account in use: a late answer for the one before is dropped', async () => {
  const authState$ = new BehaviorSubject<AuthState>(session('emma'));
  provideServices({ authState$ });
  const waiting: ((answer: Response) => void)[] = [];
  vi.stubGlobal('fetch', () => new Promise<Response>((resolve) => waiting.push(resolve)));
  const list = (...ids: string[]) =>
    Response.json({
      data: ids.map((id, i) => ({ id, order: ids.length - i })),
      relations: ids.filter((id) => id !== 'gone').map((id) => ({ id, _id: id, _type: 'experience' })),
    });
  const arrive = (at: number, answer: Response) => act(async () => waiting[at]!(answer));
  const text = () => screen.getByText(/./).textContent;

  render(
    <FavoritesProvider>
      <List />
    </FavoritesProvider>,
  );
  await arrive(0, list('supper', 'gone', 'boat'));
  expect(text()).toBe('boat supper');

  await act(async () => authState$.next(session('giulia')));
  expect(text()).toBe('loading');
  await act(async () => authState$.next(session('noor')));
  await arrive(2, Response.json({}, { status: 500 }));
  await arrive(1, list('supper'));
  expect(text()).toBe('failed');

  await act(async () => authState$.next(UnloggedAuthState));
  expect(text()).toBe('none');
});
