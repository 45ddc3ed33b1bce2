/*
 * Follows up on a review in up to three parts: thanks, an invitation to repeat the review on
 * Tripadvisor, and other experiences. ForReviewer provides the trip and the account. AfterReview
 * settles which review counts and asks useRepeatableReview for a link, and that link shapes both
 * the thanks and the invitation. The suggestions load on their own and don't depend on the review.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation, useParams } from 'core/navigation/router';
import type { Account } from 'core/records/account';
import type { GuestTrip } from 'core/records/trip';
import { hasNothing } from 'core/store/load-entry';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { formatCityName } from 'modules/places/display-names';
import { Strong } from 'modules/ui/components/text/Strong';
import { ForReviewer } from '../components/review/ForReviewer';
import styles from '../components/review/Review.module.css';
import { ReviewHeader } from '../components/review/ReviewHeader';
import { TripadvisorReviewSection } from '../components/review/TripadvisorReviewSection';
import { useExperienceSuggestions } from '../use-experience-suggestions';
import { useRepeatableReview } from '../use-repeatable-review';

/** Thanks a guest for a review, and tells what else there is to do. */
export default function ReviewSuggestionsPage() {
  const { t } = useTranslation();
  const { tripId = '' } = useParams();
  return (
    <ForReviewer tripId={tripId}>
      {(trip, account) => (
        <Page title={t('ReviewPage.Suggestions.title')}>
          <AfterReview trip={trip} account={account} />
        </Page>
      )}
    </ForReviewer>
  );
}

function AfterReview({ trip, account }: { trip: GuestTrip; account: Account }) {
  const { t } = useTranslation();
  const state = useLocation().state as Pick<GuestTrip, 'review'> | null;
  // The review carried by the navigation comes first, as the trip's record may not contain it yet.
  // Without either, the thanks and the Tripadvisor section are both left out.
  const review = state?.review ?? trip.review;
  const { isLoading, link } = useRepeatableReview(trip.experience_id, review);
  // Holds back the whole content until it is known whether there is a link, so that the invitation
  // doesn't push the rest down later. Suggestions isn't mounted before that either.
  if (isLoading) return <PageLoading />;
  // Thanks need a rating above 5: a 5 gets none, a 6 does. The Tripadvisor section asks only for a
  // review and a link, whatever the rating.
  return (
    <>
      {review && review.rating > 5 && (
        <ReviewHeader
          photo={trip.host.photo}
          title={
            <>
              {t('ReviewPage.Suggestions.thanks', { name: account.firstName })} <span aria-hidden>🎉</span>
            </>
          }
        >
          {link && (
            <p>
              <Strong>{t('ReviewPage.Suggestions.gotAMinute')}</Strong> {t('ReviewPage.Suggestions.copyReview')}
              <br />
              {t('ReviewPage.Suggestions.seconds')}
            </p>
          )}
        </ReviewHeader>
      )}
      {review && link && <TripadvisorReviewSection review={review.comment} tripadvisorReviewLink={link} />}
      <Suggestions trip={trip} />
    </>
  );
}

function Suggestions({ trip }: { trip: GuestTrip }) {
  const { t } = useTranslation();
  const load = useExperienceSuggestions(trip.experience_id);
  // Leaves out the heading too, which would otherwise announce an empty list.
  if (hasNothing(load)) return null;
  return (
    <section className={styles.Suggestions}>
      <h2>{t('SearchPage.SubTitle.otherThingsToDo', { city: formatCityName(trip.city) })}</h2>
      <Loaded from={load}>
        {(experiences) => (
          <ul data-test-id="reviews-suggestions">
            {experiences.map((experience) => (
              <li key={experience.id}>
                <ExperienceCard experience={experience} nrOfAdults={2} nrOfChildren={0} analyticsCategory="Review page" />
              </li>
            ))}
          </ul>
        )}
      </Loaded>
    </section>
  );
}
