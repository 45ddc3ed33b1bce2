/*
 * Shows the message from the request's parameters under a heading of its own, and nothing at all
 * when it is missing or empty.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useOfferForm } from 'modules/offer/offer-form';
import styles from './GuestMessage.module.css';

/** What the guest has written with the request. */
export function GuestMessage() {
  const { t } = useTranslation();
  const { message } = useOfferForm().request.parameters;
  if (!message) return null;
  return (
    <section className={styles.GuestMessage}>
      <h2>{t('PersonalizedOfferForm.RequestPage.messageFromGuest')}</h2>
      <p>{message}</p>
    </section>
  );
}
