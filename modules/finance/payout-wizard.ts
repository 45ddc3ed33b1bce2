import { withChangedFields } from 'core/queries/with-changed-fields';
import type { PayoutAccount, PayoutDraft, PayoutMethodId } from 'core/records/payout';

const STEPS = ['METHOD', 'DETAILS', 'CONFIRM'] as const;

interface PayoutWizard {
  step: (typeof STEPS)[number];
  account: PayoutDraft;
}

export type PayoutAction =
  | { type: 'SET_BILLING_COUNTRY'; billingCountry: string }
  | { type: 'SET_PAYOUT_METHOD'; payoutMethodId: PayoutMethodId }
  | { type: 'FORM_INPUT_CHANGE'; name: string; value: string }
  | { type: 'TOGGLE_PREFERRED_PAYOUT_ACCOUNT' }
  | { type: 'ON_NEXT' }
  | { type: 'ON_BACK' };

/** Fills the wizard with an account, or begins a new one. */
export const startWizard = (account?: PayoutAccount): PayoutWizard => ({
  step: 'METHOD',
  account: account ?? { isPreferred: true, details: {} },
});

const stepFrom = (step: PayoutWizard['step'], by: 1 | -1) => STEPS[STEPS.indexOf(step) + by] ?? step;

/** What was typed for another country or method stays, should the host come back to it. */
export function payoutWizardReducer(wizard: PayoutWizard, action: PayoutAction): PayoutWizard {
  const { step, account } = wizard;
  const withDetails = (changes: PayoutDraft['details']) => ({
    step,
    account: { ...account, details: { ...account.details, ...changes } },
  });
  switch (action.type) {
    case 'SET_BILLING_COUNTRY':
      return withDetails({ billingCountry: action.billingCountry, type: undefined });
    case 'SET_PAYOUT_METHOD':
      return withDetails({ type: action.payoutMethodId });
    case 'FORM_INPUT_CHANGE':
      return withDetails({ [action.name]: action.value });
    case 'TOGGLE_PREFERRED_PAYOUT_ACCOUNT':
      return { step, account: { ...account, isPreferred: !account.isPreferred } };
    case 'ON_NEXT':
      return { step: stepFrom(step, 1), account };
    case 'ON_BACK':
      return { step: stepFrom(step, -1), account };
  }
}

/** An account as it stands now, with what the host has changed of it since it was filled in. */
export const withDraft = (now: PayoutDraft, before: readonly PayoutDraft[], draft: PayoutDraft): PayoutDraft => ({
  ...withChangedFields(now, before, draft),
  details: withChangedFields(
    now.details,
    before.map(({ details }) => details),
    draft.details,
  ),
});
