/*
 * Lets a host edit the languages they guide in, with one form object for frame and fields; Loaded
 * gets the fields as a function and calls it depending on form.load.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Loaded } from 'modules/page/components/Loaded';
import { ProfileForm } from '../components/frame/ProfileForm';
import { GuideLanguagesForm, useGuideLanguagesForm } from '../components/languages/GuideLanguagesForm';

export default function GuideLanguagesPage() {
  const { t } = useTranslation();
  const form = useGuideLanguagesForm();
  return (
    <ProfileForm section="languages" title={t('HostProfile.Sections.languages')} formName="Languages" form={form}>
      <Loaded from={form.load}>{() => <GuideLanguagesForm form={form} />}</Loaded>
    </ProfileForm>
  );
}
