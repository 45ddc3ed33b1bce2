/*
 * Sets up what surrounds the drawn program: error tracking, analytics with the visitor's consent,
 * the global object for other scripts, the tag manager and a forced experiment variant. The way in
 * is bootstrap, which runs initApp at once on the web and after deviceready in the app. Within
 * initApp the error tracker comes first, so that a failure in a later step can be reported. As
 * initApp adds listeners to the window, a second run would double them.
 */
import { Analytics } from 'core/analytics/analytics';
import { chosenTracker } from 'core/analytics/chosen-tracker';
import { isAllowed, readCookie, writeCookie } from 'core/browser/cookies';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { openQueues } from 'core/analytics/event-queues';
import { whenIdle } from 'core/analytics/when-idle';
import { CONSENT_COOKIES, CONSENT_COOKIE_OPTIONS } from 'core/constants/device-keys';
import { OVERVIEW_LANDING_TEST } from 'core/experiments/ab-tests';
import { setVariant } from 'core/experiments/experiments';
import { Logger } from 'core/http/logger';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';
import { errorTracker } from 'platform/error-tracker';
import { tagManager } from 'platform/tag-manager';

declare global {
  interface Window {
    /** The program's configuration, for scripts beside it. */
    tavendi?: { debug?: object; config?: { fb_app_id: string } };
  }
}

const APPLICATION = 'Tavendi';

function installErrorTracker() {
  const { errorTrackerToken: token, version, developmentHost } = settings;
  const { hostname } = window.location;
  const isDevelopment = [developmentHost, 'localhost'].some((part) => hostname.includes(part));
  errorTracker.install({ token, application: APPLICATION, version, enabled: !isDevelopment });
  window.addEventListener('error', ({ error }) => Logger.crash(error));
  errorTracker.addMetadata('version', version);
  errorTracker.addMetadata('appname', APPLICATION);
}

/** In the app, installing it was the consent. */
function hasConsented() {
  if (platformTests.isAppBuild()) writeCookie(CONSENT_COOKIES.CONSENT_SAVED, true, CONSENT_COOKIE_OPTIONS);
  // Asks for the build again, so that the app's answer doesn't depend on the cookie having been
  // kept.
  return platformTests.isAppBuild() || readCookie(CONSENT_COOKIES.CONSENT_SAVED) === 'true';
}

function startAnalytics() {
  Analytics.start();
  NewAnalytics.start();
  const tracker = chosenTracker();
  const consented = hasConsented();
  tracker.setCookieConsent(consented);
  tracker.setApplicationVersion(settings.version, settings.platformName, settings.environment);
  // Leaves the other two consents untold, rather than telling them as false.
  if (!consented) return;
  tracker.setAdvertisementConsent(isAllowed(CONSENT_COOKIES.ADVERTISEMENT));
  tracker.setSocialConsent(isAllowed(CONSENT_COOKIES.SOCIAL));
}

/** On old Androids the keyboard covers the field that is typed into. */
function keepFieldInSight() {
  // Fits Android 4 to 6, but not 10, whose first digit is 1.
  if (!/Android [4-6]/.test(navigator.userAgent)) return;
  const isField = (element: Element | null) => element?.tagName === 'INPUT' || element?.tagName === 'TEXTAREA';
  window.addEventListener('resize', () => {
    // Waits until the resize has been dealt with. The focus may have moved by then, so the element
    // is looked up again.
    if (isField(document.activeElement)) setTimeout(() => document.activeElement?.scrollIntoView({ block: 'nearest' }));
  });
}

/** Links of a campaign choose whether a place's overview or its search results are shown. */
function forceVariant() {
  const { pathname, search } = window.location;
  // Compared as text. A missing ab gives null and ends here, too.
  if (new URLSearchParams(search).get('ab') !== '40') return;
  if (!['/s/', '/overview/', '/experiences/'].some((part) => pathname.includes(part))) return;
  setVariant(OVERVIEW_LANDING_TEST.id, pathname.startsWith('/overview/') ? 1 : 0);
}

/** Prepares the page, once. */
export function initApp() {
  installErrorTracker();
  // The same object as window.tavendi, so what is filled in below shows there. Whatever another
  // script has put in before is kept.
  const shared = (window.tavendi ??= {});
  shared.debug ??= {};
  shared.config ??= { fb_app_id: settings.facebookAppId };
  startAnalytics();
  console.log(`App-version ${settings.version}`);
  keepFieldInSight();
  // This is the container's own class, which React leaves alone, as it draws only inside.
  if (window.phone) document.getElementById('reactContainer')!.classList.add(`reactContainer-${window.phone.platformId}`);
  if (settings.tagManagerId) whenIdle(() => tagManager.load(settings.tagManagerId), 100);
  forceVariant();
}

/** The web build is prepared at once, the app when the phone's bridge is up. */
export function bootstrap() {
  openQueues();
  if (platformTests.isWebBuild()) initApp();
  else document.addEventListener('deviceready', initApp, { once: true });
  chosenTracker().registerGlobal();
}
