/*
 * Tells a host how many experiences can be joined and links to the page that manages them. The
 * recommendations hook supplies the list, two flags and the load's state, and the flags choose the
 * wording throughout.
 */
import { Analytics } from 'core/analytics/analytics';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hostSettings } from 'core/settings/hosts';
import { useAccount } from 'modules/auth/use-account';
import { useHostRecommendations } from 'modules/listings/use-host-recommendations';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Image } from 'modules/ui/components/pictures/Image';
import { Box } from './Box';
import { BoxLink } from './BoxLink';
import styles from './ExperiencesCard.module.css';

/**
 * Sets both the element and the crop; the dpr of 2.0 asks for twice the pixels, 682 by 280, to
 * stay sharp on dense screens.
 */
const SIZE = { width: 341, height: 140 };

/** How many experiences are waiting for a host, and the way to all of the host's own. */
export function ExperiencesCard() {
  const firstName = useAccount().account?.firstName;
  const { recommendations, hasRecommendations, hasExperiences, status, retry } = useHostRecommendations();
  const count = recommendations.length;
  // The two flags are independent. Recommendations without experiences greet a beginner and the
  // button says "Let’s get started"; with both, the lead speaks of new experiences. Without
  // recommendations the lead and the count vanish. The link stays in all cases, even beside a
  // failed load.
  return (
    <Box title="Your Experiences">
      {hasRecommendations && (
        <h3 className={styles.Lead}>
          {hasExperiences ? (
            <>
              {firstName}, you have <em>new experiences</em> you can join
            </>
          ) : (
            `${firstName}, ready to join some experiences and start getting bookings?`
          )}
        </h3>
      )}
      <div className={styles.Stack}>
        <Image
          animate
          {...SIZE}
          src={hostSettings.experiencesPicture}
          options={{ ...SIZE, crop: 'fill', dpr: '2.0' }}
          alt="3 horizontal stacked experience cards"
        />
      </div>
      <p>
        {hasRecommendations && (
          <>
            You have <b>{count}</b> experience {count === 1 ? 'recommendation' : 'recommendations'} for you to join.{' '}
          </>
        )}
        {hasExperiences && 'See the details of all the experiences you offer.'}
      </p>
      {status === LOADING_STATUS.FAILED && <LoadFailed retry={retry} />}
      <BoxLink to="/host/experiences/" onClick={() => Analytics.track('Host homepage', 'Click', 'Manage experiences')}>
        {hasRecommendations && !hasExperiences ? 'Let’s get started' : 'View & manage your experiences'}
      </BoxLink>
    </Box>
  );
}
