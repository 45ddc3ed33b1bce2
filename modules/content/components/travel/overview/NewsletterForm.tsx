/*
 * Shows a form for the newsletter and, once it is sent, a word of thanks in its place. The state
 * of the form lives in useForm, and its isSent flag switches title, text and form together. The
 * container with the status role stays throughout, so that screen readers can announce the change.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Input } from 'modules/ui/components/inputs/Input';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { subscribeToNews } from 'platform/newsletter';
import styles from './NewsletterForm.module.css';

/** Takes the address of whoever wants our news. People with an account have them already. */
export function NewsletterForm() {
  const { t } = useTranslation();
  const { account } = useAccount();
  // Sending passes on just the address. Below, noValidate comes after the spread of form.props and
  // so has the last word: the browser itself checks that the field is filled and looks like an
  // email address.
  const form = useForm({ start: { email: '' }, send: ({ email }) => subscribeToNews(email) });
  // Stands after the hooks, since React needs them to run in the same order on each render, also
  // when an account appears later.
  if (account) return null;
  return (
    <PageContainer component="section">
      <div className={styles.Container} role="status">
        <div>
          <h2 className={styles.Title}>{t(form.isSent ? 'TravelSafely.Newsletter.thanks' : 'TravelSafely.Newsletter.title')}</h2>
          <p>{t(form.isSent ? 'TravelSafely.Newsletter.thanksText' : 'TravelSafely.Newsletter.text')}</p>
        </div>
        {form.isSent ? (
          <span className={styles.CheckmarkContainer}>
            <CheckmarkIcon width={24} height={24} className={styles.Checkmark} />
          </span>
        ) : (
          <form {...form.props} noValidate={false} className={styles.Form}>
            <Input
              {...form.field('email')}
              type="email"
              required
              autoComplete="email"
              labelName={t('Forms.Labels.email')}
              placeholder={t('Forms.Labels.email')}
            />
            <Button isLoading={form.isSending}>{t('TravelSafely.Newsletter.submit')}</Button>
            <ValidationError error={form.error} />
          </form>
        )}
      </div>
    </PageContainer>
  );
}
