import { lazy, Suspense, useEffect } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { Redirect } from 'core/navigation/redirect';
import { Page } from 'modules/page/components/Page';
import { BrandVideoSection } from '../components/blocks/BrandVideoSection';
import { DestinationCards } from '../components/blocks/DestinationCards';
import { HomepageCategories } from '../components/blocks/HomepageCategories';
import { LiveStreamBanner } from '../components/blocks/LiveStreamBanner';
import { OnlineExperienceBanner } from '../components/blocks/OnlineExperienceBanner';
import { RecentlyViewedSection } from '../components/blocks/RecentlyViewedSection';
import { RecentSearches } from '../components/blocks/RecentSearches';
import { SafetyArticleCards } from '../components/blocks/SafetyArticleCards';
import { UspList } from '../components/blocks/UspList';
import { Hero } from '../components/hero/Hero';
import { HomepageHead } from '../components/HomepageHead';
import { useHostRedirect } from '../use-host-redirect';
import styles from './HomePage.module.css';

const PersonalizedContentBottom = lazy(() => import('../components/PersonalizedContentBottom/PersonalizedContentBottom'));

/** Where most guests arrive. Hosts have a home of their own. */
export default function HomePage() {
  return useHostRedirect() ? <Redirect to="/host/home/" /> : <GuestHome />;
}

function GuestHome() {
  const isMobile = useIsMobile();
  useEffect(() => {
    if (!isMobile) return undefined;
    const following = import('../follow-closest-city').then(({ followClosestCity }) => followClosestCity());
    return () => void following.then((end) => end());
  }, [isMobile]);
  return (
    <Page column="none" className={styles.HomePage}>
      <HomepageHead />
      <Hero />
      <UspList />
      <RecentlyViewedSection />
      <RecentSearches />
      <DestinationCards />
      {isMobile && <BrandVideoSection />}
      <HomepageCategories />
      {!isMobile && <BrandVideoSection />}
      <OnlineExperienceBanner />
      <SafetyArticleCards showHighlighted isHomepage />
      <Suspense fallback={null}>
        <PersonalizedContentBottom />
      </Suspense>
      <LiveStreamBanner />
    </Page>
  );
}
