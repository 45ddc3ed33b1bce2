/*
 * Leads a host through one quiz, with the place and the question number taken from the address and
 * the answers kept in the component. Quiz shows the start, a question or the end, and redirects to
 * the start when the address asks for more than the answers allow. Finishing sends the result, and
 * the state of that sending also decides whether the end may be shown.
 */
import { useState } from 'react';
import { sendQuizResult } from 'core/api/onboarding-quiz';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useParams } from 'core/navigation/router';
import { useChange } from 'core/queries/use-change';
import { useAccount } from 'modules/auth/use-account';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { QuizEnd } from '../components/quiz/QuizEnd';
import { QuizQuestion } from '../components/quiz/QuizQuestion';
import { QuizStart } from '../components/quiz/QuizStart';
import { HOST_QUIZZES, type HostQuiz } from '../host-quizzes';
import { getQuizResult, type QuizAnswers } from '../quiz-result';

/** A short quiz for hosts: an explanation, a page for each question, and the result. */
export default function HostQuizPage() {
  const { id } = useParams();
  const quiz = HOST_QUIZZES.find((one) => one.id === id);
  return quiz ? <Quiz key={quiz.id} quiz={quiz} /> : <NotFoundPage />;
}

/** The answers last as long as the quiz is on screen. Each full set of them is sent once, and none changes on its way. */
function Quiz({ quiz }: { quiz: HostQuiz }) {
  const { place, step } = useParams();
  const { account } = useAccount();
  // Keyed by question number from 1, as getQuizResult expects.
  const [answers, setAnswers] = useState<QuizAnswers>({});
  const sending = useChange({
    send: () => sendQuizResult(account!.id, quiz.uuid, getQuizResult(quiz, answers)),
    failed: "Your results couldn't be saved.",
  });
  // Running, done and failed all count, so the end page stays up to show an error and offer
  // another try.
  const hasEnded = sending.isRunning || sending.isDone || !!sending.error;

  const count = quiz.questions.length;
  const go = (to: string) => browserHistory.push(`/host-onboarding-quiz/${encodeURIComponent(quiz.id)}/${to}/`);
  // Looks at the first questions only: isAnsweredTo(2) needs answers 1 and 2 and passes over the
  // rest.
  const isAnsweredTo = (order: number) => quiz.questions.every((_question, at) => at >= order || answers[at + 1]);

  function choose(order: number, answer: string) {
    if (sending.isRunning) return;
    // A new choice makes the earlier sending void, so finishing again sends the changed set.
    setAnswers({ ...answers, [order]: answer });
    sending.reset();
  }
  function finish() {
    go('end');
    // Going back and finishing with the same answers shows the result without sending it twice.
    if (!hasEnded) void sending.run();
  }
  function retake() {
    setAnswers({});
    sending.reset();
    go('start');
  }

  // A missing or odd step gives NaN or an index without a question, and so ends in the redirect
  // below.
  const order = Number(step);
  const question = place === 'question' ? quiz.questions[order - 1] : undefined;
  // Question 3 opens once 1 and 2 are answered, so none can be skipped by address.
  if (question && isAnsweredTo(order - 1)) {
    return (
      <QuizQuestion
        key={order}
        question={question}
        order={order}
        count={count}
        answer={answers[order]}
        onAnswer={(answer) => choose(order, answer)}
        onBack={() => go(order === 1 ? 'start' : `question/${order - 1}`)}
        onNext={order < count ? () => go(`question/${order + 1}`) : finish}
      />
    );
  }
  if (place === 'end' && isAnsweredTo(count) && hasEnded) {
    const { itemResults } = getQuizResult(quiz, answers).quizResults;
    const correct = itemResults.filter(({ isCorrect }) => isCorrect).length;
    return (
      <QuizEnd
        quiz={quiz}
        correct={correct}
        isSending={sending.isRunning}
        error={sending.error}
        onSendAgain={() => void sending.run()}
        firstName={account?.firstName ?? ''}
        onRetake={retake}
      />
    );
  }
  // Answers that a reload has lost can't be judged: the quiz begins anew.
  if (place !== 'start') return <Redirect to={`/host-onboarding-quiz/${encodeURIComponent(quiz.id)}/start/`} />;
  return <QuizStart quiz={quiz} onNext={() => go('question/1')} />;
}
