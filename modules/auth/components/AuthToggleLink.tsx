import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import styles from './AuthToggleLink.module.css';

interface Props {
  toSignup?: boolean;
  testId: string;
}

/** Turns the log-in into the sign-up, or back, in the same place and with the same way back. */
export function AuthToggleLink({ toSignup, testId }: Props) {
  const { t } = useTranslation();
  const { search, state } = useLocation();
  const turn = () => browserHistory.replace({ pathname: toSignup ? '/signup/' : '/login/', search, state });
  return (
    <button type="button" className={styles.AuthToggleLink} data-test-id={testId} onClick={turn}>
      {t(toSignup ? 'SignUpForm.Other.noAccount' : 'Forms.Buttons.alreadyHaveAnAccount')}{' '}
      <span className={styles.Link}>{t(toSignup ? 'Forms.Buttons.signUp' : 'Forms.Buttons.Login')}</span>
    </button>
  );
}
