/*
 * Shows the name and description of the chosen payout method and the fields it needs. The methods
 * are looked up by billing country, and nothing is kept here: each edit is dispatched with the
 * name of its input, which has to match the key in the draft's details.
 */
import type { Dispatch } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PayoutDraft } from 'core/records/payout';
import { Loaded } from 'modules/page/components/Loaded';
import type { PayoutAction } from 'modules/finance/payout-wizard';
import { usePayoutMethods } from 'modules/finance/use-payouts';
import styles from './DetailsStep.module.css';
import { PayoutMethodFields } from './PayoutMethodFields';
import { StepHeading } from './StepHeading';

interface Props {
  details: PayoutDraft['details'];
  dispatch: Dispatch<PayoutAction>;
}

/** What the chosen way to be paid needs to know. */
export function DetailsStep({ details, dispatch }: Props) {
  const { t } = useTranslation();
  const { type, billingCountry } = details;
  return (
    <Loaded from={usePayoutMethods(billingCountry)}>
      {(methods) => {
        // An account that the host has may be of a kind that isn't offered any more.
        const method = methods.find(({ id }) => id === type);
        // Each line that isn't blank becomes a paragraph, so "A\n\nB" gives two. Without a
        // matching method the list is empty and only the fields follow the heading.
        const lines = method?.description.split('\n').filter((line) => line.trim()) ?? [];
        return (
          <>
            <StepHeading>{method?.name ?? (type && t(`HostPayoutForm.Method.${type}`))}</StepHeading>
            <div className={styles.Description}>
              {lines.map((line) => (
                <p key={line}>{line}</p>
              ))}
            </div>
            <PayoutMethodFields
              details={details}
              onChange={({ currentTarget: { name, value } }) => dispatch({ type: 'FORM_INPUT_CHANGE', name, value })}
            />
          </>
        );
      }}
    </Loaded>
  );
}
