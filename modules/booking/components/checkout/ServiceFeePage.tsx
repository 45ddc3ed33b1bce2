/*
 * Shows the same texts as the box of `ServiceFeeTrigger`, but as a full screen with a route of its
 * own.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { ServiceFeeTexts } from './ServiceFeeTrigger';
import styles from './ServiceFeePage.module.css';

/** Explains the service fee on a phone. */
export function ServiceFeePage({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  // `show` is constant because the route decides whether this is open. Closing therefore means
  // navigating, and `goBack` is handed the payment path of the same trip.
  return (
    <Modal show fullscreen onClose={() => browserHistory.goBack(`/booking/${tripId}/payment/`)}>
      <ModalBody className={styles.ServiceFeePage}>
        <h2>{t('CheckoutPage.ServiceFeeDetails.title')}</h2>
        <ServiceFeeTexts />
      </ModalBody>
    </Modal>
  );
}
