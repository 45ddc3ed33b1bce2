/*
 * Answers the read requests that find, list and open experiences. Handlers whose path holds an
 * experience id go through `withOffer`, which settles the 410 and 404 cases, so that the handler
 * itself sees an offer that exists. The routes about a host resolve a key with `findHost` and pick
 * that host's offers from the market. The others turn the query string into a list or a search
 * result and leave order and shape to the market modules.
 */
import { Hono, type Context } from 'hono';
import type { Experience, MovedExperience } from 'core/records/experience';
import type { ExperienceList } from 'core/records/experience-lists';
import type { HostExperienceRecord } from 'core/records/host-experience';
import { isOnLeave } from '../accounts/host-status';
import { daysLeft } from '../agenda/days-left';
import { notFound } from '../answers';
import { MOVED } from '../data/moved';
import { listOf, namedList, suggestionsFor, topOffers } from '../market/lists';
import { managedRecordOf } from '../market/managed';
import { findHost, findOffer, market, present, type Offer } from '../market/market';
import { overviewOf } from '../market/overview';
import { hitsOf, searchExperiences } from '../market/search';
import { pageOf } from '../paging';
import { queryOf, readersLanguage } from '../requests';

const NO_EXPERIENCE = "This experience doesn't exist";

/** Gives the experience that a path names to `answer`, or says where it went. */
function withOffer(c: Context, answer: (offer: Offer) => Response) {
  const id = c.req.param('id')!;
  const offer = findOffer(id);
  if (offer) return answer(offer);
  // A key of `MOVED` may be the first or the last eight characters of the id, and the first are
  // tried before the last. For 'abcdefgh-12345678' the keys are 'abcdefgh' and then '12345678'.
  const moved = MOVED[id.slice(0, 8)] ?? MOVED[id.slice(-8)];
  // A moved entry names its successor by title and city, not by id, so both have to match an offer
  // exactly. If none does, the answer is the same 404 as for an id that was never known.
  const now =
    moved && market().offers.find(({ experience }) => experience.title === moved.title && experience.city === moved.place);
  // The new path travels in the body of a 410 and not in a redirect, so the client has to go there
  // by itself.
  return now
    ? c.json<MovedExperience>({ redirectUrl: `/experience/${now.experience.pretty_url}/` }, 410)
    : notFound(c, NO_EXPERIENCE);
}

const suggestions = (way: Parameters<typeof suggestionsFor>[1]) => (c: Context) =>
  withOffer(c, (offer) => c.json<Experience[]>(suggestionsFor(offer, way).map((other) => present(other, c.req.query('lang')))));

/**
 * `includes` compares objects by identity, so this relies on `findHost` giving the very record
 * that the offers hold. An unknown key gives an empty list, not an error.
 */
const offersOfHost = (key: string) => {
  const host = findHost(key);
  return market().offers.filter(({ experience }) => host && experience.hosts.includes(host.record));
};

/** Some blocks ask without a language: they get that of their page. */
function questionOf(c: Context) {
  const query = queryOf(c);
  // Only a missing `lang` is filled in. One that the request names stays, whatever it says.
  if (!query.has('lang')) query.set('lang', readersLanguage(c));
  return query;
}

/** Finding, listing and opening experiences. */
export const experienceRoutes = new Hono()
  .get('/api/v1/experience/searchWithOthers', (c) => c.json(searchExperiences(questionOf(c))))
  .get('/api/v1/overview/search', (c) => c.json(overviewOf(queryOf(c))))
  .get('/api/v3/experiences/top', (c) => c.json<ExperienceList>(listOf(topOffers(), queryOf(c))))
  .get('/api/v3/experiences/list/:name', (c) => {
    const offers = namedList(c.req.param('name'));
    if (!offers) return notFound(c, 'There is no such list');
    return c.json<ExperienceList>(listOf(offers, queryOf(c), pageOf(queryOf(c), 50, 'per_page')));
  })
  .get('/api/v3/experience/:id', (c) =>
    withOffer(c, (offer) => c.json<Experience>({ ...present(offer, c.req.query('lang')), availabledates: daysLeft(c, offer) })),
  )
  .get('/api/v2/experience/suggestions/:id', suggestions('suggestions'))
  .get('/api/v2/experience/same-category/:id', suggestions('same-category'))
  .get('/api/v2/experience/same-host-or-category/:id', suggestions('same-host-or-category'))
  .get('/api/v1/host/experiences/:key', (c) => {
    const host = findHost(c.req.param('key'));
    // A host on leave looks just like an unknown one: both get an empty list with status 200.
    if (!host || isOnLeave(host.record.id)) return c.json([]);
    const query = queryOf(c);
    // The page is cut first, so `hitsOf` gets no more than the offers of that page.
    return c.json(hitsOf(pageOf(query, 30, 'pageSize').cut(offersOfHost(c.req.param('key'))), query));
  })
  .get('/api/v1/experience/host/:key', (c) =>
    c.json<HostExperienceRecord[]>(offersOfHost(c.req.param('key')).map(managedRecordOf)),
  )
  .get('/api/v2/experience/account/:key', (c) => {
    // Just the exact text 'true' leaves the originals out; `excludeExclusives=1` keeps them.
    const isOwn = ({ experience }: Offer) => c.req.query('excludeExclusives') !== 'true' || !experience.is_originals;
    const offers = offersOfHost(c.req.param('key')).filter(isOwn);
    return c.json(offers.map(({ experience: { id, title, photos } }) => ({ id, details: { title, photos } })));
  });
