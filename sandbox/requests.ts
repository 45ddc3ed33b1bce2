import type { Context } from 'hono';

export const queryOf = (c: Context) => new URL(c.req.url).searchParams;

/** The language of the page that asks; for who asks without a page, the one that they would like best. */
export function readersLanguage(c: Context) {
  const page = c.req.header('Referer');
  if (page && URL.canParse(page)) return /^\/([a-z]{2})(?=\/|$)/.exec(new URL(page).pathname)?.[1] ?? 'en';
  return c.req.header('Accept-Language')?.slice(0, 2).toLowerCase() ?? 'en';
}

/** The fields of a JSON body, of which nothing is certain yet. */
export async function bodyOf<Body extends object>(c: Context): Promise<{ [Name in keyof Body]?: unknown }> {
  const body: unknown = await c.req.json().catch(() => null);
  return typeof body === 'object' && body !== null ? body : {};
}

/** Those fields of a JSON body that are texts. */
export async function textsOf(c: Context): Promise<Partial<Record<string, string>>> {
  const fields = Object.entries(await bodyOf<Record<string, unknown>>(c));
  return Object.fromEntries(fields.filter((field): field is [string, string] => typeof field[1] === 'string'));
}

export const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
/** Whole numbers from `least` on. */
export const isCount = (value: unknown, least = 0): value is number => Number.isInteger(value) && (value as number) >= least;
