import { Translator } from 'core/i18n/translator';
import { platformTests } from 'platform/device';
import { browserHistory } from './history';
import { languageOf, withLanguagePrefix } from './paths';

/** Read once: a change of language reloads the page. */
const startLanguage = Translator.getLanguageCode();

export const withCurrentLanguagePrefix = (path: string) => withLanguagePrefix(path, Translator.getLanguageCode());

/**
 * A path with the language that the program started in. English leaves a foreign prefix, and no final slash is added.
 */
export function localizePath(path: string) {
  if (startLanguage === 'en') return path;
  const segments = path.split('/').filter(Boolean);
  const named = languageOf(`/${segments[0] ?? ''}`);
  if (!named) return `/${startLanguage}${path}`;
  return named === startLanguage ? path : `/${[startLanguage, ...segments.slice(1)].join('/')}`;
}

/** An address that ends in "#/", as old links of the app had it, is the address before it. */
export function fixHashRoute() {
  const { pathname, search, hash } = browserHistory.location;
  if (platformTests.isWebBuild() && hash === '#/') browserHistory.replace(pathname + search);
}
