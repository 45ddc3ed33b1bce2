/*
 * Checks the product data by parsing the text that is built, with a small tour whose fields each
 * test can replace.
 */
import { expect, it } from 'vitest';
import type { Experience } from 'core/records/experience';
import { buildProductJsonLd } from './product-json-ld';

const tour = (changes: object) =>
  ({
    id: 'one',
    pretty_url: 'tour-0a1b2c3d',
    title: 'Tour',
    teaser: '',
    pricing: { advertised_price_origin: { amount: { value: 35 } } },
    aggregates: { reviews_count: 0, experience_rating: 5.2 },
    ...changes,
  }) as Experience;

it('keeps what a host wrote inside its text', () => {
  // The line break becomes a space and the tags go, but the quotes must survive as JSON.
  const title = 'The "real"\n<b>Rome</b>';
  const teaser = '</script ><script>alert(1)//';
  // The last "<" opens no complete tag, so it stays in the description and has to be escaped in
  // the output.
  const text = buildProductJsonLd(tour({ title, teaser: `${teaser} <` }));
  expect(text).not.toContain('<');
  expect(JSON.parse(text)).toMatchObject({ name: 'The "real" Rome', description: 'alert(1)// <' });
});

it('has a rating only where there are reviews, and none above the best', () => {
  const ratingOf = (reviews_count: number) =>
    JSON.parse(buildProductJsonLd(tour({ aggregates: { reviews_count, experience_rating: 5.2 } }))).aggregateRating;
  // No reviews means no rating at all; with three, 5.2 is cut to 5.
  expect(ratingOf(0)).toBeUndefined();
  expect(ratingOf(3)).toMatchObject({ ratingValue: 5, reviewCount: 3 });
});
