/*
 * Serves a host's own listings, and the itineraries that suit a host or that a host can join.
 * Listings are put together once per account from the market and the drafts, then kept in the
 * world's state, so reading and changing work on the same objects. Both ways of changing a status
 * end in one function, which also passes the change on to the market. The portfolio routes run
 * behind the host check and take the host's id from the path.
 */
import { Hono, type Context } from 'hono';
import type { Itinerary, ItineraryRecommendation } from 'core/records/itinerary';
import type { HostListing } from 'core/records/listing';
import { onlyHost } from '../accounts/only-host';
import { badRequest, notFound, notLoggedIn } from '../answers';
import { DRAFTS } from '../data/listings';
import { itinerariesOf, join, recommendationsFor } from '../listings/itineraries';
import { changeExperience, findOffer, market } from '../market/market';
import { idOf } from '../market/ids';
import { textsOf } from '../requests';
import { accountOf, findPerson } from '../sessions';
import { worldState } from '../world';

const STATUSES = ['NEW', 'PUBLISHED', 'UNPUBLISHED', 'DELETED'] as const;
const listings = worldState(() => new Map<string, HostListing[]>());

/** What the host in use has submitted: tours of their own on the market, then all others. */
function ownListings(c: Context) {
  const account = accountOf(c);
  if (!account) return undefined;
  // A list built earlier is handed out again, because its entries carry status changes that a
  // rebuild from the drafts would lose.
  const known = listings(c).get(account.id);
  if (known) return known;
  const offered = market().offers.filter(({ experience }) => !experience.is_originals && experience.account.id === account.id);
  // Drafts come after the tours on the market. Their id is derived from the title and stands last
  // in the spread, so it wins over an id in the draft itself.
  const own: HostListing[] = [
    ...offered.map(({ experience: { id, title, status, photos } }) => ({
      id,
      title,
      status,
      is_under_review: false,
      photos: photos.map(({ url }) => url),
    })),
    ...(DRAFTS[account.id] ?? []).map((draft) => ({ ...draft, id: idOf(`listing/${draft.title}`) })),
  ];
  listings(c).set(account.id, own);
  return own;
}

function changeStatus(c: Context, status: string | undefined) {
  const own = ownListings(c);
  if (!own) return notLoggedIn(c);
  // The search covers the account's own listings, so another host's tour gets the same 404 as one
  // that doesn't exist.
  const listing = own.find(({ id }) => id === c.req.param('id'));
  if (!listing) return notFound(c, "This listing doesn't exist");
  const known = STATUSES.find((one) => one === status);
  if (!known) return badRequest(c, `"${status}" is no status`);
  if (listing.status === 'DELETED' && known === 'UNPUBLISHED') return badRequest(c, 'This listing is deleted');
  // This changes the entry inside the stored array, so the next GET shows the new status without
  // anything being written back.
  listing.status = known;
  // A draft that has no offer on the market skips this. For the others the flag is false for
  // PUBLISHED and true for the remaining three statuses.
  if (findOffer(listing.id)) changeExperience(c, listing.id, { wasPublishedIsStillApproved: known !== 'PUBLISHED' });
  return c.json({});
}

const NO_HOST = "This host doesn't exist";
const hostOf = (c: Context) => findPerson(c, ({ id }) => id === c.req.param('hostId'))?.account;

/** What hosts offer: tours of their own, and those that were designed for many. */
export const listingRoutes = new Hono()
  .get('/api/v2/listings', (c) => {
    const own = ownListings(c);
    return own ? c.json<HostListing[]>(own) : notLoggedIn(c);
  })
  .put('/api/v1/listings/status/:id', async (c) => changeStatus(c, (await textsOf(c)).status))
  .delete('/api/v1/listings/:id', (c) => changeStatus(c, 'DELETED'))
  .get('/api/v1/portfolio/host/:hostId/itineraries', onlyHost, (c) =>
    c.json<{ itineraries: Itinerary[] }>({ itineraries: itinerariesOf(c.req.param('hostId')) }),
  )
  .get('/api/v1/portfolio/recommendation/itinerary-recommendations/:hostId/full-match', onlyHost, (c) => {
    const host = hostOf(c);
    return host ? c.json<ItineraryRecommendation[]>(recommendationsFor(host)) : notFound(c, NO_HOST);
  })
  .put('/api/v1/portfolio/inventory/itinerary/:itineraryId/host/:hostId', onlyHost, (c) => {
    const host = hostOf(c);
    const offer = findOffer(c.req.param('itineraryId'));
    if (!host || !offer) return notFound(c, host ? "This itinerary doesn't exist" : NO_HOST);
    const message = 'The host cannot join the itinerary: they lead it already';
    return join(c, offer, host) ? c.json({}) : c.json({ error: 'Conflict', message }, 409);
  });
