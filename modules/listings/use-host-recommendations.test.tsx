/*
 * Plays through joining a tour against a scripted fetch, from the first loading of the list to a
 * join whose answer never came. Two views are rendered side by side: one joins, the other shows
 * whether the shared list followed. The steps build on each other, since each one starts from the
 * list that the last one left.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { NEVER } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { Account } from 'core/records/account';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { AccountContext } from 'modules/auth/use-account';
import { useHostRecommendations } from './use-host-recommendations';

provideServices({ flux: new StoreSet({}) as unknown as Flux, aggregates$: NEVER });

/**
 * An account is needed for the list to load at all. Its one experience is unpublished, which is
 * why hasExperiences is expected to be false below.
 */
const account = { id: 'giulia', experiences: [{ status: 'UNPUBLISHED' }] } as Account;
const wrapper = ({ children }: { children: ReactNode }) => (
  <AccountContext value={{ loading: false, account }}>{children}</AccountContext>
);

test('a tour that takes three attempts to join leaves the list of all views, one that is refused stays, and one whose answer got lost is joined', async () => {
  // The answers to the coming joins, in order. The mock reads this variable at each call, so
  // assigning a new array scripts the next step.
  let statuses = [500, 500, 200];
  const sent = vi.spyOn(window, 'fetch').mockImplementation(async (_, init) => {
    if (init?.method === 'GET')
      return Response.json(['first', 'second'].map((itineraryId) => ({ hostItinerary: { itineraryId } })));
    const status = statuses.shift()!;
    // Zero stands for a lost connection: fetch then rejects with a TypeError and gives no
    // response. A script that has run out ends here too.
    if (!status) throw new TypeError('Failed to fetch');
    return Response.json({ message: 'This host cannot join the itinerary' }, { status });
  });
  const show = () => renderHook(useHostRecommendations, { wrapper }).result;
  const [home, overview] = [show(), show()];
  const shown = () => overview.current.recommendations.map(({ hostItinerary }) => hostItinerary.itineraryId);
  await waitFor(() => expect(shown()).toEqual(['first', 'second']));
  expect(home.current).toMatchObject({ hasRecommendations: true, hasExperiences: false });

  await act(() => home.current.actions.joinExperience('first'));
  expect(shown()).toEqual(['second']);
  expect(show().current.recommendations).toHaveLength(1);
  // One reading of the list serves all three views, and the join took three attempts.
  expect(sent).toHaveBeenCalledTimes(1 + 3);

  statuses = [500, 500, 500];
  await act(() => expect(home.current.actions.joinExperience('second')).rejects.toMatchObject({ status: 500 }));
  expect(shown()).toEqual(['second']);

  // Here the refusal comes first, with no lost answer before it, so it counts as a real one and
  // the tour stays.
  statuses = [409, 409, 409];
  await act(() => expect(home.current.actions.joinExperience('second')).rejects.toMatchObject({ status: 409 }));
  // The TypeError leaves the first attempt in doubt. The 409 that follows says that the host
  // cannot join, which now means that the first attempt worked, so the join resolves and the list
  // ends up empty.
  statuses = [0, 409]; // the answer got lost, not the work
  await act(() => home.current.actions.joinExperience('second'));
  expect(shown()).toEqual([]);
});
