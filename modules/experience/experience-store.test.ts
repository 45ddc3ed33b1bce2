/*
 * Tests the stores and actions of experiences and reviews together, down to a fake fetch. Each
 * test sets the backend's answers by path, runs the actions and reads the outcome from the store.
 * An answer can be replaced halfway, which is how a failure is followed by a success. One test
 * also draws the page's hook, to see what it makes of the store.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { provideServices } from 'core/hub';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { experienceActions } from './experience-actions';
import { ExperienceStore } from './experience-store';
import { ReviewStore, reviewActions } from './review-store';
import { useExperiencePage } from './use-experience-page';

const { INITIAL, LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;

/** The backend's answers by a part of the path. */
const answers = new Map<string, () => Response | Promise<Response>>();
/**
 * Builds the response afresh for every request, since the body of a Response can be read only
 * once.
 */
const answer = (path: string, body: unknown, status = 200) => answers.set(path, () => Response.json(body, { status }));

beforeEach(() => {
  answers.clear();
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('fetch', async (url: string) => {
    // Takes the first path, in the order they were set, that occurs anywhere in the address.
    // Whatever has no answer gets a 500, so a test need only set the requests it cares about.
    const [, respond] = [...answers].find(([path]) => url.includes(path)) ?? [];
    return respond ? respond() : Response.json({}, { status: 500 });
  });
});
afterEach(() => vi.unstubAllGlobals());

/**
 * A new store for each test, with actions that dispatch straight into it.
 */
function start() {
  const flux = new StoreSet({ ExperienceStore: new ExperienceStore() });
  return { store: flux.store('ExperienceStore'), act: experienceActions(flux) };
}
const tour = (id: string) => ({ id, availabledates: ['2030-05-01'] });

test('an experience ends as loaded, moved, gone or failed, and can be asked for again', async () => {
  const { store, act } = start();
  answer('/experience/one', {}, 500);
  await act.fetchExperience('one', 'en');
  expect(store.getExperience()).toMatchObject({ id: 'one', status: FAILED });

  // The record's id differs from the one asked for. The store keeps both: id is the question,
  // data.id the answer. The dates come from the record here, as the request for availability has
  // no answer yet and fails with 500, which leaves the loaded experience alone.
  answer('/experience/one', tour('one-and-more'));
  await act.fetchExperience('one', 'en');
  expect(store.getExperience()).toMatchObject({ id: 'one', lang: 'en', status: LOADED, data: { id: 'one-and-more' } });
  expect(store.getAvailableDates().data).toEqual(['2030-05-01']);
  // Set under the record's id, one-and-more, because that is the id the dates are fetched by.
  answer('/agenda/availability/one-and-more', { availability: ['2030-05-02'] });
  await act.fetchExperience('one', 'en');
  expect(store.getAvailableDates().data).toEqual(['2030-05-02']); // the record may be older than the agendas

  // A move isn't a failure: the status goes back to INITIAL and the new address is kept.
  answer('/experience/two', { redirectUrl: '/experience/new/' }, 410);
  await act.fetchExperience('two', 'en');
  expect([store.getExperienceStatus(), store.getRedirectUrl()]).toEqual([INITIAL, '/experience/new/']);

  answer('/experience/three', {}, 404);
  // The redirect of the previous experience has to be gone by now, hence the null.
  await act.fetchExperience('three', 'en');
  expect([store.getExperience(), store.getRedirectUrl()]).toEqual([{ id: 'three', status: NOT_FOUND, data: null }, null]);
});

test('what became of one experience isn’t shown at the address of the next', async () => {
  const { store, act } = start();
  const stores = { ExperienceStore: store, FiltersStore: { getFilters: () => ({ lang: 'en' }), on: vi.fn(), off: vi.fn() } };
  // The hook's own fetch does nothing, so the store changes only through act, and what is seen is
  // what the hook makes of the state left behind.
  const actions = { experiences: { fetchExperience: vi.fn() }, experiencefilter: { resetStore: vi.fn() } };
  const flux = {
    actions,
    store: (name: keyof typeof stores) => stores[name],
    with() {
      return this;
    },
  };
  provideServices({ flux: flux as unknown as Flux });
  // Mounts the hook anew at an address that ends in the id, and reads what it returns straight
  // away.
  const firstDrawn = (id: string) => renderHook(() => useExperiencePage(`tour-${id}`, false)).result.current;

  answer('/experience/aaaaaaaa', { redirectUrl: '/experience/new/' }, 410);
  await act.fetchExperience('aaaaaaaa', 'en');
  expect(firstDrawn('aaaaaaaa').redirectUrl).toBe('/experience/new/');
  // The store still holds the redirect of the first experience; the hook mustn't pass it on at
  // another address.
  expect(firstDrawn('bbbbbbbb').redirectUrl).toBeNull();

  answer('/experience/aaaaaaaa', {}, 404);
  await act.fetchExperience('aaaaaaaa', 'en');
  expect(firstDrawn('aaaaaaaa').status).toBe(NOT_FOUND);
  expect(firstDrawn('bbbbbbbb').status).toBe(INITIAL);
});

test('a late answer doesn’t take the place of what was asked for since', async () => {
  const { store, act } = start();
  // Gets its real value when the slow request reaches its responder, which then waits until arrive
  // is called.
  let arrive = () => {};
  answers.set('/experience/slow', async () => {
    await new Promise<void>((resolve) => (arrive = resolve));
    return Response.json(tour('slow'));
  });
  answer('/experience/quick', tour('quick'));
  // Not awaited, as it can't end before arrive is called. The quick experience is asked for and
  // loaded in between, so the slow answer comes last and has to be ignored.
  const late = act.fetchExperience('slow', 'en');
  await act.fetchExperience('quick', 'en');
  arrive();
  await late;
  expect(store.getExperienceData()?.id).toBe('quick');
});

test('the times of several days of one experience are kept together', async () => {
  const { store, act } = start();
  // The hour is given with one digit here and expected with two below: 9:00 becomes 09:00.
  answer('/times/one/2030-05-01', { host: ['9:00', '14:30'] });
  // One day that fails mustn't take the loaded day with it.
  answer('/times/one/2030-05-02', {}, 500);
  await act.fetchAvailableTimes('one', '2030-05-01');
  await act.fetchAvailableTimes('one', '2030-05-02');
  expect(store.getAvailableTimes().days).toEqual({
    '2030-05-01': { status: LOADED, data: { host: ['09:00', '14:30'] } },
    '2030-05-02': { status: FAILED, data: null },
  });
  // Asking for another experience drops the days of the first at once, before any answer; that is
  // why this isn't awaited.
  void act.fetchAvailableTimes('two', '2030-05-03');
  expect(Object.keys(store.getAvailableTimes().days)).toEqual(['2030-05-03']);
});

test('reviews come page by page, none of them twice, and stay when the next page fails', async () => {
  const flux = new StoreSet({ ReviewStore: new ReviewStore() });
  const store = flux.store('ReviewStore');
  const act = reviewActions(flux);
  const ids = () => store.getReviewsByExperience('one')?.data.map(({ id }) => id);
  // Null means never asked for, as opposed to an empty list.
  expect(store.getReviewsByExperience('one')).toBeNull();
  answer('/review/experience/one', [{ id: 'a' }, { id: 'b' }]);
  await act.fetchReviewsByExperience({ experienceId: 'one' });
  // Overlaps with the first page: b comes a second time but must be kept once, which gives a, b,
  // c.
  answer('/review/experience/one', [{ id: 'b' }, { id: 'c' }]);
  const next = act.fetchReviewsByExperience({ experienceId: 'one', offset: 2 });
  // Read while the second page is under way: the reviews of the first stay on show.
  expect([store.getReviewsByExperience('one')?.status, ids()]).toEqual([LOADING, ['a', 'b']]);
  await next;
  answer('/review/experience/one', {}, 500);
  // The offset is the number of reviews held so far, 3 after the double was dropped.
  await act.fetchReviewsByExperience({ experienceId: 'one', offset: 3 });
  expect([store.getReviewsByExperience('one')?.status, ids()]).toEqual([FAILED, ['a', 'b', 'c']]);
});
