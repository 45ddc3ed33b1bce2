/*
 * Sets a new password for whoever holds the token in the address, without asking for the present
 * password or a login. The typed password passes `validatePassword` before it is sent together
 * with the token. Success hands `PasswordPage` a confirmation; a failure keeps the form and adds
 * two ways out, to the login and to a new link.
 */
import { authenticationApi } from 'core/api/authentication';
import { useTranslation } from 'core/i18n/use-translation';
import { useParams } from 'core/navigation/router';
import { Link } from 'modules/ui/components/buttons/Link';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { PasswordPage } from '../components/PasswordPage';
import { validatePassword } from '../signup-validation';
import styles from './Passwords.module.css';

/** Sets a new password with the link of a mail. */
export default function SetNewPasswordPage() {
  const { t } = useTranslation();
  // The token is passed on as it stands; whether it still holds shows only in the backend's answer
  // to the new password.
  const { token } = useParams<{ token: string }>();
  const form = useForm({
    start: { password: '' },
    // A password of seven characters is faulted here, so that a typing matter can be told without
    // the backend.
    check: ({ password }) => ({ password: validatePassword(password) }),
    send: ({ password }) => authenticationApi.setNewPassword(password, token),
  });

  return (
    <PasswordPage
      title={t('ResetPasswordForm.createNewPassword')}
      heading={t('Authentication.ResetPassword.title')}
      done={form.isSent && <h2>{t('Authentication.ResetPassword.success')}</h2>}
    >
      <form {...form.props} onChange={form.dismissError}>
        <ValidationError error={form.error} />
        <PasswordInput {...form.field('password')} alwaysShowLabel autoComplete="new-password" />
        <p className={styles.Tip}>{t('Authentication.ResetPassword.tip')}</p>
        <SubmitButton text={t('Authentication.ResetPassword.change')} loading={form.isSending} />
        {form.error && (
          <>
            {/* The link works once: it may have been used by a try whose answer got lost. */}
            <Link to="/login/" className={styles.Home}>
              {t('ResetPasswordForm.alreadyChanged')}
            </Link>
            <Link to="/reset/" className={styles.Home}>
              {t('ResetPasswordForm.sendNewPasswordLink')}
            </Link>
          </>
        )}
      </form>
    </PasswordPage>
  );
}
