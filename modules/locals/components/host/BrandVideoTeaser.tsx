/*
 * Shows the brand film's card in a section of its own and tells the card once the section has come
 * into view. The ref passes through HostSection to its element, and triggerOnce keeps the flag set
 * after that.
 */
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import { BrandVideoCard } from 'modules/homescreen/components/blocks/BrandVideoCard';
import { HostSection } from './HostSection';

/** What the product is about, on film. */
export function BrandVideoTeaser() {
  const { t } = useTranslation();
  const [watch, isSeen] = useInView({ triggerOnce: true });
  return (
    <HostSection ref={watch} title={t('HostPage.Titles.tavendiVideo')}>
      <BrandVideoCard width={887} height={500} isNear={isSeen} />
    </HostSection>
  );
}
