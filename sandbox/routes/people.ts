import { Hono } from 'hono';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { COUNTRIES } from '../data/countries';
import { accountOf } from '../sessions';
import { participant } from '../trips/people';

/** What people with an account may know of each other, and where they live. */
export const peopleRoutes = new Hono()
  .get('/api/v1/people/:id', (c) => {
    if (!accountOf(c)) return notLoggedIn(c);
    const person = participant(c, c.req.param('id'));
    if (!person) return notFound(c, 'Nobody goes by this id');
    const { phone: _phone, ...known } = person;
    return c.json(known);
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
