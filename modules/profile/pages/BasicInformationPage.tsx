/*
 * Lets a host edit their basic information: the form object is created once here and given to both
 * frame and fields, so that they share one state.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { BasicInformationForm, useBasicInformationForm } from '../components/account/BasicInformationForm';
import { ProfileForm } from '../components/frame/ProfileForm';

export default function BasicInformationPage() {
  const { t } = useTranslation();
  const form = useBasicInformationForm();
  return (
    <ProfileForm section="basic-info" title={t('HostProfile.Sections.basic-info')} formName="Basic information" form={form}>
      <BasicInformationForm form={form} />
    </ProfileForm>
  );
}
