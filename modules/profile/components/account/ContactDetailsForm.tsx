/*
 * Keeps the host's phone and email in one form, split in two: the hook builds the form state and
 * its check, and the component only draws it. The caller runs the hook and hands its result in as
 * `form`, so that whatever surrounds the component can read the same state that the fields and the
 * save bar use.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useAccountForm } from 'modules/profile/use-account-form';
import { Input } from 'modules/ui/components/inputs/Input';
import { FormIntro } from '../frame/FormIntro';
import { SaveBar } from '../frame/SaveBar';
import styles from './AccountForms.module.css';

export function useContactDetailsForm() {
  const { t } = useTranslation();
  return useAccountForm({
    name: 'Contact information',
    fields: ['phone', 'email'],
    // An empty email yields null, so this check lets it pass. Spaces at the ends are trimmed
    // before the test: " a@b " passes, while "a b@c" and "a@" get the message.
    check: ({ email }) => ({
      email: email && !/^\S+@\S+$/.test(email.trim()) ? t('SignUpForm.Errors.emailNotValidInline') : null,
    }),
  });
}

export function ContactDetailsForm({ form }: { form: ReturnType<typeof useContactDetailsForm> }) {
  const { t } = useTranslation();
  return (
    <form {...form.props}>
      <FormIntro title={t('HostProfile.Contact.title')} whatFor={false} />
      <div className={styles.Fields}>
        <Input
          {...form.field('phone')}
          type="tel"
          alwaysShowLabel
          labelName={`${t('HostProfile.Contact.phone')} *`}
          hint={t('HostProfile.Contact.phoneHint')}
          autoComplete="tel"
        />
        <Input
          {...form.field('email')}
          type="email"
          alwaysShowLabel
          labelName={`${t('HostProfile.Contact.email')} *`}
          hint={t('HostProfile.Contact.emailHint')}
          autoComplete="email"
        />
      </div>
      <SaveBar form={form} text={t('HostProfile.Frame.save')} />
    </form>
  );
}
