/*
 * Lets a visitor say what is missing from the list, in three stages: a button, the form it opens,
 * and a thank-you once the form is sent. The opened state is kept here, while useForm holds the
 * values, the errors and the sending. Visitors without an account are also offered a field for
 * their email address.
 */
import { useState } from 'react';
import { sendFeedback } from 'core/api/feedback';
import { useAccount } from 'modules/auth/use-account';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import styles from './OnlineFeedbackForm.module.css';

/** For who has read the whole list and misses something. */
export function OnlineFeedbackForm() {
  const { account } = useAccount();
  const [isOpen, setIsOpen] = useState(false);
  const form = useForm({
    start: { feedbackemail: '', comment: '' },
    // A comment of nothing but spaces counts as missing. The empty string marks the field as wrong
    // without a text to show, while null lets it pass.
    check: ({ comment }) => ({ comment: comment.trim() ? null : '' }),
    // Both values go out as one text, the address on the first line. When no address was given,
    // the text starts with the line break.
    send: ({ feedbackemail, comment }) =>
      sendFeedback({ reason: 'online landing page', comment: `${feedbackemail}\n${comment}`, category: 'online' }),
  });
  // Asked before isOpen, which is still true after sending; the other way round the form would
  // stay in place of the thanks.
  if (form.isSent) {
    return (
      <p role="status" className={styles.Sent}>
        We received your feedback. Thank you for letting us know.
      </p>
    );
  }
  if (!isOpen) {
    return (
      <button type="button" className={styles.Open} onClick={() => setIsOpen(true)}>
        Can’t find what you are looking for? <span>Let us know, we are here to help.</span>
      </button>
    );
  }
  // The error is compared with undefined below because an empty string is an error too, though a
  // falsy one. It stands after the spread, so that it replaces the field's own error.
  const comment = form.field('comment');
  return (
    // The browser tells of an address that is none.
    <form {...form.props} noValidate={false} className={styles.Form}>
      <label htmlFor="online-feedback" className={styles.Label}>
        Let us know what you are missing:
      </label>
      {!account && (
        <TextInput
          type="email"
          autoComplete="off"
          autoCorrect="off"
          autoCapitalize="none"
          spellCheck={false}
          aria-label="Your email address"
          placeholder="Your email address so we can contact you"
          data-test-id="AddFeedbackEmail"
          {...form.field('feedbackemail')}
        />
      )}
      <AutoGrowTextArea
        id="online-feedback"
        initialRows={4}
        placeholder="Your feedback"
        {...comment}
        error={comment.error !== undefined}
      />
      <ValidationError error={form.error} />
      <Button type="submit" isLoading={form.isSending}>
        Send
      </Button>
    </form>
  );
}
