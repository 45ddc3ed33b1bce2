import { detectLanguage } from 'core/i18n/detect-language';
import type { Language } from 'core/i18n/languages';
import { findRoute } from 'core/navigation/find-route';
import { platformTests } from 'platform/device';
import type { PageName } from './pages';
import { createRoutes, type RouteEntry } from './routes';

/** The files of the finished build; written in by the bundler. */
declare const FILES: {
  everywhere: string[];
  languages: Record<Language, string[]>;
  pages: Partial<Record<PageName, string[]>>;
};

const KINDS: Record<string, object> = {
  js: { rel: 'modulepreload' },
  css: { rel: 'preload', as: 'style' },
  woff2: { rel: 'preload', as: 'font', type: 'font/woff2' },
};

/** The page that will be drawn, as far as the address tells. */
function pageAt(routes: readonly RouteEntry[], path: string): PageName | undefined {
  const route = findRoute(routes, path)?.route;
  if (!route || route.kind === 'redirect') return undefined;
  return 'routes' in route ? pageAt(route.routes, path) : route.page;
}

const page = pageAt(createRoutes(platformTests.isAppBuild()), window.location.pathname);
for (const file of [...FILES.languages[detectLanguage()], ...((page && FILES.pages[page]) ?? []), ...FILES.everywhere]) {
  const link = { href: `/${file}`, crossOrigin: '', ...KINDS[file.split('.').pop()!] };
  document.head.append(Object.assign(document.createElement('link'), link));
}
