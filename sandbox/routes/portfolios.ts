/*
 * Keeps what hosts tell about their work, one portfolio for each host id. Four of its lists are
 * read and replaced as a whole by routes that a loop builds from `LISTS`; licences have routes of
 * their own, because single ones are added, changed and given photos. Handlers reach the stored
 * portfolio through `mine` and change it in place. `onlyHost` is registered first and therefore
 * runs before every route added below it. `completePortfolio` is the entrance for other modules
 * and fills the lists that are still empty.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import type { HostLicense, HostLicensePermission, PortfolioListName } from 'core/records/portfolio';
import { onlyHost } from '../accounts/only-host';
import { badRequest, notFound } from '../answers';
import { createPortfolios, emptyPortfolio, plainPortfolio, type Portfolio } from '../data/portfolios';
import { isDay } from '../market/clock';
import { bodyOf, isText } from '../requests';
import { worldState } from '../world';

const portfolios = worldState(createPortfolios);

function portfolioOf(c: Context, hostId: string): Portfolio {
  const known = portfolios(c).get(hostId) ?? emptyPortfolio();
  // An empty portfolio is stored at the first request, reads included, because callers change the
  // returned object and those changes would otherwise be lost.
  portfolios(c).set(hostId, known);
  return known;
}

/** Adds what a host hasn't told yet. */
export function completePortfolio(c: Context, hostId: string) {
  // A list counts as told once it has an entry. If a host has two languages and no expertise, the
  // languages stay and the expertise comes from `plainPortfolio`.
  const told = Object.entries(portfolioOf(c, hostId)).filter(([, list]) => list.length > 0);
  // The order of the spreads matters: what the host has told comes last and wins over the plain
  // lists.
  portfolios(c).set(hostId, { ...plainPortfolio(), ...Object.fromEntries(told) });
}

type Entry = Record<string, unknown>;
/**
 * Hours need two digits and end at 23:59, so `09:30` passes, while `9:30` and `24:00` don't.
 */
const isTime = (value: unknown) => isText(value) && /^([01]\d|2[0-3]):[0-5]\d$/.test(value);
const isWeekday = (value: unknown) =>
  ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'].includes((value as Entry | null)?.weekday as string);
/**
 * The type `Other` says nothing by itself, so it needs a text in `what`.
 */
const hasOwnWords = ({ type, what }: Entry) => isText(type) && (type !== 'Other' || isText(what));

/** The lists that are saved as a whole: where they stand in a body, and what an entry has to be. */
const LISTS: readonly [Exclude<PortfolioListName, 'licenses'>, field: string, isEntry: (entry: Entry) => boolean][] = [
  ['expertise', 'hostExpertise', hasOwnWords],
  ['languages', 'languages', ({ language_code }) => isText(language_code)],
  ['transport-modes', 'transportModes', hasOwnWords],
  ['hosting-hours', 'hostingHours', ({ weekday, from, to }) => isWeekday(weekday) && isTime(from) && isTime(to)],
];

const BASE = '/api/v1/portfolio/host/:hostId';
/**
 * The `!` holds because every path that uses this starts with `BASE`, which contains `:hostId`.
 */
const mine = (c: Context) => portfolioOf(c, c.req.param('hostId')!);
/** Changes name a licence `id`; the list calls that `licenseId`. */
const licensesNow = (c: Context) =>
  c.json({ content: { licenses: mine(c).licenses.map(({ licenseId: id, ...license }) => ({ id, ...license })) } });
/**
 * This gives the stored licence itself, not a copy, so the routes below can change it directly.
 */
const licenseOf = (c: Context) => mine(c).licenses.find(({ licenseId }) => licenseId === c.req.param('licenseId'));
const noLicense = (c: Context) => notFound(c, 'There is no such license');

/** Number and last day of a licence, or nothing when they can't be kept. */
async function detailsOf(c: Context): Promise<Pick<HostLicense, 'permitId' | 'expirationDate'> | undefined> {
  const { permitId, expirationDate } = await bodyOf<HostLicense>(c);
  // The number has to be a string. The last day has to be null or a real day; leaving it out isn't
  // the same as null and is refused.
  if (typeof permitId !== 'string' || (expirationDate !== null && !(isText(expirationDate) && isDay(expirationDate))))
    return undefined;
  return { permitId, expirationDate };
}

/** What hosts tell of their work: languages, transport, hours, expertise and licences. */
export const portfolioRoutes = new Hono().use(`${BASE}/*`, onlyHost);

// These routes have to be added after `onlyHost` above, since Hono runs handlers in the order of
// their registration.
for (const [name, field, isEntry] of LISTS) {
  // Hono tells a path with a closing slash from one without, so both are listed.
  const paths = [`${BASE}/${name}`, `${BASE}/${name}/`];
  portfolioRoutes.on('GET', paths, (c) => c.json({ [field]: mine(c)[name] }));
  portfolioRoutes.on('POST', paths, async (c) => {
    const list = (await bodyOf<Entry>(c))[field];
    const fits =
      Array.isArray(list) && list.every((entry) => typeof entry === 'object' && entry !== null && isEntry(entry as Entry));
    // One wrong entry refuses the whole list and leaves the old one untouched. An empty array fits
    // and so clears the list.
    if (!fits) return badRequest(c, 'This can’t be kept');
    // The portfolio and the body use different names: what arrives as `transportModes` is kept
    // under `transport-modes`.
    Object.assign(mine(c), { [name]: list });
    return c.json({});
  });
}

portfolioRoutes
  .on('GET', [`${BASE}/licenses`, `${BASE}/licenses/`], (c) => c.json({ licenses: mine(c).licenses }))
  .delete(`${BASE}/licenses`, (c) => {
    // Permissions go together with the licences; removing a single licence further below leaves
    // them alone.
    Object.assign(mine(c), { licenses: [], permissions: [] });
    return c.json({});
  })
  .get(`${BASE}/license/permissions`, (c) => c.json({ permissions: mine(c).permissions }))
  .post(`${BASE}/license/permissions`, async (c) => {
    const { permissions } = await bodyOf<Portfolio>(c);
    if (!Array.isArray(permissions)) return badRequest(c, 'This can’t be kept');
    mine(c).permissions = permissions as HostLicensePermission[];
    return c.json({ content: { licensePermissions: permissions } });
  })
  .post(`${BASE}/license`, async (c) => {
    const details = await detailsOf(c);
    if (!details) return badRequest(c, 'This can’t be kept');
    mine(c).licenses.push({ licenseId: randomUUID(), ...details, photos: [] });
    return licensesNow(c);
  })
  .put(`${BASE}/license/:licenseId`, async (c) => {
    const license = licenseOf(c);
    if (!license) return noLicense(c);
    const details = await detailsOf(c);
    if (!details) return badRequest(c, 'This can’t be kept');
    // `details` holds just the number and the last day, so the id and the photos of the licence
    // survive.
    Object.assign(license, details);
    return licensesNow(c);
  })
  .delete(`${BASE}/license/:licenseId`, (c) => {
    const license = licenseOf(c);
    if (!license) return noLicense(c);
    mine(c).licenses = mine(c).licenses.filter((one) => one !== license);
    return c.json({});
  })
  .post(`${BASE}/license/:licenseId/photo`, async (c) => {
    const license = licenseOf(c);
    if (!license) return noLicense(c);
    const { url } = await bodyOf<{ url: string }>(c);
    if (!isText(url)) return badRequest(c, 'This is no picture');
    license.photos.push({ id: randomUUID(), url });
    return licensesNow(c);
  })
  .delete(`${BASE}/license/:licenseId/photo/:photoId`, (c) => {
    const license = licenseOf(c);
    if (!license) return noLicense(c);
    // An unknown photo id removes nothing and still gets the usual list as its answer.
    license.photos = license.photos.filter(({ id }) => id !== c.req.param('photoId'));
    return licensesNow(c);
  })
  .delete(`${BASE}/license/:licenseId/photos`, (c) => {
    const license = licenseOf(c);
    if (!license) return noLicense(c);
    license.photos = [];
    return licensesNow(c);
  });
