/*
 * Leads hosts to their own home and shows everyone else the guest page, with the hero at once and
 * the lower sections in a chunk of their own. On mobile it also starts following the closest city.
 */
import { lazy, Suspense, useEffect } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { Redirect } from 'core/navigation/redirect';
import { Page } from 'modules/page/components/Page';
import { UspList } from '../components/blocks/UspList';
import { Hero } from '../components/hero/Hero';
import { HomepageHead } from '../components/HomepageHead';
import { useHostRedirect } from '../use-host-redirect';
import styles from './SectionedPage.module.css';

const HomeSections = lazy(() => importWithRetry(() => import('../components/HomeSections')));

/** Where most guests arrive. Hosts have a home of their own. */
export default function HomePage() {
  return useHostRedirect() ? <Redirect to="/host/home/" /> : <GuestHome />;
}

/**
 * Apart from the host check, so that its effect never runs for a host who is redirected.
 */
function GuestHome() {
  const isMobile = useIsMobile();
  useEffect(() => {
    if (!isMobile) return undefined;
    const following = importWithRetry(() => import('../follow-closest-city')).then(({ followClosestCity }) =>
      followClosestCity(),
    );
    // Waits for the import, so leaving before it has arrived still ends the following as soon as
    // it starts.
    return () => void following.then((end) => end());
  }, [isMobile]);
  return (
    <Page column="none" className={styles.SectionedPage}>
      <HomepageHead />
      <Hero />
      <UspList />
      <Suspense fallback={<div className={styles.Coming} />}>
        <HomeSections />
      </Suspense>
    </Page>
  );
}
