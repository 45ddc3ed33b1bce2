/*
 * Shows the payout draft for a last look: the method by its translated name, then the other
 * filled-in details. The details can't be edited here; the preferred mark can, through an action
 * to the wizard's reducer.
 */
import { useId, type Dispatch } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutDraft } from 'core/records/payout';
import { FancyCheckbox } from 'modules/ui/components/inputs/FancyCheckbox';
import type { PayoutAction } from 'modules/finance/payout-wizard';
import styles from './ConfirmStep.module.css';
import { PayoutFact, PayoutFieldList } from './PayoutFieldList';
import { StepHeading } from './StepHeading';

interface Props {
  account: PayoutDraft;
  dispatch: Dispatch<PayoutAction>;
}

/** All of it once more, before it is stored. */
export function ConfirmStep({ account: { details, isPreferred }, dispatch }: Props) {
  // The type is taken out because it gets a row of its own with a translated value. Left in
  // `fields`, it would be listed a second time as a bare id.
  const { type, ...fields } = details;
  const { t } = useTranslation();
  const labelId = useId();
  return (
    <>
      <StepHeading>{t('HostPayoutForm.Form.confirm')}</StepHeading>
      <PayoutFieldList isRuled fields={fields}>
        {type && <PayoutFact name={t('HostPayoutForm.Form.payoutMethod')} value={t(`HostPayoutForm.Method.${type}`)} />}
      </PayoutFieldList>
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
