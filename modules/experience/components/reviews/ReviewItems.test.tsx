/*
 * Renders ReviewItems inside a small stateful parent and checks the switch between original and
 * translated text, and when the buttons for translating and for further reviews appear. The
 * expected labels are German, so the language has to be set before the tests run.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, expect, it } from 'vitest';
import { useState } from 'react';
import { Translator } from 'core/i18n/translator';
import type { Review } from 'core/records/review';
import { ReviewItems } from './ReviewItems';

/**
 * The id also serves as name and title and begins the comment: 'Sergio' gives 'Sergio says'.
 * Entries in changes win, as they are spread last.
 */
const review = (id: string, changes: Partial<Review>) =>
  ({
    id,
    guest_name: id,
    created: '2030-05-01T10:00:00',
    rating: 5,
    comment: `${id} says`,
    title: `${id}`,
    ...changes,
  }) as Review;
const claire = review('Claire', { comment_translated: 'Claire sagt' });
const sergio = review('Sergio', {});

/**
 * ReviewItems keeps no translated state, so this parent does. With reviewCount fixed at 2, two
 * reviews are the whole list, while one leaves another to fetch.
 */
function Reviews({ reviews }: { reviews: Review[] }) {
  const [translated, setTranslated] = useState(false);
  const toggle = () => setTranslated(!translated);
  return (
    <ReviewItems
      reviews={reviews}
      reviewCount={2}
      loading={false}
      hasFailed={false}
      translated={translated}
      onFetchMoreReviews={() => {}}
      onToggleTranslated={toggle}
    />
  );
}

// TranslateButton renders nothing in English, so the first test needs another language.
beforeAll(() => Translator.setLanguageCode('de'));

it('shows translations on demand, and what has none as it was written', () => {
  render(<Reviews reviews={[claire, sergio]} />);
  fireEvent.click(screen.getByText('Text ins Deutsche übersetzen'));
  expect(screen.getByText('Claire sagt')).toBeTruthy();
  expect(screen.getByText('Sergio says')).toBeTruthy();
  expect(screen.queryByText('Mehr Bewertungen')).toBeNull(); // all are there
  fireEvent.click(screen.getByText('Originaltext anzeigen'));
  expect(screen.getByText('Claire says')).toBeTruthy();
});

it('has nothing to switch without translations, and more to read', () => {
  render(<Reviews reviews={[sergio]} />);
  expect(screen.queryByText('Text ins Deutsche übersetzen')).toBeNull();
  expect(screen.getByText('Mehr Bewertungen')).toBeTruthy();
});
