import type { CourseQuestion } from 'core/records/learning';
import { nameToUuid } from 'core/text/name-uuid';

/** A test in the middle: which questions are still to come, and how many were answered right. */
interface CourseTest {
  page: 'start' | 'question' | 'rejected' | 'completed';
  questions: readonly CourseQuestion[];
  /** So many from the front are answered right. */
  completed: number;
  /** The question on screen, from 0. */
  current: number;
}

export const beginTest = (questions: readonly CourseQuestion[]): CourseTest => ({
  page: 'start',
  questions,
  completed: 0,
  current: 0,
});

/** A wrong answer brings the question again at the end. */
export function answerTest(test: CourseTest, option: string): CourseTest {
  const question = test.questions[test.current]!;
  if (option === question.answer) return { ...test, completed: test.completed + 1 };
  return { ...test, page: 'rejected', questions: [...test.questions.toSpliced(test.current, 1), question] };
}

export const optionsOf = (question: CourseQuestion) =>
  Object.entries(question).flatMap(([field, text]) => (field.startsWith('option') ? [text] : []));

/** Every question was answered right in the end. */
export const getTestResults = (questions: readonly CourseQuestion[]) =>
  questions.map((question) => ({
    id: nameToUuid(question.question),
    question: question.question,
    answer: question[`option_${Number(question.answer)}`] ?? '',
    isCorrect: true,
  }));
