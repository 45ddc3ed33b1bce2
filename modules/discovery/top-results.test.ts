/*
 * Checks how many top results are picked and that their shuffled order can be repeated.
 */
import { expect, it } from 'vitest';
import { pickTopResults, shuffleTopResults } from './top-results';

/**
 * Online ones come first, so a pick that failed to skip them would show.
 */
const list = (offline: number, online = 0) => [
  ...Array.from({ length: online }, (_one, at) => ({ id: `online-${at}`, experienceType: 'online' as const })),
  ...Array.from({ length: offline }, (_one, at) => ({ id: `tour-${at}`, experienceType: 'tours' as const })),
];

// With 4 offline ones, or a `maxResults` of 4, fewer than five are available and three are picked;
// 2 offline ones give none.
it.each([
  [list(6), 40, undefined, 5],
  [list(6), 40, 3, 3],
  [list(4, 2), 6, undefined, 3],
  [list(6), 4, undefined, 3],
  [list(2, 3), 5, undefined, 0],
])('%# picks as many as there is choice for', (experiences, maxResults, limit, count) => {
  const picked = pickTopResults(experiences, maxResults, limit);
  expect(picked.map(({ id }) => id)).toEqual(['tour-0', 'tour-1', 'tour-2', 'tour-3', 'tour-4'].slice(0, count));
});

it('keeps the first in front of the others, who stay in their order all day', () => {
  const shown = shuffleTopResults(list(5)).map(({ id }) => id);
  expect(shown[0]).toBe('tour-0');
  expect([...shown].sort()).toEqual(list(5).map(({ id }) => id));
  expect(shuffleTopResults(list(5)).map(({ id }) => id)).toEqual(shown);
});
