import { useTranslation } from 'core/i18n/use-translation';
import type { ReviewList } from 'modules/experience/use-reviews';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { ExperienceReview } from './ExperienceReview';
import styles from './ReviewItems.module.css';
import { TranslateButton } from './TranslateButton';

interface Props extends Omit<ReviewList, 'onToggleTranslated'> {
  /** Without it, reviews are read as they were written. */
  onToggleTranslated?: ReviewList['onToggleTranslated'];
  /** How many there are in all. */
  reviewCount: number;
  /** Several hosts: each review says which one it is about. */
  isOriginals?: boolean;
  /** Of the button that leads to further ones. */
  moreText?: string;
}

/** Reviews below each other, with ways to read them in translation and to read more of them. */
export function ReviewItems(props: Props) {
  const { reviews, loading, hasFailed, translated, onFetchMoreReviews, onToggleTranslated } = props;
  const { reviewCount, isOriginals, moreText } = props;
  const { t } = useTranslation();
  return (
    <>
      {onToggleTranslated && reviews.some((review) => review.comment_translated || review.title_translated) && (
        <TranslateButton translated={translated} onClick={onToggleTranslated} />
      )}
      <ul className={styles.Reviews}>
        {reviews.map((review) => (
          <li key={review.id} className={styles.Review} data-test-id="HostReview">
            <ExperienceReview
              reviewer={{ name: review.guest_name, photoUrl: review.guest_picture }}
              reviewee={review.host_name}
              date={review.created}
              rating={review.rating}
              content={(translated && review.comment_translated) || review.comment}
              title={(translated && review.title_translated) || review.title}
              hostUrl={review.host_pretty_url}
              isOriginals={isOriginals}
            />
          </li>
        ))}
      </ul>
      {loading && <LoadingDots />}
      {hasFailed && <LoadFailed retry={onFetchMoreReviews} />}
      {!loading && !hasFailed && reviews.length < reviewCount && (
        <Button invertedBorder type="button" onClick={onFetchMoreReviews}>
          {moreText ?? t('ExperiencePage.ReviewsPage.showMoreReviews')}
        </Button>
      )}
    </>
  );
}
