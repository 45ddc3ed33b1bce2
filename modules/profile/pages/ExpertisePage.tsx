/*
 * Lets a host choose their topics; frame and fields share one form object, and the fields are
 * passed as a function so that Loaded can render them depending on form.load.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Loaded } from 'modules/page/components/Loaded';
import { ExpertiseForm, useExpertiseForm } from '../components/expertise/ExpertiseForm';
import { ProfileForm } from '../components/frame/ProfileForm';

export default function ExpertisePage() {
  const { t } = useTranslation();
  const form = useExpertiseForm();
  return (
    <ProfileForm section="expertise" title={t('HostProfile.Sections.expertise')} formName="Expertise" form={form}>
      <Loaded from={form.load}>{() => <ExpertiseForm form={form} />}</Loaded>
    </ProfileForm>
  );
}
