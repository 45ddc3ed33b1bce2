import { getMailTokenUrl } from 'core/navigation/external-pages';
import { browserHistory } from 'core/navigation/history';
import { ownPath, wordsOf } from 'core/navigation/paths';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';

/**
 * The path of this program's confirmation, when that is where a payment's answer leads. A provider's address may well name
 * the confirmation in its query: only its own place counts.
 */
export function confirmationPath(address: string) {
  const ownOrigins = [window.location.origin, settings.productOrigin, `https://${settings.webHost}`];
  const path = ownPath(address, ownOrigins);
  return path && wordsOf(path.split(/[?#]/)[0]!)[0] === 'confirmation' ? path : undefined;
}

/** Sends the guest to where a payment goes on. True when that lies outside of the program, from where they may come back. */
export function followPayment(address: string) {
  const path = confirmationPath(address);
  if (path) {
    browserHistory.replace(path);
    return false;
  }
  const url = new URL(address, window.location.origin);
  if (!/^https?:$/.test(url.protocol)) throw new Error(`Payments don't go on at ${url.protocol}`);
  if (platformTests.isAppBuild()) {
    const isStillHere = browserHistory.here();
    void getMailTokenUrl(url.href).then((withLogin) => isStillHere() && window.open(withLogin, '_system'));
  } else window.location.assign(url.href);
  return true;
}
