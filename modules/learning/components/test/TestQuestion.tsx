/*
 * Shows one test question and moves through two phases that the parent controls with isAnswered.
 * Before it, the host picks an option and Check hands its number to onAnswer; the parent decides
 * whether it was right. After it, the options are locked, the chosen one is praised and the button
 * runs onContinue.
 */
import { useState } from 'react';
import type { CourseQuestion } from 'core/records/learning';
import { optionsOf } from 'modules/learning/course-test';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { RadioBox } from 'modules/ui/components/inputs/RadioBox';
import { Emoji } from 'modules/ui/components/text/Emoji';
import styles from './TestQuestion.module.css';

interface Props {
  question: CourseQuestion;
  /** The right option has been found. */
  isAnswered: boolean;
  /**
   * Changes only the label of the last button; the same onContinue runs either way.
   */
  isLast: boolean;
  /** Options go by their numbers, from "1". */
  onAnswer: (option: string) => void;
  onContinue: () => Promise<void>;
}

export function TestQuestion({ question, isAnswered, isLast, onAnswer, onContinue }: Props) {
  // A question that was already answered starts with its right option checked. React reads this
  // start value on mounting only, so showing another question needs a new instance, for example
  // through a key, or the old choice stays.
  const [chosen, setChosen] = useState(isAnswered ? question.answer : '');
  const step = useForm({ start: {}, send: onContinue });
  // Focus has one target per phase: the question while it is open, the praise once it is answered.
  // A wrong choice leaves isAnswered false, so the options stay open and Check can be pressed
  // again.
  return (
    <>
      <fieldset className={styles.Options} disabled={isAnswered}>
        <legend className={styles.Question}>
          <h1 ref={isAnswered ? undefined : takeFocus} tabIndex={-1}>
            {question.question}
          </h1>
        </legend>
        <p className={styles.Hint}>Choose 1 of 4 options</p>
        {optionsOf(question).map((text, at) => {
          // Turns the index from 0 into the number from "1" that question.answer uses: the third
          // option has index 2 and becomes "3". It must be a string, as the comparison below is
          // strict.
          const option = String(at + 1);
          const isChosen = chosen === option;
          return (
            <RadioBox key={option} name="options" id={`options-${option}`} checked={isChosen} onChange={() => setChosen(option)}>
              {text}
              {isAnswered && isChosen && (
                <b ref={takeFocus} tabIndex={-1} className={styles.Praise}>
                  <Emoji label="party popper">🎉</Emoji> Correct answer - way to go!
                </b>
              )}
            </RadioBox>
          );
        })}
      </fieldset>
      <ValidationError error={step.error} />
      {isAnswered ? (
        <Button className={styles.Next} isLoading={step.isSending} onClick={() => void step.submit()}>
          {isLast ? 'Finish test' : 'Continue'}
        </Button>
      ) : (
        <Button invertedBorder disabled={!chosen} onClick={() => onAnswer(chosen)}>
          Check
        </Button>
      )}
    </>
  );
}
