import { useId, type Dispatch } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutDraft } from 'core/records/payout';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { FancyCheckbox } from 'modules/ui/components/inputs/FancyCheckbox';
import type { PayoutAction } from 'modules/finance/payout-wizard';
import styles from './ConfirmStep.module.css';
import { PayoutFieldList } from './PayoutFieldList';

interface Props {
  account: PayoutDraft;
  dispatch: Dispatch<PayoutAction>;
}

/** All of it once more, before it is stored. */
export function ConfirmStep({ account: { details, isPreferred }, dispatch }: Props) {
  const { t } = useTranslation();
  const labelId = useId();
  return (
    <>
      <h1 ref={takeFocus} tabIndex={-1}>
        {t('HostPayoutForm.Form.confirm')}
      </h1>
      <PayoutFieldList isRuled details={details} />
      <p className={styles.Preferred}>
        <span id={labelId}>{t('HostPayoutForm.Form.setAsPreferred')}</span>
        <FancyCheckbox
          name="isPreferred"
          checked={isPreferred}
          aria-labelledby={labelId}
          onClick={() => dispatch({ type: 'TOGGLE_PREFERRED_PAYOUT_ACCOUNT' })}
        />
      </p>
    </>
  );
}
