import type { Context } from 'hono';
import { inReadersLanguage } from './refusal-texts';

/** Refusals in the form that the program reads: a name for itself, a sentence for people. */
const refuse = (status: 400 | 404, error: string) => (c: Context, message: string) =>
  c.json({ error, message: inReadersLanguage(c, message) }, status);

export const badRequest = refuse(400, 'BadRequest');
export const notFound = refuse(404, 'NotFound');
export const notLoggedIn = (c: Context) => c.json({ error: 'NotAuthenticated', message: 'Please log in first' }, 401);
export const forbidden = (c: Context, message = 'This isn’t yours') => c.json({ error: 'Forbidden', message }, 403);

/** For refusals that the program shows as they are. */
export const refusal = (c: Context, text: string, status: 400 | 402 | 409 = 409) => c.text(text, status);
