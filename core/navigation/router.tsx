import { parse } from 'regexparam';
import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';
import { browserHistory, type Location } from './history';
import { comparable, decodeSegment, languageOf } from './paths';

export type RouteParams = Record<string, string | undefined>;

/** What a switch tries: a pattern (or several; none matches everything) and what it then draws. */
export interface Route {
  path?: string | readonly string[];
  /** Match the whole path, not only its beginning. */
  exact?: boolean;
  render: () => ReactNode;
}

const ParamsContext = createContext<RouteParams>({});
const LocationContext = createContext<Location>(browserHistory.location);

/** The values that the route's pattern took from the path. */
export const useParams = <Params extends RouteParams = RouteParams>() => use(ParamsContext) as Params;
/** The location of the page around this view; under a modal, the one that the page was opened with. */
export const useLocation = () => use(LocationContext);
/** True for a page that is drawn over another one. */
export const OverPageContext = createContext(false);
export const useIsOverPage = () => use(OverPageContext);

/** Lets the views outside of any switch follow a location. */
export const LocationProvider = ({ location, children }: { location: Location; children: ReactNode }) => (
  <LocationContext value={location}>{children}</LocationContext>
);
/** What the history shows right now, modals included. For the root view. */
export const useScreen = () => useSyncExternalStore(browserHistory.listen, () => browserHistory.screen);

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
  const hit = pattern.exec(comparable(pathname));
  if (!hit) return undefined;
  // What "*" takes stays encoded, as it may be several words.
  const values = keys.map((key, at) => [key, key === '*' ? hit[at + 1] : hit[at + 1] && decodeSegment(hit[at + 1]!)]);
  return { locale: languageOf(pathname), ...Object.fromEntries(values) };
}

/** The first route whose pattern fits. */
export function findRoute<Kind extends Pick<Route, 'path' | 'exact'>>(routes: readonly Kind[], pathname: string) {
  for (const route of routes) {
    if (route.path === undefined) return { route, params: { locale: languageOf(pathname) } as RouteParams };
    for (const path of [route.path].flat()) {
      const params = matchPath(pathname, path, route.exact);
      if (params) return { route, params };
    }
  }
  return undefined;
}

/** Draws the first route that fits, or nothing. Views below read this switch's location and values. */
export function Switch({ routes, location }: { routes: readonly Route[]; location: Location }) {
  const found = findRoute(routes, location.pathname);
  if (!found) return null;
  return (
    <LocationContext key={routes.indexOf(found.route)} value={location}>
      <ParamsContext value={found.params}>{found.route.render()}</ParamsContext>
    </LocationContext>
  );
}
