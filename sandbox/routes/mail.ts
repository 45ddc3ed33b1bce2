import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { openLinks } from '../accounts/mail';
import { plainPage } from '../page';
import { findPerson } from '../sessions';

/** Where each kind of link leads. An invitation is a page of its own, which hands the reader on with the address. */
const LINKS = {
  'log in': (token: string) => `/?logintoken=${token}`,
  'set a password': (token: string) => `/reset/${token}/`,
  activate: (token: string) => `/sandbox/mail/${token}/`,
} as const;

/** To a booking that somebody is invited to join. Who has no account yet opens one on the way. */
const toBooking = (tripId: string, email = '', token?: string) =>
  `/join/${tripId}/?${new URLSearchParams({ email, ...(token && { tokenId: token }) })}`;

/** The mailbox of everybody: what the backend has sent and nobody has used yet. */
export const mailRoutes = new Hono()
  .get('/sandbox/mail/', (c) => {
    const mails = openLinks(c).map(({ token, accountId, lets, tripId, says }) => {
      const email = findPerson(c, ({ id }) => id === accountId)?.account.email;
      const [link, label] = tripId
        ? [toBooking(tripId, email, lets === 'activate' ? token : undefined), 'join a booking']
        : [LINKS[lets](token), lets];
      return html`<p>To ${email}:<br />${says && html`${says}<br />`}<a href="${link}">${label}</a></p>`;
    });
    return c.html(plainPage('Mail', mails));
  })
  .get('/sandbox/mail/:token/', (c) => {
    const link = openLinks(c).find(({ token }) => token === c.req.param('token'));
    const email = findPerson(c, ({ id }) => id === link?.accountId)?.account.email;
    const entry = { key: 'invitation', position: 0, state: { email, returnPath: '/favorites/' } };
    return c.html(
      html`<script>
        history.replaceState(${raw(JSON.stringify(entry))}, '', ${raw(JSON.stringify(`/activate/${link?.token}/`))});
        location.reload();
      </script>`,
    );
  });
