/*
 * Takes a host through the two ways of being tested: a course, where the final test opens once its
 * content is studied, and a quiz that can be taken again. The course test follows one list entry
 * from starting through reading to the count of completed courses. The quiz test runs the same
 * helper twice, with one wrong answer and then with none, and reads the verdict from what the page
 * sends.
 */
import type { HostQuizResult } from 'core/records/quiz';
import { expect, logIn, test } from '../walk';

test('a host takes a course from its first step to the passed test @phone', async ({ page, fail }) => {
  test.slow(); // two pages to read, four questions
  await page.addInitScript(() => localStorage.setItem('learning_center_courses', 'true'));
  await logIn(page, 'host@example.com');
  await page.goto('/course/better-reviews/');
  await expect(page.getByText('Not all requirements are met for this quiz.')).toBeVisible();

  await page.goto('/learning-center/');
  // Looked up anew at each use, so it still finds the entry when its link changes from "Start
  // learning" to "Read".
  const course = page.getByRole('listitem').filter({ hasText: 'Reviews that bring guests' });
  await course.getByRole('link', { name: 'Start learning' }).click();
  // Fails just once: the first press shows the alert in the open dialog, and the second goes
  // through without a recover.
  await fail({ path: '/api/v1/portfolio/host/*/course', status: 500, times: 1 });
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Yes, I want to start' }).click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await dialog.getByRole('button', { name: 'Yes, I want to start' }).click();
  await expect(dialog).toBeHidden();
  const finalTest = page.getByRole('button', { name: 'Take the final test' });
  await expect(finalTest).toBeDisabled();

  await course.getByRole('link', { name: /^Read/ }).click();
  await page.getByRole('button', { name: 'Return to the top of the page' }).scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 5000);
  await page.getByRole('button', { name: 'Mark content studied' }).click();
  await expect(page.getByRole('main').getByText('Studied', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // The click waits until the button is enabled, so it also proves that studying the content has
  // unlocked the test that was disabled before.
  await finalTest.click();

  await page.getByRole('button', { name: "Let's get started!" }).click();
  const answer = async (text: string) => {
    await page.getByText(text).click();
    await page.getByRole('button', { name: 'Check' }).click();
  };
  await answer('Never, it would be rude');
  await expect(page.getByText('A kind word the next morning reminds them.')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  await answer('The next morning in the chat');
  await page.getByRole('button', { name: 'Finish test' }).click();
  await expect(page.getByRole('heading', { name: /successfully completed the course/ })).toBeVisible();

  await page.goto('/learning-center/');
  await expect(page.getByText('You have completed 1/3 of all courses')).toBeVisible();
});

/**
 * In the order of the questions, as take answers them by position.
 */
const RIGHT = ['How everybody feels', 'With a smile and a wave', 'Face masks', 'Quiet streets', 'Everybody gets a portion'];

test('a host misses one answer of a quiz, and passes it at the second try', async ({ page }) => {
  await logIn(page, 'host@example.com');
  // Without answers there is nothing to judge.
  await page.goto(`/host-onboarding-quiz/${encodeURIComponent('quiz-health-&-safety')}/end/`);
  // The same locator serves the start page, the questions and the sending. It is needed right
  // after opening the end address, so that address must lead to a page with this button.
  const next = page.getByRole('button', { name: 'Next' });
  async function take(answers: readonly string[]) {
    await next.click();
    for (const [at, answer] of answers.entries()) {
      await expect(page.getByText(`Question: ${at + 1}/5`)).toBeVisible();
      // Disabled again at each question: an earlier choice must not count for the next one.
      await expect(next).toBeDisabled();
      await page.getByText(answer).click();
      // The fifth press is left out here, because it sends the results and has to be made while
      // the request is already being waited for.
      if (at < 4) await next.click();
    }
    const [sent] = await Promise.all([page.waitForRequest(/onboarding-quiz\/Results/), next.click()]);
    // This is the page's own verdict, taken from the body of its request and not from an answer of
    // the server.
    return (sent.postDataJSON() as HostQuizResult).quizResults.overallResult.passed;
  }
  // Four right answers of five are not enough to pass.
  expect(await take([...RIGHT.slice(0, 4), 'Guests serve each other'])).toBe(false);
  await expect(page.getByText('4/5 correct answers')).toBeVisible();
  await page.getByRole('button', { name: 'Re-take the quiz' }).click();
  expect(await take(RIGHT)).toBe(true);
  await expect(page.getByText('5/5 correct answers')).toBeVisible();
});
