/*
 * Shows a host how many steps of the profile are done and links to where the rest can be filled
 * in. The steps come from useProfileCompleteness, and Loaded calls the function inside it with
 * them once they have arrived.
 */
import type { Account } from 'core/records/account';
import { Loaded } from 'modules/page/components/Loaded';
import { ProfileProgressBar } from 'modules/profile/components/ProfileProgressBar';
import { useProfileCompleteness } from 'modules/profile/use-profile-completeness';
import { Box } from './Box';
import { BoxLink } from './BoxLink';
import styles from './HomeCards.module.css';

/** How complete a host's profile is. */
export function HomeProfileCard({ account }: { account: Account }) {
  const load = useProfileCompleteness({ account });
  return (
    <Box
      title={
        <>
          Keep your profile <em>up to date</em>
        </>
      }
    >
      <div className={styles.Content}>
        <Loaded from={load}>
          {(items) => {
            const completed = items.filter(({ isCompleted }) => isCompleted).length;
            // With 3 of 5 steps completed the bar gets 5 and 3. At 5 of 5 the comparison fails and
            // a sentence takes the place of a full bar.
            return completed < items.length ? (
              <ProfileProgressBar isOnHome nrOfSteps={items.length} stepsCompleted={completed} />
            ) : (
              <p>This information will help us match you with right experiences to get more bookings.</p>
            );
          }}
        </Loaded>
      </div>
      <BoxLink to="/host/profile/">Go to profile management</BoxLink>
    </Box>
  );
}
