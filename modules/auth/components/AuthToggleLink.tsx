import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import styles from './AuthToggleLink.module.css';

interface Props {
  toSignup?: boolean;
  testId: string;
  /** As far as it has been typed: it needn't be typed again. */
  email: string;
}

/** Turns the log-in into the sign-up beside it, or back, in the same place and with the same way back. */
export function AuthToggleLink({ toSignup, testId, email }: Props) {
  const { t } = useTranslation();
  const { pathname, search, state } = useLocation();
  const turn = () => {
    const page = pathname.replace(/(login|signup)\/?$/, toSignup ? 'signup/' : 'login/');
    browserHistory.replace({ pathname: page, search, state: { ...state, email } });
  };
  return (
    <button type="button" className={styles.AuthToggleLink} data-test-id={testId} onClick={turn}>
      {t(toSignup ? 'SignUpForm.Other.noAccount' : 'Forms.Buttons.alreadyHaveAnAccount')}{' '}
      <span className={styles.Link}>{t(toSignup ? 'Forms.Buttons.signUp' : 'Forms.Buttons.Login')}</span>
    </button>
  );
}
