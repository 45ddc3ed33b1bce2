/*
 * Lets a host write one message to a guest and then shows that it was sent. The text, the error
 * and the sending state all live in useMessageForm, which is opened with the guest's id; the
 * component only draws what that hook reports.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useMessageForm } from 'modules/conversations/use-message-form';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import styles from './Review.module.css';

/** Thanks a guest, in their conversation with the host. */
export function HostReviewAnswerForm({ guestId }: { guestId: string }) {
  const { t } = useTranslation();
  const form = useMessageForm(guestId);
  // Stands below both hooks, since React needs the same hooks on every render. The whole form
  // gives way to the notice, so nothing is left to submit a second time.
  if (form.isSent) {
    return (
      <p className={styles.Sent} role="status">
        <CheckmarkIcon width={14} height={12} /> {t('HostReview.Answer.sent')}
      </p>
    );
  }
  return (
    <form {...form.props}>
      <AutoGrowTextArea
        {...form.field('message')}
        ref={takeFocus}
        initialRows={4}
        aria-label={t('HostReview.Answer.title')}
        placeholder={t('HostReview.Answer.example')}
      />
      <ValidationError error={form.error} />
      <Button gradient type="submit" isLoading={form.isSending}>
        {t('Common.Button.send')}
      </Button>
    </form>
  );
}
