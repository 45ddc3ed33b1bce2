import { Translator } from 'core/i18n/translator';

/** Keys that aren't made of the sub-category's own words. */
const OTHER_KEYS: Record<string, string> = { 'multi-day-trips': 'MultiDayTrip', 'sports-leisure': 'sportLeisure' };
const camelCase = (slug: string) => slug.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());

/** A sub-category in a word or two: "Local delicacies". One that has none is called by its slug. */
export const getShortCategory = (slug: string) =>
  Translator.translateText(`Experience.ShortCategory.${OTHER_KEYS[slug] ?? camelCase(slug)}`, undefined, slug);
