import { Subject, firstValueFrom } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { invitationAddress } from 'core/browser/product-pages';
import { Logger } from 'core/http/logger';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { toPatternPath, wordsOf } from 'core/navigation/paths';
import { withoutSecrets } from 'core/navigation/secrets';
import { wait } from 'core/time/wait';
import { AuthErrorEvent } from 'modules/auth/auth-events';
import { isLoggedIn } from 'core/streams/is-logged-in';
import { universalLinks } from 'platform/native/universal-links';

const SCHEME = 'tavendi://';
const PAUSE = 200;

/** Each link by which the app is opened from outside, at the moment when it comes. */
export const deepLinks$ = new Subject<string | UniversalLink>();

/** Who is logged in already stays it: a link from anywhere must not change the account. */
async function logIn(token: string) {
  if (await isLoggedIn()) return;
  try {
    const event = await firstValueFrom(hub.authService.actions.loginWithToken(token));
    if (event instanceof AuthErrorEvent) throw new Error(event.pretty());
  } catch (failure) {
    Logger.error('error handling login token', String(failure));
  }
}

/** The booking that a page of the checkout is about. */
function bookingOf(path: string) {
  const [page = '', id] = wordsOf(path);
  return ['booking', 'confirmation'].includes(page) ? id : undefined;
}

/**
 * Whether a page leads to the other by itself, as the checkout does when the app wakes after the payment: the way back must not
 * lead there once more.
 */
function isSamePage(path: string, shown: string) {
  const booking = bookingOf(path);
  return toPatternPath(path) === toPatternPath(shown) || (!!booking && booking === bookingOf(shown));
}

/** Opens the page that a link names, logged in if it can. Invitations belong to the product's web site. */
async function follow(target: string, token: string | null | undefined, origin: string) {
  if (token) await logIn(token);
  console.log('deeplink redirecting', withoutSecrets(target));
  Analytics.track('App DeepLinks', 'Launch', origin);
  if (target.includes('/invite/')) return window.open(invitationAddress(target), '_system');
  const address = `/${target.replace(/^[/\\]+/, '')}`;
  const [path = ''] = /^[^?#]*/.exec(address)!;
  browserHistory[isSamePage(path, browserHistory.location.pathname) ? 'replace' : 'push'](address);
}

/** For links of the form tavendi://favorites/ */
export async function openSchemeLink(url: string) {
  await wait(PAUSE);
  deepLinks$.next(url);
  if (!url.toLowerCase().startsWith(SCHEME)) return;
  const target = `/${url.slice(SCHEME.length)}`;
  const [, query] = /\?([^#]*)/.exec(target) ?? [];
  await follow(target, new URLSearchParams(query).get('logintoken'), 'Open from scheme');
}

/** For links of the product's web site that the phone opens in the app. */
async function openUniversalLink(link: UniversalLink) {
  deepLinks$.next(link);
  const { hash = '', path = '', params = {} } = link;
  /** Other fragments are a part of the page that the path names. */
  const hashIsTarget = /^#?(\/|https?:)/i.test(hash);
  const query = Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const target = `${(hashIsTarget ? hash : path).replace(/^\/?#/, '')}?${query.join('&')}${hashIsTarget ? '' : hash}`;
  if (target.includes('/api/')) return Logger.error('deep link contains api/, not doing anything');
  await follow(target, params.logintoken, 'Open from deeplink');
}

export const followUniversalLinks = () => universalLinks.subscribe((link) => void openUniversalLink(link));
