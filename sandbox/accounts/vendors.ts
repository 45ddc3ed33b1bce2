import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { LoginReply } from 'core/records/session';
import { addPerson, findByEmail, logIn } from '../sessions';
import { worldState } from '../world';

/** The services that people sign in with, by the name that requests give them. */
export const VENDORS = { apple: 'Apple', facebook: 'Facebook', google: 'Google' } as const;
export type Vendor = keyof typeof VENDORS;

/** Whom a service vouches for. */
export interface Visitor {
  readonly firstName: string;
  readonly lastName: string;
  readonly email: string;
}

const vouchers = worldState(() => new Map<string, Visitor>());

/** Gives out a token that stands for somebody who has just signed in. */
export function vouchFor(c: Context, visitor: Visitor) {
  const token = randomUUID();
  vouchers(c).set(token, visitor);
  return token;
}

/** The person behind the answer of a service, or behind a login that it led to. */
export function signedInThrough(c: Context, answer: unknown) {
  const { accessToken, authorization, authenticator } = (answer ?? {}) as {
    accessToken?: string;
    authorization?: { code?: string };
    authenticator?: { id?: string };
  };
  return vouchers(c).get(accessToken ?? authorization?.code ?? authenticator?.id ?? '');
}

/** Logs somebody in whose address a service vouches for; at the first time, that opens an account. */
export function logInThrough(c: Context, vendor: Vendor, visitor: Visitor): LoginReply {
  const { email, firstName, lastName } = visitor;
  const person = findByEmail(c, email) ?? addPerson(c, { firstName, lastName, email, hasFacebook: vendor === 'facebook' });
  person.invited = false;
  const reply = logIn(c, person.account.id);
  vouchers(c).set(reply.authenticator.id, visitor);
  return reply;
}
