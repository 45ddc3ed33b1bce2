/*
 * Checks the pure helpers behind the overview page: which experiences are picked, how a place
 * becomes a path and which title wins.
 */
import { expect, test } from 'vitest';
import type { Experience } from 'core/records/experience';
import type { TopTours } from 'core/records/search';
import { getOverviewHeaderContent, pickTopCategoryExperiences, placePath } from './overview';

/**
 * Builds search buckets from category and id; an undefined id makes a bucket without hits.
 */
const best = (tours: Record<string, string | undefined>): TopTours => ({
  buckets: Object.entries(tours).map(([key, id]) => ({
    key,
    doc_count: 1,
    top_tours_hits: { hits: { hits: id ? [{ _id: id, _source: { id } as Experience }] : [] } },
  })),
});

test('takes the best of each kind once, in the order that guests like', () => {
  // "food" also leads home-dinners, so that category drops out, and "other food" loses to the
  // food-tours already picked. The unlisted key is ignored. The trip comes last because the second
  // group is added after the whole first one.
  const picked = pickTopCategoryExperiences({
    top_tours: best({ 'night-tours': 'night', 'food-tours': 'food', 'home-dinners': 'food', workshops: undefined }),
    top_second_subcategory_tours: best({ 'food-tours': 'other food', 'day-trips': 'trip', unheard: 'x' }),
  });
  expect(picked.map(({ category, experience }) => [category, experience.id])).toEqual([
    ['food-tours', 'food'],
    ['night-tours', 'night'],
    ['day-trips', 'trip'],
  ]);
});

test.each([
  [{}, '/'],
  [{ country: 'italy' }, '/italy/'],
  [{ country: 'italy', city: 'rome' }, '/italy/rome/'],
  [{ city: 'rome' }, '/'],
])('never builds a path from a missing country (%#)', (place, path) => {
  expect(placePath(place)).toBe(path);
});

test.each([
  ['?k=%3Cb%3EFood%3C%2Fb%3E', 'Food'],
  ['?k=%3Cb%3E%3C%2Fb%3E', 'Rome for you'],
  ['', 'Rome for you'],
])('greets with the words of a link %s', (search, title) => {
  // The second link holds tags without words, so the title falls back to this one.
  const content = { headerTitle: 'Rome for you' };
  expect(getOverviewHeaderContent(content, search, 'Rome', (key: string) => key).title).toBe(title);
});
