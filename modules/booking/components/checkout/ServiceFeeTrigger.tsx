/*
 * Puts a help mark beside the service fee and tells analytics when its explanation opens. In wide
 * windows hovering or clicking shows a box, kept in local state; on a phone a stored trip leads to
 * the route of the full page instead. `ServiceFeeTexts` holds the words for both places, so they
 * can't drift apart.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Trip, TripPreview } from 'core/records/trip';
import { Popover } from 'modules/ui/components/layers/Popover';
import { isStored } from 'modules/booking/trip-values';
import { HelpButton } from 'modules/ui/components/buttons/HelpButton';
import styles from './ServiceFeeTrigger.module.css';

/** Explains the service fee: in a box beside the mark, or on a phone on a screen of its own. */
export function ServiceFeeTrigger({ trip }: { trip: Trip | TripPreview }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const [isShown, setIsShown] = useState(false);

  const report = (subject: 'open modal' | 'close modal', action: string) =>
    trackEvent(
      { type: 'click', subject, value: { modalName: 'service fee' }, valueString: 'service fee' },
      { category: 'Checkout page', action, label: 'Info' },
    );
  const show = () => {
    // A click usually follows the hover that has already opened the box, and would otherwise be
    // reported a second time. A touch fires pointer events too, so on a phone the box has to stay
    // shut here and leave the tap to `open`.
    if (isMobile || isShown) return;
    report('open modal', 'Service Feex');
    setIsShown(true);
  };
  const open = () => {
    // The path below needs `trip.id`, and this check also narrows the type to a stored trip.
    if (!isMobile || !isStored(trip)) return show();
    report('open modal', 'Service Fee');
    browserHistory.push(`/booking/${trip.id}/payment/service-fee/`);
  };
  const hide = () => setIsShown(false);

  // The pointer handlers sit on the element around both the mark and the box, so moving from one
  // into the other doesn't count as leaving.
  return (
    <span className={styles.ServiceFeeTrigger} onPointerEnter={show} onPointerLeave={hide}>
      <HelpButton small label={t('CheckoutPage.ServiceFeeDetails.title')} isOpen={isShown} onClick={open} />
      <Popover noBackdrop name="serviceFeePopover" show={isShown} className={styles.Popover} onClose={hide}>
        <ServiceFeeTexts />
      </Popover>
    </span>
  );
}

export function ServiceFeeTexts() {
  const { t } = useTranslation();
  return (
    <>
      <p>{t('CheckoutPage.ServiceFeeDetails.text1')}</p>
      <p>{t('CheckoutPage.ServiceFeeDetails.text2')}</p>
    </>
  );
}
