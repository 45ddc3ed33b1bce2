import { findRoute, type RouteParams } from 'core/navigation/find-route';
import { platformTests } from 'platform/device';
import type { PageName } from './pages';
import { createRoutes, type RouteEntry } from './routes';

/** The page that a path leads to, as far as the path alone tells: whether somebody may see it is not asked. */
export function pageAt(
  path: string,
  routes: readonly RouteEntry[] = createRoutes(platformTests.isAppBuild()),
): { page: PageName; params: RouteParams } | undefined {
  const { route, params } = findRoute(routes, path) ?? {};
  if (!route || route.kind === 'redirect') return undefined;
  return 'routes' in route ? pageAt(path, route.routes) : { page: route.page, params: params! };
}
