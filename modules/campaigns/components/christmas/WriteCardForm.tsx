/*
 * Lets the logged-in person pick a colleague and write a card to them. The form hook holds the
 * values and the state of sending, and passes the values to sendCard when the form is submitted.
 * After success a confirmation takes the form's place, and its button puts the empty values back
 * for another card. An error is shown above the send button.
 */
import { useId } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { settings } from 'core/settings';
import { useAccount } from 'modules/auth/use-account';
import { sendCard } from 'modules/campaigns/christmas/cards';
import { CHRISTMAS_RECIPIENTS, findRecipient } from 'modules/campaigns/christmas/recipients';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './WriteCardForm.module.css';

/**
 * Both the start and the reset value. The empty id matches the "Select a name" option, and either
 * empty field keeps the send button disabled.
 */
const EMPTY = { id: '', message: '' };
/**
 * Used for the size on the page and for the crop that is requested, so the two can't drift apart.
 */
const MUG = { width: 300, height: 289 };

/** A few kind words for a colleague. What can't be sent stays in the form. */
export function WriteCardForm({ title }: { title: string }) {
  // The account is read here but needed only on sending.
  const { account } = useAccount();
  const messageId = useId();
  const form = useForm({
    start: EMPTY,
    // Takes for granted that somebody is logged in by the time the form is sent. Without an
    // account, reading its id would throw before sendCard is called.
    send: ({ id, message }) => sendCard({ from: account!.id, to: id, content: message }),
  });
  const { id, message } = form.values;
  // Looked up from the id that is still in the form after sending, which is how the confirmation
  // knows whose name and picture to show. Without a match the form is shown, even after a
  // successful sending.
  const recipient = findRecipient(id);
  // The useIsMobile call in this markup stands outside the choice between form and confirmation,
  // so it runs on every render. Moved into one of the branches, it would change the order of
  // hooks.
  return (
    <PageContainer component="section" id="write-message" className={styles.Container}>
      <div className={styles.ContentBlock}>
        {form.isSent && recipient ? (
          <div className={styles.SuccessContainer} role="status">
            <Avatar size={80} url={recipient.image} />
            <h2 className={styles.SuccessTitle}>Your message will be sent to {recipient.name}</h2>
            <Button invertedBorder onClick={() => form.change(EMPTY)}>
              Send another message
            </Button>
          </div>
        ) : (
          <form {...form.props}>
            <h2 className={styles.Title}>{title}</h2>
            <LabelledSelect {...form.field('id')} labelName="Dear">
              <option value="" disabled>
                Select a name
              </option>
              {CHRISTMAS_RECIPIENTS.map((colleague) => (
                <option key={colleague.id} value={colleague.id}>
                  {colleague.name}
                </option>
              ))}
            </LabelledSelect>
            <label htmlFor={messageId} className={styles.Label}>
              Message
            </label>
            <AutoGrowTextArea {...form.field('message')} id={messageId} placeholder="Your message" />
            <ValidationError error={form.error} />
            <Button size="S" disabled={!id || !message} isLoading={form.isSending} className={styles.Send}>
              Send Message
            </Button>
          </form>
        )}
      </div>
      {!useIsMobile() && (
        <Image
          {...MUG}
          alt=""
          src={`${settings.pictures}website/christmas/vienna-coffee`}
          options={{ ...MUG, crop: 'fill' }}
          className={styles.MugImage}
        />
      )}
    </PageContainer>
  );
}
