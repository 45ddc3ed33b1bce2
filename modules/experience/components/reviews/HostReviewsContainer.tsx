/*
 * Reads one host's reviews through useReviews and hands them to a render function, with both
 * actions wrapped so that a press is tracked before it takes effect. The outer component only sets
 * the key: another hostId mounts Reviews anew, so no hook state carries over from the host before.
 */
import type { ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useReviews, type ReviewList } from 'modules/experience/use-reviews';

interface Props {
  hostId: string;
  children: (list: ReviewList) => ReactNode;
}

/** Gives its child the reviews of a host. */
export const HostReviewsContainer = ({ hostId, children }: Props) => (
  <Reviews key={hostId} hostId={hostId}>
    {children}
  </Reviews>
);

function Reviews({ hostId, children }: Props) {
  const { fetchMore, toggleTranslated, ...list } = useReviews({ hostId });
  const report = (label: string) => Analytics.track('Host page', 'Click', label);
  return children({
    ...list,
    onFetchMoreReviews() {
      report('Show more reviews');
      fetchMore();
    },
    onToggleTranslated() {
      // The label names what the press leads to; list.translated still holds the state before it.
      report(list.translated ? 'Show original reviews' : 'Show translated reviews');
      toggleTranslated();
    },
  });
}
