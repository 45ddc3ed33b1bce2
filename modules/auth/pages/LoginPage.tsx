import { useState, type FormEvent } from 'react';
import { filter, firstValueFrom, timeout } from 'rxjs';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { ownPath } from 'core/navigation/paths';
import { useIsOverPage, useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import { Input } from 'modules/ui/components/inputs/Input';
import { InputGroup } from 'modules/ui/components/inputs/InputGroup';
import { Link } from 'modules/ui/components/buttons/Link';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { AuthErrorEvent } from '../auth-events';
import styles from './LoginPage.module.css';

const PATIENCE = 15_000;

/** Logs in by e-mail, then leads back to where the visitor came from. */
export default function LoginPage() {
  const { t } = useTranslation();
  const { state } = useLocation();
  const isOverPage = useIsOverPage();
  const [error, setError] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);

  const leave = () => {
    const target = ownPath(state?.returnPath);
    if (target) browserHistory.replace(target + (state?.returnQuery ?? ''));
    else if (isOverPage) browserHistory.goBack();
    else browserHistory.replace('/');
  };

  const logIn = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const values = new FormData(event.currentTarget);
    setError(undefined);
    setIsLoading(true);
    try {
      const answer = await firstValueFrom(
        hub.authService.actions.loginViaEmail(String(values.get('email')), String(values.get('password'))),
      );
      if (answer instanceof AuthErrorEvent) return setError(answer.pretty());
      await firstValueFrom(hub.accountId$.pipe(filter(Boolean), timeout(PATIENCE)));
      leave();
    } catch {
      setError('Something went wrong. Please try again.');
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <Page column="narrow" heading={t('Forms.Buttons.Login')}>
      <form className={styles.Form} onSubmit={logIn}>
        <InputGroup>
          <Input
            name="email"
            type="email"
            required
            autoComplete="email"
            labelName={t('Forms.Labels.email')}
            placeholder={t('Forms.Labels.email')}
            data-test-id="LoginEmail"
          />
          <PasswordInput autoComplete="current-password" data-test-id="LoginPassword" />
        </InputGroup>
        {error && (
          <p role="alert" className={styles.Error}>
            {error}
          </p>
        )}
        <Button gradient isLoading={isLoading} data-test-id="LoginSubmit">
          {t('Forms.Buttons.Login')}
        </Button>
        <p>
          {t('SignUpForm.Other.noAccount')}{' '}
          <Link to="/signup" state={{ ...state, modal: true }}>
            {t('Forms.Buttons.signUp')}
          </Link>
        </p>
      </form>
    </Page>
  );
}
