/*
 * Checks each listed quiz for four different options that include the answer, then judges one full
 * set of right answers and one with a mistake.
 */
import { expect, it } from 'vitest';
import { HOST_QUIZZES } from './host-quizzes';
import { getQuizResult } from './quiz-result';

it.each(HOST_QUIZZES.map((quiz) => [quiz.id, quiz] as const))('%s can be passed, and failed by one answer', (_id, quiz) => {
  for (const { options, answer } of quiz.questions) {
    expect(new Set(options).size).toBe(4);
    expect(options).toContain(answer);
  }
  const right = Object.fromEntries(quiz.questions.map(({ answer }, at) => [at + 1, answer]));
  expect(getQuizResult(quiz, right).quizResults.overallResult.passed).toBe(true);
  // Key 2 is the second question, so the miss shows at index 1.
  const { overallResult, itemResults } = getQuizResult(quiz, { ...right, 2: 'something else' }).quizResults;
  expect(overallResult.passed).toBe(false);
  expect(itemResults[1]).toEqual({ answer: quiz.questions[1]!.answer, isCorrect: false });
});
