import { Hono } from 'hono';
import type { Account } from 'core/records/account';
import type { LoginRefusal, LoginReply, TokenReply } from 'core/records/session';
import { notLoggedIn } from '../answers';
import { textsOf } from '../requests';
import { accountOf, findPerson, logIn, logOut, mailTokens, people, sessionOf } from '../sessions';

const refusal = (error: string): LoginRefusal => ({ error });

/** Logging in and out, acting as a host, and the account behind the session. */
export const accountRoutes = new Hono()
  .get('/api/v2/authentication/token', (c) => {
    const session = sessionOf(c);
    if (!session) return c.json<TokenReply>({});
    return c.json<TokenReply>({ current: session.current, loggedInAs: session.loggedInAs, authenticator: { id: session.token } });
  })
  .post('/api/v1/authentication/userpass', async (c) => {
    const { username = '', password } = await textsOf(c);
    const person = findPerson(c, ({ email }) => email === username.toLowerCase());
    if (!person) return c.json(refusal('EmailUnknown'), 401);
    if (person.invited) return c.json(refusal('IsOtherGuestThatNeedsActivation'), 401);
    if (person.account.hasFacebook && password !== person.password) return c.json(refusal('HasFacebookLogin'), 401);
    if (password !== person.password) return c.json(refusal('IncorrectPassword'), 401);
    return c.json<LoginReply>(logIn(c, person.account.id));
  })
  .post('/api/v1/authentication/signup', async (c) => {
    const { firstName = '', lastName = '', email = '', password = '', phoneNumber, country, gender } = await textsOf(c);
    if (!/^\S+@\S+\.\S+$/.test(email)) return c.json(refusal('EmailAddressInvalid'), 400);
    const known = findPerson(c, (account) => account.email === email.toLowerCase());
    if (known) return c.json(refusal(known.invited ? 'IsOtherGuestThatNeedsActivation' : 'EmailAddressAlreadyRegistered'), 409);
    const account: Account = {
      id: crypto.randomUUID(),
      firstName,
      lastName,
      email: email.toLowerCase(),
      phone: phoneNumber,
      countryCode: country,
      gender: gender === 'male' || gender === 'female' ? gender : null,
      created_at: new Date().toISOString().slice(0, 19),
      is_guest: true,
    };
    people(c).push({ account, password });
    return c.json<LoginReply>(logIn(c, account.id));
  })
  .post('/api/v1/authentication/tokenlogin', (c) => {
    const token = c.req.query('logintoken') ?? '';
    const accountId = mailTokens(c).login.get(token);
    if (!accountId) return c.json(refusal('This login link has been used before'), 401);
    mailTokens(c).login.delete(token);
    return c.json<LoginReply>(logIn(c, accountId));
  })
  .post('/api/v1/authentication/mailtoken', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const token = crypto.randomUUID();
    mailTokens(c).login.set(token, account.id);
    return c.json({ url: `${new URL(c.req.url).origin}/?logintoken=${token}` });
  })
  .post('/api/v1/authentication/logout', (c) => {
    logOut(c);
    return c.json({});
  })
  .post('/api/v1/account/current', async (c) => {
    const session = sessionOf(c);
    const { id } = await textsOf(c);
    const person = session && findPerson(c, (account) => account.id === session.loggedInAs)?.account;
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
  .get('/api/v1/account', (c) => {
    const account = accountOf(c);
    return account ? c.json<Account>(account) : notLoggedIn(c);
  })
  .get('/api/v1/account/me', (c) => {
    const session = sessionOf(c);
    const person = session && findPerson(c, ({ id }) => id === session.loggedInAs);
    return person ? c.json<Account>(person.account) : notLoggedIn(c);
  })
  .put('/api/v1/profile/:id', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    if (account.id !== c.req.param('id')) return c.json({ error: 'NotYourProfile' }, 403);
    const { firstName, lastName, phone, preferredLang } = await textsOf(c);
    Object.assign(account, JSON.parse(JSON.stringify({ firstName, lastName, phone, preferredLang })));
    return c.json({});
  })
  .put('/api/v1/languages/:kind{preferred|implicit}/:code', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    if (c.req.param('kind') === 'preferred') account.preferredLang = c.req.param('code');
    return c.json({});
  });
