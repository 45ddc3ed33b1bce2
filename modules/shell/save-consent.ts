import { BehaviorSubject } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { readCookie, writeCookie } from 'core/browser/cookies';
import { CONSENT_COOKIES, CONSENT_COOKIE_OPTIONS } from 'core/constants/device-keys';
import { useStream } from 'core/streams/use-stream';

/** The kinds of cookies that a visitor may refuse. */
export interface CookieChoice {
  advertisement: boolean;
  social: boolean;
  /** Asked on the consent page only. */
  location?: boolean;
}

const hasChosen$ = new BehaviorSubject(readCookie(CONSENT_COOKIES.CONSENT_SAVED) === 'true');
/** Whether the visitor has said what they allow, wherever they were asked. */
export const useHasChosen = () => useStream(() => hasChosen$, hasChosen$.value);

/** Keeps what a visitor allows, and tells the trackers. Where somebody is is none of their business. */
export function saveConsent({ advertisement, social, location }: CookieChoice) {
  const write = (name: string, value: boolean) => writeCookie(name, value, CONSENT_COOKIE_OPTIONS);
  write(CONSENT_COOKIES.CONSENT_SAVED, true);
  write(CONSENT_COOKIES.ADVERTISEMENT, advertisement);
  write(CONSENT_COOKIES.SOCIAL, social);
  if (location !== undefined) write(CONSENT_COOKIES.LOCATION, location);
  hasChosen$.next(true);
  Analytics.setCookieConsent(true);
  Analytics.setAdvertisementConsent(advertisement);
  Analytics.setSocialConsent(social);
}
