import { FAMILY_FRIENDLY_CITIES } from 'core/constants/cities';
import { slugify } from 'core/text/slugify';

/** Whether a city, by its name, has experiences made for children. */
export const isFamilyFriendlyCity = (city?: string | null) => FAMILY_FRIENDLY_CITIES.includes(slugify(city ?? ''));
