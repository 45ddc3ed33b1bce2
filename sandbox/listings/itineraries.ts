/*
 * Turns the marketplace's shared tours into itineraries for their hosts, recommends further tours
 * to a host, and adds an account to a tour's hosts. Both lists start from the market's offers,
 * filter them by who leads them, and pass what remains through itineraryOf, which derives tier,
 * concept, times and meeting place from the experience. Joining writes a longer host list through
 * changeExperience, and that same list is what isLedBy reads to tell a host's own tours from those
 * that can be recommended.
 */
import type { Context } from 'hono';
import type { Account } from 'core/records/account';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import type { Criterion, Itinerary, ItineraryRecommendation } from 'core/records/itinerary';
import { HOST_IDS } from '../data/accounts';
import { LANGUAGES } from '../data/languages';
import { changeExperience, findHost, market, present, type Offer } from '../market/market';
import { mixed } from '../market/ranking';

/** What the designers noted of each kind: tier, concept, and what its hosts have to know. */
const DESIGNS: Readonly<Record<string, readonly [tier: string, concept: string, expertise: string]>> = {
  'food-tours': ['food', 'Taste Trail', 'FoodTours LocalMarkets'],
  'city-highlight-tours': ['city', 'First Steps', 'HistoryTours'],
  'off-the-beaten-track': ['city', 'Off the Beaten Track', 'StreetArt LocalMythsLegendsGhostTales'],
  'night-tours': ['city', 'City by Night', ''],
  'skip-the-line-tours': ['attractions', 'Skip the Line + Secret Corners', 'HistoryTours ArtTours'],
  'day-trips': ['day-trips', 'Day Trip Area-Region', 'NatureTours'],
};
/** The transport of experiences, by its name in the profile of a host. */
const TRANSPORT: Readonly<Record<string, string>> = { car: 'Car', boatTour: 'Boat', publicTransport: 'PublicTransport' };

/**
 * Splits a space-separated list into criteria. The check for an empty string matters because
 * ''.split(' ') gives [''], which would become one criterion with an empty type instead of none.
 */
const criteria = (names: string): Criterion[] => (names ? names.split(' ').map((type) => ({ type })) : []);

/** Euros for the whole booking, by the number of guests. */
const pricesOf = ({ pricing }: Experience) =>
  Object.fromEntries(
    Object.entries(pricing.searchable_price).map(([guests, price]) => [
      guests,
      { value: price * Number(guests), currency: 'EUR' },
    ]),
  );

/** A tour that many share, as its hosts read it. */
function itineraryOf({ experience }: Offer): Itinerary {
  const { attributes, lists, subCategoryFormatted, address } = experience;
  // A category without a design counts as an open city route that asks for no expertise. The tier
  // also decides licenceRequired further down, so only designs in the 'attractions' tier demand a
  // licence.
  const [tier, concept, expertise] = DESIGNS[subCategoryFormatted] ?? ['city', 'Open Route', ''];
  // Sorts a copy, since sort works in place and would reorder the experience's own list. Of the
  // sorted times only the first and last are used: 14:00, 09:30 and 18:00 become a week from 09:30
  // to 18:00.
  const starts = [...lists.starting_times].sort();
  const meetingPoint = attributes.meetingPoint ?? '';
  // Splits the meeting point into spot and street at "on", "in front of" or "at", if a capitalised
  // name follows: "Under the clock, in front of the Pantheon" gives "Under the clock" and "the
  // Pantheon", whose first letter is raised below. Without a match the whole text is the spot and
  // the city stands in for the street.
  const [, spot = meetingPoint, street = experience.city] =
    /^(.+?),? (?:on|in front of|at) ((?:the )?\p{Lu}.+)$/u.exec(meetingPoint) ?? [];
  return {
    itineraryId: experience.id,
    tier,
    concept,
    hosts: experience.hosts.map(({ id, photo }) => ({ accountId: id, photo })),
    startingTimes: { week: { start: starts[0] ?? '10:00', end: starts.at(-1) ?? '10:00' } },
    meetingPoint: {
      geoPoint: { lat: address.location.lat, lng: address.location.lon },
      description: street.charAt(0).toUpperCase() + street.slice(1),
      exactSpot: spot.charAt(0).toUpperCase() + spot.slice(1),
    },
    pointsOfInterest: experience.schedule.map(({ when, what }) => ({ description: `${when}. ${what}` })),
    details: {
      duration: {
        days: Number(attributes.duration_days),
        hours: Number(attributes.duration),
        minutes: Number(attributes.duration_minutes),
      },
      district: /\b(Trastevere|Testaccio|Monti|Pigneto)\b/.exec(`${experience.title} ${meetingPoint}`)?.[0],
      maxNumberOfGuests: experience.maxPeople,
      guestPickup: attributes.meetOption === 'guest-pickup',
      inclusions: lists.included,
      exclusions: lists.notIncluded,
      hostCriteria: {
        transportRequired: criteria(TRANSPORT[attributes.transportMode] ?? ''),
        expertise: criteria(expertise),
        licenceRequired: tier === 'attractions',
      },
    },
    propositions: {
      tavendi: {
        title: experience.title,
        details: { photos: experience.photos, pricing: { pricingPerNrOfGuestsPublic: pricesOf(experience) } },
      },
    },
  };
}

/**
 * Takes the host first and the offer second, so that it can be handed to filter directly or
 * negated for a single offer.
 */
const isLedBy = (id: string) => (offer: Offer) => offer.experience.hosts.some((host) => host.id === id);
const sharedTours = () =>
  market().offers.filter(({ experience }) => experience.is_originals && experience.experienceType !== 'online');

export const itinerariesOf = (hostId: string) => sharedTours().filter(isLedBy(hostId)).map(itineraryOf);

/**
 * Popularity follows the position in the list, not a measured figure. There are three labels for
 * up to four tours, so the fourth repeats the last one.
 */
const POPULARITY = ['VeryHighPopularity', 'HighPopularity', 'MediumPopularity'];
const MOST = 4;

/** The best known shared tours of the host's city that they don't lead yet. Nobody who is away is asked. */
export function recommendationsFor({ id, address }: Account): ItineraryRecommendation[] {
  if (id === HOST_IDS.rafael) return [];
  // An account without an address has no city to compare, so no tour matches and the list stays
  // empty.
  const isNew = (offer: Offer) => offer.place.city === address?.city && !isLedBy(id)(offer);
  // The order that mixed returns decides both which four tours survive the cut and which
  // popularity each gets, so slicing has to come after it.
  return mixed(sharedTours().filter(isNew))
    .slice(0, MOST)
    .map((offer, i) => {
      // Rating, number of reviews and link come from the presented form of the offer, while the
      // itinerary is built from the offer itself.
      const { aggregates, reviews_count, pretty_url } = present(offer, null);
      return {
        hostItinerary: itineraryOf(offer),
        popularity: { type: POPULARITY[i] ?? POPULARITY.at(-1)! },
        reviewRate: aggregates.average_rating,
        nrOfReviews: reviews_count,
        experienceUrl: `/experience/${pretty_url}/`,
      };
    });
}

/** Somebody who has only an account, as guests see them beside a tour. */
const newHost = ({
  id,
  firstName,
  lastName,
  photo,
  personal_title,
  long_bio,
  pretty_url,
  languages,
}: Account): ExperienceHost => ({
  id,
  firstName,
  lastName,
  name: `${firstName} ${lastName}`,
  photo: photo ?? '',
  personal_title: personal_title ?? '',
  long_bio: long_bio ?? '',
  pretty_url: pretty_url ?? id,
  spokenLanguages: (languages ?? []).map(({ language_code }) => LANGUAGES[language_code] ?? language_code),
  languages: languages ?? [],
  host_rating: 100,
  reviews_count: 0,
});

/** From now on guests can choose this host for the tour. Says whether that was possible. */
export function join(c: Context, { experience }: Offer, account: Account) {
  // Refuses tours that aren't shared, and hosts who already lead this one, so that a repeated call
  // can't list somebody twice. Nothing has been changed when it returns false.
  if (!experience.is_originals || experience.hosts.some(({ id }) => id === account.id)) return false;
  // A host whom the market already knows keeps that record with its rating and reviews; only
  // others get one built from the account, starting with a rating of 100 and no reviews.
  const host = findHost(account.id)?.record ?? newHost(account);
  changeExperience(c, experience.id, { hosts: [...experience.hosts, host] });
  return true;
}
