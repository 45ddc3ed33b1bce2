import { Suspense, useEffect, type ComponentType, type ReactNode } from 'react';
import { supportWidget } from 'platform/support-widget';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useConditions, type PageRouteFlags } from '../page-route-flags';
import { ErrorBoundary } from 'modules/page/components/ErrorBoundary';
import { PageLoading } from 'modules/page/components/PageLoading';
import { PageNavbar } from './PageNavbar';

interface Props extends PageRouteFlags {
  component: ComponentType;
  /** Drawn after the page, whatever becomes of it. */
  overlay?: ReactNode;
}

/** The frame around a page. It is there before the page has come, and stays when the page fails. */
export function PageRoute({
  component: Page,
  overlay,
  noNavbar,
  noMobileNavbar,
  transparentNavbar,
  nonFixedNavbar,
  subNavbar,
  renderNavbarLinks,
  showZendesk = true,
}: Props) {
  const holds = useConditions();
  const isMobile = useIsMobile();

  useEffect(() => {
    if (!showZendesk) supportWidget.hide();
    else if (window.innerWidth >= 768) supportWidget.show();
  });

  return (
    <>
      {!holds(noNavbar) && !(noMobileNavbar && isMobile) && (
        <PageNavbar {...{ transparentNavbar, nonFixedNavbar, subNavbar, renderNavbarLinks }} />
      )}
      <ErrorBoundary>
        <Suspense fallback={<PageLoading />}>
          <Page />
        </Suspense>
      </ErrorBoundary>
      <Suspense fallback={null}>{overlay}</Suspense>
    </>
  );
}
