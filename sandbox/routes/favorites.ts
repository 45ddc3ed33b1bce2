/*
 * Lists, adds and removes the experiences that a logged-in account has saved. The handlers share
 * one map from account id to a set of experience ids, which they reach through the request's
 * context. Each of them looks for the account first and stops without one. An id from a request
 * passes through `findOffer` before it is stored or removed, so the sets hold the offers' own ids.
 */
import { Hono } from 'hono';
import type { Favorites } from 'core/records/favorites';
import { badRequest, notFound, notLoggedIn } from '../answers';
import { createPeople } from '../data/accounts';
import { listOf } from '../market/lists';
import { findOffer, market } from '../market/market';
import { pageOf } from '../paging';
import { queryOf, readersLanguage } from '../requests';
import { accountOf } from '../sessions';
import { worldState } from '../world';

/** What the first guest of the seed dreams of. */
const DREAMS = [
  'Six chairs above Testaccio',
  'A private canal boat with bread on board',
  'Giverny, early and by bicycle',
  'Bunkers at closing time',
];

/** From account to the ids of its saved experiences, in the order in which they were saved. */
const favorites = worldState(() => {
  const guest = createPeople()[0]!.account.id;
  // A title that no offer has becomes an empty array, which `flatMap` drops. Renaming an
  // experience thus shortens the list instead of breaking the seed.
  const dreams = DREAMS.flatMap(
    (title) => market().offers.find(({ experience }) => experience.title === title)?.experience.id ?? [],
  );
  return new Map([[guest, new Set(dreams)]]);
});

/** The experiences that an account has saved. Visitors keep none. */
export const favoriteRoutes = new Hono()
  .get('/api/v3/experiences/favorites', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    // A set keeps the order of insertion, and the spread passes it on. Ids that lead to no offer
    // are skipped here but stay in the set.
    const offers = [...(favorites(c).get(account.id) ?? [])].flatMap((id) => findOffer(id) ?? []);
    const query = queryOf(c);
    query.set('lang', readersLanguage(c)); // which the request doesn't name
    return c.json<Favorites>(listOf(offers, query, pageOf(query, 50, 'per_page')));
  })
  .post('/api/v3/experiences/favorites', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const body: unknown = await c.req.json().catch(() => null);
    const id = (body as { experienceId?: unknown } | null)?.experienceId;
    if (typeof id !== 'string') return badRequest(c, 'Which experience?');
    const offer = findOffer(id);
    if (!offer) return notFound(c, "This experience doesn't exist");
    // An account gets its set with the first experience it saves, which is why the set is put into
    // the map afterwards. Saving the same one again changes nothing, not even its place in the
    // order.
    const saved = favorites(c).get(account.id) ?? new Set();
    favorites(c).set(account.id, saved.add(offer.experience.id));
    return c.json({});
  })
  .delete('/api/v3/experiences/favorites/:id', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const offer = findOffer(c.req.param('id'));
    if (offer) favorites(c).get(account.id)?.delete(offer.experience.id);
    return c.json({});
  });
