/*
 * Stacks three blocks about the host's part in an itinerary: a checkbox for the profile and
 * bookings, the notes from the community, and a call for feedback. It takes no itinerary, and the
 * blocks share no state. What the host ticks is held in the checkbox's block alone.
 */
import { useId, useState } from 'react';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { FancyCheckbox } from 'modules/ui/components/inputs/FancyCheckbox';
import { Strong } from 'modules/ui/components/text/Strong';
import { TabbedSection } from '../tabs/TabbedLayout';
import { CommunityNotes } from './CommunityNotes';
import styles from './Management.module.css';

/** How the host stands to the itinerary. Nothing of it reaches the backend yet. */
export const ManageTab = () => (
  <TabbedSection id="manage">
    <div className={styles.Blocks}>
      <ExperienceToggle />
      <CommunityNotes />
      <TourFeedbackBlock />
    </div>
  </TabbedSection>
);

function ExperienceToggle() {
  // Ties the label to the checkbox. A generated id stays unique even if the block stands twice on
  // a page.
  const id = useId();
  // Starts ticked, and does so again whenever the block is mounted anew.
  const [isOnProfile, setIsOnProfile] = useState(true);
  return (
    <section className={styles.Block}>
      <h2>You are a host on this experience</h2>
      <label htmlFor={id} className={styles.Header}>
        Show experience on your profile &amp; accept bookings
        <FancyCheckbox id={id} name={id} checked={isOnProfile} onClick={({ target }) => setIsOnProfile(target.checked)} />
      </label>
      <p>
        Do you want to stop hosting this experience for good?{' '}
        <Link replace to="#">
          Remove it from your experiences
        </Link>
      </p>
    </section>
  );
}

/**
 * The explicit space after the bold question is needed, since JSX drops a line break together with
 * its indentation.
 */
const TourFeedbackBlock = () => (
  <section className={styles.Block}>
    <h2>Help us keep this tour up to date!</h2>
    <p>
      <Strong color="razzmatazz" weight="semi-bold">
        Do you want to report changes or issues for this Tavendi Originals tour?
      </Strong>{' '}
      Share your feedback and we will check and update the tour information accordingly.
    </p>
    <LinkButton replace to="#" size="S" invertedBorder className={styles.Button}>
      Submit feedback
    </LinkButton>
  </section>
);
