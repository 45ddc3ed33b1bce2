/*
 * Holds the catalogue of sub-categories, with the usual price, length, group size, starting times
 * and pictures of each, and finds one of them by its slug. The rows are written in a short form
 * that a small builder unfolds into full records while the module loads. After that the table
 * stays as it is, and lookups walk through it from the top. Both imports are types, so nothing
 * else has to be loaded first.
 */
import type { Experience } from 'core/records/experience';
import type { ThemeName } from './themes';

/** A sub-category, and what is usual there. */
export interface Kind {
  /** As addresses and filters have it. */
  readonly slug: string;
  /**
   * For people to read, and not unique: "Workshops" is the name of both an activity and an online
   * kind. Tell kinds apart by slug.
   */
  readonly name: string;
  /**
   * The main category above this one: tours, activities or online.
   */
  readonly type: Experience['experienceType'];
  /**
   * Several kinds may share a theme, and all the online ones have the theme "online", so it can't
   * stand in for the slug.
   */
  readonly theme: ThemeName;
  /** Euros for each of two guests in Rome, for as many hours as is usual. */
  readonly price: number;
  /**
   * May have a half, as in 2.5, and may be longer than a day: multi day trips have 32.
   */
  readonly hours: number;
  /**
   * Runs from 4 for photo tours to 30 for some of the online kinds.
   */
  readonly maxPeople: number;
  /**
   * On a 24-hour clock with a leading zero, earliest first. Keep both, since times written like
   * this also sort correctly as text.
   */
  readonly startingTimes: readonly string[];
  /** What its pictures show, the best first. */
  readonly pictures: readonly string[];
}

/**
 * Shared by kinds that start before noon. City highlights tours spread it into a longer list of
 * their own, with two afternoon times after it, so a change here reaches them too.
 */
const MORNING = ['09:00', '09:30', '10:00', '10:30', '11:00'];
/**
 * Three kinds hold this very array, not copies of it, so a change made in place would show up in
 * all three.
 */
const DAY = ['09:30', '10:00', '11:00', '14:00', '15:00', '16:30'];

/**
 * The three numbers are price, hours and people, in that order: [62, 3, 8] is 62 euros, 3 hours
 * and at most 8 guests. The compiler can't notice two of them swapped. Pictures are split at
 * single spaces, so "cellar dinner" gives two names, and a double space would add an empty one.
 */
const kind = (
  type: Kind['type'],
  slug: string,
  name: string,
  theme: ThemeName,
  [price, hours, maxPeople]: [number, number, number],
  startingTimes: readonly string[],
  pictures: string,
): Kind => ({ type, slug, name, theme, price, hours, maxPeople, startingTimes, pictures: pictures.split(' ') });

/**
 * Grouped as tours, activities and online. Slugs have to be unique across all groups, which is why
 * "workshops" and "workshop" differ by a letter. They don't always follow from the name either:
 * "Mind & Body" has the slug "sports-wellness".
 */
export const KINDS: readonly Kind[] = [
  kind(
    'tours',
    'food-tours',
    'Food tours',
    'eat',
    [62, 3, 8],
    ['10:30', '11:00', '11:30', '17:00', '17:30', '18:00'],
    'market plates cafe foodcart',
  ),
  kind('tours', 'food-tours-tastings', 'Food tours and tastings', 'eat', [52, 2, 8], MORNING, 'coffee plates market'),
  kind(
    'tours',
    'city-highlight-tours',
    'City highlights tours',
    'walk',
    [54, 3, 10],
    [...MORNING, '14:00', '15:30'],
    'skyline street',
  ),
  kind('tours', 'off-the-beaten-track', 'Off the beaten track tours', 'walk', [50, 2.5, 8], DAY, 'street lane cafe'),
  kind('tours', 'night-tours', 'Night tours', 'night', [58, 2.5, 8], ['18:30', '19:00', '19:30', '20:30', '21:00'], 'night'),
  kind(
    'tours',
    'skip-the-line-tours',
    'Skip the line tours',
    'museum',
    [54, 2.5, 8],
    ['08:30', '09:00', '10:00', '14:30', '15:30'],
    'museum',
  ),
  kind('tours', 'day-trips', 'Day trips', 'trip', [138, 8, 7], ['07:30', '08:00', '08:30', '09:00'], 'farm picnic country'),
  kind('tours', 'multi-day-trips', 'Multi day trips', 'trip', [295, 32, 6], ['08:00', '08:30'], 'country picnic'),
  kind('tours', 'photo-tours', 'Photo tours', 'photo', [72, 2.5, 4], ['07:00', '08:00', '16:30', '17:30'], 'skyline street'),
  kind(
    'tours',
    'shopping-tours',
    'Shopping tours',
    'shop',
    [56, 2.5, 6],
    ['10:00', '11:00', '14:30', '15:00'],
    'bazaar stalls lane',
  ),
  kind('tours', 'art-culture-tours', 'Art & Culture Tours', 'walk', [60, 2.5, 8], DAY, 'museum street'),
  kind(
    'tours',
    'wine-beer-tours',
    'Wine & Beer tours',
    'drink',
    [84, 3.5, 8],
    ['11:00', '15:00', '16:30', '17:30', '18:00'],
    'cellar dinner',
  ),
  kind(
    'activities',
    'home-dinners',
    'Home dinners',
    'table',
    [56, 3, 10],
    ['18:30', '19:00', '19:30', '20:00'],
    'home kitchen plates',
  ),
  kind(
    'activities',
    'cooking-classes',
    'Cooking classes',
    'cook',
    [74, 3.5, 8],
    ['10:00', '10:30', '16:00', '17:00'],
    'stove board plates',
  ),
  kind(
    'activities',
    'wildlife-nature',
    'Wildlife & Nature',
    'outdoors',
    [68, 4, 8],
    ['07:00', '07:30', '08:30', '09:00'],
    'jungle garden country',
  ),
  kind('activities', 'workshops', 'Workshops', 'craft', [62, 3, 6], ['10:00', '10:30', '14:00', '15:00'], 'handiwork'),
  kind(
    'activities',
    'sports-leisure',
    'Sports & Leisure',
    'outdoors',
    [46, 2.5, 8],
    ['07:00', '08:00', '09:00', '17:00'],
    'street country',
  ),
  kind(
    'activities',
    'food-drink-tastings',
    'Food & Drink tastings',
    'eat',
    [44, 2, 8],
    ['11:30', '15:00', '16:00', '17:30'],
    'plates coffee',
  ),
  kind('activities', 'other', 'Other', 'walk', [58, 2.5, 10], DAY, 'street'),

  kind(
    'online',
    'cooking-class',
    'Cooking Classes',
    'online',
    [24, 1.5, 20],
    ['11:00', '17:00', '18:00', '19:00'],
    'board stove plates',
  ),
  kind('online', 'workshop', 'Workshops', 'online', [22, 1.5, 16], ['11:00', '15:00', '18:00'], 'handiwork'),
  kind('online', 'local-lifestyle', 'Local Lifestyle', 'online', [15, 1, 30], ['10:00', '16:00', '19:00'], 'online street'),
  kind(
    'online',
    'history-tales',
    'History & Tales',
    'online',
    [14, 1, 30],
    ['11:00', '17:00', '19:00', '20:00'],
    'skyline online',
  ),
  kind('online', 'sports-wellness', 'Mind & Body', 'online', [12, 1, 20], ['07:30', '08:00', '18:00'], 'online'),
  kind('online', 'music', 'Music', 'online', [18, 1, 30], ['18:00', '19:00', '20:00'], 'night'),
  kind('online', 'city-discovery', 'City Discovery', 'online', [16, 1, 30], ['10:00', '15:00', '18:00'], 'skyline street'),
  kind('online', 'virtual-attractions', 'Virtual Attractions', 'online', [17, 1, 30], ['11:00', '16:00', '19:00'], 'museum'),
  kind('online', 'drinks-tastings', 'Drinks & Tastings', 'online', [26, 1.5, 12], ['17:00', '18:00', '19:00'], 'online'),
];

/**
 * Compares the whole slug, capitals included, and gives undefined for one that isn't in the table,
 * so callers have to deal with that.
 */
export const kindOf = (slug: string) => KINDS.find((known) => known.slug === slug);
