/*
 * Sums up the offer in one bar: title and name, then date, time, duration and guests, then the two
 * amounts and the send button. It has no state and checks nothing; the click goes to onSubmit, and
 * isLoading comes back down to the button. The figures come from the same form as the sections
 * above it, so a change there shows here at the next render.
 */
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { HourglassIcon } from 'modules/icons/components/HourglassIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { durationText } from 'modules/offer/offer-duration';
import { useOfferForm } from 'modules/offer/offer-form';
import { pricingOf } from 'modules/offer/offer-pricing';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './OfferSendFooter.module.css';
import { PriceLabel } from './PriceTable';

/** In wide windows the offer in short stays in sight, with the button that sends it. */
export function OfferSendFooter({ isLoading, onSubmit }: { isLoading: boolean; onSubmit: () => void }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const form = useOfferForm();
  // Date and time are taken from fields of their own here, where the sections use trip_date.
  // Either may be missing: its icon then stands alone. The clock icon gets its hands by cutting up
  // the time by position, so "09:30" gives hour "09" and minutes "30"; a time written as "9:30"
  // would be cut in the wrong place.
  const { date, time, number_of_adults, number_of_children, price, trip_details } = form.offer;
  // Passed on without a fallback, unlike the total: a null here reaches PriceLabel and becomes a
  // dash, while a missing total is shown as 0.
  const { hostPrice } = pricingOf(form);
  return (
    <footer className={styles.Footer}>
      <div className={styles.FooterContainer}>
        <p className={styles.TitleContainer}>
          <b>{trip_details.title || t('PersonalizedOfferForm.RequestPage.fullyPersonalized')}</b>
          <span className={styles.Divider}>|</span>
          <span>{t('CheckoutPage.CheckoutHeader.withHost', { hostName: form.guestName })}</span>
        </p>
        <ul className={styles.DetailsContainer}>
          <li>
            <CalendarIcon />
            {date && writeDate(date, 'day')}
          </li>
          <li>
            <ClockIcon fill="currentColor" hour={time?.slice(0, 2)} minutes={time?.slice(3)} />
            {time}
          </li>
          <li>
            <HourglassIcon />
            {durationText(trip_details.tripDuration)}
          </li>
          <li>
            <ProfileIcon />
            {t('Common.adults', { amountOfPeople: number_of_adults ?? 0 })}
          </li>
          <li>
            <ProfileIcon />
            {t('Common.SearchInput.nrOfChildren', { amount: number_of_children ?? 0 })}
          </li>
        </ul>
        <dl className={styles.FooterPricing}>
          <div>
            <dt>{withColon(t('UserEnvironment.PricingDetails.totalPrice'))}</dt>
            <dd>
              <PriceLabel price={price ?? 0} />
            </dd>
          </div>
          <div className={styles.PricingHostAmount}>
            <dt>{t('PersonalizedOfferForm.PricingPage.iWillReceive')}</dt>
            <dd>
              <PriceLabel price={hostPrice} />
            </dd>
          </div>
        </dl>
        <Button gradient type="button" data-test-id="po-send-button" isLoading={isLoading} onClick={onSubmit}>
          {t('PersonalizedOfferForm.Button.send')}
        </Button>
      </div>
    </footer>
  );
}
