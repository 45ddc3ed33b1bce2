import type { PageSubject } from 'modules/experience/page-subject';
import { ExperienceReviews } from '../reviews/ExperienceReviews';
import { ReviewsContainer } from '../reviews/ReviewsContainer';

/** The reviews of the experience, or of the host for whom the guest came. */
export const PageReviews = ({ subject: { experience, preferredHost, isOriginals } }: { subject: PageSubject }) => (
  <ReviewsContainer experienceId={experience.id} accountId={preferredHost?.id}>
    {(list) => (
      <ExperienceReviews {...list} reviewCount={(preferredHost ?? experience).reviews_count} isOriginals={isOriginals} />
    )}
  </ReviewsContainer>
);
