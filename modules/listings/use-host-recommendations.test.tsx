import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { Account } from 'core/records/account';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { AccountContext } from 'modules/auth/use-account';
import { useHostRecommendations } from './use-host-recommendations';

provideServices({ flux: new StoreSet({}) as unknown as Flux });

const account = { id: 'giulia', experiences: [{ status: 'UNPUBLISHED' }] } as Account;
const wrapper = ({ children }: { children: ReactNode }) => (
  <AccountContext value={{ loading: false, account }}>{children}</AccountContext>
);

test('a tour that takes three attempts to join leaves the list of all views, one that is refused stays', async () => {
  let refusals = 2;
  const sent = vi.spyOn(window, 'fetch').mockImplementation(async (_, init) => {
    if (init?.method === 'GET')
      return Response.json(['first', 'second'].map((itineraryId) => ({ hostItinerary: { itineraryId } })));
    return new Response(null, { status: refusals-- > 0 ? 500 : 200 });
  });
  const show = () => renderHook(useHostRecommendations, { wrapper }).result;
  const [home, overview] = [show(), show()];
  const shown = () => overview.current.recommendations.map(({ hostItinerary }) => hostItinerary.itineraryId);
  await waitFor(() => expect(shown()).toEqual(['first', 'second']));
  expect(home.current).toMatchObject({ hasRecommendations: true, hasExperiences: false });

  await act(() => home.current.actions.joinExperience('first'));
  expect(shown()).toEqual(['second']);
  expect(show().current.recommendations).toHaveLength(1);
  expect(sent).toHaveBeenCalledTimes(1 + 3);

  refusals = 3;
  await act(() => expect(home.current.actions.joinExperience('second')).rejects.toMatchObject({ status: 500 }));
  expect(shown()).toEqual(['second']);
  expect(home.current.isSaving).toBe(false);
});
