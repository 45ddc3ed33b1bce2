/*
 * Puts the navigation, footer and overlay around a page, as its route flags ask. A page opened
 * over another one gets its body alone, because the frame of the page beneath is still there. The
 * platform decides the lower end: a footer in the web build, the bottom navigation in the app
 * build.
 */
import { Suspense, lazy, useEffect, type ComponentType, type ReactNode } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsOverPage } from 'core/navigation/router';
import { platformTests } from 'platform/device';
import { supportWidget } from 'platform/support-widget';
import { useConditions, type PageRouteFlags } from '../page-route-flags';
import { NavbarContext } from 'modules/page/components/BrandHeader';
import { PageBody, type PageLayer } from 'modules/page/components/PageBody';
import { SkipLink } from 'modules/page/components/SkipLink';
import { PageNavbar } from './navbar/PageNavbar';

/**
 * Loaded when first drawn, so a web build does not fetch the app's navigation, nor an app build
 * the footer.
 */
const BottomNavigation = lazy(() => importWithRetry(() => import('./bottom-navigation/BottomNavigation')));
const Footer = lazy(() => importWithRetry(() => import('./footer/Footer')));

interface Props extends PageRouteFlags {
  component: ComponentType;
  layer?: PageLayer;
  /** Drawn after the page, whatever becomes of it. */
  overlay?: ReactNode;
}

/** The frame around a page. It is there before the page has come, and stays when the page fails. Over another page there is none. */
export function PageRoute({
  component: Page,
  layer,
  overlay,
  hideFooter,
  noNavbar,
  noMobileNavbar,
  showSearchInNavbar,
  transparentNavbar,
  nonFixedNavbar,
  subNavbar,
  navbarLinks,
  showBottomNavigation,
  showZendesk = true,
}: Props) {
  // Read before the early return below, like the other hooks, since React needs them in each
  // render.
  const isOverPage = useIsOverPage();
  const holds = useConditions();
  // Also decides about the skip link, and about the bottom navigation where `showBottomNavigation`
  // is not given.
  const hasNavbar = !holds(noNavbar);

  // Has no dependency list, so it runs after each render and reads the window's width afresh. A
  // page over another one leaves the widget as it is.
  useEffect(() => {
    if (isOverPage) return;
    if (!showZendesk) supportWidget.hide();
    else if (window.innerWidth >= 768) supportWidget.show();
  });

  const body = (
    <PageBody layer={layer}>
      <Page />
    </PageBody>
  );
  if (isOverPage) return body;
  return (
    <>
      {hasNavbar && <SkipLink />}
      {hasNavbar && (
        <PageNavbar
          {...{ noMobileNavbar, transparentNavbar, nonFixedNavbar, subNavbar, navbarLinks }}
          showSearch={holds(showSearchInNavbar, true)}
        />
      )}
      <NavbarContext value={hasNavbar}>{body}</NavbarContext>
      <Suspense fallback={null}>{overlay}</Suspense>
      {!hideFooter && platformTests.isWebBuild() && (
        <Suspense fallback={null}>
          <Footer />
        </Suspense>
      )}
      {platformTests.isAppBuild() && (showBottomNavigation ?? hasNavbar) && (
        <Suspense fallback={null}>
          <BottomNavigation />
        </Suspense>
      )}
    </>
  );
}
