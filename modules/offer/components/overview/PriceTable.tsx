import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { CurrencyConverter } from 'core/prices/currency-converter';
import { PriceService } from 'core/prices/price-service';
import { inWholeCents } from 'core/prices/whole-cents';
import { PriceRow } from 'modules/booking/components/checkout/PriceRow';
import { useCurrency } from 'modules/currency/use-currency';
import { useOfferForm } from 'modules/offer/offer-form';
import { LEAST_PRICE, type OfferPricing } from 'modules/offer/offer-pricing';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './PriceTable.module.css';

/** An amount as people read it; a dash as long as nobody knows it. */
export function PriceLabel({ price, currencyCode = 'EUR' }: { price: number | null; currencyCode?: string }) {
  const text = price === null ? '–' : PriceService.getPrettyPrice(price < LEAST_PRICE ? 0 : inWholeCents(price), currencyCode);
  return <span data-test-id="Price">{text}</span>;
}

interface Props {
  /** Euros that the guest pays in all. */
  totalPrice: number;
  pricing: OfferPricing;
  /** The host types what is to be received: that line stands out instead of the total. */
  isHostPriceHighlighted?: boolean;
}

/** Who pays what, and what is left for the host. */
export function PriceTable({ totalPrice, pricing, isHostPriceHighlighted = false }: Props) {
  const { t } = useTranslation();
  const { retryFee } = useOfferForm();
  const { pricePP, tdFee, hostPrice, kidsForFree } = pricing;
  const perPerson = kidsForFree ? (
    <>
      {t('UserEnvironment.PricingDetails.pricePerAdult')} <span className={styles.KidsForFree}>({t('Common.kidsForFree')})</span>
    </>
  ) : (
    t('UserEnvironment.PricingDetails.pricePerPerson')
  );
  return (
    <dl className={clsx(styles.PriceTable, !totalPrice && styles.Placeholder)}>
      <PriceRow label={perPerson} value={<PriceLabel price={pricePP} />} />
      <PriceRow
        strong={!isHostPriceHighlighted}
        label={t('UserEnvironment.PricingDetails.totalPrice')}
        value={<PriceLabel price={totalPrice} />}
      />
      <PriceRow
        label={t('PersonalizedOfferForm.PricingPage.tdFee')}
        value={
          retryFee ? (
            <Button plain type="button" onClick={retryFee}>
              {t('Errors.tryAgain')}
            </Button>
          ) : (
            <PriceLabel price={tdFee} />
          )
        }
      />
      <PriceRow
        strong={isHostPriceHighlighted}
        label={t('PersonalizedOfferForm.PricingPage.iWillReceive')}
        value={<PriceLabel price={hostPrice} />}
      />
    </dl>
  );
}

/** What the host receives, in the currency in which the host reads prices. Without its rate nobody can say. */
export function OwnCurrencyPrice({ hostPrice }: { hostPrice: number | null }) {
  const { t } = useTranslation();
  const { currency } = useCurrency().state;
  const price = PriceService.getConvertedPrice(hostPrice, 'EUR', currency); // has the rates looked for, too
  if (currency === 'EUR' || hostPrice === null || !CurrencyConverter.canConvert({ from: 'EUR', to: currency })) return null;
  return (
    <p className={styles.OwnCurrency}>
      {t('PersonalizedOfferForm.PricingPage.willReceiveInCurrency')}{' '}
      <b data-test-id="Price">{PriceService.getPrettyPrice(price, currency)}</b>
    </p>
  );
}
