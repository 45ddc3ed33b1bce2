import type { Translate } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { OverviewSearchResult, TopTours } from 'core/records/search';
import { settings } from 'core/settings';
import { getAdvertisedTitle } from 'modules/discovery/landing-title';

/** Where the page is about; without a country it is about everything. */
export interface OverviewPlace {
  /** As addresses have them. */
  country?: string;
  city?: string;
  /** As guests read it. */
  destination: string;
}

/** "/italy/rome/", behind any of the addresses that list what is there. */
export const placePath = ({ country, city }: Pick<OverviewPlace, 'country' | 'city'>) =>
  `/${[country, country && city]
    .filter(Boolean)
    .map((name) => `${name}/`)
    .join('')}`;

const FALLBACK_PICTURE = `${settings.pictures}overview-page/header/FALLBACK_2`;

/** What stands over the page. The words of a campaign's link go before all others. */
export function getOverviewHeaderContent(
  content: OverviewSearchResult['content'] | undefined,
  search: string,
  destination: string,
  t: Translate<string>,
) {
  const title = destination ? t('OverviewPage.Header.title', { destination }) : t('Homepage.Hero.MainTitle');
  const description = destination ? t('OverviewPage.Header.subTitle', { destination }) : t('Homepage.Hero.SubText');
  return {
    title: getAdvertisedTitle(search) || content?.headerTitle || title,
    description: content?.description || description,
    image: content?.headerImage || FALLBACK_PICTURE,
  };
}

/** Sub-categories by how much guests like to begin with them. */
const TOP_CATEGORY_ORDER = [
  'city-highlight-tours',
  'food-tours',
  'day-trips',
  'off-the-beaten-track',
  'skip-the-line-tours',
  'night-tours',
  'cooking-classes',
  'art-culture-tours',
  'home-dinners',
  'photo-tours',
  'workshops',
  'wine-beer-tours',
  'shopping-tours',
  'wildlife-nature',
  'food-drink-tastings',
  'sports-leisure',
  'multi-day-trips',
];
const MOST = 10;

export interface TopCategory {
  category: string;
  experience: Experience;
}

const bestOf = ({ buckets }: TopTours): TopCategory[] =>
  TOP_CATEGORY_ORDER.flatMap((category) => {
    const experience = buckets.find(({ key }) => key === category)?.top_tours_hits.hits.hits[0]?._source;
    return experience ? { category, experience } : [];
  });

/** The best experience of each sub-category; no category and no experience comes twice. */
export function pickTopCategoryExperiences(
  aggregations: Pick<OverviewSearchResult['experiences']['aggregations'], 'top_tours' | 'top_second_subcategory_tours'>,
) {
  const picked: TopCategory[] = [];
  for (const next of [...bestOf(aggregations.top_tours), ...bestOf(aggregations.top_second_subcategory_tours)]) {
    const isThere = picked.some(({ category, experience }) => category === next.category || experience.id === next.experience.id);
    if (!isThere) picked.push(next);
  }
  return picked.slice(0, MOST);
}
