import { useEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useOfferForm } from 'modules/offer/offer-form';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { HighFive } from './HighFive';
import styles from './OfferSent.module.css';

const TWO_SECONDS = 2000;

/** A high five for the host, who then sees the offer in the conversation. */
export function OfferSent() {
  const { from } = useOfferForm().request;
  useEffect(() => {
    const timer = setTimeout(() => browserHistory.returnTo(`/messages/${encodeURIComponent(from)}/chat/`), TWO_SECONDS);
    return () => clearTimeout(timer);
  }, [from]);
  return (
    <Modal show fullscreen hideClose>
      <ModalBody className={styles.highFivePage}>
        <HighFive width={131} height={140} className={styles.highFivePageHighFive} />
      </ModalBody>
    </Modal>
  );
}
