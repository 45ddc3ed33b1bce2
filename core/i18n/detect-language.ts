import { deviceStorage } from 'core/browser/device-storage';
import { platformTests } from 'platform/device';
import { isSupported, toSupportedLanguage, type Language } from './languages';

const STORAGE_KEY = 'langCode';

/** The first segment of the address that names an interface language. */
export function languageFromUrl(): Language | undefined {
  const [, inFragment] = window.location.hash.split('#');
  const route = platformTests.isAppBuild() && inFragment ? inFragment : window.location.pathname;
  return route.split('/').find(isSupported) ?? (window.isPreRender ? 'en' : undefined);
}

export function storedLanguage() {
  const stored = deviceStorage.read(STORAGE_KEY)?.toLowerCase();
  return stored && stored !== 'undefined' ? stored : undefined;
}

export const storeLanguage = (language: Language) => deviceStorage.write(STORAGE_KEY, language);

export const browserLanguage = () => window.navigator.language as string | undefined;

/** The language that the interface starts in. */
export const detectLanguage = () => toSupportedLanguage(languageFromUrl() ?? storedLanguage() ?? browserLanguage() ?? 'en');
