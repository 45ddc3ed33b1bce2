import { settings } from 'core/settings';
import { isProductPage } from 'core/browser/product-pages';
import { storageCache } from 'core/browser/storage-cache';
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import { Translator } from 'core/i18n/translator';
import { dashed } from 'core/text/slugify';
import { platformTests } from 'platform/device';
import { phone } from 'platform/phone';

/** Addresses of the product's web site, and links inside the program in the current language. */
export class UrlHelper {
  static getBaseUrl(localized = true) {
    const language = Translator.getLanguageCode();
    return localized && language !== 'en' ? `${settings.productOrigin}/${language}` : settings.productOrigin;
  }

  static url(path: string, localized = true) {
    return this.getBaseUrl(localized) + path;
  }

  static localizedLink(path: string) {
    const language = Translator.getLanguageCode();
    const rooted = path.startsWith('/') ? path : `/${path}`;
    return language === 'en' || path.startsWith(`/${language}/`) ? rooted : `/${language}${rooted}`;
  }

  static getLocationSearchUrl(country: string, city: string) {
    return `/experiences/${dashed(country)}/${dashed(city)}/`;
  }
}

/** The address behind a link that logs the reader in, or the address itself when there is none. */
export async function getMailTokenUrl(url: string) {
  try {
    const answer = await apiClient(address`/api/v1/authentication/mailtoken`, { isUnasked: true }).post<{ url: string }>();
    return `${answer.url}&url=${encodeURIComponent(url)}`;
  } catch {
    return url;
  }
}

/** What follows a "#" stays at the end. */
const withQuery = (url: string, query: string) => url.replace(/#|$/, (end) => `${url.includes('?') ? '&' : '?'}${query}${end}`);
/** Tells the web site that the app opened it. The payment provider's pages take no further values. */
const markApp = (url: string) => (platformTests.isAppBuild() && !url.includes('adyen') ? withQuery(url, 'newstyle=true') : url);

function withCurrency(url: string) {
  const currency = storageCache.get<string>('CURRENCY');
  const takesNone = url.includes('#') || url.includes('/customtrip/') || url.includes('/booking/');
  return currency && !takesNone ? `${url}#currency=${currency}` : url;
}

/** Opens a page outside the program; in the app the system browser shows it, logged in. */
export async function openExternalPage(url: string) {
  const marked = withCurrency(markApp(url));
  const target = platformTests.isAppBuild() && isProductPage(url) ? await getMailTokenUrl(marked) : marked;
  return window.open(target, '_system');
}

/** Shows a paper of the product's web site beside the program; the phone opens or prints it, logged in. */
export async function openDocument(url: string, name: string) {
  if (platformTests.isWebBuild()) return void window.open(url, '_blank', 'noopener');
  console.log(`url: ${url}`);
  phone.openDocument(await getMailTokenUrl(url), name);
}
