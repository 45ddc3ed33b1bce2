import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import type { OfferStepName } from './offer-form';
import { useStepDraft } from './step-draft';

interface Step<Values> {
  name: OfferStepName;
  /** For analytics. */
  page: string;
  /** False where analytics knows of no faults. */
  areFaultsReported?: boolean;
  start: Values;
  /** What is wrong with the values, in words. */
  problemOf?: (values: Values) => string | false | undefined;
  /** Takes changed values over into the offer. */
  save: (values: Values) => void;
}

/** What all steps share: their values stay with them until they are saved, which what is wrong prevents. */
export function useOfferStep<Values extends object>({
  name,
  page,
  areFaultsReported = true,
  start,
  problemOf,
  save,
}: Step<Values>) {
  const { values, isPristine, change, clear } = useStepDraft(name, start);
  const [error, setError] = useState<string>();
  const problem = problemOf?.(values);
  return {
    values,
    /** What was wrong when the host wanted to save. */
    error,
    /** What is wrong right now. */
    problem,
    change(changes: Partial<Values>) {
      setError(undefined);
      change(changes);
    },
    clear,
    clearError: () => setError(undefined),
    frame: {
      name,
      isDisabled: !!problem,
      /** False when the step has to stay open. */
      onSave() {
        if (problem) {
          if (areFaultsReported) Analytics.track('Create offer', 'Error', page);
          setError(problem);
          return false;
        }
        if (!isPristine) {
          Analytics.track('Create offer', 'Add', page);
          save(values);
          clear();
        }
        return true;
      },
    },
  };
}
