import { Button } from 'modules/ui/components/buttons/Button';
import type { HostQuiz } from 'modules/learning/host-quizzes';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { EducationalContent } from './EducationalContent';
import { QuizLayout } from './QuizLayout';
import styles from './QuizStart.module.css';

/** Explains a quiz, and what to read first. */
export const QuizStart = ({ quiz, onNext }: { quiz: HostQuiz; onNext: () => void }) => (
  <QuizLayout
    heading={quiz.title}
    footer={
      <Button fullWidth onClick={onNext}>
        Next
      </Button>
    }
  >
    <p>{quiz.description}</p>
    <section className={styles.Steps}>
      <h2>This is how it works:</h2>
      <ol>
        <li>
          <b>Step 1:</b> Read through the following educational content:
          <EducationalContent links={quiz.educationalContent} />
        </li>
        <li>
          <b>Step 2:</b> Take the short quiz below to test your knowledge.{' '}
          <i>
            <b>Note:</b> Answers will not be stored, so we recommend finishing the quiz in one go!
          </i>
        </li>
        <li>
          <b>Step 3:</b> See your results! <Emoji label="Party popper">🎉</Emoji>
        </li>
      </ol>
    </section>
  </QuizLayout>
);
