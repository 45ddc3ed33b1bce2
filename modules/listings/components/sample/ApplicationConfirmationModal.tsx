/*
 * Thanks an applicant in a dialog and clears the sample recommendations' state on the way out.
 * Closing the dialog and following either link all call reset from the provider, so an application
 * is not left behind for the next visit to the flow. The name in the greeting comes from the
 * account, the person pictured from the host settings.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { hostSettings } from 'core/settings/hosts';
import { useAccount } from 'modules/auth/use-account';
import { Link } from 'modules/ui/components/buttons/Link';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ApplicationConfirmationModal.module.css';
import { useSampleRecommendations } from './SampleRecommendationsProvider';

/** Thanks for the applications, and leads out of the flow. */
export function ApplicationConfirmationModal() {
  const { account } = useAccount();
  // Needs SampleRecommendationsProvider's state, which this dialog clears but does not read.
  const { reset } = useSampleRecommendations().actions;
  const { name, photo } = hostSettings.communityManager;
  // Goes to the homepage first and resets afterwards. Since the entry is replaced, going back does
  // not return to this confirmation. The links below navigate by themselves and need just the
  // reset.
  const close = () => {
    browserHistory.replace('/');
    reset();
  };
  return (
    <Modal show lang="en" fullscreen={useIsMobile()} aria-labelledby="applied" onClose={close}>
      <ModalBody className={styles.Body}>
        <div>
          <Image
            animate
            src={photo}
            width={50}
            height={50}
            options={{ width: 128, height: 128, crop: 'fill', gravity: 'faces' }}
            className={styles.Photo}
          />
          <p className={styles.Name}>{name}</p>
          <p>Community Manager</p>
        </div>
        <h1 id="applied" className={styles.Heading}>
          Thank you for applying, {account?.firstName}!
        </h1>
        <p>We are processing your application(s) and will get back to you within 4 working days through email.</p>
        <p>Keep an eye out on your inbox!</p>
        <nav className={styles.Links}>
          <Link to="/" onClick={reset}>
            Go to homepage &gt;
          </Link>
          <Link to="/host-recommendations/" onClick={reset}>
            View more experiences &gt;
          </Link>
        </nav>
      </ModalBody>
    </Modal>
  );
}
