/*
 * Sends a message to the host, with a login in between for guests without an account. Submitting
 * then only marks the message as waiting and swaps the form for the login; once there is an
 * account, an effect sends what was typed. The text survives the swap because its state is held
 * here and not in the hidden form. After sending, a link to the chat takes the form's place.
 */
import { useEffect, useEffectEvent, useState, type FormEvent } from 'react';
import type { ExperienceHost } from 'core/records/host';
import { LoginSignUp } from 'modules/auth/components/LoginSignUp';
import { useAccount } from 'modules/auth/use-account';
import { useMessageForm } from 'modules/conversations/use-message-form';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { withTimezone } from 'modules/online/with-timezone';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './OnlineContactForm.module.css';

/** A question to the host. Who isn't logged in does so on the way, and the message then goes out by itself. */
export default function OnlineContactForm({ host }: { host: ExperienceHost }) {
  const { account } = useAccount();
  // True from a submit without an account until the message that follows the login has gone out.
  const [isWaiting, setIsWaiting] = useState(false);
  const form = useMessageForm(host.id, { compose: withTimezone });
  const message = form.field('message');
  const submit = (event: FormEvent<HTMLFormElement>) => {
    // An empty message, or one of spaces only, goes to the form's own handler even without an
    // account, so nobody has to log in for a message with nothing in it.
    if (account || !message.value.trim()) return form.props.onSubmit(event);
    // Without this the browser would submit the form itself and load a page, losing the text.
    event.preventDefault();
    setIsWaiting(true);
  };
  // As an effect event it uses the form of the latest render, without the form having to be a
  // dependency that would run the effect again.
  const sendForAccount = useEffectEvent(() => void form.submit().then(() => setIsWaiting(false)));
  // The effect depends on this boolean, so an account object that is replaced while the message is
  // being sent doesn't send it twice.
  const isLoggedIn = !!account;
  useEffect(() => {
    if (isWaiting && isLoggedIn) sendForAccount();
  }, [isWaiting, isLoggedIn]);
  const isSigningUp = isWaiting && !isLoggedIn;

  return (
    <>
      <header className={styles.Header}>
        <Avatar size={88} url={host.photo} />
        <h1 className={styles.Title}>Contact {host.firstName}</h1>
      </header>
      {!isSigningUp && !form.isSent && (
        <form noValidate onSubmit={submit}>
          <label htmlFor="message" className={styles.Label}>
            Your message to {host.firstName}:
          </label>
          <AutoGrowTextArea
            id="message"
            className={styles.Message}
            placeholder="Type your message"
            {...message}
            error={message.error !== undefined}
          />
          <ValidationError error={form.error} />
          <SubmitButton text="Send your message" loading={form.isSending} />
        </form>
      )}
      {isSigningUp && <LoginSignUp />}
      {form.isSent && (
        <div className={styles.Success} role="status">
          <p>
            <CheckmarkIcon width={14} height={12} className={styles.Checkmark} />
            {'\u00a0'}Message sent.
          </p>
          <LinkButton replace to={`/messages/${encodeURIComponent(host.id)}/chat/`}>
            Go to chat
          </LinkButton>
        </div>
      )}
    </>
  );
}
