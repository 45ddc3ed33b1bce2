import { deviceStorage } from 'core/browser/device-storage';
import { platformTests } from 'platform/device';
import { isSupported, toSupportedLanguage, type Language } from './languages';

const STORAGE_KEY = 'langCode';

/** The first segment of the address that names an interface language. */
export function languageFromUrl(): Language | undefined {
  const [, inFragment] = window.location.hash.split('#');
  // Links to the app have their path there, also when a browser opens them.
  const isRoute = platformTests.isAppBuild() || (inFragment?.startsWith('/') && window.location.pathname === '/');
  const route = inFragment && isRoute ? inFragment : window.location.pathname;
  return route.split('/').find(isSupported) ?? (window.isPreRender ? 'en' : undefined);
}

/** The language for somebody who is logged in. The address decides; where it names none, their preference does. */
export const languageFor = ({ preferredLang }: { preferredLang?: string }, otherwise: Language) =>
  toSupportedLanguage(languageFromUrl() ?? (preferredLang || otherwise));

export function storedLanguage() {
  const stored = deviceStorage.read(STORAGE_KEY)?.toLowerCase();
  return stored && stored !== 'undefined' ? stored : undefined;
}

export const storeLanguage = (language: Language) => deviceStorage.write(STORAGE_KEY, language);

export const browserLanguage = () => window.navigator.language as string | undefined;

/** The language that the interface starts in. */
export const detectLanguage = () => toSupportedLanguage(languageFromUrl() ?? storedLanguage() ?? browserLanguage() ?? 'en');
