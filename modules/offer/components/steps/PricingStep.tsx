/*
 * Lets the host set the price, either as what the guest pays or as what the host receives. The
 * step holds and saves only the guest's price; an amount for the host is converted into it at each
 * keystroke. `pricingOf` then works out the rest from that price for the table and for the host's
 * field. The price stays text until it is read, so that a half-typed amount can stand in the
 * field.
 */
import { useId, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { LEAST_PRICE, pricingOf, readAmount, toGuestPrice } from 'modules/offer/offer-pricing';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { OfferHelp } from '../frame/OfferHelp';
import { OfferStep } from '../frame/OfferStep';
import { StepError } from '../frame/StepError';
import { OwnCurrencyPrice, PriceTable } from '../overview/PriceTable';
import styles from './Steps.module.css';

/** Which amount the host types. */
const AMOUNTS = { guestPays: '1', hostReceives: '2' };

export function PricingStep() {
  const { t } = useTranslation();
  const errorId = useId();
  const form = useOfferForm();
  // Changes only how the amount is typed and shown. It isn't among the step's values, so it isn't
  // saved with the price.
  const [amountType, setAmountType] = useState(AMOUNTS.guestPays);
  /** As the host has typed it; until then it follows the price. */
  const [hostAmount, setHostAmount] = useState<string>();
  const step = useOfferStep({
    name: 'pricing',
    page: 'Pricing page',
    start: { price: (form.offer.price ?? 0).toFixed(2) },
    // Written as a negated `>=` so that NaN is a problem too; a plain `<` would be false for it
    // and let it pass.
    problemOf: ({ price }) => !(readAmount(price) >= LEAST_PRICE) && t('PersonalizedOfferForm.PricingPage.emptyError'),
    save: ({ price }) => offerFlux().actions.offerrequest.updateOfferPrice(readAmount(price)),
  });
  const { price } = step.values;
  const total = readAmount(price);
  // Worked out on each render from the current text, so the table follows while the host types.
  const pricing = pricingOf(form, total);
  const isHostAmount = amountType === AMOUNTS.hostReceives;
  const heading = t('PersonalizedOfferForm.PricingPage.subTitle');

  function type(amount: string) {
    if (!isHostAmount) return step.change({ price: amount });
    // Keeps the raw text for the field. Showing the amount worked out from the price instead would
    // rewrite it to two decimals under the host's fingers.
    setHostAmount(amount);
    // When no guest price can be worked out, `toGuestPrice` gives null and the former price stays.
    step.change({ price: toGuestPrice(readAmount(amount), pricing.tdFeePercentage) ?? price });
  }
  function chooseAmount(next: string) {
    setAmountType(next);
    // Undefined makes the host's field follow the price again, so after a switch it shows the
    // amount that belongs to the current price and not an older text.
    setHostAmount(undefined);
    step.clearError();
  }

  const subTitle = (
    <>
      {heading}
      <OfferHelp topic="PricingHelpModal" portalId="pricingHelpModal" />
    </>
  );
  return (
    <OfferStep {...step.frame} title={t('PersonalizedOfferForm.PricingPage.title')} subTitle={subTitle}>
      <div className={styles.Amount}>
        <LabelledSelect
          labelName={heading}
          className={styles.AmountType}
          aria-label={heading}
          value={amountType}
          onChange={({ target }) => chooseAmount(target.value)}
        >
          <option value={AMOUNTS.guestPays}>{t('PersonalizedOfferForm.PricingPage.guestWillPay')}</option>
          {/* Without the fee nobody can tell the price that it takes. */}
          <option value={AMOUNTS.hostReceives} disabled={toGuestPrice(0, pricing.tdFeePercentage) === null}>
            {t('PersonalizedOfferForm.PricingPage.iWillReceive')}
          </option>
        </LabelledSelect>
        <div className={styles.PriceInput}>
          <span>€</span>
          <TextInput
            inputMode="decimal"
            data-test-id="po-price-editor"
            aria-label={t(
              isHostAmount ? 'PersonalizedOfferForm.PricingPage.iWillReceive' : 'PersonalizedOfferForm.PricingPage.guestWillPay',
            )}
            aria-describedby={step.error && errorId}
            error={step.error}
            value={isHostAmount ? (hostAmount ?? (pricing.hostPrice ?? 0).toFixed(2)) : price}
            onChange={({ target }) => type(target.value)}
          />
        </div>
      </div>
      <StepError id={errorId}>{step.error}</StepError>
      <div className={styles.Pricing}>
        <PriceTable totalPrice={total} pricing={pricing} isHostPriceHighlighted={isHostAmount} />
        <OwnCurrencyPrice hostPrice={pricing.hostPrice} />
      </div>
    </OfferStep>
  );
}
