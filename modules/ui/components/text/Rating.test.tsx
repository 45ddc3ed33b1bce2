/*
 * Tells the stars apart by the markup inside their svg elements, so the tests need no class names.
 * Each known star is rendered once when the module loads, and its drawing becomes the key to a
 * letter.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, it } from 'vitest';
import { StarIcon } from 'modules/icons/components/StarIcon';
import { StarOutlineIcon } from 'modules/icons/components/StarOutlineIcon';
import { Rating, RatingStar } from './Rating';

const drawings = (node: ReactNode) => [...render(node).container.querySelectorAll('svg')].map((svg) => svg.innerHTML);

/** A letter for every star there is: whole ones are full or empty, partial ones are filled by 0 to 4 parts. */
const letters = new Map([
  [drawings(<StarIcon />)[0], 'F'],
  [drawings(<StarOutlineIcon />)[0], 'E'],
  ...[0.1, 0.4, 0.6, 0.95, 1].map((value, parts) => [drawings(<RatingStar value={value} />)[0], String(parts)] as const),
]);

// With a scale, 7 of 10 is 3.5 and rounds up to 4 whole stars. In parts, 4.3 leaves about 0.3 for
// the last star, which falls under 0.4: part 1.
it.each([
  [{ rating: 4.5 }, 'FFFFE', '4.5 / 5'],
  [{ rating: 7, scale: 10 }, 'FFFFE', '4 / 5'],
  [{ rating: 81, scale: 100 }, 'FFFFF', '5 / 5'],
  [{ rating: null, scale: 100 }, 'FFFFF', '5 / 5'],
  [{ usePartials: true }, '44444', '5 / 5'],
  [{ rating: 4.3, usePartials: true }, '44441', '4.3 / 5'],
  [{ rating: 2.5, usePartials: true }, '44200', '2.5 / 5'],
  [{ rating: 3.8, usePartials: true }, '44430', '3.8 / 5'],
  [{ rating: 4.97, usePartials: true }, '44444', '5 / 5'],
])('%o draws %s and says %s', (props, stars, label) => {
  const row = <Rating {...props} />;
  // A drawing that isn't in the map gives undefined, which fits no letter.
  expect(drawings(row).map((star) => letters.get(star))).toEqual([...stars]);
  expect(render(row).container.firstElementChild!.getAttribute('aria-label')).toBe(label);
});
