/*
 * Runs a survey of two questions in a banner. STEPS holds its course: a choice names either the
 * next step or a final answer. The component keeps the current step, and choose moves it and
 * passes a final answer to follow, which stores it and leads to the store, the feedback page or
 * nowhere new.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { TextKey } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { settings } from 'core/settings';
import { Banner } from 'modules/ui/components/layout/Banner';
import { phone } from 'platform/phone';
import { keepRatingAnswer, shouldAskForRating, type AppReviewAnswer } from '../rate-app';
import styles from './RateAppPrompt.module.css';

type Step = 'PROMPT' | 'RATE' | 'FEEDBACK';

/** What a button of a step leads to: the next question, or the end. */
interface Choice {
  text: TextKey;
  /**
   * Without it the step becomes null and the banner goes away.
   */
  next?: Step;
  /**
   * Set on the choices that end the survey, which are the ones without next.
   */
  answer?: AppReviewAnswer;
}

/**
 * The order of the choices counts: the right one, at index 1, becomes the default button.
 */
const STEPS: Record<Step, { prompt: TextKey; choices: readonly [left: Choice, right: Choice] }> = {
  PROMPT: {
    prompt: 'RateApp.StepOne.prompt',
    choices: [
      { text: 'RateApp.StepOne.leftButton', next: 'FEEDBACK' },
      { text: 'RateApp.StepOne.rightButton', next: 'RATE' },
    ],
  },
  RATE: {
    prompt: 'RateApp.StepTwo.prompt',
    choices: [
      { text: 'RateApp.StepTwo.leftButton', answer: 'POSTPONED' },
      { text: 'RateApp.StepTwo.rightButton', answer: 'POSITIVE' },
    ],
  },
  FEEDBACK: {
    prompt: 'RateApp.StepThree.prompt',
    choices: [
      { text: 'RateApp.StepThree.leftButton', answer: 'REJECTED' },
      { text: 'RateApp.StepThree.rightButton', answer: 'NEGATIVE' },
    ],
  },
};

const storeAddress = () =>
  phone.platformId() === 'android'
    ? `market://details?id=${settings.playStorePackage}`
    : `itms-apps://apps.apple.com/app/id${settings.appStoreId}?action=write-review`;

/**
 * The answer is stored first, since what follows may leave the page or the app. POSTPONED and
 * REJECTED push the current path and query once more, so the visitor stays where they are.
 */
function follow(answer: AppReviewAnswer) {
  keepRatingAnswer(answer);
  if (answer === 'POSITIVE') window.open(storeAddress(), '_system');
  else if (answer === 'NEGATIVE') browserHistory.push('/rate-app/feedback/');
  else browserHistory.push(browserHistory.location.pathname + browserHistory.location.search);
}

/** Asks now and then how somebody likes the app. Who does is sent to the store, who doesn't may say why. */
export function RateAppPrompt() {
  const { t } = useTranslation();
  // Asked at mount only, so later renders can't restart or cut short a survey that is under way.
  const [step, setStep] = useState<Step | null>(() => (shouldAskForRating() ? 'PROMPT' : null));
  if (!step) return null;

  const choose =
    ({ next, answer }: Choice) =>
    () => {
      // The right button of PROMPT sets RATE and tracks it; the left one of RATE then sets null
      // and stores POSTPONED.
      setStep(next ?? null);
      if (next) Analytics.track('App review', 'Next', next);
      if (answer) follow(answer);
    };
  const { prompt, choices } = STEPS[step];
  return (
    <Banner
      className={styles.RateAppPrompt}
      buttons={choices.map((choice, i) => ({ label: t(choice.text), onClick: choose(choice), isDefault: i === 1 }))}
      onRender={() => Analytics.track('App review', 'View', 'Review app banner')}
    >
      <h2 className={styles.Prompt}>{t(prompt)}</h2>
    </Banner>
  );
}
