/*
 * Shows the result of a quiz and picks one of two endings by comparing the right answers with the
 * number of questions. The component holds no state: sending, error and score come in as props,
 * and sending again or re-taking is left to the callbacks. The score is built once and placed in
 * both endings.
 */
import { Button } from 'modules/ui/components/buttons/Button';
import { PageLoading } from 'modules/page/components/PageLoading';
import type { HostQuiz } from 'modules/learning/host-quizzes';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { EducationalContent } from './EducationalContent';
import { QuizLayout } from './QuizLayout';
import styles from './QuizEnd.module.css';

interface Props {
  quiz: HostQuiz;
  /** How many answers were right. */
  correct: number;
  isSending: boolean;
  /** Why the result couldn't be kept. It is shown all the same. */
  error?: string;
  onSendAgain: () => void;
  firstName: string;
  onRetake: () => void;
}

/** How a host did. Less than all right answers is a reason to read on and try again. */
export function QuizEnd({ quiz, correct, isSending, error, onSendAgain, firstName, onRetake }: Props) {
  // Comes before everything else, so a renewed sending also swaps the result for the loading page
  // until isSending is false again.
  if (isSending) return <PageLoading />;
  const count = quiz.questions.length;
  // Carries the error together with the score, so a host sees a failed save and its button whether
  // the quiz was passed or not.
  const score = (
    <>
      <p className={styles.Score}>
        Your results:{' '}
        <b>
          {correct}/{count} correct answers
        </b>
      </p>
      {error && (
        <p role="alert" className={styles.NotSaved}>
          {error}
          <Button size="S" invertedBorder onClick={onSendAgain}>
            Try again
          </Button>
        </p>
      )}
    </>
  );
  // Only a full score passes: 5 of 5 ends here, while 4 of 5 falls through to the reading links
  // and the re-take button.
  if (correct === count) {
    return (
      <QuizLayout
        heading={
          <>
            Congrats for completing the quiz! <Emoji label="Party popper">🎉</Emoji>
          </>
        }
      >
        {score}
        <h2 className={styles.Verdict}>
          Way to go {firstName}! <Emoji label="Clapping hands">👏</Emoji>
        </h2>
        <p>{quiz.successMessage}</p>
      </QuizLayout>
    );
  }
  return (
    <QuizLayout
      heading="Thanks for taking the quiz"
      footer={
        <Button fullWidth onClick={onRetake}>
          Re-take the quiz
        </Button>
      }
    >
      {score}
      <h2 className={styles.Verdict}>You were close to passing the quiz, {firstName}!</h2>
      <p>Check the links below for the information needed to pass the quiz and try again!</p>
      <EducationalContent links={quiz.educationalContent} />
      <p>
        <i>PS. We might get in touch with you to get your feedback on the quiz and to see how we can support you.</i>
      </p>
    </QuizLayout>
  );
}
