/*
 * Loads one review by the id in the route and shows it in one of two ways, depending on who is
 * signed in. The page component handles loading and the missing review, then passes the record to
 * NewReview. There the account's id is compared with the review's guest: the writer sees just the
 * card, while other viewers also get a thank-you form and a link to the host's reviews. The form
 * replaces its button through local state.
 */
import { useState } from 'react';
import { getReview } from 'core/api/reviews';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { useParams } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Review } from 'core/records/review';
import { useAccount } from 'modules/auth/use-account';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { toReviewCard } from 'modules/experience/components/card/to-review-card';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { Button } from 'modules/ui/components/buttons/Button';
import { Link } from 'modules/ui/components/buttons/Link';
import { Strong } from 'modules/ui/components/text/Strong';
import { HostReviewAnswerForm } from '../components/review/HostReviewAnswerForm';
import styles from '../components/review/Review.module.css';

const reviewOfHost = question(getReview);

/** Where a host reads a new review, and can thank the guest for it. */
export default function HostReviewPage() {
  const { reviewId = '' } = useParams();
  const review = useLoad(reviewOfHost(reviewId));
  // Checked ahead of Loaded, so that an unknown id gives the whole not-found page.
  if (review.status === LOADING_STATUS.NOT_FOUND) return <NotFoundPage />;
  // The key ties NewReview's state to one review. With another id React mounts it afresh, so a
  // form opened for the previous guest doesn't stay open for the next one.
  return (
    <Loaded from={review} skeleton={<PageLoading />}>
      {(found) => <NewReview key={found.id} review={found} />}
    </Loaded>
  );
}

function NewReview({ review }: { review: Review }) {
  const { t, rich } = useTranslation();
  // Goes from false to true only. Nothing here closes the form again short of a new mount.
  const [isAnswering, setIsAnswering] = useState(false);
  const { guest_name, host_pretty_url, experience_title } = review;
  // Conversations lead the guest here as well.
  const isOwn = useAccount().account?.id === review.guest_id;
  const title = isOwn ? t('ReviewPage.Suggestions.yourReview') : t('HostReview.Header.newReview', { guestName: guest_name });
  // Kept apart from the title, which is passed to Page as plain text. The emoji is in the heading
  // alone, hidden from screen readers.
  const heading = (
    <>
      {title} {!isOwn && <span aria-hidden>🎉</span>}
    </>
  );
  return (
    <Page column="narrow" title={title} heading={heading}>
      <p className={styles.About}>
        {rich('HostReview.Header.about', {
          experience: (
            <Strong weight="semi-bold" color="razzmatazz">
              {experience_title}
            </Strong>
          ),
        })}
      </p>
      <CompactReviewCard {...toReviewCard(review)} />
      {!isOwn && (
        <footer className={styles.Answer}>
          {isAnswering ? (
            <HostReviewAnswerForm guestId={review.guest_id} />
          ) : (
            <Button gradient onClick={() => setIsAnswering(true)}>
              {t('HostReview.Answer.sayThanks')}
            </Button>
          )}
          <Link to={`/host/${encodeURIComponent(host_pretty_url)}/?reviews`} target="_blank">
            {t('HostReview.Answer.allReviews')}
          </Link>
        </footer>
      )}
    </Page>
  );
}
