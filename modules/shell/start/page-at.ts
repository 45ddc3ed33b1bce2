import { findRoute, type RouteParams } from 'core/navigation/find-route';
import { platformTests } from 'platform/device';
import type { PageName } from './pages';
import { createRoutes, type RouteEntry } from './routes';

type Leaf = Exclude<RouteEntry, { kind: 'guarded' }>;

/** Where a path leads, behind the groups of the table. */
export function entryAt(path: string, routes: readonly RouteEntry[]): { route: Leaf; params: RouteParams } | undefined {
  const found = findRoute(routes, path);
  if (!found) return undefined;
  const { route, params } = found;
  return 'routes' in route ? entryAt(path, route.routes) : { route, params };
}

/** The page that a path leads to, as far as the path alone tells: whether somebody may see it is not asked. */
export function pageAt(path: string): { page: PageName; params: RouteParams } | undefined {
  const { route, params } = entryAt(path, createRoutes(platformTests.isAppBuild())) ?? {};
  return route && route.kind !== 'redirect' ? { page: route.page, params: params! } : undefined;
}
