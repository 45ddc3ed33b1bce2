import { settings } from 'core/settings';

/** The public address of a path, whatever host the page is served from. `scheme` is of the form "https:". */
export function canonicalUrl(scheme: string, path?: string) {
  const origin = `${scheme}//${settings.webHost}`;
  if (!path || path === '/') return origin;
  return path.endsWith('/') ? origin + path : `${origin}${path}/`;
}
