/*
 * Puts the providers around the screen and draws one or two switches inside them. `useScreen`
 * gives the current location and, while a modal is open, the location under it: the first switch
 * draws the page, the second the modal. The route tables are made when the module loads, before
 * anything is rendered.
 */
import { useEffect } from 'react';
import { keyboardScroll } from 'core/browser/keyboard-scroll';
import { LocationProvider, OverPageContext, Switch, useScreen } from 'core/navigation/router';
import { AccountProvider } from 'modules/auth/components/AccountProvider';
import { LogInOverPage } from 'modules/auth/components/LogInOverPage';
import { CurrencyProvider } from 'modules/currency/components/CurrencyProvider';
import { FavoritesProvider } from 'modules/favorites/components/FavoritesProvider';
import { InboxProvider } from 'modules/conversations/components/InboxProvider';
import { platformTests } from 'platform/device';
import { phone } from 'platform/phone';
import { BackUrlHandler } from '../components/BackUrlHandler';
import { CookieOverlay } from '../components/CookieOverlay';
import { ErrorBoundary } from 'modules/page/components/ErrorBoundary';
import { HeadMeta } from '../components/HeadMeta';
import { ScrollToTop } from '../components/ScrollToTop';
import { toRoutes } from './RouteView';
import { createRoutes } from './routes';
import { drawn$ } from './startup';
import { useLocaleSync } from './use-locale-sync';

/**
 * Stays outside the component because `toRoutes` remembers its result by the array itself. A table
 * made or filtered during a render would be a new array each time, with new view functions, and
 * React would mount the pages anew.
 */
const table = createRoutes(platformTests.isAppBuild());
const routes = toRoutes(table);
/**
 * Only an explicit `modal: false` keeps an entry out; entries that don't mention it can be drawn
 * over a page.
 */
const modalRoutes = toRoutes(table.filter(({ modal }) => modal !== false));

/**
 * Everything on screen. It mounts once per page load, and the page under a modal stays as it is: only the switches
 * inside follow the address.
 */
export function RootView() {
  const { location, action, under } = useScreen();
  // With `/login/` open over `/favorites/`, `page` is `/favorites/` and `location` is `/login/`.
  // Without a modal both are the same.
  const page = under ?? location;
  useLocaleSync();
  // React runs the effects of children before this one, so `drawn$` fires after the first screen
  // has mounted. What `keyboardScroll` returns serves as the cleanup.
  useEffect(() => {
    phone.reveal();
    drawn$.next();
    return keyboardScroll();
  }, []);
  // `ScrollToTop` gets `page`, which stays the same when a modal opens, while the provider around
  // it carries the modal's own location. The error boundary is outermost, so it also catches what
  // the providers throw while rendering.
  return (
    <ErrorBoundary>
      <AccountProvider>
        <InboxProvider>
          <CurrencyProvider>
            <FavoritesProvider>
              <LocationProvider location={location}>
                <ScrollToTop newLocation={page} action={action} isModal={!!under} />
                <HeadMeta />
                <BackUrlHandler />
              </LocationProvider>
              {/* Before the page, so that the keyboard comes to it first. */}
              <CookieOverlay />
              <LogInOverPage>
                <Switch routes={routes} location={page} />
                {under && (
                  <OverPageContext value={true}>
                    <Switch routes={modalRoutes} location={location} />
                  </OverPageContext>
                )}
              </LogInOverPage>
            </FavoritesProvider>
          </CurrencyProvider>
        </InboxProvider>
      </AccountProvider>
    </ErrorBoundary>
  );
}
