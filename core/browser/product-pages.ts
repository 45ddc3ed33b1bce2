import { parseUrl } from 'core/http/parse-url';
import { settings } from 'core/settings';

/** Whether an address is one of the product's own pages. Only these may learn who is logged in. */
export function isProductPage(url: string) {
  const parsed = parseUrl(url, settings.productOrigin);
  if (!parsed) return false;
  const { protocol, hostname } = parsed;
  const product = new URL(settings.productOrigin).hostname.replace(/^www\./, '');
  return /^https?:$/.test(protocol) && (hostname === product || hostname.endsWith(`.${product}`));
}

/** Where an invitation is opened: on the product's own web site, whatever a link from outside says. */
export function invitationAddress(link: string) {
  const isOurs = parseUrl(link) && (isProductPage(link) || new URL(link).host === settings.webHost);
  return isOurs ? link : `${settings.productOrigin}/${link.replace(/^[/\\]+/, '')}`;
}
