import { isFamilyFriendlyCity } from 'modules/search/family-friendly';
import { findFilter, type SearchFilters } from 'modules/search/search-filters';

/** A search for families in a city that has a landing page of its own for them. */
export const isFamilySearch = ({ city, activeFilters }: SearchFilters) =>
  !!findFilter(activeFilters, 'family-friendly') && isFamilyFriendlyCity(city);
