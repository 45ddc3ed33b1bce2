// @vitest-environment node
import { Hono } from 'hono';
import { expect, it } from 'vitest';
import type { Favorites } from 'core/records/favorites';
import type { Review } from 'core/records/review';
import { PASSWORD } from '../data/accounts';
import { market } from '../market/market';
import { accountRoutes } from './accounts';
import { agendaRoutes } from './agenda';
import { experienceRoutes } from './experiences';
import { favoriteRoutes } from './favorites';
import { hostRoutes } from './hosts';
import { placeRoutes } from './places';
import { reviewRoutes } from './reviews';

/**
 * The routes share one app because the favourites test logs in through one set of them and uses
 * the token with another.
 */
const app = new Hono();
for (const routes of [accountRoutes, agendaRoutes, experienceRoutes, favoriteRoutes, hostRoutes, placeRoutes, reviewRoutes])
  app.route('/', routes);
/**
 * With more than 6 reviews, stretches of 5 need at least two requests, so the paging below is
 * really put to use.
 */
const offer = market().offers.find(({ experience }) => experience.reviews_count > 6)!;

// The bad inputs differ in kind: an experience that has gone and names its successor, unknown ids,
// a day that February doesn't have, a latitude that is no number, and a missing login. The last
// row sends names that plain objects inherit, which must not be taken for known sorts or
// languages.
it.each([
  [
    '/api/v3/experience/0badc0de',
    410,
    { redirectUrl: expect.stringMatching(/^\/experience\/after-the-museums-close-[0-9a-f]{8}\/$/) },
  ],
  ['/api/v3/experience/nothing', 404, { error: 'NotFound' }],
  [`/api/v2/experience/agenda/times/${offer.experience.id}/2026-02-30`, 400, { error: 'BadRequest' }],
  ['/api/v1/geocode/closest-cities/north/4/100', 400, { error: 'BadRequest' }],
  ['/api/v1/hosts/nobody', 404, { error: 'NotFound' }],
  ['/api/v3/experiences/favorites', 401, { error: 'NotAuthenticated' }],
  ['/api/v1/experience/searchWithOthers?sort=__proto__&lang=constructor', 200, { title: 'All things to do' }],
])('answers %s with %i', async (path, status, body) => {
  const answer = await app.request(path);
  // Status and body are compared together, so a failure shows both at once.
  expect([answer.status, await answer.json()]).toEqual([status, expect.objectContaining(body)]);
});

it('hands out all reviews of an experience, stretch by stretch', async () => {
  const { id, reviews_count } = offer.experience;
  const stretch = async (from: number) =>
    (await (await app.request(`/api/v1/review/experience/${id}?lang=en&limit=5&from=${from}`)).json()) as Review[];
  // Eight stretches of 5 reach 40 reviews. Those that start past the end have to answer with an
  // empty list, which flat() then drops.
  const given = (await Promise.all([0, 5, 10, 15, 20, 25, 30, 35].map(stretch))).flat();
  // Counting distinct ids uncovers a gap between stretches, and also a review that is repeated in
  // place of another.
  expect(new Set(given.map((review) => review.id)).size).toBe(reviews_count);
  // Newest first must hold across the joins between stretches too, hence the check on the joined
  // list.
  expect(given.map(({ created }) => created)).toEqual(
    given
      .map(({ created }) => created)
      .sort()
      .reverse(),
  );
});

it('keeps the favourites of each account in the order in which they were saved', async () => {
  const login = await app.request('/api/v1/authentication/userpass', {
    method: 'POST',
    body: JSON.stringify({ username: 'french@example.com', password: PASSWORD }),
  });
  const { authenticator } = (await login.json()) as { authenticator: { id: string } };
  const ask = (path = '', init: RequestInit = {}) =>
    app.request(`/api/v3/experiences/favorites${path}`, { ...init, headers: { TavendiAuthenticator: authenticator.id } });
  const saved = async () => ((await (await ask()).json()) as Favorites).data.map(({ id }) => id);

  const [first, second, third] = market().offers.map(({ experience }) => experience);
  // Each save is awaited before the next, since their order is what the test is about. The first
  // experience is saved by its short id, yet is expected back under its full one.
  for (const id of [third!.id, first!.shortId, second!.id])
    await ask('', { method: 'POST', body: JSON.stringify({ experienceId: id }) });
  // Removing the earliest favourite must leave the other two in their order.
  await ask(`/${third!.id}`, { method: 'DELETE' });
  expect(await saved()).toEqual([first!.id, second!.id]);
});
