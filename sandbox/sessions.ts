import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import type { Account } from 'core/records/account';
import type { LoginReply } from 'core/records/session';
import { createMailTokens, createPeople, type Person } from './data/accounts';
import { piece } from './world';

interface Session {
  token: string;
  /** The person who logged in. */
  loggedInAs: string;
  /** The account in use: another one while an organizer acts as a host. */
  current: string;
}

const COOKIE = 'tavendi-session';
const sessions = piece(() => new Map<string, Session>());

export const people = piece(createPeople);
export const mailTokens = piece(createMailTokens);

export const findPerson = (c: Context, test: (account: Account) => boolean): Person | undefined =>
  people(c).find(({ account }) => test(account));

/** The session of a request: the header's, else the cookie's. */
export function sessionOf(c: Context) {
  const known = sessions(c);
  return known.get(c.req.header('TavendiAuthenticator') ?? '') ?? known.get(getCookie(c, COOKIE) ?? '');
}

/** The account in use, or nothing when nobody is logged in. */
export function accountOf(c: Context) {
  const session = sessionOf(c);
  return session && findPerson(c, ({ id }) => id === session.current)?.account;
}

export function logIn(c: Context, accountId: string): LoginReply {
  const token = randomUUID();
  sessions(c).set(token, { token, loggedInAs: accountId, current: accountId });
  setCookie(c, COOKIE, token, { path: '/', httpOnly: true, sameSite: 'Lax' });
  return { authenticator: { id: token }, account: { id: accountId } };
}

export function logOut(c: Context) {
  const session = sessionOf(c);
  if (session) sessions(c).delete(session.token);
  deleteCookie(c, COOKIE, { path: '/' });
}
