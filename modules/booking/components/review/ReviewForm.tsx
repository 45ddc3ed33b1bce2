/*
 * Collects a rating, a title and a text, and posts them as the review of a trip. Every change is
 * kept in typedForms under the trip's id, so that a form opened again starts from what was typed
 * before. A successful send drops that draft, moves on to the suggestions page with the review in
 * the history state, and marks the trip as reviewed. A failed one is reported and thrown on to the
 * form.
 */
import clsx from 'clsx';
import { useEffect, useId } from 'react';
import { postReview } from 'core/api/reviews';
import { getGuestTrip } from 'core/api/trips';
import { isApiError } from 'core/http/api-client';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Account } from 'core/records/account';
import type { GuestTrip } from 'core/records/trip';
import { reviewEvents } from 'modules/booking/review-events';
import { markAsReviewed } from 'modules/booking/use-guest-trip';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { typedForms } from 'modules/ui/components/forms/typed-forms';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { HeartsField } from './HeartsField';
import styles from './Review.module.css';
import { ReviewHeader } from './ReviewHeader';

/** A longer title is cut off in some places. */
const TITLE_LENGTH = 42;

/**
 * The keys double as the names given to form.field; postReview gets them as title and comment.
 */
interface Draft {
  rating: number;
  review_title: string;
  review_text: string;
}

/** Posts a review. When the line breaks, the trip tells whether it has arrived, or other words have before. */
async function send(tripId: string, { rating, review_title, review_text }: Draft) {
  try {
    return await postReview({ rating, title: review_title, comment: review_text, trip_id: tripId });
  } catch (failure) {
    // A second failure here is swallowed, so that the caller sees the first one and not that of
    // the lookup.
    const trip = await getGuestTrip(tripId).catch(() => undefined);
    const review = trip?.review;
    // Text and rating have to match, the title is not compared. If a 9 with the same words is
    // found, the post had arrived and counts as a success.
    if (review?.comment === review_text && review.rating === rating) return review;
    // Another review stands there already: the trip is marked with that one, and the send still
    // fails.
    if (review) markAsReviewed(trip, review);
    throw failure;
  }
}

/** Where a guest says how a trip was. */
export function ReviewForm({ trip, account }: { trip: GuestTrip; account: Account }) {
  const { t } = useTranslation();
  const [titleId, textId] = [useId(), useId()];
  const { firstName: hostName, photo } = trip.host;
  useEffect(() => reviewEvents.viewForm(), []);
  // A kept draft wins over the defaults; without one the form opens with ten hearts and empty
  // texts.
  const form = useForm<Draft>({
    start: typedForms.read<Draft>(trip.id)?.values ?? { rating: 10, review_title: '', review_text: '' },
    async send(draft) {
      // Taken before the wait, so that a guest who has gone elsewhere in the meantime isn't pulled
      // to the suggestions.
      const isStillHere = browserHistory.here();
      reviewEvents.submit(draft.rating);
      // This is the function at the top of the module, not the method it stands in: a method's
      // short form adds no name to its own scope.
      const review = await send(trip.id, draft).catch((failure: unknown) => {
        reviewEvents.failed((isApiError(failure) ? failure.error : (failure as Error)).message);
        throw failure;
      });
      // Reached only after a success, so a failed send leaves the draft in place.
      typedForms.drop(trip.id);
      reviewEvents.submitted(draft.rating, review.id);
      if (isStillHere()) browserHistory.replace(`/manage/review/${encodeURIComponent(trip.id)}/suggestions/`, { review });
      markAsReviewed(trip, review);
    },
  });
  const { values, isChanged } = form;
  const { rating, review_title } = values;
  // An untouched form is not kept, so merely opening the page leaves no draft behind.
  useEffect(() => {
    if (isChanged) typedForms.keep(trip.id, { values });
  }, [trip.id, values, isChanged]);
  // At 42 characters the counter looks normal, at 43 the field and the counter are marked. It is a
  // hint: the send above doesn't look at it.
  const isTooLong = review_title.length > TITLE_LENGTH;
  return (
    <>
      <ReviewHeader photo={photo} title={`"${t('ReviewPage.Header.youRock', { reviewer: account.firstName })}"`}>
        <p>
          {t('ReviewPage.Header.howAmazing', { hostName })} {t('ReviewPage.Header.hearAboutIt')}
        </p>
      </ReviewHeader>
      <form {...form.props} className={styles.Form} data-test-id="review-form">
        <h2>{t('ReviewPage.ReviewForm.doYourHostAFavor', { hostName })}</h2>
        <HeartsField rating={rating} onChange={(value) => form.change({ rating: value })} />
        <div>
          <label htmlFor={titleId} className={styles.Label}>
            {t('ReviewPage.ReviewForm.yourReviewTitle')}
          </label>
          <TextInput {...form.field('review_title')} id={titleId} autoComplete="off" error={isTooLong} />
          <p className={clsx(styles.Counter, isTooLong && styles.TooLong)}>
            {review_title.length} / {TITLE_LENGTH}
          </p>
        </div>
        <div>
          <label htmlFor={textId} className={styles.Label}>
            {t('ReviewPage.ReviewForm.yourReview')}
          </label>
          <AutoGrowTextArea {...form.field('review_text')} id={textId} />
        </div>
        <div>
          <ValidationError error={form.error} />
          <SubmitButton text={t('ReviewPage.ReviewForm.sendReview')} loading={form.isSending} />
        </div>
      </form>
    </>
  );
}
