/*
 * Puts together the host's home page and decides who gets to see it. ForHost supplies the account;
 * newcomers go on to onboarding and everyone else gets Home. The same page also serves the welcome
 * address, where it adds the modal on top, and a host whose welcome is still due is redirected
 * there. The modal's button records the welcome and returns to the plain address, which ends that
 * round trip.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { tabStorage } from 'core/browser/device-storage';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { matchPath } from 'core/navigation/find-route';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { Redirect } from 'core/navigation/redirect';
import { useLocation } from 'core/navigation/router';
import type { Account } from 'core/records/account';
import { useAccount } from 'modules/auth/use-account';
import { HostNotificationsBanner } from 'modules/device/components/HostNotificationsBanner';
import { RateAppPrompt } from 'modules/device/components/RateAppPrompt';
import { HostSupportBlock } from 'modules/listings/components/support/HostSupportBlock';
import { Page } from 'modules/page/components/Page';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { platformTests } from 'platform/device';
import { ExperiencesCard } from '../components/ExperiencesCard';
import { FinancesCard } from '../components/FinancesCard';
import { FinancialOverviewCard } from '../components/FinancialOverviewCard';
import { ForHost } from '../components/ForHost';
import { HomePerformanceCard } from '../components/HomePerformanceCard';
import { HomeProfileCard } from '../components/HomeProfileCard';
import { HostGreetingHeader } from '../components/HostGreetingHeader';
import { HostNotices } from '../components/HostNotices';
import { LearningCenterBlock } from '../components/LearningCenterBlock';
import { UpcomingBookings } from '../components/UpcomingBookings';
import { WelcomeModal } from '../components/WelcomeModal';
import { isWelcomeDue } from '../welcome';
import styles from './HostHomePage.module.css';

/** Signed up to host, and nothing of theirs has been approved yet. */
function isNewcomer({ intention, extraInfo }: Account) {
  // Undefined when extraInfo or the field itself is missing, and that must stay distinct from null
  // in the next line.
  const approved = extraInfo?.total_published_and_approved_experiences;
  // Both 0 and null mean nothing approved, but undefined means the number isn't known. Such a host
  // gets the home page, so a loose check like !approved would wrongly send them to onboarding.
  return intention === 'host' && (approved === 0 || approved === null);
}

/** Where a host's day begins. */
export default function HostHomePage() {
  // From here on, the guests' home leads hosts to this page again.
  useEffect(() => tabStorage.remove('no-host-redirect'), []);
  // Newcomers are redirected before Home mounts, so for them neither the tracking nor the welcome
  // check runs.
  return (
    <ForHost>{(account) => (isNewcomer(account) ? <Redirect to="/host/onboarding/" /> : <Home account={account} />)}</ForHost>
  );
}

function Home({ account }: { account: Account }) {
  const { id, firstName } = account;
  const { realAccountId } = useAccount();
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  useEffect(() => {
    // Waits for the id and tracks again only if it changes, not on each render. The dashes are
    // taken out first: "12ab-34cd" is tracked as "12ab34cd".
    if (realAccountId) Analytics.track('Host homepage', 'Loaded', realAccountId.replaceAll('-', ''));
  }, [realAccountId]);

  // Guards the redirect below: without it, a host whose welcome is due would be redirected to the
  // welcome address while already there.
  const isWelcome = !!matchPath(pathname, '/host/home/welcome');
  // The modal and the redirect stand beside the page rather than in its place, so the page renders
  // in either case. Further down, mobile and desktop lay out the same six cards in a different
  // order, one list against two columns, so a card that is added or removed has to change in both
  // branches.
  return (
    <>
      {isWelcome && <WelcomeModal />}
      {!isWelcome && isWelcomeDue() && <Redirect to="/host/home/welcome/" />}
      {isMobile && platformTests.isAppBuild() && (
        <>
          <HostNotificationsBanner />
          <RateAppPrompt />
        </>
      )}
      <Page column="none" lang="en">
        <HostGreetingHeader firstName={firstName} />
        <PageContainer className={styles.News}>
          <HostNotices />
        </PageContainer>
        <PageContainer className={styles.Section}>
          <UpcomingBookings accountId={id} />
        </PageContainer>
        {isMobile ? (
          <PageContainer className={styles.Cards}>
            <HomeProfileCard account={account} />
            <LearningCenterBlock />
            <HomePerformanceCard />
            <ExperiencesCard />
            <FinancialOverviewCard />
            <FinancesCard />
          </PageContainer>
        ) : (
          <PageContainer className={styles.Cards}>
            <div>
              <HomePerformanceCard />
              <ExperiencesCard />
              <FinancialOverviewCard />
            </div>
            <div>
              <HomeProfileCard account={account} />
              <LearningCenterBlock />
              <FinancesCard />
            </div>
          </PageContainer>
        )}
        <div className={styles.Section}>
          <HostSupportBlock />
        </div>
        <PageContainer className={styles.Links}>
          <Link to="/host/home/welcome/" state={OVER_ITS_PAGE}>
            Show welcome message again
          </Link>
          <Link to="/host/feedback/">Share your feedback</Link>
        </PageContainer>
        <PushDown />
      </Page>
    </>
  );
}
