/*
 * Replays sequences of actions through the reducer, always from NO_RESULTS, as a store would. The
 * helpers build the actions, and `after` folds them in the order given. That order matters: a list
 * has to be asked for before its pages count, since the reducer ignores pages of any list but the
 * current one.
 */
import { expect, test } from 'vitest';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Experience } from 'core/records/experience';
import { canFetchMore, hasMoreToShow, splitTopResults, STEP } from './online-paging';
import { NO_RESULTS, reduceOnlineResults, type OnlineResultsAction } from './online-results';

/**
 * Both ends are included: 16 to 30 gives 15 experiences. Only the id is filled in.
 */
const experiences = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_one, at) => ({ id: String(from + at) }) as Experience);
/**
 * Ids run on from page to page, so page 2 with 15 experiences holds 16 to 30, and `count` can be
 * below 15 for the last page.
 */
const page = (categoryOrTag: string | undefined, pageNumber: number, count: number, totalResults: number) =>
  ({
    type: 'FETCH_RESULTS_SUCCESS',
    categoryOrTag,
    pageNumber,
    pageSize: 15,
    totalResults,
    experiences: experiences((pageNumber - 1) * 15 + 1, (pageNumber - 1) * 15 + count),
  }) satisfies OnlineResultsAction;
const ask = (categoryOrTag?: string) =>
  ({ type: 'FETCH_RESULTS', categoryOrTag, pageNumber: 1, pageSize: 15 }) satisfies OnlineResultsAction;
const show = (resultsToShow: number) => ({ type: 'SET_RESULTS_TO_SHOW', resultsToShow }) satisfies OnlineResultsAction;
const after = (...actions: OnlineResultsAction[]) => actions.reduce(reduceOnlineResults, NO_RESULTS);

test('what comes late for another list changes nothing, and a first page that comes twice stands once', () => {
  const workshops = after(ask('music'), ask('workshop'), page('workshop', 1, 2, 2));
  // `toBe` asks for the very same object: an ignored action must not even copy the state.
  expect(reduceOnlineResults(workshops, page('music', 2, 15, 40))).toBe(workshops);
  expect(reduceOnlineResults(workshops, { type: 'FETCH_RESULTS_ERROR', categoryOrTag: 'music' })).toBe(workshops);
  // The list goes from 15 to 30 and back to 15, because page 1 replaces what is held instead of
  // being added to it.
  const twice = after(ask(), page(undefined, 1, 15, 40), page(undefined, 2, 15, 40), page(undefined, 1, 15, 40));
  expect(twice.results.data?.experiences).toHaveLength(15);
});

test.each([
  // category, in all, held pages, shown → top picks, in the list, asks for more, offers more
  [undefined, 3, [3], STEP, 0, 3, false, false],
  [undefined, 4, [4], STEP, 3, 1, false, false],
  [undefined, 15, [15], STEP, 3, 12, false, false],
  [undefined, 40, [15], STEP, 3, 12, true, true],
  [undefined, 40, [15, 15], STEP, 3, 12, false, true],
  [undefined, 40, [15, 15, 10], 48, 3, 37, false, false],
  ['history-tales', 15, [15], STEP, 0, 12, false, true],
  ['cooking-class', 16, [15], STEP, 0, 12, true, true],
])('the list of %s with %i experiences, of which %j are held and %i on show', (category, total, held, shown, ...expected) => {
  const pages = held.map((count, at) => page(category, at + 1, count, total));
  // `show` has to follow `ask`: asking for another category starts from NO_RESULTS and would set
  // the count back to 0.
  const state = after(ask(category), show(shown), ...pages);
  expect(state.results.status).toBe(LOADING_STATUS.LOADED);
  const split = splitTopResults(state);
  expect([split.topResults.length, split.experiences.length, canFetchMore(state), hasMoreToShow(state)]).toEqual(expected);
});
