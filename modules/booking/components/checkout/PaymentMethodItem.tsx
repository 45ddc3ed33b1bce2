/*
 * Shows one way to pay as a button in a list, with whatever it opens below. The parent decides
 * whether it is chosen and what `children` are; this component only reports the press and then
 * scrolls its button into view.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { useTranslation } from 'core/i18n/use-translation';
import type { PaymentMethod } from 'core/records/payment';
import { settings } from 'core/settings';
import { Image } from 'modules/ui/components/pictures/Image';
import { CardBrands } from './CardPictures';
import styles from './PaymentMethodItem.module.css';

interface Props {
  method: PaymentMethod;
  isChosen: boolean;
  onChoose: () => void;
  /** What the chosen one opens. */
  children?: ReactNode;
}

/** The names of their pictures. Any other way to pay goes by its name alone. */
const LOGOS = ['paypal', 'ideal', 'sofort', 'giropay'];
/**
 * In milliseconds. What a press opens is rendered only after the handler has ended, so scrolling
 * at once would go by the old height of the list.
 */
const MOMENT = 200;

/** One way to pay. */
export function PaymentMethodItem({ method: { brandCode, name }, isChosen, onChoose, children }: Props) {
  const { t } = useTranslation();
  const button = useRef<HTMLButtonElement>(null);
  const scroll = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a scroll that is still waiting when the item leaves the page.
  useEffect(() => () => clearTimeout(scroll.current), []);

  // Reports every press, even on the one already chosen; the parent decides whether it counts. The
  // scroll follows in both cases.
  const choose = () => {
    onChoose();
    // Once what it opens is there.
    scroll.current = setTimeout(() => button.current?.scrollIntoView({ behavior: smoothly(), block: 'start' }), MOMENT);
  };
  // A credit card gets a translated name and the strip of brands. The pictures are found by
  // `brandCode` exactly as written, in small letters.
  return (
    <li className={styles.PaymentMethodItem}>
      <button
        ref={button}
        type="button"
        className={styles.Method}
        aria-pressed={isChosen}
        data-brandcode={brandCode}
        onClick={choose}
      >
        <span className={styles.Mark} />
        {brandCode === 'creditcard' ? t('CheckoutPage.CreditCardForm.creditCard') : name}
        {brandCode === 'creditcard' && <CardBrands className={styles.Logo} />}
        {LOGOS.includes(brandCode) && (
          <Image
            animate
            className={styles.Logo}
            height={24}
            options={{ height: 72 }}
            src={`${settings.pictures}logos/${brandCode}.png`}
          />
        )}
      </button>
      {children}
    </li>
  );
}
