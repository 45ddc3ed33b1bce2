/*
 * Drives questions and the hooks that read them against a backend whose promises the tests settle
 * by hand, so that answers can come late, out of order or not at all. Requests are numbered in the
 * order they were asked, and `requests[n]` picks the one to settle. Each test declares a question
 * of its own, so no answer carries over, while the store that announces a change of account is
 * shared by all.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { provideServices } from 'core/hub';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { question } from './question';
import { useLoad } from './use-load';
import { questionInPages, useLoadPages } from './use-load-pages';

const { LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;
const flux = new StoreSet({}) as unknown as Flux;
// Has to come before the first question is called: that call attaches the one listener for
// ACCOUNT_LEFT to this store.
provideServices({ flux });

interface Request {
  resolve: (data: unknown) => void;
  reject: (failure: unknown) => void;
}

/** A backend that answers when told to. */
function backend() {
  const requests: Request[] = [];
  const ask = vi.fn<(page?: number) => Promise<unknown>>(
    () => new Promise((resolve, reject) => requests.push({ resolve, reject })),
  );
  return { requests, ask };
}

/**
 * The async `act` lets the promise callbacks run and the views redraw before the test reads the
 * result.
 */
const answer = (request: Request | undefined, data: unknown) => act(async () => request!.resolve(data));

test('views of one key share a request, and a fresh answer serves those that come later', async () => {
  const { requests, ask } = backend();
  const guides = question(ask);
  const show = (staleTime?: number) => renderHook(() => useLoad(guides(), { staleTime })).result;
  const [first, second] = [show(), show()];
  await answer(requests[0], ['Noor']);
  for (const { current } of [first, second]) expect(current).toMatchObject({ status: LOADED, data: ['Noor'] });
  // An answer of any age is below Infinity, so nothing is sent. Without an answer the age would
  // itself be Infinity, which isn't below it, and the question would be asked.
  show(Infinity);
  expect(ask).toHaveBeenCalledTimes(1);

  // With a stale time of 0 even an answer of this very millisecond is too old, so this view asks
  // again. The equal answer keeps the earlier array, so the data stays identical and not just
  // alike.
  const later = show();
  const before = later.current.data;
  expect(later.current).toMatchObject({ status: LOADED, data: ['Noor'] });
  await answer(requests[1], ['Noor']);
  expect(later.current.data).toBe(before);
});

test('a late answer to an old key is not shown under the new one', async () => {
  const { requests, ask } = backend();
  const hosts = question((_city: string) => ask());
  const { result, rerender } = renderHook(({ city }) => useLoad(hosts(city), { enabled: !!city }), {
    initialProps: { city: '' },
  });
  expect([result.current.status, ask.mock.calls.length]).toEqual([LOADING, 0]);
  rerender({ city: 'rome' });
  // Each city has a question of its own. The late answer for Rome lands in that one, which this
  // view no longer listens to.
  rerender({ city: 'paris' });
  await answer(requests[1], 'of Paris');
  await answer(requests[0], 'of Rome');
  expect(result.current.data).toBe('of Paris');
});

test('what was there stays when it could not be renewed; another account sees none of it', async () => {
  const { requests, ask } = backend();
  const trips = question(ask);
  const { result } = renderHook(() => useLoad(trips()));
  await answer(requests[0], 'of Emma');
  act(() => result.current.retry());
  expect(result.current).toMatchObject({ status: LOADED, data: 'of Emma' });
  await act(async () => requests[1]!.reject(new Error('Failed to fetch')));
  expect(result.current).toMatchObject({ status: FAILED, data: 'of Emma' });

  // This request is still open when the account leaves. Forgetting raises the epoch, which makes
  // its answer void, and asks anew for the view still showing: that is `requests[3]`.
  act(() => result.current.retry());
  act(() => flux.dispatch('ACCOUNT_LEFT'));
  expect(result.current).toMatchObject({ status: LOADING, data: undefined });
  await answer(requests[2], 'late, of Emma');
  expect(result.current.data).toBeUndefined();
  await act(async () => requests[3]!.reject({ status: 404, responseText: '' }));
  expect(result.current).toMatchObject({ status: NOT_FOUND, data: undefined });
});

test('a form gets nothing older than itself to write over', async () => {
  const { requests, ask } = backend();
  const hours = question(ask);
  renderHook(() => useLoad(hours()));
  await answer(requests[0], 'of last week');
  // An answer from the same millisecond in which the view appears counts as fresh, so the clock
  // has to move on first.
  await new Promise((resolve) => setTimeout(resolve, 2));
  const { result } = renderHook(() => useLoad(hours(), { fresh: true }));
  expect(result.current).toMatchObject({ status: LOADING, data: undefined });
  // A failure doesn't renew the time of the answer, so last week's data, which the question still
  // holds, stays hidden from the form.
  await act(async () => requests[1]!.reject(new Error('Failed to fetch')));
  expect(result.current).toMatchObject({ status: FAILED, data: undefined });
  act(() => result.current.retry());
  await answer(requests[2], 'of today');
  expect(result.current).toMatchObject({ status: LOADED, data: 'of today' });
});

test('pages are added one by one, and one that failed is asked for again', async () => {
  const { requests, ask } = backend();
  const pages = questionInPages((_city: string, page: number) => ask(page));
  const { result } = renderHook(() => useLoadPages(pages('rome')));
  await answer(requests[0], 'first');
  act(() => result.current.loadMore());
  expect(result.current).toMatchObject({ status: LOADED, data: ['first'], isLoadingMore: true });
  // A failed request ends as an entry and not as a rejection, so the step that clears
  // `isLoadingMore` runs here too.
  await act(async () => requests[1]!.reject(new Error('Failed to fetch')));
  expect(result.current).toMatchObject({ status: FAILED, data: ['first'], isLoadingMore: false });
  // The next page number is the count of pages held plus one. The failed page added nothing, so 1
  // + 1 asks for page 2 again.
  act(() => result.current.retry());
  await answer(requests[2], 'second');
  expect(result.current).toMatchObject({ status: LOADED, data: ['first', 'second'] });
  expect(ask.mock.calls).toEqual([[1], [2], [2]]);
});

test('what a change answered takes the place of what was read or is still being read, for this account alone', async () => {
  const { requests, ask } = backend();
  const status = question(ask);
  const { result } = renderHook(() => useLoad(status()));
  // The first read is still on its way. Holding an answer makes it outdated, so 'Inactive' is
  // dropped when it comes.
  act(() => status().hold('Active'));
  await answer(requests[0], 'Inactive');
  expect(result.current).toMatchObject({ status: LOADED, data: 'Active' });

  // These changes bring their own promises and don't go through `ask`, so the next read is
  // `requests[1]`.
  const change = (answered: Promise<unknown>) => status().change(() => answered);
  await act(async () => expect(change(Promise.reject(new Error('refused')))).rejects.toThrow('refused'));
  expect(result.current).toMatchObject({ status: LOADED, data: 'Active' });
  await act(() => change(Promise.resolve('OutOfOffice')));
  expect(result.current).toMatchObject({ status: LOADED, data: 'OutOfOffice' });

  act(() => flux.dispatch('ACCOUNT_LEFT'));
  expect(result.current.data).toBeUndefined();
  await answer(requests[1], 'of the next account');
  expect(result.current.data).toBe('of the next account');
});

test('of changes under way at once the last answer is shown, and none leaves its views waiting', async () => {
  const { requests, ask } = backend();
  const language = question(ask);
  const { result } = renderHook(() => useLoad(language()));
  await answer(requests[0], 'en');
  // Here the changes do go through `ask`: they are requests 1 to 4. Each rethrows its failure,
  // which has to be caught to keep it from counting as an unhandled rejection.
  const changes = ['de', 'nl', 'fr', 'es'].map(() =>
    language()
      .change(ask)
      .catch(() => undefined),
  );
  await answer(requests[1], 'de');
  await answer(requests[2], 'nl');
  expect(result.current).toMatchObject({ status: LOADED, data: 'nl' });
  // Both go back to the status of the last ended request, LOADED, and leave the data of 'nl' in
  // place.
  await act(async () => requests.slice(3).forEach(({ reject }) => reject(new Error('Failed to fetch'))));
  await Promise.all(changes);
  expect(result.current).toMatchObject({ status: LOADED, data: 'nl' });

  // The second change begins while the first already shows LOADING. Going back to the status it
  // found would leave the views waiting for good; the last ended status is kept apart for this.
  const refused = [ask, ask].map((send) =>
    language()
      .change(send)
      .catch(() => undefined),
  );
  await act(async () => requests.slice(5).forEach(({ reject }) => reject(new Error('Failed to fetch'))));
  await Promise.all(refused);
  expect(result.current).toMatchObject({ status: LOADED, data: 'nl' });
});
