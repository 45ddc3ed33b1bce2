/*
 * Shows the rating with whole and partial stars, condensed, enlarged, on another scale and without
 * a score.
 */
import type { Examples } from '../examples';
import { Rating } from './Rating';

/**
 * Each score is also a key, so none may repeat. The fractions make whole and partial stars
 * comparable.
 */
const scores = [0, 1, 2.3, 3.5, 4.3, 4.8, 5];

const examples: Examples = {
  title: 'Rating',
  cases: {
    'Whole stars': scores.map((score) => <Rating key={score} rating={score} />),
    Partials: scores.map((score) => <Rating key={score} rating={score} usePartials />),
    Condensed: scores.map((score) => <Rating key={score} rating={score} usePartials isCondensed />),
    'Out of 100': [79, 81].map((score) => <Rating key={score} rating={score} scale={100} />),
    Large: <Rating rating={3.5} usePartials width={33} height={30} />,
    'Without a score': <Rating />,
  },
};
export default examples;
