/*
 * Covers the whole window with a high five after an offer was sent, then moves on to the
 * conversation by itself. Nothing on it can be pressed; the timer is the way onward.
 */
import { useEffect } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { HighFive } from './HighFive';
import styles from './OfferSent.module.css';

const TWO_SECONDS = 2000;

/** A high five for the host, who then sees the offer in the conversation. */
export function OfferSent({ conversation }: { conversation: string }) {
  const { t } = useTranslation();
  useEffect(() => {
    const timer = setTimeout(() => browserHistory.returnTo(conversation), TWO_SECONDS);
    // Without this, a host who leaves within the two seconds would still be pulled into the
    // conversation.
    return () => clearTimeout(timer);
  }, [conversation]);
  return (
    <Modal show fullscreen hideClose aria-label={t('Inbox.Booking.offerSent')}>
      <ModalBody className={styles.highFivePage}>
        <HighFive width={131} height={140} className={styles.highFivePageHighFive} />
      </ModalBody>
    </Modal>
  );
}
