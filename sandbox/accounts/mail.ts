import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { createMailTokens, type MailToken } from '../data/accounts';
import { worldState } from '../world';

const tokens = worldState(createMailTokens);

/** Every link that still works, the latest first. */
export const openLinks = (c: Context) => [...tokens(c)].map(([token, link]) => ({ token, ...link })).reverse();

/** Sends a link, in a mail that waits on /sandbox/mail/. */
export function sendLink(c: Context, link: MailToken) {
  const token = randomUUID();
  tokens(c).set(token, link);
  return token;
}

/** The account behind a link, if it lets its reader do that. */
export function accountOfLink(c: Context, token: string | undefined, lets: MailToken['lets']) {
  const link = tokens(c).get(token ?? '');
  return link?.lets === lets ? link.accountId : undefined;
}

/** A link works once. */
export const useUp = (c: Context, token: string) => void tokens(c).delete(token);
