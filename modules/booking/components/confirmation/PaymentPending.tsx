/*
 * Keeps the guest on a waiting page and calls `lookAgain` at a fixed pace until the parent takes
 * the page away. Two timers start together on mounting: one repeats the look, the other changes
 * the text once and adds a button to the payment.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { MessagePage } from 'modules/page/components/MessagePage';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';

const PAUSE = 2000;
/**
 * In milliseconds like the pause: about ten looks, 20,000 / 2,000, pass before the text changes.
 * The looking goes on after that.
 */
const PATIENCE = 20_000;

/** While the provider's word is on its way to the backend. It keeps looking, and after a while tells what else can be done. */
export function PaymentPending({ tripId, lookAgain }: { tripId: string; lookAgain: () => void }) {
  const { t } = useTranslation();
  const [isSlow, setIsSlow] = useState(false);
  // The interval calls the latest `lookAgain` without having it as a dependency. If it were one, a
  // parent passing a new function on each render would restart both timers, and the patience might
  // never run out.
  const look = useEffectEvent(lookAgain);
  useEffect(() => {
    const looks = setInterval(look, PAUSE);
    const patience = setTimeout(() => setIsSlow(true), PATIENCE);
    return () => {
      clearInterval(looks);
      clearTimeout(patience);
    };
  }, []);
  const actions = isSlow && (
    <LinkButton invertedBorder to={`/booking/${tripId}/payment/`}>
      {t('CheckoutPage.BookButton.goToPayment')}
    </LinkButton>
  );
  return (
    <MessagePage title={t('ConfirmationPage.Processing.title')} actions={actions}>
      <LoadingDots />
      <p role="status">{t(isSlow ? 'ConfirmationPage.Processing.slow' : 'ConfirmationPage.Processing.text')}</p>
    </MessagePage>
  );
}
