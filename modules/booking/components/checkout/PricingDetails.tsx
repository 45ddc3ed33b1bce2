/*
 * Lays out the bill of a trip and how it is split between now and later, using only the amounts
 * that the trip record carries, with the currency coming from its own hook. Nothing is kept in
 * state here: a changed `trip` brings new rows. Whether the trip is stored decides much of the
 * content, since coupons hang on the id of a stored trip, while a preview gets a note in place of
 * the entry field. The bill runs from the parts to the full total, then to the reductions and what
 * remains.
 */
import { useFocusAfterRemoval } from 'core/browser/use-focus-after-removal';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { PriceService } from 'core/prices/price-service';
import type { Trip, TripPreview } from 'core/records/trip';
import { EXCLUDED_EXPERIENCE_ID } from 'core/settings/pages';
import { getCouponCodes, getShownPrice, hasCashPayment, isOnline, isStored } from 'modules/booking/trip-values';
import { useCurrency } from 'modules/currency/use-currency';
import { CancellationPolicyLink } from '../trip/CancellationPolicyLink';
import { AppliedCoupon } from './AppliedCoupon';
import { CouponEntry } from './CouponEntry';
import { PriceRow } from './PriceRow';
import styles from './PricingDetails.module.css';
import { ServiceFeeTrigger } from './ServiceFeeTrigger';

/**
 * Taken off the service and called by itself, so it has to work without `this`.
 */
const { getPrettyPrice } = PriceService;

/** What a trip costs, and how it is paid. Coupons can be used once the trip is reserved. */
export function PricingDetails({ trip }: { trip: Trip | TripPreview }) {
  const { t } = useTranslation();
  // A trip without an experience id is never the excluded one, even if the setting were missing as
  // well. The excluded experience shows no link to the cancellation policy.
  const isExcluded = !!trip.experience_id && trip.experience_id === EXCLUDED_EXPERIENCE_ID;
  return (
    <section className={styles.PricingDetails}>
      <PriceList trip={trip} />
      {isStored(trip) && <CouponEntry tripId={trip.id} />}
      <PaymentSplit trip={trip} />
      {!isStored(trip) && <p className={styles.Note}>{t('CheckoutPage.CouponForm.afterLogin')}</p>}
      {!isExcluded && <CancellationPolicyLink reader="guests" />}
    </section>
  );
}

function PriceList({ trip }: { trip: Trip | TripPreview }) {
  const { t } = useTranslation();
  // `total` fills the first row and `perPerson` only the brackets beside it. The service fee comes
  // separately from `trip.price` and has its own row.
  const { total, perPerson } = getShownPrice(trip);
  const { total_with_service_fee, service_fee_amount } = trip.price;
  // The defaults stand in for undefined amounts, so a discount that isn't given counts as 0 and
  // gets no row.
  const { regular_coupon_discount: coupons = 0, referral_discount: credits = 0 } = trip.discounts_details;
  // The coupon row needs a stored trip, a discount above 0 and at least one code. A discount
  // without codes thus gets no row of its own, though the final price below still shows the
  // difference.
  const codes = isStored(trip) ? getCouponCodes(trip) : [];
  // It gets the number of codes rather than the codes. Being a hook it has to run on each render,
  // so a preview passes 0 instead of skipping it.
  useFocusAfterRemoval(codes.length);
  // With a total of 110 and a price of 100 for the guest, the sub total and the fee turn small and
  // a last row shows 100. With 110 for both, that row is left out and the strong total is the last
  // word.
  const isReduced = total_with_service_fee.value !== trip.your_price;
  // For an online trip this is `false`, which React renders as nothing, so the label stays without
  // a price per person.
  const each = !isOnline(trip) && (
    <span className={styles.Each}>({t('Common.Pricing.pp', { price: getPrettyPrice(perPerson) })})</span>
  );
  return (
    <>
      {trip.isFamilyFriendly && <p className={styles.KidsForFree}>{t('Common.kidsForFree')}</p>}
      <dl>
        <PriceRow
          small={isReduced}
          label={
            <>
              {t('CheckoutPage.PricingDetails.subTotal')} {each}
            </>
          }
          value={getPrettyPrice(total)}
        />
        <PriceRow
          small={isReduced}
          label={
            <>
              {t('CheckoutPage.PricingDetails.serviceFee')} <ServiceFeeTrigger trip={trip} />
            </>
          }
          value={getPrettyPrice(service_fee_amount.value)}
        />
        <PriceRow strong label={t('CheckoutPage.PricingDetails.total')} value={getPrettyPrice(total_with_service_fee.value)} />
        {isStored(trip) && coupons > 0 && codes.length > 0 && (
          <PriceRow
            small
            className={styles.Reduction}
            label={
              <>
                {withColon(t('CheckoutPage.CouponForm.coupon'))}
                {codes.map((code) => (
                  <AppliedCoupon key={code} code={code} tripId={trip.id} />
                ))}
              </>
            }
            value={`- ${getPrettyPrice(coupons)}`}
          />
        )}
        {credits > 0 && (
          <PriceRow
            small
            className={styles.Reduction}
            label={t('CheckoutPage.PricingDetails.credits')}
            value={`- ${getPrettyPrice(credits)}`}
          />
        )}
        {isReduced && (
          <PriceRow
            className={styles.Final}
            label={withColon(t('CheckoutPage.PricingDetails.yourPrice'))}
            value={getPrettyPrice(trip.your_price)}
          />
        )}
      </dl>
    </>
  );
}

/** What is paid now, and what on the day. */
function PaymentSplit({ trip }: { trip: Trip | TripPreview }) {
  const { t } = useTranslation();
  const { currency } = useCurrency().state;
  // Both amounts are finished strings, and the brackets appear only where the two differ. Equal
  // text isn't printed twice.
  const euros = getPrettyPrice(trip.required_payment);
  /** The same where the guest's currency has no rate. */
  const converted = PriceService.getPrettyPriceFromEur(trip.required_payment, currency);
  // The list itself stays mounted while its values change, which a live region needs to be
  // announced. As it is atomic, one changed amount has the whole list read out, labels included.
  return (
    <div className={styles.Split}>
      {/* Coupons change it while the focus is on them. */}
      <dl aria-live="polite" aria-atomic>
        {hasCashPayment(trip) && (
          <PriceRow
            label={withColon(t('CheckoutPage.PaymentSection.payToHostCash'))}
            value={getPrettyPrice(trip.host_cash_amount)}
          />
        )}
        <PriceRow
          label={withColon(t('CheckoutPage.PaymentSection.payNowOnline'))}
          value={
            <>
              <b>{euros}</b>
              {converted !== euros && <span className={styles.Converted}>({converted})</span>}
            </>
          }
        />
      </dl>
      {!trip.direct_payment_required && <p>{t('CheckoutPage.PaymentSection.onlyChargedWhen')}</p>}
    </div>
  );
}
