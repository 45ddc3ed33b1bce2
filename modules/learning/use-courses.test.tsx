/*
 * Runs the two hooks side by side against a stubbed fetch that reads and writes one variable,
 * stored, which plays the backend's record. The test changes stored behind the hooks' back, as
 * another window would, and then calls completeStep and start. Both have to begin from what stored
 * holds at that moment, not from what was loaded earlier.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { Account } from 'core/records/account';
import type { HostCourseProgress } from 'core/records/learning';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { AccountContext } from 'modules/auth/use-account';
import { isStepDone } from './course-progress';
import { useCourseProgress, useCourses } from './use-courses';

provideServices({ flux: new StoreSet({}) as unknown as Flux });
afterEach(() => vi.unstubAllGlobals());

const step = (id: string) => ({ id, status: { type: 'Pristine' as const }, name: id, category: 'article' as const });

test('what a host does in another window is neither undone nor begun anew', async () => {
  let stored: HostCourseProgress = { courseId: 'c', name: 'C', status: { type: 'InProgress' }, steps: ['a', 'b'].map(step) };
  vi.stubGlobal('fetch', async (_url: string, { method, body }: RequestInit) => {
    // A write replaces the whole record, so a body made from outdated data would wipe out step a.
    if (method !== 'GET') stored = JSON.parse(body as string) as HostCourseProgress;
    return Response.json(method === 'GET' ? stored : {});
  });
  const { result } = renderHook(() => ({ one: useCourseProgress('c'), all: useCourses() }), {
    wrapper: ({ children }) => (
      <AccountContext value={{ loading: false, account: { id: 'h' } as Account }}>{children}</AccountContext>
    ),
  });
  await waitFor(() => expect(result.current.one.data).toBeTruthy());

  // The hook still holds its loaded copy, in which a is Pristine.
  stored = { ...stored, steps: stored.steps.map((one) => (one.id === 'a' ? { ...one, status: { type: 'Completed' } } : one)) };
  await act(() => result.current.one.completeStep('b'));
  const isDone = (id: string) => isStepDone({ progress: stored }, id);
  expect(['a', 'b'].map(isDone)).toEqual([true, true]);
  // The course comes without steps: start has to leave the begun record alone for a and b to stay
  // done.
  await act(() => result.current.all.start({ uid: 'c', uuid: 'c', name: 'C', steps: [] }));
  expect(['a', 'b'].map(isDone)).toEqual([true, true]);
});
