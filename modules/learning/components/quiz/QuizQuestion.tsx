/*
 * Shows one quiz question with its options and, in the footer, the progress and the button to go
 * on. It is fully controlled: the chosen answer comes in as a prop and each choice goes out
 * through onAnswer.
 */
import type { QuizQuestion as Question } from 'modules/learning/host-quizzes';
import { Button } from 'modules/ui/components/buttons/Button';
import { RadioBox } from 'modules/ui/components/inputs/RadioBox';
import { TestProgress } from '../test/TestProgress';
import { QuizLayout } from './QuizLayout';
import styles from './QuizQuestion.module.css';

interface Props {
  question: Question;
  /** From 1. */
  order: number;
  /** Of all questions. */
  count: number;
  /**
   * Undefined as long as nothing is chosen, which keeps the Next button disabled.
   */
  answer: string | undefined;
  /**
   * Gets the text of the option, not its number. The same text is the key and decides which box is
   * checked, so the options of a question must differ.
   */
  onAnswer: (answer: string) => void;
  onBack: () => void;
  onNext: () => void;
}

export const QuizQuestion = ({ question: { question, options }, order, count, answer, onAnswer, onBack, onNext }: Props) => (
  <QuizLayout
    heading={question}
    onBack={onBack}
    footer={
      <>
        <TestProgress aria-hidden total={count} completed={order} />
        <p className={styles.Count}>
          Question: {order}/{count}
        </p>
        <Button fullWidth disabled={!answer} onClick={onNext}>
          Next
        </Button>
      </>
    }
  >
    <fieldset className={styles.Options}>
      <legend>Choose 1 of {options.length} options</legend>
      {options.map((option) => (
        <RadioBox key={option} name="answer" checked={answer === option} onChange={() => onAnswer(option)}>
          {option}
        </RadioBox>
      ))}
    </fieldset>
  </QuizLayout>
);
