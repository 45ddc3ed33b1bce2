/*
 * Activates an invited account with the token from the address, either by a new password or by a
 * social provider. Both ways hand the backend's reply to `enter`, which passes it to the auth
 * service and sets `isDone`; that swaps the form for a confirmation and starts the timer that
 * leads on. A link that is over is treated apart from other failures: the password way first tries
 * to log in with what was typed, while the provider way goes straight to the login page.
 */
import { useEffect, useState } from 'react';
import { authenticationApi, type SignInService } from 'core/api/authentication';
import { isApiError } from 'core/http/api-client';
import { hub } from 'core/hub';
import { failureText } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { LoginReply } from 'core/records/session';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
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
import { hasLoggedIn } from '../until-logged-in';
import styles from './Passwords.module.css';

/** It was used, or never was one. */
const isLinkOver = (failure: unknown) => isApiError(failure) && [404, 410].includes(failure.status);

/** Long enough to read that it worked. */
const PAUSE = 3000;

/** Opens the account of somebody whom another guest has invited. */
export default function ActivateAccountPage() {
  const { token } = useParams<{ token: string }>();
  // Navigation state is no part of the address, so somebody who opens the address by itself has no
  // email here and is sent home.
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

  // The return path and query go along to the login page, in the state where `returnTarget` looks
  // for them, so the detour doesn't lose the destination.
  const toLogin = { email, returnPath: location.state?.returnPath, returnQuery: location.state?.returnQuery };

  const enter = (reply: LoginReply) => {
    hub.authService.actions.loginWithAuthInfo(reply);
    setIsDone(true);
  };
  const form = useForm({
    start: { password: '' },
    check: ({ password }) => ({ password: validatePassword(password) }),
    async send({ password }) {
      try {
        enter(await authenticationApi.activateWithPassword(token, password));
      } catch (failure) {
        // Who has activated the account before, perhaps a moment ago, needs only its password.
        if (!isLinkOver(failure)) throw failure;
        // `hasLoggedIn` hands over the session by itself, so `enter` isn't called again. It gives
        // false only where the login was refused; other failures are thrown on to the form. After
        // a 410, the account's password ends in the confirmation, a wrong one on the login page.
        if (await hasLoggedIn(email, password)) setIsDone(true);
        else browserHistory.replace('/login/', { ...toLogin, isLinkOver: true });
      }
    },
  });
  // Runs outside `useForm`, so it keeps its failure in `refusal`. With `enter` as the first
  // argument of `then`, the second one hears only of a failed request, not of an error thrown by
  // `enter`.
  const activateWith = (service: SignInService, answer: object) => {
    setRefusal(undefined);
    authenticationApi.activateWithProvider(service, token, answer).then(enter, (failure: unknown) => {
      if (isLinkOver(failure)) browserHistory.replace('/login/', { ...toLogin, isLinkOver: true });
      else setRefusal(failureText(failure, t('Forms.Refusals.SignInFailed')));
    });
  };

  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => browserHistory.returnTo(returnTarget(location).path ?? '/'), PAUSE);
    // Leaving the page within the pause stops the timer; otherwise it would still navigate, away
    // from wherever the person has gone by then.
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
  // A provider's refusal takes precedence over the form's own error, since both share one alert.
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
      <p className={styles.Home}>
        {t('Forms.Buttons.alreadyHaveAnAccountLogin')}{' '}
        <Link to="/login/" replace state={toLogin}>
          {t('Forms.LoginSignup.logInHere')}
        </Link>
      </p>
    </PasswordPage>
  );
}
