/*
 * Congratulates a host on a finished course test and asks whether it helped. Yes and No lead to
 * two separate forms that send to the same feedback call: Yes sends a fixed comment at once, No
 * first opens a text field. As soon as either has been sent, thanks replace the whole question.
 */
import { useState } from 'react';
import { sendFeedback } from 'core/api/feedback';
import { ThumbIcon } from 'modules/icons/components/ThumbIcon';
import type { HostCourse } from 'modules/learning/learning-content';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Emoji } from 'modules/ui/components/text/Emoji';
import styles from './TestCompleted.module.css';

/**
 * The heading can hold focus through its tabIndex of -1 without becoming a tab stop, and takeFocus
 * is attached as its ref. The link to the experiences appears only for a course with a tier.
 */
export const TestCompleted = ({ course }: { course: HostCourse }) => (
  <>
    <h1 ref={takeFocus} tabIndex={-1} className={styles.Title}>
      Awesome, you have successfully completed the course and test{' '}
      {course.name && (
        <>
          about <em>{course.name}</em>
        </>
      )}
    </h1>
    <p>{course.quiz_success_message}</p>
    {course.tier && (
      <p>
        Go to <Link to="/host/experiences/">your experiences</Link>
      </p>
    )}
    <YesNoForm question="Did you find this test and course materials helpful?" about={course.name} />
  </>
);

/** Asks how it was. Who says no is asked what to improve. */
function YesNoForm({ question, about }: { question: string; about: string }) {
  // Only opens the comment form; pressing No sends nothing by itself. There is no way to close the
  // form again, but Yes can still be pressed.
  const [isDissatisfied, setIsDissatisfied] = useState(false);
  // Shared by both forms, so praise and criticism of a course named Cleaning both go out under
  // "Course test: Cleaning".
  const reason = `Course test: ${about}`;
  const praise = useForm({ start: {}, send: () => sendFeedback({ reason, comment: 'Yes' }) });
  // The submit button stays disabled while the comment is empty, so this form isn't sent from that
  // button without a text.
  const form = useForm({ start: { comment: '' }, send: ({ comment }) => sendFeedback({ reason, comment }) });
  // Has to stay below the hooks above: React needs them to be called in the same order on every
  // render, also after sending.
  if (praise.isSent || form.isSent) {
    return (
      <p className={styles.Thanks}>
        Thanks for the feedback! <Emoji label="praying hands">🙏</Emoji>
      </p>
    );
  }
  return (
    <section className={styles.Feedback}>
      <h2>{question}</h2>
      <div className={styles.Answers}>
        <Button size="S" invertedBorder isLoading={praise.isSending} onClick={() => void praise.submit()}>
          <ThumbIcon width={15} height={15} /> Yes
        </Button>
        <Button
          size="S"
          invertedBorder
          aria-pressed={isDissatisfied}
          disabled={isDissatisfied}
          onClick={() => setIsDissatisfied(true)}
        >
          <ThumbIcon direction="down" width={15} height={15} /> No
        </Button>
      </div>
      <ValidationError error={praise.error} />
      {isDissatisfied && (
        <form {...form.props} className={styles.Form}>
          <AutoGrowTextArea
            {...form.field('comment')}
            aria-label="How could we improve?"
            placeholder="How could we improve?"
            initialRows={5}
          />
          <ValidationError error={form.error} />
          <Button size="S" type="submit" isLoading={form.isSending} disabled={!form.values.comment}>
            Submit feedback
          </Button>
        </form>
      )}
    </section>
  );
}
