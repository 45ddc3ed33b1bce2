/*
 * Answers requests for pages that belong to a neighbouring web site of the product. The two
 * profile routes both ask `newcomer` who is signed in and still incomplete: GET shows such a
 * person a form with a single button, and POST fills the gaps of the account and, for a host, of
 * the portfolio too. The remaining routes only show a notice with a link home. The last one
 * matches any GET path, so its list of prefixes decides what may still reach routes mounted after
 * it.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { Account } from 'core/records/account';
import { changeProfile, recordOf } from '../accounts/record';
import { plain } from '../market/ids';
import { plainPage } from '../page';
import { accountOf } from '../sessions';
import { completePortfolio } from './portfolios';

const back = html`<p><a href="/">Back to the program</a></p>`;

const profileForm = ({ firstName }: Account) =>
  plainPage('Your profile', [
    html`<p>Here, on the product's other web site, ${firstName} tells who she or he is, in a long form.</p>
      <form method="post"><button>Fill it all in</button></form>`,
    back,
  ]);

/** What somebody has told by the end of that form. */
const toldBy = ({ firstName, ...account }: Account) => ({
  ...(account.is_host && {
    personal_title: account.personal_title || 'Host',
    long_bio: account.long_bio || `I’m ${firstName}, and I like to show people around.`,
  }),
  phone: account.phone || '+44 20 7946 0018',
  photo: account.photo || `/cloudinary/image/upload/faces/${plain(firstName)}.jpg`,
  gender: account.gender || 'woman',
  day_of_birth: account.day_of_birth || '1990-05-17',
  address: account.address ?? { country: 'United Kingdom' },
  languages: account.languages?.length ? account.languages : [{ language_code: 'en', level: 5 }],
});

/** Who still has something to tell there. */
function newcomer(c: Context) {
  const account = accountOf(c);
  // Nobody signed in and a profile that is already complete both give undefined, so callers treat
  // the two alike.
  return account && !recordOf(c, account).profileIsComplete ? account : undefined;
}

const PROFILE = ['/manage/profile/', '/:language/manage/profile/'];

/** Pages of the product's other web site: the program links to them, so that a click must not end in nothing. */
export const otherSiteRoutes = new Hono()
  .on('GET', PROFILE, (c, next) => {
    const account = newcomer(c);
    // Without a newcomer the request goes on to the later routes, and the catch-all below then
    // answers it with its notice.
    return account ? Promise.resolve(c.html(profileForm(account))) : next();
  })
  .on('POST', PROFILE, (c) => {
    const account = newcomer(c);
    if (account) changeProfile(account, toldBy(account));
    if (account?.is_host) completePortfolio(c, account.id);
    // Status 303 makes the browser fetch the start page with GET, so that a reload doesn't send
    // the form again.
    return c.redirect('/', 303);
  })
  .get('/sandbox/sites/*', (c) => {
    const text = html`<p>The program leads here to a site of its own, which this machine doesn't serve.</p>`;
    return c.html(plainPage('Another web site of Tavendi', [text, back]));
  })
  .get('*', (c, next) => {
    // Paths under these prefixes pass on, so an unknown address of the API isn't answered with a
    // page. The closing slash counts: `/api/x` passes on, `/apix` gets the notice.
    if (/^\/(api|cloudinary|sandbox|content|pdfs)\//.test(c.req.path)) return next();
    const text = html`<p><code>${c.req.path}</code> belongs to it, and this machine doesn't serve it.</p>`;
    return Promise.resolve(c.html(plainPage("Tavendi's other web site", [text, back])));
  });
