/*
 * Plays the sign-in windows of three outside services and the backend route that accepts their
 * answers. The window's form posts the choice to its own path; the answer then leaves in a
 * redirect if the query has a redirect_uri, and otherwise as a message to the opener. Whoever
 * receives it posts it to the authentication route, where signedInThrough turns it into a visitor
 * and logInThrough turns that visitor into a login reply. Tokens are made by vouchFor, so both
 * halves depend on the same module.
 */
import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import type { LoginReply } from 'core/records/session';
import { logInThrough, signedInThrough, VENDORS, vouchFor, type Vendor, type Visitor } from '../accounts/vendors';
import { plainPage } from '../page';
import { bodyOf } from '../requests';
import { findByEmail } from '../sessions';

/** Who may be sitting in front of the window: people with an account here, and one without. */
const VISITORS: readonly Visitor[] = [
  { firstName: 'Emma', lastName: 'Lindqvist', email: 'guest@example.com' },
  { firstName: 'Liam', lastName: 'Byrne', email: 'facebook@example.com' },
  { firstName: 'Maya', lastName: 'Chen', email: 'maya@example.com' },
];

/**
 * The pattern admits just these three names, which is what makes the casts to Vendor further down
 * hold.
 */
const vendor = ':vendor{apple|facebook|google}';
const script = async (name: string) => readFile(`sandbox/sign-in/${name}`, 'utf8');

/** Hands the visitor's answer to the window that asked. */
const answerPage = (answer: object) =>
  html`<script>
    opener?.postMessage(${raw(JSON.stringify(answer).replaceAll('<', '\\u003c'))}, location.origin);
  </script>`;

/** Signing in with an account of somebody else: the service's own window, and what our backend makes of its answer. */
export const signInRoutes = new Hono()
  .get('/sandbox/sign-in/:script{(vendors|ask).js}', async (c) =>
    c.body(await script(c.req.param('script')), 200, { 'Content-Type': 'text/javascript' }),
  )
  .get(`/sandbox/sign-in/${vendor}/`, (c) => {
    // The button's value is what the POST handler looks up in VISITORS, so both must use the same
    // address.
    const people = VISITORS.map(
      ({ firstName, lastName, email }) =>
        html`<button name="email" value="${email}">
          ${firstName} ${lastName}${findByEmail(c, email) ? '' : ', who is new here'}
        </button>`,
    );
    const name = VENDORS[c.req.param('vendor') as Vendor];
    const form = html`<form method="post">
      ${people}
      <button name="refused" value="everything">Don't let Tavendi know</button>
      ${name === 'Facebook' ? html`<button name="refused" value="email">Keep my email address to myself</button>` : ''}
    </form>`;
    return c.html(plainPage(`${name}: who are you?`, form));
  })
  .post(`/sandbox/sign-in/${vendor}/`, async (c) => {
    const { email, refused } = await c.req.parseBody();
    // A browser submits only the pressed button, so a refusal arrives without an email and finds
    // nobody here.
    const visitor = VISITORS.find((one) => one.email === email);
    const { redirect_uri: end, state = '' } = c.req.query();
    if (end) {
      const token = visitor && vouchFor(c, visitor);
      const answer = new URLSearchParams(
        token ? { access_token: token, id_token: token, expires_in: '3599', state } : { error: 'access_denied', state },
      );
      // Only the path of redirect_uri is kept: an address ending in /done?x=1 leads to
      // /done#access_token=… and loses its query. A relative address makes new URL throw.
      return c.redirect(`${new URL(end).pathname}#${answer}`);
    }
    return c.html(answerPage(visitor ? { ...visitor, token: vouchFor(c, visitor) } : { refused }));
  })
  .get('/sandbox/sign-in/google/user-info', (c) => {
    const accessToken = c.req.header('Authorization')?.replace('Bearer ', '');
    const visitor = signedInThrough(c, { accessToken });
    return visitor ? c.json({ sub: visitor.email, email: visitor.email }) : c.json({ error: 'invalid_request' }, 401);
  })
  .post(`/api/v1/authentication/${vendor}`, async (c) => {
    const body = await bodyOf<{ info: unknown }>(c);
    // The answer may come wrapped in info or as the body itself.
    const answer = (body.info ?? body) as { userID?: string };
    // Of what Google tells, its ID token alone proves who somebody is.
    const visitor = signedInThrough(c, c.req.param('vendor') === 'google' ? { accessToken: answer.userID } : answer);
    if (!visitor) return c.json({ error: 'We couldn’t make sure who you are' }, 401);
    return c.json<LoginReply>(logInThrough(c, c.req.param('vendor') as Vendor, visitor));
  });
