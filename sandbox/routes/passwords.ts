/*
 * Sets passwords in three ways: through a mailed link after a reset, by a signed-in person who
 * knows the old one, and through an invitation, which can also be accepted with a vendor's
 * sign-in. Links carry a purpose, and a token is looked up together with the purpose it was sent
 * for. The routes with a token check the link first and what was sent with it second, then change
 * the person, and only then use the link up.
 */
import { Hono, type Context } from 'hono';
import type { LoginReply } from 'core/records/session';
import { accountOfLink, sendLink, useUp } from '../accounts/mail';
import { signedInThrough } from '../accounts/vendors';
import { badRequest, notFound, notLoggedIn } from '../answers';
import { bodyOf, textsOf } from '../requests';
import { findByEmail, findPerson, logIn, realPersonOf } from '../sessions';

/**
 * A missing password counts as an empty one and is too short. As a type guard it also lets the
 * callers store the value as a string afterwards.
 */
const isLongEnough = (password = ''): password is string => password.length >= 8;
const tooShort = (c: Context) => badRequest(c, 'A password needs at least 8 characters');
const linkIsOver = (c: Context) => notFound(c, 'This link has been used before, or is no longer valid');

function sendReset(c: Context, email: string | undefined) {
  const person = findByEmail(c, email);
  // The purpose has to be the same text that the reset route below passes to `accountOfLink`.
  if (person) sendLink(c, { accountId: person.account.id, lets: 'set a password' });
  // Tells whether the address is known. The two callers report a miss differently: the API route
  // answers with notFound, the form route with an `error` field in a normal reply.
  return !!person;
}

/** The person whom a link of a mail invites. */
function invitee(c: Context) {
  const accountId = accountOfLink(c, c.req.param('token'), 'activate');
  return findPerson(c, ({ id }) => id === accountId);
}

/** Forgotten and changed passwords, and accounts that wait for their first one. */
export const passwordRoutes = new Hono()
  .post('/api/v1/authentication/request-reset', async (c) => {
    const { email } = await textsOf(c);
    return sendReset(c, email) ? c.json({}) : notFound(c, 'We know no account with this email address');
  })
  .post('/reset/', async (c) => {
    const { email } = await textsOf(c);
    return c.json(sendReset(c, email) ? {} : { error: 'EmailUnknown' });
  })
  .post('/api/v1/authentication/reset', async (c) => {
    const { password, logintoken = '' } = await textsOf(c);
    const accountId = accountOfLink(c, logintoken, 'set a password');
    const person = findPerson(c, ({ id }) => id === accountId);
    if (!person) return linkIsOver(c);
    // A password of 7 characters ends here, before `useUp`, so the same link still works for a
    // second try.
    if (!isLongEnough(password)) return tooShort(c);
    Object.assign(person, { password, invited: false }); // the mailed link proves the address
    useUp(c, logintoken);
    return c.json({});
  })
  .post('/api/v1/authentication/change', async (c) => {
    const { updatedPassword, currentPassword } = await textsOf(c);
    const person = realPersonOf(c);
    if (!person) return notLoggedIn(c);
    // Being signed in isn't enough for a change; the old password has to come along.
    if (person.password !== currentPassword) return badRequest(c, 'This is not your current password');
    if (!isLongEnough(updatedPassword)) return tooShort(c);
    person.password = updatedPassword;
    return c.json({});
  })
  .post('/api/v1/authentication/activate/userpass/:token', async (c) => {
    const person = invitee(c);
    const { password } = await textsOf(c);
    if (!person) return linkIsOver(c);
    if (!isLongEnough(password)) return tooShort(c);
    Object.assign(person, { password, invited: false });
    useUp(c, c.req.param('token'));
    // Accepting an invitation signs the person in at once, whereas a reset answers with an empty
    // object.
    return c.json<LoginReply>(logIn(c, person.account.id));
  })
  .post('/api/v1/authentication/activate/:vendor{apple|facebook|google}/:token', async (c) => {
    const person = invitee(c);
    const { info } = await bodyOf<{ info: unknown }>(c);
    if (!person) return linkIsOver(c);
    // A failed sign-in with the vendor leaves the link unused and the person still invited.
    if (!signedInThrough(c, info)) return badRequest(c, 'We couldn’t make sure who you are');
    person.invited = false;
    useUp(c, c.req.param('token'));
    return c.json<LoginReply>(logIn(c, person.account.id));
  });
