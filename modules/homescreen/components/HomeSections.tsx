/*
 * Sets the order of the home page's lower sections. It loads nothing and passes on no data, only a
 * few flags; the one thing it decides is where the film goes.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { AllCities } from 'modules/places/components/AllCities';
import { BrandVideoSection } from './blocks/BrandVideoSection';
import { DestinationCards } from './blocks/DestinationCards';
import { HomepageCategories } from './blocks/HomepageCategories';
import { LiveStreamBanner } from './blocks/LiveStreamBanner';
import { OnlineExperienceBanner } from './blocks/OnlineExperienceBanner';
import { RecentlyViewedSection } from './blocks/RecentlyViewedSection';
import { RecentSearches } from './blocks/RecentSearches';
import { SafetyArticleCards } from './blocks/SafetyArticleCards';
import PersonalizedContentBottom from './popular/PersonalizedContentBottom';

/** What the home page shows further down: its code comes after that of the first screen. */
export default function HomeSections() {
  // The two conditions are opposites, so the film appears exactly once: before the categories on
  // mobile, after them otherwise. When the value flips, React mounts it anew, as the two places
  // are different children.
  const isMobile = useIsMobile();
  return (
    <>
      <RecentlyViewedSection />
      <RecentSearches />
      <DestinationCards />
      {isMobile && <BrandVideoSection />}
      <HomepageCategories />
      {!isMobile && <BrandVideoSection />}
      <OnlineExperienceBanner />
      <SafetyArticleCards showHighlighted isHomepage />
      <PersonalizedContentBottom />
      <LiveStreamBanner />
      <AllCities notVisibleButInHtml withTours />
    </>
  );
}
