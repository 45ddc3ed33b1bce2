/*
 * Changes the password of the logged-in account, whose email `ForAccount` supplies. Submitting
 * checks the new password, then `change` offers the backend one candidate after another as the
 * present password: the typed one first, then those that earlier tries asked for. `hasArrived`
 * finds out whether a change has already taken effect, by using the new password as the present
 * one.
 */
import { authenticationApi } from 'core/api/authentication';
import { isRefusal } from 'core/http/api-client';
import { useTranslation } from 'core/i18n/use-translation';
import { Link } from 'modules/ui/components/buttons/Link';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { AccountField } from '../components/AccountField';
import { ForAccount } from '../components/ForAccount';
import { PasswordPage } from '../components/PasswordPage';
import { validatePassword } from '../signup-validation';
import styles from './Passwords.module.css';

/** Changes the password of somebody who is logged in and knows the present one. */
export default function ChangePasswordPage() {
  return <ForAccount>{({ email }) => <ChangePassword email={email} />}</ForAccount>;
}

/** Also with what an earlier try has asked for: it is the present password by now where only the answer got lost. */
async function change(newPassword: string, [current = '', ...tried]: string[]): Promise<void> {
  // With the candidates 'old' and 'A', a refusal of 'old' leads to a second call with 'A'. Each
  // round drops the first candidate, so the recursion ends with the list.
  try {
    await authenticationApi.changePassword(current, newPassword);
  } catch (failure) {
    // Only a refusal moves on to the next candidate. Any other failure says nothing about the
    // password, so it is thrown at once, as is the refusal of the last candidate.
    if (!isRefusal(failure) || tried.length === 0) throw failure;
    await change(newPassword, tried);
  }
}

function ChangePassword({ email }: { email: string }) {
  const { t } = useTranslation();
  const form = useForm({
    start: { current: '', newPassword: '' },
    // Only the new password is checked here; whether the present one is right is for the backend
    // to say.
    check: ({ newPassword }) => ({ newPassword: validatePassword(newPassword) }),
    send({ current, newPassword }, [, ...tries]) {
      // The set drops repeats but keeps their order. If the tries after the first entry asked for
      // 'A', 'B' and 'A', and 'B' is wanted now, only 'A' is left, and the candidates are the
      // typed password and 'A'.
      const tried = new Set(tries.map((one) => one.newPassword).filter((one) => one !== newPassword));
      return change(newPassword, [current, ...tried]);
    },
    // The new password is taken for the present one only once it is.
    hasArrived: ({ newPassword }) =>
      authenticationApi.changePassword(newPassword, newPassword).then(
        () => true,
        (failure: unknown) => {
          // A refusal is a clear no: the new password isn't the present one yet. Other failures
          // leave the question open, so they are passed on instead of counting as no.
          if (isRefusal(failure)) return false;
          throw failure;
        },
      ),
  });

  return (
    <PasswordPage
      title={t('Authentication.ResetPassword.title')}
      done={form.isSent && <h2>{t('Authentication.ResetPassword.success')}</h2>}
    >
      <form {...form.props} onChange={form.dismissError}>
        <AccountField email={email} />
        <ValidationError error={form.error} />
        <PasswordInput
          {...form.field('current')}
          showAsteriks
          alwaysShowLabel
          autoComplete="current-password"
          placeholder={t('Authentication.ResetPassword.current')}
        />
        <PasswordInput
          {...form.field('newPassword')}
          showAsteriks
          alwaysShowLabel
          autoComplete="new-password"
          placeholder={t('Authentication.ResetPassword.new')}
        />
        <p className={styles.Tip}>{t('Authentication.ResetPassword.tip')}</p>
        <SubmitButton text={t('Authentication.ResetPassword.change')} loading={form.isSending} />
        <Link to="/" className={styles.Home}>
          {t('Authentication.ResetPassword.backhome')}
        </Link>
      </form>
    </PasswordPage>
  );
}
