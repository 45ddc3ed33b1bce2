/*
 * Shows people to each other and lets them change their own data. Every route wants a signed-in
 * account, and those that save under an id also want that id to be the caller's own. The full
 * profile arrives in the client's shape and is turned into the fields of the account before
 * `changeProfile` checks and keeps it.
 */
import { Hono } from 'hono';
import type { FullProfile } from 'core/records/account';
import { changeProfile } from '../accounts/record';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { COUNTRIES } from '../data/countries';
import { bodyOf, isText } from '../requests';
import { accountOf, findByEmail } from '../sessions';
import { participant } from '../trips/people';

/** What people with an account may know of each other, and where they live. */
export const peopleRoutes = new Hono()
  .get('/api/v1/people/:id', (c) => {
    if (!accountOf(c)) return notLoggedIn(c);
    const person = participant(c, c.req.param('id'));
    if (!person) return notFound(c, 'Nobody goes by this id');
    // The phone number is taken out here, so the answer never contains that field.
    const { phone: _phone, ...known } = person;
    return c.json(known);
  })
  .put('/api/v2/profile/:id/full', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    if (account.id !== c.req.param('id')) return forbidden(c);
    const { details, phone } = await bodyOf<FullProfile>(c);
    if (typeof details !== 'object' || details === null) return badRequest(c, 'A profile needs its details');
    // `fullName` is dropped, so this route can't change it. The email is held back from `rest`
    // because it is saved separately at the end.
    const { fullName: _fullName, email, personalTitle, languages, ...rest } = details as FullProfile['details'];
    if (typeof email !== 'string' || !Array.isArray(languages)) return badRequest(c, 'A profile needs its details');
    const owner = findByEmail(c, email);
    // Sending one's own address again is fine, since the owner found is then the same account
    // object.
    if (owner && owner.account !== account) return badRequest(c, 'Somebody else uses this email address');
    // The client sends bare language codes, so known levels are looked up here. With `en` at level
    // 5 on the account, sending `en` and `fr` keeps that level and adds `fr` without one.
    const levels = new Map(account.languages?.map((language) => [language.language_code, language]));
    const wrong = changeProfile(account, {
      ...rest,
      phone,
      personal_title: personalTitle,
      languages: languages.map((code) => levels.get(code) ?? { language_code: code }),
    });
    // `changeProfile` names the field it refuses and gives undefined on success. The email is set
    // only after this check, so a refused profile keeps its old address.
    if (wrong !== undefined) return badRequest(c, `A profile can't keep this as its ${wrong}`);
    account.email = email.trim().toLowerCase();
    return c.json({});
  })
  .get('/api/v1/photo/url/profile', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const url = c.req.query('url');
    if (!isText(url)) return badRequest(c, 'This is no picture');
    account.photo = url;
    return c.json({ url });
  })
  .put('/api/v2/profile/:id/country/:name', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    if (account.id !== c.req.param('id')) return forbidden(c);
    const country = COUNTRIES.find(({ name }) => name === c.req.param('name'));
    if (!country) return badRequest(c, 'There is no such country');
    account.countryCode = country.countryCode;
    return c.json({});
  });
