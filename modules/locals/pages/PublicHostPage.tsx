/*
 * Shows the profile of the host whose name stands in the address. The page asks for the host and
 * chooses between not found, a failed load and the profile. Profile asks the same hook with the
 * same name and draws its frame before the host is there; only the sections wait. The width of the
 * window decides whether contact gets a footer of its own.
 */
import { Suspense } from 'react';
import { lazyView } from 'core/browser/lazy-view';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { importWithRetry } from 'core/browser/import-with-retry';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { useHost } from 'modules/experience/use-host';
import { LoadFailed } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { HostAdminPanel } from '../components/host/HostAdminPanel';
import { HostContactFooter } from '../components/host/HostContact';
import { HostGreeting } from '../components/host/HostGreeting';
import { HostHeader } from '../components/host/HostHeader';
import { HostPageHead } from '../components/host/HostPageHead';
import { useCardLayout } from '../use-card-layout';
import styles from './PublicHostPage.module.css';

/** They come while the host is on their way. */
const HostSections = lazyView(() => importWithRetry(() => import('../components/host/HostSections')));
// Runs as the module is evaluated, before anything is rendered. Profile renders the sections only
// when there is a host, so without this call their code would be asked for that late.
void HostSections.fetch();

/** In the app, this page has no navbar. */
const AppBar = IncludeOnPlatforms(['app'])(() => <TopBar fixed onBack={() => browserHistory.goBack()} />);

/** A host as everybody may see them. Sharing and pictures lie below the page's own address. */
export default function PublicHostPage() {
  const { pretty_url = '' } = useParams();
  const { status, data: host, retry } = useHost(pretty_url);
  // A host marked as an admin has no public page and is answered like a name that doesn't exist.
  const isMissing = status === LOADING_STATUS.NOT_FOUND || !!host?.is_admin;
  // A failure matters only while there is no host; one already loaded stays on show.
  const hasFailed = status === LOADING_STATUS.FAILED && !host;
  // Not found and failed can't hold at once: an admin is a loaded host, which rules out a failure.
  // So one of the three views is always rendered, the profile also while loading.
  return (
    <>
      <AppBar />
      {isMissing && <NotFoundPage />}
      {hasFailed && <LoadFailed isMain retry={retry} />}
      {!isMissing && !hasFailed && <Profile prettyUrl={pretty_url} />}
      {host && <HostPageHead host={host} />}
      <HostAdminPanel host={host} />
    </>
  );
}

function Profile({ prettyUrl }: { prettyUrl: string }) {
  // Empty while the host is loading, so header and greeting have to cope without one.
  const host = useHost(prettyUrl).data;
  const isStickyCardLayout = useCardLayout();
  // The dots stand for two waits: first for the host, then through Suspense for the code of the
  // sections. The footer is for windows up to 1050 pixels, where the card has no room beside the
  // text.
  return (
    <>
      <PageContainer className={styles.Content}>
        <div>
          <HostHeader host={host} isStickyCardLayout={isStickyCardLayout} />
        </div>
        <div className={styles.ContentLayout}>
          <HostGreeting host={host} isStickyCardLayout={isStickyCardLayout} />
          <Suspense fallback={<LoadingDots />}>{host ? <HostSections host={host} /> : <LoadingDots />}</Suspense>
        </div>
      </PageContainer>
      <PushDown />
      {!isStickyCardLayout && <HostContactFooter isLoading={!host} />}
    </>
  );
}
