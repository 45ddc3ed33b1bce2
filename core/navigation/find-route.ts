import { parse } from 'regexparam';
import { toPatternPath, decodeSegment, languageOf } from './paths';

export type RouteParams = Record<string, string | undefined>;

/** What a path is compared with: a pattern, or several; none matches everything. */
export interface RoutePattern {
  path?: string | readonly string[];
  /** Match the whole path, not only its beginning. */
  exact?: boolean;
}

const patterns = new Map<string, { keys: string[]; pattern: RegExp }>();
function patternOf(path: string, exact = false) {
  const key = `${exact} ${path}`;
  const known = patterns.get(key);
  if (known) return known;
  const pattern = parse(path.replace(/\*$/, '*?').replace(/(?<=.)\/$/, ''), !exact);
  patterns.set(key, pattern);
  return pattern;
}

/** The values of a pattern that fits the path, or nothing. */
export function matchPath(pathname: string, path: string, exact?: boolean): RouteParams | undefined {
  const { keys, pattern } = patternOf(path, exact);
  const hit = pattern.exec(toPatternPath(pathname));
  if (!hit) return undefined;
  // What "*" takes stays encoded, as it may be several words.
  const values = keys.map((key, at) => [key, key === '*' ? hit[at + 1] : hit[at + 1] && decodeSegment(hit[at + 1]!)]);
  return { locale: languageOf(pathname), ...Object.fromEntries(values) };
}

/** The first route whose pattern fits. */
export function findRoute<Kind extends RoutePattern>(routes: readonly Kind[], pathname: string) {
  for (const route of routes) {
    if (route.path === undefined) return { route, params: { locale: languageOf(pathname) } as RouteParams };
    for (const path of [route.path].flat()) {
      const params = matchPath(pathname, path, route.exact);
      if (params) return { route, params };
    }
  }
  return undefined;
}
