import { FAMILY_FRIENDLY_CITIES } from 'core/constants/cities';
import { slugify } from 'core/text/slugify';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';

/** A search for families in a city that has a landing page of its own for them. */
export const isFamilySearch = ({ city, activeFilters }: SearchFilters) =>
  !!findFilter(activeFilters, 'family-friendly') && FAMILY_FRIENDLY_CITIES.includes(slugify(city ?? ''));
