/*
 * Draws the star row in its different styles for the gallery, with the same seven scores in three
 * of them so that their roundings can be compared.
 */
import type { ComponentProps } from 'react';
import type { Examples } from 'modules/ui/examples';
import { Rating } from './Rating';

const scores = [0, 1, 2.3, 3.5, 4.3, 4.8, 5];

/**
 * The score is also the key of its element, so a list can't hold one twice.
 */
const row = (values: number[], props: Omit<ComponentProps<typeof Rating>, 'rating'>) => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: '8px 24px' }}>
    {values.map((value) => (
      <Rating key={value} rating={value} {...props} />
    ))}
  </div>
);

const examples: Examples = {
  title: 'Rating',
  cases: {
    'Whole stars': row(scores, {}),
    Partials: row(scores, { usePartials: true }),
    Condensed: row(scores, { usePartials: true, isCondensed: true }),
    'Out of 100': row([79, 81], { scale: 100 }),
    Large: <Rating rating={3.5} usePartials width={33} height={30} />,
    'Without a score': <Rating />,
  },
};
export default examples;
