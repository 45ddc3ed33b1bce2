import { add, type Duration } from 'date-fns';
import { Analytics } from 'core/analytics/analytics';
import { deviceStorage } from 'core/browser/device-storage';
import { platformTests } from 'platform/device';
import { AppReviewTrigger, TRIGGERING_EVENT } from './app-review';

export type AppReviewAnswer = 'REJECTED' | 'POSTPONED' | 'POSITIVE' | 'NEGATIVE';

const USER_FEEDBACK = 'AppRating.FEEDBACK';
const TRIGGERS: readonly unknown[] = Object.values(AppReviewTrigger);

/** How long nobody is asked again. */
const PAUSES: Record<AppReviewAnswer, Duration> = {
  REJECTED: { years: 10 },
  POSTPONED: { months: 1 },
  POSITIVE: { months: 6 },
  NEGATIVE: { months: 6 },
};

/** Whether now is a moment to ask how somebody likes the app: after something good, and not too soon after the last answer. */
export function shouldAskForRating() {
  if (!platformTests.isAppBuild() || !TRIGGERS.includes(deviceStorage.read(TRIGGERING_EVENT))) return false;
  if (deviceStorage.read(USER_FEEDBACK) === null) return true;
  const last = deviceStorage.readJson<{ timeout?: number | string }>(USER_FEEDBACK);
  return Number(last?.timeout ?? NaN) < Date.now();
}

/** Keeps the answer; the next question waits for another good moment. */
export function keepRatingAnswer(feedback: AppReviewAnswer) {
  const date = Date.now();
  Analytics.track('App review', feedback, 'Review app banner', '');
  deviceStorage.writeJson(USER_FEEDBACK, { feedback, date, timeout: add(date, PAUSES[feedback]).getTime() });
  deviceStorage.remove(TRIGGERING_EVENT);
}
