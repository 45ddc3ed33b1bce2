import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';
import { findRoute, type RouteParams, type RoutePattern } from './find-route';
import { browserHistory, type Location } from './history';

/** What a switch tries, and what it then draws. */
export interface Route extends RoutePattern {
  render: () => ReactNode;
}

const ParamsContext = createContext<RouteParams>({});
const LocationContext = createContext<Location>(browserHistory.location);

/** The values that the route's pattern took from the path. */
export const useParams = <Params extends RouteParams = RouteParams>() => use(ParamsContext) as Params;
/** The location of the page around this view; under a modal, the one that the page was opened with. */
export const useLocation = () => use(LocationContext);
/** What the address says behind its "?". */
export const useQueryValues = () => new URLSearchParams(useLocation().search);
/** True for a page that is drawn over another one. */
export const OverPageContext = createContext(false);
export const useIsOverPage = () => use(OverPageContext);

/** Lets the views outside of any switch follow a location. */
export const LocationProvider = ({ location, children }: { location: Location; children: ReactNode }) => (
  <LocationContext value={location}>{children}</LocationContext>
);
/** What the history shows right now, modals included. For the root view. */
export const useScreen = () => useSyncExternalStore(browserHistory.listen, () => browserHistory.screen);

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
