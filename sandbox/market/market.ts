import type { Context } from 'hono';
import { tryGetContext } from 'hono/context-storage';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { PLACES, type Place } from '../data/places';
import { once } from '../once';
import { worldState } from '../world';
import { freeDays, startingTimes, startsOn } from './agenda';
import { calendarOf, type Calendar } from './calendar';
import { textsOfPlace } from './city-texts';
import { localTime, offsetOf } from './clock';
import { createExperience } from './experiences';
import { createHost } from './hosts';
import { picturesOfPlace } from './pictures';
import { mixed } from './ranking';
import { withNewRatings } from './ratings';
import { guestbookOf } from './review-texts';
import { createReviews, type WrittenReview } from './reviews';
import { wordsOfHost, wordsFor } from './translations';

/** An experience with what its record doesn't say. */
export interface Offer {
  readonly experience: Experience;
  readonly place: Place;
  /** The more, the further up: by reviews, and shared tours before those of one host. */
  readonly popularity: number;
  readonly calendar: Calendar;
}

function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups = new Map<string, Item[]>();
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item]);
  return groups;
}

const mean = (ratings: readonly { rating: number }[]) => ratings.reduce((sum, { rating }) => sum + rating, 0) / ratings.length;
/** Nobody starts at zero stars: five until the first guest has spoken. */
const ratingOf = (given: readonly WrittenReview[]) => (given.length > 0 ? Number(mean(given).toFixed(2)) : 5);

/** The fields that tell how many guests have rated an experience, and how. */
const ratedAs = (count: number, rating: number, { attributes }: Experience) => ({
  reviews_count: count,
  aggregates: { reviews_count: count, experience_rating: rating, average_rating: rating },
  attributes: { ...attributes, experience_rating: String(rating) },
});

/** Fills a place with hosts, their experiences and what guests have said of them. */
function openPlace(place: Place) {
  const texts = textsOfPlace(place);
  const hosts = texts.hosts.map((text, i) => createHost(text, place, i));
  const experiences = texts.experiences.map((text) => createExperience(text, place, hosts));
  const guestbook = guestbookOf(place.slug);
  const reviews = experiences.flatMap((experience, i) =>
    createReviews(experience, texts.experiences[i]!, guestbook.get(experience.title) ?? []),
  );
  const byExperience = groupBy(reviews, ({ experience_id }) => experience_id);
  const offers = experiences.map((experience, i): Offer => {
    const given = byExperience.get(experience.id) ?? [];
    const rating = ratingOf(given);
    Object.assign(experience, ratedAs(given.length, rating, experience));
    return {
      experience,
      place,
      popularity: given.length * rating + (experience.is_originals ? 60 : 0),
      calendar: calendarOf(texts.experiences[i]!.marks),
    };
  });
  const picture = picturesOfPlace(place);
  const asked = new Map(experiences.map((experience, i) => [experience, texts.experiences[i]!.picture]));
  for (const { experience } of mixed(offers)) Object.assign(experience, picture(experience, asked.get(experience)));
  return { hosts, offers, reviews };
}

const byId = (offers: readonly Offer[]) =>
  new Map(offers.flatMap((offer) => [offer.experience.id, offer.experience.shortId].map((id) => [id, offer])));

/** Everything on offer at first, made from the texts once for the whole run. */
const firstMarket = once(() => {
  const places = PLACES.map(openPlace);
  const hosts = places.flatMap((opened) => opened.hosts);
  const offers = places.flatMap((opened) => opened.offers);
  const reviews = places.flatMap((opened) => opened.reviews).sort((a, b) => b.created.localeCompare(a.created));

  const reviewsByHost = groupBy(reviews, ({ host_id }) => host_id);
  for (const { record } of hosts) {
    const given = reviewsByHost.get(record.id) ?? [];
    record.reviews_count = given.length;
    record.host_rating = Math.round(ratingOf(given) * 20);
  }
  return {
    hosts,
    offers,
    reviews,
    awayIds: new Set(hosts.filter(({ away }) => away).map(({ record }) => record.id)),
    offerById: byId(offers),
  };
});

/** What hosts have changed since: what is off the market for now, and who leads a tour that many share. */
type Change = Pick<Experience, 'wasPublishedIsStillApproved'> | Pick<Experience, 'hosts'>;
const worlds = worldState(() => ({ changes: new Map<string, Change>(), market: firstMarket() }));

/** Everything on offer in the world of whoever is asking. */
export function market() {
  const context = tryGetContext();
  return context ? worlds(context).market : firstMarket();
}

/** Lets a host change an experience. One that is taken off the market can still be opened, but neither found nor booked. */
export function changeExperience(c: Context, id: string, change: Change) {
  const world = worlds(c);
  world.changes.set(id, { ...world.changes.get(id), ...change });
  const changed = firstMarket().offers.map((offer) => {
    const changes = world.changes.get(offer.experience.id);
    return changes ? { ...offer, experience: { ...offer.experience, ...changes } } : offer;
  });
  const isOff = ({ experience }: Offer) => world.changes.has(experience.id) && experience.wasPublishedIsStillApproved;
  world.market = { ...firstMarket(), offers: changed.filter((offer) => !isOff(offer)), offerById: byId(changed) };
}

const isAway = ({ id }: ExperienceHost) => firstMarket().awayIds.has(id);

/** By full or short id, or by the last part of its page's address; in capitals too, as some programs write addresses. */
export const findOffer = (id: string) => {
  const { offerById } = market();
  return offerById.get(id) ?? offerById.get(id.slice(-8).toLowerCase());
};
export const findHost = (key: string) => market().hosts.find(({ record }) => record.id === key || record.pretty_url === key);

const bookableOf = (offer: Offer) => ({ ...offer, isAway });

/** The host's starting times on a day. */
export const timesOf = (offer: Offer, host: ExperienceHost, day: string) => startingTimes(bookableOf(offer), host, day);

const QUARTER = 15 * 60 * 1000;
const agendas = new WeakMap<Offer, { at: number; byHost: Record<string, string[]>; days: string[] }>();

/** The bookable days of an experience, and of each of its hosts. */
export function agendaOf(offer: Offer) {
  const { experience } = offer;
  const at = Math.floor(Date.now() / QUARTER);
  const known = agendas.get(offer);
  if (known?.at === at) return known;
  const bookable = bookableOf(offer);
  const byHost = Object.fromEntries(experience.hosts.map((host) => [host.id, freeDays(bookable, host)]));
  const agenda = { at, byHost, days: [...new Set(Object.values(byHost).flat())].sort() };
  agendas.set(offer, agenda);
  return agenda;
}

/** Whether anybody leads the way in the coming months. */
export const canBeBooked = (offer: Offer) => agendaOf(offer).days.length > 0;

/** The record as of now, in the reader's language where it has been translated. */
export function present(offer: Offer, language: string | null | undefined): Experience {
  const { experience, place } = offer;
  const { reviews_count, average_rating } = experience.aggregates;
  const { count, mean } = withNewRatings(
    { count: reviews_count, mean: average_rating },
    ({ experienceId }) => experienceId === experience.id,
  );
  const introduced = (host: ExperienceHost) => ({
    ...host,
    personal_title: wordsOfHost(host.personal_title, language),
    long_bio: wordsOfHost(host.long_bio, language),
  });
  const words = wordsFor(experience, language);
  const told = {
    ...experience,
    ...words,
    lists: { ...(words.lists ?? experience.lists), starting_times: startsOn(offer, localTime(place.timeZone).day) },
    account: introduced(experience.account),
    hosts: experience.hosts.map(introduced),
  };
  return {
    ...told,
    ...ratedAs(count, Number(mean.toFixed(2)), told),
    availabledates: agendaOf(offer).days,
    timeZoneOffset: offsetOf(place.timeZone),
  };
}
