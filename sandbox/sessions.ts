import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import type { Account } from 'core/records/account';
import type { LoginReply } from 'core/records/session';
import { createPeople, type Person } from './data/accounts';
import { worldState } from './world';

interface Session {
  token: string;
  /** The person who logged in. */
  loggedInAs: string;
  /** The account in use: another one while an organizer acts as a host. */
  current: string;
}

const COOKIE = 'tavendi-session';
const sessions = worldState(() => new Map<string, Session>());

export const people = worldState(createPeople);

export const findPerson = (c: Context, test: (account: Account) => boolean): Person | undefined =>
  people(c).find(({ account }) => test(account));
export const findByEmail = (c: Context, email = '') => findPerson(c, (account) => account.email === email.trim().toLowerCase());

/** Opens an account for somebody new. */
export function addPerson(c: Context, fields: Omit<Account, 'id'>, password: string | null = null): Person {
  const account = { id: randomUUID(), created_at: new Date().toISOString().slice(0, 19), is_guest: true, ...fields };
  const person = { account, password };
  people(c).push(person);
  return person;
}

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

/** The person who logged in, whoever they act as. */
export function realPersonOf(c: Context) {
  const session = sessionOf(c);
  return session && findPerson(c, ({ id }) => id === session.loggedInAs);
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
