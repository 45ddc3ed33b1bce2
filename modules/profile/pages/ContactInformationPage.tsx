/*
 * Lets a host edit their contact details, with one form object behind both the fields and the
 * frame around them, which therefore see the same values.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { ContactDetailsForm, useContactDetailsForm } from '../components/account/ContactDetailsForm';
import { ProfileForm } from '../components/frame/ProfileForm';

export default function ContactInformationPage() {
  const { t } = useTranslation();
  const form = useContactDetailsForm();
  return (
    <ProfileForm section="contact-info" title={t('HostProfile.Sections.contact-info')} formName="Contact information" form={form}>
      <ContactDetailsForm form={form} />
    </ProfileForm>
  );
}
