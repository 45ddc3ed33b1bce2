import { addMonths, addYears } from 'date-fns';
import { beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from 'core/analytics/analytics';
import { platformTests } from 'platform/device';
import { AppReviewTrigger, triggerAppReview, TRIGGERING_EVENT } from './app-review';
import { keepRatingAnswer, shouldAskForRating } from './rate-app';

const now = new Date('2026-05-04T12:00:00Z');

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ now, toFake: ['Date'] });
  vi.spyOn(platformTests, 'isAppBuild').mockReturnValue(true);
  vi.spyOn(Analytics, 'track').mockReturnValue();
});

test('asks after a good moment, in the app alone', () => {
  expect(shouldAskForRating()).toBe(false);
  localStorage.setItem(TRIGGERING_EVENT, 'something else');
  expect(shouldAskForRating()).toBe(false);
  triggerAppReview(AppReviewTrigger.REVIEW_GIVEN);
  expect(shouldAskForRating()).toBe(true);
  localStorage.setItem('AppRating.FEEDBACK', 'no record');
  expect(shouldAskForRating()).toBe(false);
  localStorage.removeItem('AppRating.FEEDBACK');
  vi.mocked(platformTests.isAppBuild).mockReturnValue(false);
  expect(shouldAskForRating()).toBe(false);
});

test.each([
  ['REJECTED', addYears(now, 10)],
  ['POSTPONED', addMonths(now, 1)],
  ['NEGATIVE', addMonths(now, 6)],
] as const)('leaves alone who has answered %s, and then waits for another good moment', (answer, until) => {
  triggerAppReview(AppReviewTrigger.REVIEW_GIVEN);
  keepRatingAnswer(answer);
  triggerAppReview(AppReviewTrigger.REVIEW_GIVEN);
  vi.setSystemTime(until);
  expect(shouldAskForRating()).toBe(false);
  vi.setSystemTime(until.getTime() + 1);
  expect(shouldAskForRating()).toBe(true);
  localStorage.removeItem(TRIGGERING_EVENT);
  expect(shouldAskForRating()).toBe(false);
});
