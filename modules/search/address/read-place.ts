import type { ApprovedLocation } from 'core/records/location';
import { slugify } from 'core/text/slugify';

export type Place = Pick<ApprovedLocation, 'country' | 'city'>;

/** The place that is named among the words of an address, in the form in which the approved locations have it. */
export function readPlace(words: readonly string[], places: readonly Place[]) {
  const inCountry = places.filter(({ country }) => words.includes(slugify(country)));
  // A city that is called like its country is named twice.
  const found = inCountry.find(({ country, city }) => {
    const at = words.lastIndexOf(slugify(city));
    return at >= 0 && at !== words.indexOf(slugify(country));
  });
  return { country: (found ?? inCountry[0])?.country ?? null, city: found?.city ?? null };
}
