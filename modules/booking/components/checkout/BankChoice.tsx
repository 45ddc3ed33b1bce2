/*
 * Renders a button for each bank and reports the id of the one pressed. It keeps no selection and
 * has no button to confirm, so a single press is final for this component and the caller has to
 * act on it.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PaymentMethod } from 'core/records/payment';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './BankChoice.module.css';

interface Props {
  /**
   * A way to pay may come without issuers; the caller has to rule that out before it renders this
   * list.
   */
  banks: NonNullable<PaymentMethod['issuers']>;
  /** Leads to the bank at once. */
  onChoose: (issuerId: string) => void;
}

/** The banks of a way to pay that needs one. */
export function BankChoice({ banks, onChoose }: Props) {
  const { t } = useTranslation();
  return (
    <div className={styles.BankChoice}>
      <h2>{t('CheckoutPage.PaymentOptions.chooseBank')}</h2>
      <ul>
        {banks.map(({ issuerId, name }) => (
          <li key={issuerId}>
            <button type="button" data-issuerid={issuerId} onClick={() => onChoose(issuerId)}>
              {name}
              <ChevronIcon width={7} height={12} />
            </button>
          </li>
        ))}
      </ul>
    </div>
  );
}
