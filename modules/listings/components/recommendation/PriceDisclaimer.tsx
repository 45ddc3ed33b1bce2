import styles from './PriceDisclaimer.module.css';

/** What the star at a lowest price means. */
export const PriceDisclaimer = () => (
  <p className={styles.PriceDisclaimer}>
    * The minimum price per booking is the full price paid by the guests if they would travel alone. It includes all the fees and
    inclusions for the experience. Remember that we don’t charge proportionally per guest.
  </p>
);
