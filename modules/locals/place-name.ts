import { PREMIUM_CITIES } from 'core/constants/cities';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';

type Place = Pick<LocalsSearchFilters, 'country' | 'city'>;

/** Where hosts are looked for, as guests read it. */
export const placeNameOf = ({ country, city }: Place) => (city ? formatCityName(city) : formatCountryName(country));

/** Hosts of some cities greet their guests on larger cards. */
export const isPremiumCity = ({ city }: Pick<Place, 'city'>) => PREMIUM_CITIES.includes(city.replaceAll('-', ' '));
