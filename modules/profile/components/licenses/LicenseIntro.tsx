/*
 * Draws the heading of a licence view from the title its caller passes, with FormIntro's whatFor
 * switched off. On a mobile screen the first paragraph is dropped, so only the one about which
 * licences count remains.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { FormIntro } from '../frame/FormIntro';

/** Why licences are asked for, and which count. */
export function LicenseIntro({ title }: { title: string }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  return (
    <FormIntro title={title} whatFor={false}>
      {!isMobile && <Paragraph>{t('HostProfile.Licenses.whatFor')}</Paragraph>}
      <Paragraph>{t('HostProfile.Licenses.whichCount')}</Paragraph>
    </FormIntro>
  );
}
