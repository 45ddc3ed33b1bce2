/*
 * Serves the routes for logging in and out, signing up, switching between accounts, and reading or
 * changing the account in use. A session holds two ids: `loggedInAs` for the person who logged in,
 * and `current` for the account they act as. Switching changes `current` alone, so a reset can
 * lead back. Routes that work on the account in use start from `accountOf`, while those that
 * decide who may switch ask `realPersonOf`. Refused logins and sign-ups carry a code or sentence
 * in `error`, which is separate from the HTTP status.
 */
import { Hono } from 'hono';
import type { Account, Gender } from 'core/records/account';
import type { HostPerformanceStat } from 'core/records/host';
import type { LoginRefusal, LoginReply, TokenReply } from 'core/records/session';
import { accountOfLink, sendLink, useUp } from '../accounts/mail';
import { performanceOf } from '../accounts/performance';
import { changeProfile, livingIn, recordOf } from '../accounts/record';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { findHost } from '../market/market';
import { bodyOf, textsOf } from '../requests';
import { accountOf, addPerson, findByEmail, findPerson, logIn, logOut, people, realPersonOf, sessionOf } from '../sessions';
import { worldState } from '../world';

const refusal = (error: string): LoginRefusal => ({ error });
/**
 * Typed as plain strings so that `includes` takes any input, while `satisfies` still has the
 * compiler check the entries against `Gender`.
 */
const GENDERS: readonly string[] = ['man', 'woman', 'other'] satisfies Gender[];

/** What the app has told of the phones on which an account is used. */
const interests = worldState(() => new Map<string, Record<string, string>>());

/** Logging in and out, acting as a host, and the account behind the session. */
export const accountRoutes = new Hono()
  .get('/api/v2/authentication/token', (c) => {
    const session = sessionOf(c);
    // Having no session is a normal answer here, an empty object with status 200, and not a 401.
    if (!session) return c.json<TokenReply>({});
    return c.json<TokenReply>({ current: session.current, loggedInAs: session.loggedInAs, authenticator: { id: session.token } });
  })
  .post('/api/v1/authentication/userpass', async (c) => {
    const { username, password } = await textsOf(c);
    const person = findByEmail(c, username);
    if (!person) return c.json(refusal('EmailUnknown'), 401);
    // Comes before the password is looked at, so an invited person is told to activate the account
    // whatever they typed.
    if (person.invited) return c.json(refusal('IsOtherGuestThatNeedsActivation'), 401);
    // Facebook is mentioned only when the password is wrong: an account with both can still log in
    // by password.
    if (person.account.hasFacebook && password !== person.password) return c.json(refusal('HasFacebookLogin'), 401);
    // An account whose password is null can't be entered this way, as `textsOf` drops a null from
    // the body and leaves undefined, which is not equal to it.
    if (password !== person.password) return c.json(refusal('IncorrectPassword'), 401);
    return c.json<LoginReply>(logIn(c, person.account.id));
  })
  .post('/api/v1/authentication/signup', async (c) => {
    const { firstName = '', lastName = '', email = '', password = '', phoneNumber, country, gender = '' } = await textsOf(c);
    if (!/^\S+@\S+\.\S+$/.test(email)) return c.json(refusal('EmailAddressInvalid'), 400);
    const known = findByEmail(c, email);
    // Both cases are a conflict; the code tells whether the person should activate an invitation
    // or simply log in.
    if (known) return c.json(refusal(known.invited ? 'IsOtherGuestThatNeedsActivation' : 'EmailAddressAlreadyRegistered'), 409);
    const { account } = addPerson(
      c,
      {
        firstName,
        lastName,
        email: email.toLowerCase(),
        phone: phoneNumber,
        gender: GENDERS.includes(gender) ? (gender as Gender) : null,
        ...livingIn(country),
      },
      password,
    );
    return c.json<LoginReply>(logIn(c, account.id));
  })
  .post('/api/v1/authentication/tokenlogin', (c) => {
    const token = c.req.query('logintoken') ?? '';
    const accountId = accountOfLink(c, token, 'log in');
    if (!accountId) return c.json(refusal('This login link has been used before'), 401);
    // Spent before the session is made, so that a second try with the same link ends in the 401
    // above.
    useUp(c, token);
    return c.json<LoginReply>(logIn(c, accountId));
  })
  .post('/api/v1/authentication/mailtoken', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const token = sendLink(c, { accountId: account.id, lets: 'log in' });
    return c.json({ url: `${new URL(c.req.url).origin}/sandbox/log-in/?logintoken=${token}` });
  })
  /** Logs the browser in, and goes on to the page that the link was made for. */
  .get('/sandbox/log-in/', (c) => {
    const { logintoken, url = '/' } = c.req.query();
    const accountId = accountOfLink(c, logintoken, 'log in');
    // A link that is used up or unknown logs nobody in, but the browser is still sent on, with
    // whatever session it had.
    if (accountId) {
      useUp(c, logintoken!);
      logIn(c, accountId);
    }
    return c.redirect(url);
  })
  .post('/api/v1/authentication/logout', (c) => {
    logOut(c);
    return c.json({});
  })
  .post('/api/v1/account/current', async (c) => {
    const session = sessionOf(c);
    const { id } = await textsOf(c);
    // Judged by the person who logged in, not by the account they act as now, so someone acting as
    // one of their hosts can go straight to another.
    const person = realPersonOf(c)?.account;
    if (!session || !person) return notLoggedIn(c);
    if (!person.puppets?.some((puppet) => puppet.id === id)) return c.json({ error: 'NotYourHost' }, 403);
    session.current = id!;
    return c.json({});
  })
  .post('/api/v1/account/reset', (c) => {
    const session = sessionOf(c);
    if (session) session.current = session.loggedInAs;
    return c.json({});
  })
  /** The staff see the program through anybody's eyes; hosts of the marketplace get their account at the first look. */
  .get('/impersonate/:id', (c) => {
    const session = sessionOf(c);
    if (!session) return notLoggedIn(c);
    // Asks about the real person as well: staff who already look through a guest's eyes can still
    // move on to somebody else.
    if (!realPersonOf(c)?.account.is_admin) return forbidden(c, 'Only the staff may do this');
    const id = c.req.param('id');
    const host = findHost(id)?.record;
    // Only somebody without an account needs the marketplace's record. The account made from it
    // stays in the list, so the next look finds it and doesn't add a second one.
    if (!findPerson(c, (account) => account.id === id)) {
      if (!host) return notFound(c, 'Nobody goes by this id');
      const { firstName, lastName, photo, pretty_url, personal_title, languages, address } = host;
      const email = `${pretty_url}@example.com`;
      const account = { id, firstName, lastName, email, photo, pretty_url, personal_title, languages, address, is_host: true };
      // No password goes with this account, so it is reached by impersonation and not through the
      // login form.
      people(c).push({ account: { ...account, is_guest: true }, password: null });
    }
    session.current = id;
    return c.redirect('/', 303);
  })
  .get('/api/v1/account', (c) => {
    const account = accountOf(c);
    return account ? c.json<Account>(recordOf(c, account)) : notLoggedIn(c);
  })
  .get('/api/v1/account/me', (c) => {
    const person = realPersonOf(c);
    return person ? c.json<Account>(recordOf(c, person.account)) : notLoggedIn(c);
  })
  .get('/api/v1/account/host-performance', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    return account.is_host
      ? c.json<HostPerformanceStat[]>(performanceOf(c, account.id))
      : forbidden(c, 'Only hosts have figures');
  })
  .get('/api/v1/account/interest', (c) => {
    const account = accountOf(c);
    return account ? c.json(interests(c).get(account.id) ?? {}) : notLoggedIn(c);
  })
  .post('/api/v1/account/interest', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    // New answers are laid over the old ones and the rest stays: { a: '1', b: '2' } followed by {
    // b: '3' } leaves { a: '1', b: '3' }. Fields that aren't texts are dropped.
    const known = { ...interests(c).get(account.id), ...(await textsOf(c)) };
    interests(c).set(account.id, known as Record<string, string>);
    return c.json({});
  })
  .put('/api/v1/profile/:id', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    if (account.id !== c.req.param('id')) return c.json({ error: 'NotYourProfile' }, 403);
    // Gives undefined when the changes were kept, otherwise the name of the field that was
    // refused, which goes into the message.
    const wrong = changeProfile(account, await bodyOf<Record<string, unknown>>(c));
    return wrong === undefined ? c.json({}) : badRequest(c, `A profile can't keep this as its ${wrong}`);
  })
  .put('/api/v1/languages/:kind{preferred|implicit}/:code', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    // Only a preferred language is stored on the account; an implicit one is acknowledged and
    // leaves it as it was.
    if (c.req.param('kind') === 'preferred') account.preferredLang = c.req.param('code');
    return c.json({});
  });
