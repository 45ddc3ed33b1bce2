import { createContext, use } from 'react';
import { browserHistory, type Location } from 'core/navigation/history';
import type { OfferStepName } from './offer-form';

/** What the host has changed in a step and not yet saved. */
export interface StepDraft {
  step: OfferStepName;
  values: object;
  /** Where it was typed, to go on there. */
  location: Location;
}

interface DraftPlace {
  draft: StepDraft | null;
  setDraft: (change: (before: StepDraft | null) => StepDraft | null) => void;
}

export const StepDraftContext = createContext<DraftPlace>({ draft: null, setDraft: () => {} });

/** The values of a step: those of the offer, and over them what the host has changed. */
export function useStepDraft<Values extends object>(step: OfferStepName, start: Values) {
  const { draft, setDraft } = use(StepDraftContext);
  const changed = draft?.step === step ? draft.values : undefined;
  return {
    values: { ...start, ...changed } as Values,
    isPristine: !changed,
    change: (values: Partial<Values>) =>
      setDraft((before) => ({
        step,
        values: { ...(before?.step === step && before.values), ...values },
        location: browserHistory.location,
      })),
    clear: () => setDraft(() => null),
  };
}
