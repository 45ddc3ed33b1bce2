import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './ForgotPasswordLink.module.css';

/** Opens where the form stands: over the same page, when it is over one. */
export function ForgotPasswordLink() {
  const { t } = useTranslation();
  const { state } = useLocation();
  return (
    <Link to="/reset/" state={state ?? undefined} className={styles.ForgotPassword}>
      {t('Forms.ForgetPassword.forgetPassword')}
    </Link>
  );
}
