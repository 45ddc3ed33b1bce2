import { useEffect, useEffectEvent, useRef, useState, type FormEvent } from 'react';
import { postMessage } from 'core/api/messages';
import { failureText } from 'core/i18n/failure-text';
import type { ExperienceHost } from 'core/records/host';
import { LoginSignUp } from 'modules/auth/components/LoginSignUp';
import { useAccount } from 'modules/auth/use-account';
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
  const [message, setMessage] = useState('');
  const [isTried, setIsTried] = useState(false);
  const [step, setStep] = useState<'form' | 'signup' | 'sending' | 'success'>('form');
  const [error, setError] = useState<string>();
  const isOnItsWay = useRef(false);
  const isMissing = isTried && !message.trim();

  async function send() {
    if (isOnItsWay.current) return;
    isOnItsWay.current = true;
    setStep('sending');
    try {
      await postMessage({ message: withTimezone(message), to: host.id });
      setStep('success');
    } catch (failure) {
      setError(failureText(failure));
      setStep('form');
    }
    isOnItsWay.current = false;
  }
  const submit = (event: FormEvent) => {
    event.preventDefault();
    setIsTried(true);
    setError(undefined);
    if (!message.trim()) return;
    if (account) void send();
    else setStep('signup');
  };
  const sendForAccount = useEffectEvent(() => void send());
  const isLoggedIn = !!account;
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the account is what the message waited for
    if (step === 'signup' && isLoggedIn) sendForAccount();
  }, [step, isLoggedIn]);

  return (
    <>
      <header className={styles.Header}>
        <Avatar size={88} url={host.photo} />
        <h1 className={styles.Title}>Contact {host.firstName}</h1>
      </header>
      {(step === 'form' || step === 'sending') && (
        <form noValidate onSubmit={submit}>
          <label htmlFor="message" className={styles.Label}>
            Your message to {host.firstName}:
          </label>
          <AutoGrowTextArea
            id="message"
            className={styles.Message}
            name="message"
            placeholder="Type your message"
            value={message}
            error={isMissing}
            readOnly={step === 'sending'}
            onChange={({ currentTarget }) => setMessage(currentTarget.value)}
          />
          <ValidationError error={error} />
          <SubmitButton text="Send your message" loading={step === 'sending'} />
        </form>
      )}
      {step === 'signup' && <LoginSignUp />}
      {step === 'success' && (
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
