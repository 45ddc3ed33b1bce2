import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Suspense, useEffect } from 'react';
import { keyboardScroll } from 'core/browser/keyboard-scroll';
import { LocationProvider, OverPageContext, Switch, useScreen } from 'core/navigation/router';
import { AccountProvider } from 'modules/auth/components/AccountProvider';
import { CurrencyProvider } from 'modules/currency/components/CurrencyProvider';
import { FavoritesProvider } from 'modules/favorites/components/FavoritesProvider';
import { platformTests } from 'platform/device';
import { phone } from 'platform/phone';
import { BackUrlHandler } from '../components/BackUrlHandler';
import { CookieOverlay } from '../components/CookieOverlay';
import { ErrorBoundary } from 'modules/page/components/ErrorBoundary';
import { HeadMeta } from '../components/HeadMeta';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ScrollToTop } from '../components/ScrollToTop';
import { toRoutes } from './RouteView';
import { createRoutes } from './routes';
import { useLocaleSync } from './use-locale-sync';

const queryClient = new QueryClient();
const table = createRoutes(platformTests.isAppBuild());
const routes = toRoutes(table);
const modalRoutes = toRoutes(table.filter(({ modal }) => modal !== false));

/**
 * Everything on screen. It mounts once per page load, and the page under a modal stays as it is: only the switches
 * inside follow the address.
 */
export function RootView() {
  const { location, action, under } = useScreen();
  const page = under ?? location;
  useLocaleSync();
  useEffect(() => {
    phone.reveal();
    return keyboardScroll();
  }, []);
  return (
    <ErrorBoundary>
      <AccountProvider>
        <QueryClientProvider client={queryClient}>
          <CurrencyProvider>
            <FavoritesProvider>
              <LocationProvider location={location}>
                <ScrollToTop newLocation={page} action={action} isModal={!!under} />
                <HeadMeta />
                <BackUrlHandler />
              </LocationProvider>
              {/* Before the page, so that the keyboard comes to it first. */}
              <CookieOverlay />
              <Suspense fallback={<PageLoading />}>
                <Switch routes={routes} location={page} />
              </Suspense>
              {under && (
                <Suspense fallback={null}>
                  <OverPageContext value={true}>
                    <Switch routes={modalRoutes} location={location} />
                  </OverPageContext>
                </Suspense>
              )}
            </FavoritesProvider>
          </CurrencyProvider>
        </QueryClientProvider>
      </AccountProvider>
    </ErrorBoundary>
  );
}
