/*
 * Shows reviews of the given experiences, three at first and three more with every press. The
 * reviews are fetched by a hook, and Loaded hands them to the list once they are known; showing
 * more only widens the slice and asks for nothing new. Each review carries a small card that names
 * the experience and its host. The card links to the experience when the review has its record,
 * and is plain text otherwise.
 */
import clsx from 'clsx';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { hasNothing } from 'core/store/load-entry';
import { useSearchReviews, type SearchReview } from 'modules/discovery/use-search-reviews';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { toReviewCard } from 'modules/experience/components/card/to-review-card';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { coverLink } from 'modules/ui/components/buttons/cover-link';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './OverviewReviews.module.css';
import { reportOverview } from './report-overview';
import button from './ShowAll.module.css';

/**
 * Both the number shown at first and the number added by a press.
 */
const STEP = 3;
const WHOLE_TEXT = 9999;

interface Props {
  experiences: readonly SearchHit<Experience>[];
  /** The city's or country's name, as addresses have it. */
  label: string;
}

/** What guests said about the first experiences, a few at a time. */
export function OverviewReviews({ experiences, label }: Props) {
  const { t } = useTranslation();
  const reviews = useSearchReviews(experiences, WHOLE_TEXT);
  // May exceed the number of reviews, since slice stops at the end. With seven reviews it goes 3,
  // 6, 9; at 9 all seven are shown and the button is gone.
  const [count, setCount] = useState(STEP);
  // Leaves out the whole section, so that no title stands above an empty list.
  if (hasNothing(reviews)) return null;
  const showMore = () => {
    reportOverview('Show more reviews', label);
    setCount(count + STEP);
  };
  return (
    <Section title={t('OverviewPage.Reviews.title')}>
      <Loaded from={reviews}>
        {(known) => (
          <>
            <ul className={styles.List}>
              {known.slice(0, count).map((review) => (
                <OverviewReviewItem key={review.id} review={review} />
              ))}
            </ul>
            {known.length > count && (
              <p className={button.ShowAll}>
                <Button invertedBorder onClick={showMore}>
                  {t('ExperiencePage.ReviewsPage.showMoreReviews')}
                </Button>
              </p>
            )}
          </>
        )}
      </Loaded>
    </Section>
  );
}

/**
 * The undefined hostPhoto must stay after the spread, or the one from toReviewCard would win. The
 * host's picture appears in the link card inside instead.
 */
const OverviewReviewItem = ({ review }: { review: SearchReview }) => (
  <li className={styles.Item}>
    <CompactReviewCard {...toReviewCard(review)} hostPhoto={undefined} isAlwaysDated>
      <ExperienceLinkCard review={review} />
    </CompactReviewCard>
  </li>
);

/** What the review is about, with the host of that day. */
function ExperienceLinkCard({ review }: { review: SearchReview }) {
  const { t, language } = useTranslation();
  // The page's query goes on to the experience, so values already in the address are kept.
  const { search } = useLocation();
  const { experience, experience_title, host_id, host_name, host_title, host_picture } = review;
  const query = new URLSearchParams(search);
  // Replaces any hostId already there, so the link opens with the host of this review: a page at
  // ?a=1 and host 7 gives ?a=1&hostId=7.
  query.set('hostId', host_id);
  // The record's title comes first; the one stored with the review serves when there is no record.
  const title = experience?.title ?? experience_title;
  // The arrow at the end appears only together with the link, as a sign that the card can be
  // pressed.
  return (
    <div className={styles.Experience}>
      <LazyImage
        animate
        className={styles.Face}
        src={host_picture}
        alt=""
        width={56}
        height={56}
        options={{ width: 56, height: 56, crop: 'fill', gravity: 'face' }}
      />
      <div>
        <h4 className={styles.Title}>
          {experience ? (
            <Link
              className={clsx(coverLink, styles.Link)}
              to={`${withLanguagePrefix(`/experience/${experience.pretty_url}/`, language)}?${query}`}
              onClick={() => reportOverview('Click experience in review', title)}
            >
              {title}
            </Link>
          ) : (
            title
          )}
        </h4>
        <p>
          {t('Common.withHost', { hostName: host_name })}, {host_title}
        </p>
      </div>
      {experience && <ChevronIcon direction="right" width={9} height={15} className={styles.Arrow} />}
    </div>
  );
}
