/*
 * Checks the limit of three, the order and the handling of repeats and null.
 */
import { expect, it } from 'vitest';
import type { Experience } from 'core/records/experience';
import { RecentlyViewedExperiences } from './recently-viewed';

it('remembers the last three experiences, each in the place that it was first seen at', () => {
  // "d" pushes out "a"; the second "b" changes nothing.
  for (const id of ['a', 'b', 'c', 'd', 'b']) RecentlyViewedExperiences.store({ id } as Experience);
  RecentlyViewedExperiences.store(null);
  expect(RecentlyViewedExperiences.getAll().map(({ id }) => id)).toEqual(['d', 'c', 'b']);
});
