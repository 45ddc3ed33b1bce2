import type { HostQuizResult } from 'core/records/quiz';
import type { HostQuiz } from './host-quizzes';

/** Chosen options by the number of their question, from 1. */
export type QuizAnswers = Readonly<Record<number, string>>;

/** Nothing but right answers passes. */
export function getQuizResult({ name, version, questions }: HostQuiz, answers: QuizAnswers): HostQuizResult {
  const itemResults = questions.map(({ answer }, at) => ({ answer, isCorrect: answers[at + 1] === answer }));
  const passed = itemResults.every(({ isCorrect }) => isCorrect);
  return {
    quizName: name,
    quizResults: { quizVersion: version, overallResult: { type: 'PassOrFailQuizResult', passed }, itemResults },
  };
}
