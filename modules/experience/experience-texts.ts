import { formatDuration } from 'core/i18n/duration-text';
import { Translator } from 'core/i18n/translator';
import type { Experience } from 'core/records/experience';
import { formatCuisineName, formatSubCategory } from 'modules/search/catalogue/display-names';

const toNumber = (text?: string) => parseInt(text ?? '', 10) || 0;

/** "2.5 hours", "2 days". */
export function getExperienceDuration({ attributes }: Pick<Experience, 'attributes'>) {
  const { duration, duration_minutes, duration_days } = attributes;
  return formatDuration(toNumber(duration) + toNumber(duration_minutes) / 60, toNumber(duration_days));
}

const NAMED_WITH_CUISINE = ['Home dinners', 'Cooking classes'];

type Categorized = Pick<Experience, 'attributes' | 'cuisines'> & Partial<Pick<Experience, 'subCategoryFormatted'>>;

/** "Food tours", "Italian home dinners"; empty without a sub-category. */
export function getSubCategoryText({ attributes, cuisines, subCategoryFormatted }: Categorized) {
  const { subCategory } = attributes;
  if (!subCategory) return '';
  const cuisine = NAMED_WITH_CUISINE.includes(subCategory) ? formatCuisineName(cuisines?.[0]) : '';
  const name = formatSubCategory(subCategoryFormatted || subCategory);
  if (!cuisine) return name;
  // Only in English does the name come second.
  const subCategoryName = Translator.getLanguageCode() === 'en' ? name.toLowerCase() : name;
  return Translator.translateText('Experience.subCategoryWithCuisine', { cuisine, subCategory: subCategoryName });
}

/** What the main photo shows, for readers and for picture searches. */
export const getPhotoText = ({ title, clean_city, mainPhoto }: Pick<Experience, 'title' | 'clean_city' | 'mainPhoto'>) =>
  `${title} in ${clean_city} - ${mainPhoto.split('/').at(-1)}`;

export const getReviewsText = (nrOfReviews: number) =>
  Translator.translateText(nrOfReviews === 1 ? 'Common.Review.review' : 'Common.Review.reviews', { nrOfReviews });

/** The host whom a card is about: the wanted one, or the one who leads the experience. */
export function getCardHost(
  { hosts = [], account }: Pick<Experience, 'account'> & Partial<Pick<Experience, 'hosts'>>,
  id?: string,
) {
  const [first = account] = hosts;
  return id ? ([...hosts, account].find((host) => host?.id === id) ?? first) : first;
}
