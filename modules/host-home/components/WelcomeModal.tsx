/*
 * Shows a modal over the host home that greets the host, and records the greeting as seen once its
 * button is pressed. The handler then replaces the address with that of the plain home page, so
 * going back in the browser doesn't bring the modal up again.
 */
import { browserHistory } from 'core/navigation/history';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { rememberWelcome } from '../welcome';
import { Confetti } from './Confetti';
import styles from './WelcomeModal.module.css';

function start() {
  // This has to come before the navigation: the home page asks isWelcomeDue() while it renders and
  // redirects to the welcome address as long as that holds.
  rememberWelcome();
  browserHistory.replace('/host/home/');
}

/** Greets a host who comes to this page for the first time. Only its button closes it. */
export const WelcomeModal = () => (
  <Modal show hideClose className={styles.WelcomeModal} aria-labelledby="host-welcome">
    <Confetti />
    <ModalBody className={styles.Body}>
      <p className={styles.Emoji}>
        <Emoji label="Party popper">🎉</Emoji>
      </p>
      <h1 id="host-welcome">Welcome to your brand new homepage!</h1>
      <p>
        All the important information you need as a host is available at your fingertips, right here on the host homepage! You can
        check upcoming booking details, view handy statistics and find quick short-cuts to your messages overview.
      </p>
      <p>Ready to explore?</p>
      <Button gradient onClick={start}>
        Let's go!
      </Button>
    </ModalBody>
  </Modal>
);
