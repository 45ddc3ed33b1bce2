/*
 * Runs the favorites provider against a stubbed fetch whose answers are held back, so that each
 * test decides when and in which order they arrive. Small components print what the hooks return,
 * and the tests read that text after every step. One test changes the account while lists are on
 * their way, the other presses a heart while earlier requests are still open.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { BehaviorSubject } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { provideServices } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { UnloggedAuthState, type AuthState } from 'modules/auth/auth-state';
import { FavoritesProvider } from './components/FavoritesProvider';
import { useFavorite, useFavorites } from './use-favorites';

afterEach(() => {
  // The provider of one test must be unmounted and the real fetch put back before the next test
  // stubs its own.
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
  // A failure is looked at before loading. An empty list prints "none", so that there is some text
  // to find in every state.
  return (
    <p>
      {load.status === LOADING_STATUS.FAILED ? 'failed' : loading ? 'loading' : favorites.map(({ id }) => id).join(' ') || 'none'}
    </p>
  );
}

test('the list belongs to the account in use: a late answer for the one before is dropped', async () => {
  const authState$ = new BehaviorSubject<AuthState>(session('emma'));
  provideServices({ authState$ });
  browserHistory.replace('/favorites/');
  const waiting: ((answer: Response) => void)[] = [];
  vi.stubGlobal('fetch', () => new Promise<Response>((resolve) => waiting.push(resolve)));
  const list = (...ids: string[]) =>
    Response.json({
      data: ids.map((id, i) => ({ id, order: ids.length - i })),
      relations: ids.filter((id) => id !== 'gone').map((id) => ({ id, _id: id, _type: 'experience' })),
    });
  // Answers are picked by the order of their requests, so a later request can be answered before
  // an earlier one.
  const arrive = (at: number, answer: Response) => act(async () => waiting[at]!(answer));
  const text = () => screen.getByText(/./).textContent;

  render(
    <FavoritesProvider>
      <List />
    </FavoritesProvider>,
  );
  // The orders are 3, 2 and 1, so sorting turns the list round, and "gone" drops out because it
  // has no relation: "boat supper" is left.
  await arrive(0, list('supper', 'gone', 'boat'));
  expect(text()).toBe('boat supper');

  await act(async () => authState$.next(session('giulia')));
  expect(text()).toBe('loading');
  await act(async () => authState$.next(session('noor')));
  // Request 2 belongs to noor and fails. Request 1 was made for giulia, so its good answer must
  // not replace the failure.
  await arrive(2, Response.json({}, { status: 500 }));
  await arrive(1, list('supper'));
  expect(text()).toBe('failed');

  await act(async () => authState$.next(UnloggedAuthState));
  expect(text()).toBe('none');
});

function Heart() {
  const { isFavorite, setAsFavorite } = useFavorite('boat');
  return <button onClick={() => setAsFavorite(!isFavorite)}>{isFavorite ? 'saved' : 'not saved'}</button>;
}

test('a heart fills at once, its requests keep their order, and what the backend refuses is undone', async () => {
  provideServices({ authState$: new BehaviorSubject<AuthState>(session('emma')) });
  const asked: { what: string; answer(status: number): void }[] = [];
  vi.stubGlobal('fetch', (url: string, { method = 'GET' }: RequestInit = {}) => {
    // Reads are answered at once, with one body that serves for an experience as well as for an
    // empty list. Only the requests that change something wait in `asked`.
    if (method === 'GET') return Promise.resolve(Response.json({ id: 'boat', data: [], relations: [] }));
    return new Promise<Response>((resolve) =>
      asked.push({ what: `${method} ${url.split('/').at(-1)}`, answer: (status) => resolve(Response.json({}, { status })) }),
    );
  });
  const settle = (status: number) => act(async () => asked.at(-1)!.answer(status));

  render(
    <FavoritesProvider>
      <Heart />
    </FavoritesProvider>,
  );
  const heart = await screen.findByRole('button');
  const press = () => act(async () => fireEvent.click(heart));
  await press();
  expect(heart.textContent).toBe('saved');
  await press();
  expect(heart.textContent).toBe('not saved');
  // The second press already shows, but its DELETE is held until the POST is answered.
  expect(asked.map(({ what }) => what)).toEqual(['POST favorites']);

  await settle(200);
  expect(asked.map(({ what }) => what)).toEqual(['POST favorites', 'DELETE boat']);
  expect(heart.textContent).toBe('not saved');
  // The POST went through, so "boat" is among the saved ones. Dropping the refused removal makes
  // it show as saved again.
  await settle(500);
  expect(heart.textContent).toBe('saved');
  expect(screen.getByRole('alert')).toBeTruthy();
});
