/*
 * Puts the brand video card into a titled section, at 735 by 414 on mobile and 1056 by 594
 * elsewhere, which is about 16:9 in both cases.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { BrandVideoCard } from 'modules/homescreen/components/blocks/BrandVideoCard';
import { Section } from 'modules/ui/components/layout/Section';

/** Opens the film about us over the page. */
export function BrandVideoBlock() {
  const { t } = useTranslation();
  return (
    <Section title={t('Partners.Landing.title')}>
      <BrandVideoCard {...(useIsMobile() ? { width: 735, height: 414 } : { width: 1056, height: 594 })} />
    </Section>
  );
}
