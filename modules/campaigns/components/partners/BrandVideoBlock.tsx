import { useIsMobile } from 'core/browser/use-is-mobile';
import { BrandVideoCard } from 'modules/homescreen/components/blocks/BrandVideoCard';
import { Section } from 'modules/ui/components/layout/Section';

/** Opens the film about us over the page. */
export const BrandVideoBlock = () => (
  <Section title="Explore the world with local hosts">
    <BrandVideoCard {...(useIsMobile() ? { width: 735, height: 414 } : { width: 1056, height: 594 })} />
  </Section>
);
