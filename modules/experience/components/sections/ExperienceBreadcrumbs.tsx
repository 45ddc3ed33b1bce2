/*
 * Builds the trail from the country through area, category and subcategory to the title, and
 * passes it to Breadcrumbs. Each level's path extends that of the level above. A category or
 * subcategory that the catalogue doesn't have is logged, and its crumb is left out.
 */
import { useEffect } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { Logger } from 'core/http/logger';
import type { Experience } from 'core/records/experience';
import { slugify } from 'core/text/slugify';
import { Breadcrumbs, type Crumb } from 'modules/page/components/Breadcrumbs';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { CATEGORIES } from 'modules/search/catalogue/filter-options';
import { SUBCATEGORIES } from 'modules/search/catalogue/subcategory-options';
import type { FilterOption } from 'modules/search/search-filters';

/**
 * The first option that matches by either field wins; without a match the result is undefined.
 */
const find = (options: readonly FilterOption[], wanted: string) =>
  options.find(({ value, queryValue }) => value === wanted || queryValue === wanted);

/** From the country down to the experience. */
export function ExperienceBreadcrumbs({ experience }: { experience: Experience }) {
  const { country, area, experienceType, subCategoryFormatted, title } = experience;
  const isMobile = useIsMobile();
  const category = find(CATEGORIES, experienceType);
  const subCategory = find(SUBCATEGORIES, subCategoryFormatted);

  // Logging in an effect keeps rendering free of side effects, and the same miss isn't reported
  // again at each render.
  useEffect(() => {
    if (!category) Logger.error(`[findCategory] Category not found: ${experienceType}`);
    if (!subCategory) Logger.error(`[findSubcategory] Subcategory not found: ${subCategoryFormatted}`);
  }, [category, subCategory, experienceType, subCategoryFormatted]);

  // Two places whose slugs are a and b give /experiences/a/b/, with a slash at the end.
  const pathTo = (...places: string[]) => `/experiences/${places.map(slugify).join('/')}/`;
  const trail: Crumb[] = [
    { text: formatCountryName(country), path: pathTo(country) },
    { text: formatCityName(area), path: pathTo(country, area) },
    { text: category?.name ?? '', path: category && pathTo(country, area, category.value) },
    {
      text: (category && subCategory?.name) ?? '',
      path: category && subCategory && pathTo(country, area, category.value, subCategory.value),
    },
    { text: title },
  ];
  // Unknown levels have an empty text and drop out here. A known subcategory goes too when its
  // category is unknown, as its path would lack a segment.
  return <Breadcrumbs paths={trail.filter(({ text }) => text)} structuredDataOnly={isMobile} />;
}
