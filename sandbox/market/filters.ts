import type { ExperienceHost } from 'core/records/host';
import { LANGUAGES } from '../data/languages';
import { agendaOf, canBeBooked, timesOf, type Offer } from './market';
import { placeSlug } from './ids';
import { readKeywords } from './keywords';
import { pricePerPerson } from './prices';
import { addDays, isDay, localTime } from './clock';

/** One filter of a search: what an offer counts for, and which of those values are chosen. */
export interface Filter {
  readonly valuesOf: (offer: Offer) => readonly string[];
  readonly chosen: ReadonlySet<string>;
}

export type FilterName =
  | 'experienceTypes'
  | 'subcategories'
  | 'tags'
  | 'cuisines'
  | 'languages'
  | 'transport_mode'
  | 'durationRanges'
  | 'priceRanges'
  | 'family_friendly';

export interface Search {
  readonly filters: Readonly<Record<FilterName, Filter>>;
  /** Place, people, days and words: what no facet counts. */
  readonly fits: (offer: Offer) => boolean;
  /** Whether it can be booked at the place. */
  readonly isAt: (offer: Offer) => boolean;
  /** How well it answers the asked words: the more, the further up. */
  readonly closenessOf: (offer: Offer) => number;
  /** Who pays at an experience; nothing when nobody has said how many come. */
  readonly payersOf: (offer: Offer) => number | undefined;
}

/** Other names under which the program asks for a value. */
const ALIASES = new Map([
  ['city-tours', 'city-highlight-tours'],
  ['tastings', 'food-drink-tastings'],
  ['Nepali', 'Nepali'], // the only value with a capital
  ['walking', 'walkingtour'],
  ['boat', 'boattour'],
  ['bike', 'bicycletour'],
  ['motor', 'motortour'],
  ['tuk-tuk', 'tuktuk'],
  ['public-transport', 'publictransport'],
]);

const durationRange = ({ experience }: Offer) => {
  const { duration_days, duration, duration_minutes } = experience.attributes;
  const hours = Number(duration_days) * 24 + Number(duration) + Number(duration_minutes) / 60;
  if (hours < 3) return 'less-than-3-hours';
  return hours <= 5 ? 'half-day' : 'full-day';
};
const priceRange = (price: number) => {
  if (price <= 30) return 'cheap';
  return price <= 60 ? 'medium-priced' : 'luxury';
};
export const transportOf = ({ experience }: Offer) => {
  const mode = experience.attributes.transportMode.toLowerCase();
  return mode === 'notapplicable' ? [] : [mode];
};
/** The languages' own names in lower case, as filters have them. */
export const languagesOf = (hosts: readonly ExperienceHost[]) => [
  ...new Set(hosts.flatMap(({ languages }) => languages.map(({ language_code }) => LANGUAGES[language_code]!.toLowerCase()))),
];

const numberOf = (text: string | null) => Math.max(0, Math.floor(Number(text)) || 0);
const isSamePlace = (asked: string | null, name: string) => !asked || placeSlug(asked) === placeSlug(name);
export const isAtPlace = (query: URLSearchParams, { country, city }: { country: string; city: string }) =>
  isSamePlace(query.get('location.country'), country) && isSamePlace(query.get('location.city'), city);

/** How many hours away a start may be to count as "now". */
const SOON = 3;

/** Whether somebody can lead the way "now", "today" or "tomorrow", by the clocks of the place. */
export function isFree(offer: Offer, when: string) {
  const { day, time } = localTime(offer.place.timeZone);
  if (when !== 'now') return agendaOf(offer).days.includes(when === 'tomorrow' ? addDays(day, 1) : day);
  const latest = Number(time.slice(0, 2)) + SOON;
  return offer.experience.hosts.some((host) => timesOf(offer, host, day).some((start) => parseInt(start, 10) < latest));
}

/** Reads the query of a search, as the program writes it. */
export function readSearch(query: URLSearchParams): Search {
  const chosen = (name: string) => new Set(query.getAll(name).map((value) => ALIASES.get(value) ?? value.toLowerCase()));
  const adults = numberOf(query.get('adults'));
  const children = numberOf(query.get('children'));
  const payersOf = ({ experience }: Offer) => (adults ? adults + (experience.is_family_friendly ? 0 : children) : undefined);
  const from = query.get('date.from') ?? '';
  const to = query.get('date.to') ?? '';
  const { isMeant, closenessOf } = readKeywords(query);
  const availabilities = [...chosen('other.availability.items[]')];
  /** The asked days. "Today" is that of the place, whatever day it is for those who ask. */
  const daysAt = ({ place }: Offer) => {
    if (availabilities.length === 0) return [from, isDay(to) ? to : from] as const;
    const { day } = localTime(place.timeZone);
    const asked = availabilities.includes('tomorrow') ? addDays(day, 1) : day;
    return [asked, asked] as const;
  };
  /** Who can lead the way in the asked days: a language counts only if its speaker is free. */
  const freeHosts = (offer: Offer) => {
    const { hosts } = offer.experience;
    const [first, last] = daysAt(offer);
    if (!isDay(first)) return hosts;
    const { byHost } = agendaOf(offer);
    return hosts.filter(({ id }) => byHost[id]!.some((day) => day >= first && day <= last));
  };
  const isAt = (offer: Offer) => isAtPlace(query, offer.place) && canBeBooked(offer);
  const fits = (offer: Offer) => {
    const { experience } = offer;
    if (!isAt(offer) || adults + children > experience.maxPeople) return false;
    if (query.get('date.instantconfirmation') === 'true' && experience.attributes.instantConfirmation !== 'true') return false;
    if (freeHosts(offer).length === 0) return false;
    if (availabilities.length > 0 && !availabilities.some((when) => isFree(offer, when))) return false;
    return isMeant(offer);
  };
  return {
    isAt,
    fits,
    closenessOf,
    payersOf,
    filters: {
      experienceTypes: { chosen: chosen('activityType.activity'), valuesOf: ({ experience }) => [experience.experienceType] },
      subcategories: { chosen: chosen('subcategory.items[]'), valuesOf: ({ experience }) => [experience.subCategoryFormatted] },
      tags: { chosen: chosen('tags.items[]'), valuesOf: ({ experience }) => experience.tags },
      cuisines: {
        chosen: new Set([...chosen('cuisines.items'), ...chosen('cuisines.items[]')]),
        valuesOf: ({ experience }) => experience.cuisines,
      },
      languages: { chosen: chosen('languages.items[]'), valuesOf: (offer) => languagesOf(freeHosts(offer)) },
      transport_mode: { chosen: chosen('other.transport_mode.items[]'), valuesOf: transportOf },
      durationRanges: { chosen: chosen('duration.items[]'), valuesOf: (offer) => [durationRange(offer)] },
      priceRanges: {
        chosen: chosen('price.items[]'),
        valuesOf: (offer) => [priceRange(pricePerPerson(offer.experience, payersOf(offer)))],
      },
      family_friendly: {
        chosen: new Set(query.get('other.familyfriendly') === 'true' ? ['T'] : []),
        valuesOf: ({ experience }) => [experience.is_family_friendly ? 'T' : 'F'],
      },
    },
  };
}

/** Whether an offer passes every filter but one: the counts of a filter leave its own choice out. */
export const passes = ({ filters }: Search, offer: Offer, except?: FilterName) =>
  Object.entries(filters).every(
    ([name, { chosen, valuesOf }]) => name === except || chosen.size === 0 || valuesOf(offer).some((value) => chosen.has(value)),
  );
