/*
 * A small form that sends one message to a guest. useMessageForm holds the text, the sending and
 * the error, and this component only binds them to the fields; onSent goes to it as the step that
 * follows.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useMessageForm } from 'modules/conversations/use-message-form';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { SectionTitle } from 'modules/ui/components/text/SectionTitle';
import styles from './Dialogs.module.css';

/** Asks a guest in the host's own words for a review. */
export function ReviewRequest({ contactId, onSent }: { contactId: string; onSent: () => void }) {
  const { t } = useTranslation();
  const form = useMessageForm(contactId, { leadOn: onSent });
  // The text area has no visible label, so the placeholder doubles as its name for screen readers.
  const placeholder = t('UserEnvironment.PersonalizeOfferForm.writeYourRequest');
  // The button looks at the trimmed message: three spaces count as nothing and leave it disabled.
  return (
    <ModalBody>
      <form {...form.props} className={styles.Body}>
        <SectionTitle>{t('UserEnvironment.ModalContent.requestAReview')}</SectionTitle>
        <AutoGrowTextArea {...form.field('message')} aria-label={placeholder} placeholder={placeholder} />
        <ValidationError error={form.error} />
        <Button type="submit" isLoading={form.isSending} disabled={!form.values.message.trim()}>
          Send message
        </Button>
      </form>
    </ModalBody>
  );
}
