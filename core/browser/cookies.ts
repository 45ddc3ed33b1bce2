interface Options {
  /** Lifetime in days. */
  expires?: number;
  /** Without it, only the present host sees the cookie. */
  domain?: string;
  secure?: boolean;
}

const DAY = 24 * 60 * 60;

export function readCookie(name: string): string | undefined {
  const start = `${name}=`;
  const found = document.cookie.split('; ').find((cookie) => cookie.startsWith(start));
  try {
    return found && decodeURIComponent(found.slice(start.length));
  } catch {
    return undefined;
  }
}

/** Whether a kind of cookies may be set: what wasn't refused is allowed. */
export const isAllowed = (name: string) => (readCookie(name) ?? 'true') === 'true';

export function writeCookie(name: string, value: string | number | boolean, { expires, domain, secure }: Options = {}) {
  const lifetime = expires === undefined ? '' : `; max-age=${expires * DAY}`;
  const reach = `${domain ? `; domain=${domain}` : ''}${secure ? '; secure' : ''}`;
  document.cookie = `${name}=${encodeURIComponent(value)}; path=/; samesite=lax${lifetime}${reach}`;
}
