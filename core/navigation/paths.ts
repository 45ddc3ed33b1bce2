import { parseUrl } from 'core/http/parse-url';
import { isSupported, type Language } from 'core/i18n/languages';

/** Rules of paths: plain functions, without a window. */

/** The interface language named by a path's first segment. English paths name none. */
export function languageOf(path: string): Language | undefined {
  const [, first] = path.split('/');
  return isSupported(first) ? first : undefined;
}

/** The segments of a path, without the language that it may begin with. */
export function wordsOf(path: string) {
  const segments = path.split('/').filter(Boolean);
  return isSupported(segments[0]) ? segments.slice(1) : segments;
}

export const withoutLanguage = (path: string) => (languageOf(path) ? path.slice(3) || '/' : path);

/** Gives a path the prefix of a language, and its final slash. A query behind it stays as it is. */
export function withLanguagePrefix(address: string, language: string) {
  const [path = ''] = /^[^?#]*/.exec(address)!;
  const plain = withoutLanguage(path);
  const prefixed = language === 'en' ? plain : `/${language}${plain}`;
  return (prefixed.endsWith('/') ? prefixed : `${prefixed}/`) + address.slice(path.length);
}

/** What route patterns are compared with: no language, no final slash. */
export const toPatternPath = (path: string) => withoutLanguage(path).replace(/(?<=.)\/+$/, '');

/** A path that begins with two slashes would name another host. */
const withSingleSlashes = (path: string) => path.replace(/\/{2,}/g, '/');

/** Where a navigation ends up. A page opened over another keeps its path as it is when its language already fits. */
export function settlePath(asked: string, isModal: boolean, language: string) {
  const path = withSingleSlashes(asked);
  const wanted = withLanguagePrefix(path, language);
  const fits = languageOf(path) === languageOf(wanted);
  return isModal && fits ? path : wanted;
}

/** A path word from an address as text; what can't be decoded stays as it is. */
export function decodeSegment(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/**
 * A target named by the address itself (`backUrl`, `returnPath`, `prev`), as a path of this program; nothing when it
 * leads anywhere else.
 */
export function ownPath(target: string | null | undefined, origins: readonly string[] = [window.location.origin]) {
  const url = target ? parseUrl(target, origins[0]) : undefined;
  return url && origins.includes(url.origin) ? withSingleSlashes(url.pathname) + url.search + url.hash : undefined;
}

/** A query as it stands in an address, with its "?"; nothing for an empty one. */
export function searchOf(query: URLSearchParams) {
  const text = String(query);
  return text && `?${text}`;
}

/** What else a query says: "?a=1&b=2" without "a" is "?b=2", and nothing is left of "?a=1". */
export function withoutQueryValue(search: string, name: string) {
  const query = new URLSearchParams(search);
  query.delete(name);
  return searchOf(query);
}
