// @vitest-environment node
import { expect, it } from 'vitest';
import type { Availability, AvailabilityByHost } from 'core/records/agenda';
import type { Experience } from 'core/records/experience';
import type { Itinerary, ItineraryRecommendation } from 'core/records/itinerary';
import type { HostListing } from 'core/records/listing';
import type { LoginReply } from 'core/records/session';
import { HOST_IDS, PASSWORD } from '../data/accounts';
import { app } from '../server';

/**
 * The session of whoever logged in last. `send` reads it at each call, so a new login also changes
 * who is asking in helpers that were made before it.
 */
let token = '';
const send = async <Answer>(method: string, path: string, body?: object) => {
  const headers = { TavendiAuthenticator: token };
  // Each answer is read as JSON, refusals included, so the routes used here must not answer with
  // an empty body.
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, json: (await answer.json()) as Answer };
};
const get = async <Answer>(path: string) => (await send<Answer>('GET', path)).json;
async function logIn(username: string) {
  const { json } = await send<LoginReply>('POST', '/api/v1/authentication/userpass', { username, password: PASSWORD });
  token = json.authenticator.id;
}

it('offers guests a host who has joined a recommended tour, once', async () => {
  await logIn('host@example.com');
  // A function and not a value, because the same question is asked again after the host has
  // joined.
  const recommended = () =>
    get<ItineraryRecommendation[]>(`/api/v1/portfolio/recommendation/itinerary-recommendations/${HOST_IDS.giulia}/full-match`);
  // Needs at least one full match for this host in the seed; with an empty list the destructuring
  // throws.
  const [{ hostItinerary }] = (await recommended()) as [ItineraryRecommendation];
  const id = hostItinerary.itineraryId;
  const join = (host: string) => send('PUT', `/api/v1/portfolio/inventory/itinerary/${id}/host/${host}`);
  // The session belongs to one host and the path names another. This comes before the real join,
  // which then shows that the refused attempt has left the place open.
  expect(await join(HOST_IDS.noor)).toMatchObject({ status: 403 });
  expect(await join(HOST_IDS.giulia)).toMatchObject({ status: 200 });
  // Joining a second time is a conflict and not a silent success, and the message has to contain
  // these words.
  expect(await join(HOST_IDS.giulia)).toMatchObject({
    status: 409,
    json: { message: expect.stringContaining('host cannot join the itinerary') },
  });

  // Joining has to show everywhere: among the host's itineraries, no longer among the
  // recommendations, and among the hosts of the experience. The itinerary's id serves as the
  // experience's id in the later requests.
  const { itineraries } = await get<{ itineraries: Itinerary[] }>(`/api/v1/portfolio/host/${HOST_IDS.giulia}/itineraries`);
  expect(itineraries.map(({ itineraryId }) => itineraryId)).toContain(id);
  expect((await recommended()).map((one) => one.hostItinerary.itineraryId)).not.toContain(id);
  const { hosts } = await get<Experience>(`/api/v3/experience/${id}`);
  expect(hosts.map((host) => host.id)).toContain(HOST_IDS.giulia);
  const { availability } = await get<AvailabilityByHost>(`/api/v2/experience/agenda/availability-by-host/${id}`);
  expect(availability[HOST_IDS.giulia]).not.toEqual([]);
});

it('takes what a host unpublishes off the market, until it is published again', async () => {
  await logIn('host@example.com');
  const [{ id }] = (await get<HostListing[]>('/api/v2/listings')) as [HostListing];
  // Gives a pair: whether the host's public list has the experience, and whether it has any
  // availability. Both are read anew at each call.
  const isOffered = async () => {
    const offered = await get<{ id: string }[]>(`/api/v1/experience/host/${HOST_IDS.giulia}`);
    const { availability } = await get<Availability>(`/api/v2/experience/agenda/availability/${id}`);
    return [offered.some((one) => one.id === id), availability.length > 0];
  };
  const change = (status: string) => send('PUT', `/api/v1/listings/status/${id}`, { status });
  // Without this first look, the two false values below might have been false all along.
  expect(await isOffered()).toEqual([true, true]);
  await change('UNPUBLISHED');
  expect(await isOffered()).toEqual([false, false]);
  // What is unpublished can still be opened by its id, and a flag in the answer tells that it was
  // published and is still approved.
  expect(await get(`/api/v3/experience/${id}`)).toMatchObject({ wasPublishedIsStillApproved: true });
  await change('PUBLISHED');
  expect(await isOffered()).toEqual([true, true]);
  await change('DELETED');
  // Deletion is final: the way back to 'UNPUBLISHED', which was open before, is now a 400.
  expect((await change('UNPUBLISHED')).status).toBe(400);

  await logIn('noor@example.com');
  // For another host the listing doesn't exist, so the answer is a 404 and not the 403 of the
  // itineraries.
  expect((await change('DELETED')).status).toBe(404);
});
