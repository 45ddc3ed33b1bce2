/*
 * Reads the reviews of an experience, or of one host if accountId is given, and passes them to a
 * render function. The hook's fetchMore and toggleTranslated are held back from the list and
 * return as handlers that track the press first. The key follows the subject, so a change of it
 * mounts Reviews anew with fresh hook state.
 */
import type { ReactNode } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useReviews, type ReviewList } from 'modules/experience/use-reviews';

interface Props {
  experienceId: string;
  /** A host whose reviews are read in place of the experience's. */
  accountId?: string;
  children: (list: ReviewList) => ReactNode;
}

/** Gives its child the reviews of an experience, or of one of its hosts. */
export const ReviewsContainer = ({ experienceId, accountId, children }: Props) => (
  <Reviews key={accountId ?? experienceId} experienceId={experienceId} accountId={accountId}>
    {children}
  </Reviews>
);

function Reviews({ experienceId, accountId, children }: Props) {
  const { fetchMore, toggleTranslated, ...list } = useReviews(accountId ? { hostId: accountId } : { experienceId });
  const { reviews, translated } = list;
  const report = (subject: string, valueString: string, label: string) =>
    trackEvent({ type: 'click', subject, valueString, id: 'reviews' }, { category: 'Experience page', action: 'Click', label });
  return children({
    ...list,
    onFetchMoreReviews() {
      // This is the length before fetching: with 10 reviews on show, the event says 'current
      // length: 10'.
      report('load more', `current length: ${reviews.length}`, 'Show more reviews');
      fetchMore();
    },
    onToggleTranslated() {
      // Here translated is the state before the press, so true means that translation is being
      // turned off.
      if (translated) report('translate button', 'off', 'Show original reviews');
      else report('translate button', 'on', 'Show translated reviews');
      toggleTranslated();
    },
  });
}
