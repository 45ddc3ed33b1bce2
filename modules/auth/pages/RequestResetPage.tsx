/*
 * Asks the backend to send a reset link to the typed address. The form holds that address as its
 * only value, and once the request has gone through, a confirmation naming it is handed to
 * `PasswordPage` as `done`.
 */
import { authenticationApi } from 'core/api/authentication';
import { useTranslation } from 'core/i18n/use-translation';
import { Link } from 'modules/ui/components/buttons/Link';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { Input } from 'modules/ui/components/inputs/Input';
import { Strong } from 'modules/ui/components/text/Strong';
import { PasswordPage } from '../components/PasswordPage';
import styles from './Passwords.module.css';

/** Has a link sent with which a new password can be set. */
export default function RequestResetPage() {
  const { t, rich } = useTranslation();
  const form = useForm({
    start: { email: '' },
    send: ({ email }) => authenticationApi.requestPasswordReset(email),
  });
  // Serves twice: the confirmation names it, and the submit handler tests it for being empty.
  const { email } = form.values;
  const sent = (
    <>
      <h2>{t('ResetPasswordForm.checkInbox')}</h2>
      <p>{rich('ResetPasswordForm.checkInboxText', { email: <Strong>{email}</Strong> })}</p>
    </>
  );
  // An empty address never reaches `send`. The handler must still prevent the default then, or the
  // browser would submit the form itself and load the page anew.
  return (
    <PasswordPage title={t('ResetPasswordForm.createNewPassword')} done={form.isSent && sent}>
      <form
        {...form.props}
        onSubmit={(event) => (email ? form.props.onSubmit(event) : event.preventDefault())}
        onChange={form.dismissError}
      >
        <p className={styles.Text}>{t('ResetPasswordForm.enterEmailForNewPassword')}</p>
        <Input
          {...form.field('email')}
          error={form.error}
          type="email"
          autoComplete="email"
          labelName={t('ResetPasswordForm.youremail')}
          placeholder={t('ResetPasswordForm.youremail')}
        />
        <SubmitButton text={t('ResetPasswordForm.sendNewPasswordLink')} loading={form.isSending} />
        <Link to="/" className={styles.Home}>
          {t('Authentication.ResetPassword.backhome')}
        </Link>
      </form>
    </PasswordPage>
  );
}
