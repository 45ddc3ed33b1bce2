/*
 * Confirms a join in a modal that is open for as long as it is rendered. Closing it therefore
 * means changing the address, not a state.
 */
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import styles from './JoinSuccessModal.module.css';

/** Lies over the page of an itinerary that the host has just joined. */
export function JoinSuccessModal() {
  // Closing cuts the first "success/" out of the path: "/x/success/" becomes "/x/". A path without
  // it stays the same.
  const { pathname } = useLocation();
  return (
    <Modal show lang="en" aria-labelledby="joined" onClose={() => browserHistory.replace(pathname.replace('success/', ''))}>
      <ModalBody className={styles.Body}>
        <span className={styles.Badge}>
          <CheckmarkIcon width={28} height={22} />
        </span>
        <h2 id="joined">Experience successfully joined!</h2>
        <Button onClick={() => browserHistory.replace('/')}>Go back to homepage</Button>
      </ModalBody>
    </Modal>
  );
}
