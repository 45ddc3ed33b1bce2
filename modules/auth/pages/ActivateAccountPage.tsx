import { useEffect, useState } from 'react';
import { authenticationApi, type SignInService } from 'core/api/authentication';
import { hub } from 'core/hub';
import { failureText } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { LoginReply } from 'core/records/session';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { Strong } from 'modules/ui/components/text/Strong';
import { AccountField } from '../components/AccountField';
import { ActivationSocialButtons } from '../components/ActivationSocialButtons';
import { Done, PasswordPage } from '../components/PasswordPage';
import { Separator } from '../components/Separator';
import { returnTarget } from '../return-target';
import { validatePassword } from '../signup-validation';
import styles from './Passwords.module.css';

/** Long enough to read that it worked. */
const PAUSE = 3000;

/** Opens the account of somebody whom another guest has invited. */
export default function ActivateAccountPage() {
  const { token } = useParams<{ token: string }>();
  const { state } = useLocation();
  // Both come from the page of the invitation.
  return token && state?.email ? <Activation token={token} email={state.email} /> : <Redirect to="/" />;
}

function Activation({ token, email }: { token: string; email: string }) {
  const { t, rich } = useTranslation();
  const location = useLocation();
  const [isDone, setIsDone] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const [refusal, setRefusal] = useState<string>();

  const enter = (reply: LoginReply) => {
    hub.authService.actions.loginWithAuthInfo(reply);
    setIsDone(true);
  };
  const form = useForm({
    start: { password: '' },
    check: ({ password }) => ({ password: validatePassword(password) }),
    send: async ({ password }) => enter(await authenticationApi.activateWithPassword(token, password)),
  });
  const activateWith = (service: SignInService, answer: object) => {
    setRefusal(undefined);
    authenticationApi
      .activateWithProvider(service, token, answer)
      .then(enter, (failure: unknown) => setRefusal(failureText(failure, t('Forms.Refusals.SignInFailed'))));
  };

  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => browserHistory.returnTo(returnTarget(location).path ?? '/'), PAUSE);
    return () => clearTimeout(timer);
  }, [isDone, location]);

  const title = t('Authentication.Activation.title');
  if (isDone) {
    return (
      <PasswordPage title={title} heading="">
        <Done>
          <h1>{t('Authentication.Activation.done')}</h1>
        </Done>
      </PasswordPage>
    );
  }
  const error = refusal ?? form.error;
  return (
    <PasswordPage title={title}>
      <p className={styles.Text}>{rich('Authentication.Activation.text', { email: <Strong>{email}</Strong> })}</p>
      <div role="alert">
        {error && (
          <p className={styles.Text}>
            <Strong>{t('Authentication.Activation.error')}</Strong> {error}
          </p>
        )}
      </div>
      {/* The link may have been used before: then the account is there, and its owner can log in. */}
      {error && (
        <LinkButton to="/login/" replace state={location.state ?? undefined} className={styles.Text}>
          {t('Forms.Buttons.Login')}
        </LinkButton>
      )}
      {isOpen ? (
        <form {...form.props}>
          <AccountField email={email} />
          <PasswordInput {...form.field('password')} autoComplete="new-password" />
          <SubmitButton text={t('Authentication.Activation.activate')} loading={form.isSending} />
        </form>
      ) : (
        <Button invertedBorder fullWidth data-test-id="CreatePasswordButton" onClick={() => setIsOpen(true)}>
          {t('Authentication.Activation.createPassword')}
        </Button>
      )}
      <Separator />
      <ActivationSocialButtons onSSO={activateWith} />
    </PasswordPage>
  );
}
