/*
 * Shows the code of a coupon beside a button that removes it from the trip. The removal runs
 * through the shared checkout, whose coupon status locks the button while a request is under way.
 * A failure is kept in this component alone, next to the coupon it belongs to.
 */
import { useState } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { failureText } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import styles from './Coupons.module.css';

/** A coupon that counts, with the way to take it back. */
export function AppliedCoupon({ code, tripId }: { code: string; tripId: string }) {
  const { t } = useTranslation();
  const { coupon, actions } = useCheckout();
  const [error, setError] = useState<string>();
  const remove = () => {
    // Clears the message of an earlier try first, so that it doesn't stand there while the new one
    // runs.
    setError(undefined);
    // The promise's rejection is caught here and becomes text; nothing is done on success, as the
    // coupon shown comes from the caller's props.
    actions.removeCoupon(code, tripId).catch((failure: unknown) => setError(failureText(failure)));
  };
  return (
    <span className={styles.Applied}>
      <b>{code}</b>
      <button
        type="button"
        className={styles.Remove}
        aria-label={`${t('CheckoutPage.PricingDetails.remove')} ${code}`}
        disabled={coupon.status === LOADING_STATUS.LOADING}
        onClick={remove}
      >
        {t('CheckoutPage.PricingDetails.remove')} <CrossIcon width={6} height={6} />
      </button>
      {error && <FieldError role="alert">{error}</FieldError>}
    </span>
  );
}
