/*
 * Puts together the app's home screen from sections that take little or nothing from here, after
 * deciding whether the visitor belongs on it at all. The sections load and hide on their own
 * terms; this component sets their order and the spacing around the first few.
 */
import clsx from 'clsx';
import { Redirect } from 'core/navigation/redirect';
import { RateAppPrompt } from 'modules/device/components/RateAppPrompt';
import { ShowNearbyBanner } from 'modules/discovery/components/banners/ShowNearbyBanner';
import { TopDestinations } from 'modules/discovery/components/places/TopDestinations';
import { Page } from 'modules/page/components/Page';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { BrandVideoCard } from '../components/blocks/BrandVideoCard';
import { CovidNotificationBar } from '../components/blocks/CovidNotificationBar';
import { DestinationCards } from '../components/blocks/DestinationCards';
import { HomepageCategories } from '../components/blocks/HomepageCategories';
import { OnlineExperienceBanner } from '../components/blocks/OnlineExperienceBanner';
import { RecentlyViewedSection } from '../components/blocks/RecentlyViewedSection';
import { RecentSearches } from '../components/blocks/RecentSearches';
import { SafetyArticleCards } from '../components/blocks/SafetyArticleCards';
import { UspList } from '../components/blocks/UspList';
import { useHostRedirect } from '../use-host-redirect';
import styles from './SectionedPage.module.css';

/** The home screen of the app, where the search is in the navbar. Hosts have a home of their own. */
export default function AppHomePage() {
  // Comes before the rest so that no section mounts for a host who is led away. Without an account
  // the answer is no, so the guest screen shows until a host is known. A host who came with
  // "?noHostRedirect" in the address stays here for as long as the tab remembers it.
  if (useHostRedirect()) return <Redirect to="/host/home/" />;
  // The prompt is a sibling of the page, so the page's layout classes don't reach it.
  return (
    <>
      <RateAppPrompt />
      <Page column="none" className={clsx(styles.SectionedPage, styles.ToTheEnd)}>
        <PageContainer className={styles.UnderNavbar}>
          <ShowNearbyBanner redirectToSearch />
        </PageContainer>
        <BrandVideoCard width={480} height={270} />
        <PageContainer className={styles.Notice}>
          <CovidNotificationBar />
        </PageContainer>
        <RecentlyViewedSection />
        <RecentSearches />
        <DestinationCards />
        <OnlineExperienceBanner />
        <TopDestinations />
        <UspList />
        <HomepageCategories />
        <SafetyArticleCards showHighlighted isHomepage />
      </Page>
    </>
  );
}
