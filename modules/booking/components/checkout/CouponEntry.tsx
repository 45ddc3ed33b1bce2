/*
 * Starts as a button and turns into a form that sends a coupon code to the checkout. The counter
 * `form` does two jobs: at 0 the button is shown, and any higher number is the key of the current
 * form. Once a coupon is added, the form calls `onDone`, which raises the counter and brings a
 * fresh form. The button doesn't return while the component stays mounted.
 */
import { useId, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import styles from './Coupons.module.css';

/** Offers to use a coupon; few have one, so its field comes when asked for. */
export function CouponEntry({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  /** Every coupon gets a form of its own; there is none before the first. */
  const [form, setForm] = useState(0);
  // The first press raises 0 to 1 and opens a form. An added coupon raises 1 to 2, and the new key
  // makes React drop the old form with its code and error.
  const next = () => setForm((before) => before + 1);
  if (form) return <CouponForm key={form} tripId={tripId} onDone={next} />;
  return (
    <Button plain className={styles.Redeem} onClick={next}>
      <CloseIcon width={12} height={12} />
      {t('CheckoutPage.CouponForm.voucherQuestion')}
    </Button>
  );
}

function CouponForm({ tripId, onDone }: { tripId: string; onDone: () => void }) {
  const { t } = useTranslation();
  const { actions } = useCheckout();
  const errorId = useId();
  const form = useForm({
    start: { code: '' },
    // A code of nothing but spaces sends no request and leaves the form as it is; ' ABC ' is sent
    // as 'ABC'. If `addCoupon` rejects, `onDone` isn't reached, so the same form stays.
    async send({ code }) {
      if (!code.trim()) return;
      await actions.addCoupon(code.trim(), tripId);
      onDone();
    },
  });
  // An error is shown only while there is something in the field. The field refers to `errorId`
  // under the same condition, so it never points to an element that isn't there.
  const error = form.values.code && form.error;
  return (
    <form {...form.props} className={styles.Form}>
      {error && (
        <FieldError id={errorId} role="alert" className={styles.Error}>
          {error}
        </FieldError>
      )}
      <TextInput
        {...form.field('code')}
        ref={takeFocus}
        error={error}
        aria-describedby={error ? errorId : undefined}
        aria-label={t('CheckoutPage.CouponForm.coupon')}
        placeholder={t('CheckoutPage.CouponForm.coupon')}
        autoComplete="off"
        autoCapitalize="off"
      />
      <Button invertedBorder type="submit" isLoading={form.isSending}>
        {t('CheckoutPage.CouponForm.confirm')}
      </Button>
    </form>
  );
}
