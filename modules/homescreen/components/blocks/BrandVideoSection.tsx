/*
 * Frames the brand film's card as a home page section and delays its picture until the reader
 * comes close.
 */
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { Section } from 'modules/ui/components/layout/Section';
import { BrandVideoCard } from './BrandVideoCard';
import styles from './BrandVideoSection.module.css';

/** Why there is such a thing as Tavendi, in a film. */
export function BrandVideoSection() {
  const { t } = useTranslation();
  // `isNear` turns true 200px before the card scrolls into view, and `triggerOnce` keeps it so,
  // which stops the poster from being swapped out again.
  const [watch, isNear] = useInView({ rootMargin: '200px', triggerOnce: true });
  const size = useIsMobile() ? { width: 735, height: 414 } : { width: 1056, height: 594 };
  return (
    <Section title={t('UserEnvironment.TavendiVideo.whyTavendi')} subtitle={t('UserEnvironment.TavendiVideo.ourStory')}>
      <div ref={watch} className={styles.Screen}>
        <BrandVideoCard {...size} isNear={isNear} />
      </div>
    </Section>
  );
}
