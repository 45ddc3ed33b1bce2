/*
 * Opens a box beside a help mark with a text and a picture of the card, held open by one local
 * flag that both the mark and the box can reset. `cardType` picks the content on each render, so
 * the box follows when the kind of card becomes known while it is open.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { Popover } from 'modules/ui/components/layers/Popover';
import { SecurityCodePicture } from './CardPictures';
import { HelpButton } from 'modules/ui/components/buttons/HelpButton';
import styles from './SecurityCodeHelp.module.css';

/** Shows where the security code stands: on this kind of card, or on all of them while the kind isn't known. */
export function SecurityCodeHelp({ cardType }: { cardType?: string }) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const isFront = cardType === 'american-express';
  // Without a type both texts and both pictures appear, the back first. With 'american-express'
  // only the front is drawn, and with another type, such as 'visa', only the back.
  return (
    <span className={styles.SecurityCodeHelp}>
      <HelpButton
        label={t('CheckoutPage.CreditCardForm.securityCode')}
        isOpen={isShown}
        onClick={() => setIsShown((before) => !before)}
      />
      <Popover noBackdrop name="securityCodePopover" show={isShown} className={styles.Popover} onClose={() => setIsShown(false)}>
        <h2>{t('CheckoutPage.CreditCardForm.securityCode')}</h2>
        {cardType ? (
          <p>{t(isFront ? 'CheckoutPage.SecurityCode.AmericanExpressHelp' : 'CheckoutPage.SecurityCode.OtherCardHelp')}</p>
        ) : (
          <>
            <p>{t('CheckoutPage.SecurityCode.BothCardsHelpTop')}</p>
            <p>{t('CheckoutPage.SecurityCode.BothCardsHelpBottom')}</p>
          </>
        )}
        <div className={styles.Cards}>
          {(!cardType || !isFront) && <SecurityCodePicture side="back" />}
          {(!cardType || isFront) && <SecurityCodePicture side="front" />}
        </div>
      </Popover>
    </span>
  );
}
