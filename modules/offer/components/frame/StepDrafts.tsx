/*
 * Holds one unsaved draft in state and hands it, with its setter, to the steps below through
 * StepDraftContext. The address says which step is open; when that differs from the draft's own
 * step, LeaveQuestion opens over the page. The draft goes either by discarding it there or by a
 * step setting it to null.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { offerFormRoute } from 'modules/offer/offer-form';
import { StepDraftContext, type StepDraft } from 'modules/offer/step-draft';
import { Button } from 'modules/ui/components/buttons/Button';
import { findTyped, useKeepForReturn } from 'modules/ui/components/forms/kept-for-return';
import { Modal, ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';

const KEPT_AS = 'Offer step';

/** Keeps what is typed in a step. Whoever leaves the step without saving is asked whether it may go. */
export function StepDrafts({ children }: { children: ReactNode }) {
  // The function form looks for a kept draft on the first render only, so later renders can't
  // overwrite newer typing.
  const [draft, setDraft] = useState(() => findTyped<StepDraft>(KEPT_AS) ?? null);
  const { step } = offerFormRoute(useLocation().pathname);
  const place = useMemo(() => ({ draft, setDraft }), [draft]);
  // A draft of "title" while the address says "pricing" counts as left; back on "title" it
  // doesn't, and the question closes by itself.
  const isLeft = !!draft && step !== draft.step;
  useUnloadQuestion(!!draft);
  useKeepForReturn(KEPT_AS, draft ?? undefined);
  return (
    <StepDraftContext value={place}>
      {children}
      {isLeft && <LeaveQuestion draft={draft} onDiscard={() => setDraft(null)} />}
    </StepDraftContext>
  );
}

function LeaveQuestion({ draft: { location }, onDiscard }: { draft: StepDraft; onDiscard: () => void }) {
  const { t } = useTranslation();
  // Closing the dialog does the same as its second button, so dismissing it never drops the draft.
  const goOn = () => browserHistory.push(location.pathname, location.state);
  return (
    <Modal show hideClose aria-labelledby="offer-leave" onClose={goOn}>
      <ModalHeader>
        <h2 id="offer-leave">{t('PersonalizedOfferForm.Leave.title')}</h2>
      </ModalHeader>
      <ModalBody>{t('PersonalizedOfferForm.Leave.text')}</ModalBody>
      <ModalFooter>
        <Button type="button" invertedBorder onClick={onDiscard}>
          {t('PersonalizedOfferForm.Leave.discard')}
        </Button>
        <Button type="button" onClick={goOn}>
          {t('PersonalizedOfferForm.Leave.goOn')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
