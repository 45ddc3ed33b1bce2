import type { Dispatch } from 'react';
import type { PayoutDraft } from 'core/records/payout';
import { Loaded } from 'modules/page/components/Loaded';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import type { PayoutAction } from 'modules/finance/payout-wizard';
import { usePayoutMethods } from 'modules/finance/use-payouts';
import styles from './DetailsStep.module.css';
import { PayoutMethodFields } from './PayoutMethodFields';

interface Props {
  details: PayoutDraft['details'];
  dispatch: Dispatch<PayoutAction>;
}

/** What the chosen way to be paid needs to know. */
export function DetailsStep({ details, dispatch }: Props) {
  const methods = usePayoutMethods(details.billingCountry);
  return (
    <Loaded from={methods}>
      {(offered) => {
        const method = offered.find(({ id }) => id === details.type);
        return (
          method && (
            <>
              <h1 ref={takeFocus} tabIndex={-1}>
                {method.name}
              </h1>
              <div className={styles.Description}>
                {method.description
                  .split('\n')
                  .filter((line) => line.trim())
                  .map((line) => (
                    <p key={line}>{line}</p>
                  ))}
              </div>
              <PayoutMethodFields
                details={details}
                onChange={({ currentTarget: { name, value } }) => dispatch({ type: 'FORM_INPUT_CHANGE', name, value })}
              />
            </>
          )
        );
      }}
    </Loaded>
  );
}
