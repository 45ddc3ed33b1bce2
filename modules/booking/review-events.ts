/*
 * Gathers the analytics events of the review pages, so that their wording is kept in one place.
 * Most go through trackEvent, which takes two descriptions of the same event, one by type and
 * subject, the other by category, action and label.
 */
import { Analytics } from 'core/analytics/analytics';
import { trackEvent } from 'core/analytics/track-event';

/**
 * Not used by viewLogin, which spells out its own category.
 */
const category = 'Review page';

/** What guests do on the way to a review. */
export const reviewEvents = {
  viewForm: () =>
    trackEvent(
      { type: 'view', subject: 'review form', valueString: 'review form' },
      { category, action: 'View', label: 'Review Form' },
    ),
  viewWritten: () =>
    trackEvent(
      { type: 'view', subject: 'Already reviewed', value: 'already reviewed', valueString: 'already reviewed' },
      { category, action: 'View', label: 'Already reviewed' },
    ),
  viewLogin: () =>
    trackEvent(
      { type: 'view', subject: 'login', id: 'review', value: 'review', valueString: 'review' },
      { category: 'Review Page', action: 'View', label: 'Login' },
    ),
  submit(rating: number) {
    // A rating of 4 gives "Rating: 4" here, while submitted writes "Rating 4" without the colon.
    const text = `Rating: ${rating}`;
    trackEvent(
      { type: 'click', subject: 'Submit review', value: text, valueString: text },
      { category, action: 'Submit review', label: String(rating) },
    );
  },
  // Needs the id of the review, so it can be sent only once there is one.
  submitted: (rating: number, id: string) =>
    trackEvent(
      { type: 'submit', subject: 'Submitted review', id, value: String(rating), valueString: `Rating ${rating}` },
      { category, action: 'Submitted review', label: id, value: { review_id: id } },
    ),
  // Calls Analytics directly, with the message as the label's counterpart.
  failed: (message: string) => Analytics.track(category, 'Error submit review', message),
  next: () =>
    trackEvent(
      { type: 'click', subject: 'next button', value: { destination: 'suggestions' }, valueString: 'to: suggestions' },
      { category, action: 'Next' },
    ),
};
