/*
 * Searches hosts and puts together their public pages. A page can come from two sources, the
 * market's record of a host and the account of a person. If the market knows the host, its record
 * is the base and the account's own words are laid over it. Otherwise the account alone makes the
 * page, provided that it belongs to a host or to an admin.
 */
import { Hono } from 'hono';
import type { Account } from 'core/records/account';
import type { PublicHostProfile } from 'core/records/host';
import { notFound } from '../answers';
import { LANGUAGES } from '../data/languages';
import { searchHosts, searchHostsWithOthers } from '../market/host-search';
import { findHost, market, present } from '../market/market';
import { withNewRatings } from '../market/ratings';
import { wordsOfHost } from '../market/translations';
import { queryOf } from '../requests';
import { findPerson } from '../sessions';

/** The page of somebody who hosts, as far as the account tells it. */
const profileOfAccount = (account: Account): PublicHostProfile => ({
  id: account.id,
  firstName: account.firstName,
  lastName: account.lastName,
  fullName: `${account.firstName} ${account.lastName}`,
  personal_title: account.personal_title ?? '',
  photo: account.photo ?? '',
  rating: 5,
  host_rating: 100,
  long_bio: account.long_bio ?? '',
  pretty_url: account.pretty_url ?? account.id,
  is_admin: account.is_admin ?? false,
  address: { city: account.address?.city ?? '', country: account.address?.country ?? '' },
  spokenLanguages: (account.languages ?? []).map(({ language_code }) => LANGUAGES[language_code] ?? language_code),
  extraInfo: { total_reviews: 0, average_response_time: 1 },
  hostPhotos: [],
  experiences: [],
});

/**
 * The parameter type excludes a failed search, so the caller has to deal with an unknown host
 * first.
 */
function profileOfHost(
  { record, place, responseTime }: NonNullable<ReturnType<typeof findHost>>,
  language: string | undefined,
): PublicHostProfile {
  // Records rate up to 100 and the mean goes up to 5, hence the division here and the
  // multiplication below. A record's 96 goes in as 4.8, and a mean of 4.75 comes out as a
  // `host_rating` of 95.
  const { count, mean } = withNewRatings(
    { count: record.reviews_count, mean: record.host_rating / 20 },
    ({ hostId }) => hostId === record.id,
  );
  // The record is compared by identity, so a copy of it would find no offers.
  const offers = market().offers.filter(({ experience }) => experience.hosts.includes(record));
  // The page borrows its host photos from the last photo of up to six offers. Each of these needs
  // at least one photo, or reading its `url` throws.
  return {
    id: record.id,
    firstName: record.firstName,
    lastName: record.lastName,
    fullName: record.name,
    personal_title: record.personal_title,
    photo: record.photo,
    rating: mean,
    host_rating: Math.round(mean * 20),
    long_bio: record.long_bio,
    pretty_url: record.pretty_url,
    is_admin: false,
    address: { city: place.city, country: place.country },
    spokenLanguages: record.spokenLanguages,
    extraInfo: { total_reviews: count, average_response_time: responseTime },
    video: record.video,
    hostPhotos: offers.slice(0, 6).map(({ experience }) => ({ url: experience.photos.at(-1)!.url })),
    experiences: offers.map((offer) => ({ _source: present(offer, language) })),
  };
}

/** What hosts with an account have said of themselves since. */
const ownWords = ({ firstName, photo, personal_title, long_bio }: Account) =>
  Object.fromEntries(Object.entries({ firstName, photo, personal_title, long_bio }).filter(([, value]) => value));

/** Finding hosts, and their own pages. */
export const hostRoutes = new Hono()
  .get('/api/v1/hosts/search', (c) => c.json(searchHosts(queryOf(c))))
  .get('/api/v1/hosts/search-with-others', (c) => c.json(searchHostsWithOthers(queryOf(c))))
  .get('/api/v1/hosts/:key', (c) => {
    const key = c.req.param('key');
    const host = findHost(key);
    // Looked up even if the market knows the host, because the account may hold newer words.
    // Either the id or the `pretty_url` may be the key.
    const account = findPerson(c, ({ id, pretty_url }) => id === key || pretty_url === key)?.account;
    if (host) {
      const language = c.req.query('lang');
      // The order of the spreads lets the account win, but `ownWords` drops empty values first. A
      // host who has cleared the biography thus gets the record's text back instead of an empty
      // page.
      const profile = { ...profileOfHost(host, language), ...(account ? ownWords(account) : {}) };
      // The two texts are translated after the merge, so that the account's words pass through
      // `wordsOfHost` as well. Done earlier, the merge would put untranslated text over the
      // translation.
      return c.json<PublicHostProfile>({
        ...profile,
        personal_title: wordsOfHost(profile.personal_title, language),
        long_bio: wordsOfHost(profile.long_bio, language),
      });
    }
    // Also true if there is no account at all, which lets the next line use `account` without a
    // check. A mere guest gets the same 404 as an unknown key.
    if (!account?.is_host && !account?.is_admin) return notFound(c, "This host doesn't exist");
    return c.json<PublicHostProfile>(profileOfAccount(account));
  });
