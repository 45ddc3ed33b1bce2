/*
 * Asks a host to confirm joining a tour, then sends the request and moves on to the success page.
 * The steps are handed to useChange: send does the work, hasArrived tells whether the host has
 * joined, and leadOn navigates. The resulting joining object drives the button's loading state and
 * the error text in the footer. Declining sends nothing to the backend and just leads back.
 */
import { Analytics } from 'core/analytics/analytics';
import { ReadableError } from 'core/i18n/failure-text';
import { browserHistory } from 'core/navigation/history';
import { useChange } from 'core/queries/use-change';
import { hostSettings } from 'core/settings/hosts';
import { useAccount } from 'modules/auth/use-account';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { isAlreadyJoined, useHostRecommendations } from 'modules/listings/use-host-recommendations';
import { Button } from 'modules/ui/components/buttons/Button';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './JoinExperience.module.css';

interface Props {
  itineraryId: string;
  experienceName: string;
}

const PHOTO = { width: 96, height: 112 };
/**
 * Fixes the category and action for clicks inside this dialog; the completed join is reported
 * separately under "Host recommendations".
 */
const track = (label: string) => Analytics.track('Host recommendations modal', 'Click', label);

/** Asks once more before guests can book the tour with this host. */
export function JoinExperience({ itineraryId, experienceName }: Props) {
  const { account } = useAccount();
  const { actions } = useHostRecommendations();
  const { name, photo } = hostSettings.experienceManager;

  // Used by the close button and by "Not yet, take me back!", so analytics records both as "Not
  // yet". The path given to goBack is the tour's recommendation page, from which the join link
  // leads here.
  function decline() {
    track('Not yet');
    browserHistory.goBack(`/host/experiences/recommendation/${itineraryId}/`);
  }

  const joining = useChange({
    async send() {
      // Counts the click before the request, so attempts that fail are recorded as well.
      track('Join experience');
      try {
        // Must be awaited: without it a rejection would escape the catch, and the join would be
        // reported as done too early.
        await actions.joinExperience(itineraryId);
      } catch (failure) {
        // An earlier join gets a message of its own, with the original failure kept as its cause.
        // Other failures are thrown on unchanged.
        if (!isAlreadyJoined(failure)) throw failure;
        const text = "You can't join this experience because you already have joined this experience.";
        throw new ReadableError(text, { cause: failure });
      }
      // Reached only after a successful join. The dashes are taken out of the id, so "ab-12-cd" is
      // reported as "ab12cd".
      Analytics.track('Host recommendations', 'Joined experience', itineraryId.replaceAll('-', ''));
    },
    // Asks the recommendations' actions about this same itinerary, independently of what send
    // returned.
    hasArrived: () => actions.hasJoined(itineraryId),
    // Replaces the history entry instead of adding one, so that going back does not reopen the
    // question for a tour already joined.
    leadOn: () => browserHistory.replace(`/host/experiences/${itineraryId}/success/`),
  });

  return (
    <>
      <ModalHeader hasBorder className={styles.Header}>
        <h1 id="joinExperience">join experience</h1>
        <RoundButton className={styles.Close} label="close" onClick={decline}>
          <CloseIcon width={12} height={12} />
        </RoundButton>
      </ModalHeader>
      <ModalBody className={styles.Body}>
        <div className={styles.Avatar}>
          <LazyImage
            animate
            src={photo}
            alt={`picture of ${name}`}
            {...PHOTO}
            options={{ ...PHOTO, crop: 'fill' }}
            className={styles.Photo}
          />
          <p className={styles.Name}>{name}</p>
          <p className={styles.Job}>Experience Manager</p>
        </div>
        <div>
          <h3 className={styles.Greeting}>Hello, {account?.firstName}</h3>
          <p>
            We are happy to see you are interested in <Strong>{experienceName}</Strong>! By joining this experience, you’ll{' '}
            <Strong>immediately</Strong> be available to host and get bookings for this amazing opportunity based on your
            availability from now on. <Strong>Are you ready?</Strong>
          </p>
        </div>
      </ModalBody>
      <ModalFooter className={styles.Footer}>
        {joining.error && (
          <p role="alert" className={styles.Error}>
            {joining.error}
          </p>
        )}
        <Button invertedBorder onClick={decline}>
          Not yet, take me back!
        </Button>
        <Button gradient isLoading={joining.isRunning} onClick={() => void joining.run()}>
          Yes, let’s do it!
        </Button>
      </ModalFooter>
    </>
  );
}
