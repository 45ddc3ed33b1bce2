/*
 * Loads the payout accounts and leads through a form whose steps share one draft in a reducer.
 * Submitting moves on until `CONFIRM`, where it stores the draft; going back retraces the steps
 * and leaves the page only from `METHOD`. Saving and removal exclude each other, and both are
 * given the same way back to the overview. The guards against leaving depend on the step, on
 * unsaved changes and on a running request.
 */
import deepEqual from 'fast-deep-equal';
import { useRef, useState, type FormEvent } from 'react';
import { announce } from 'core/browser/announce';
import { useClickOutside } from 'core/browser/use-click-outside';
import { useTranslation } from 'core/i18n/use-translation';
import { confirmLeaving } from 'core/navigation/confirm-leaving';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useAskBeforeLeaving } from 'core/navigation/use-ask-before-leaving';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { useChange } from 'core/queries/use-change';
import type { PayoutAccount } from 'core/records/payout';
import { useLoggedReducer } from 'core/store/use-logged-reducer';
import { PAYOUT_PATH } from 'modules/finance/finance-paths';
import { payoutWizardReducer, startWizard } from 'modules/finance/payout-wizard';
import { usePayoutAccounts, usePayoutChanges } from 'modules/finance/use-payouts';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { ConfirmStep } from './ConfirmStep';
import { DetailsStep } from './DetailsStep';
import { MethodStep } from './MethodStep';
import styles from './PayoutAccountPage.module.css';

/** Adds an account for a host's money, or changes the one with the given id. */
export function PayoutAccountPage({ id }: { id?: string }) {
  const { t } = useTranslation();
  return (
    <Page title={t('HostPayoutForm.Overview.title')} column="narrow">
      <Loaded from={usePayoutAccounts({ fresh: true })}>{(accounts) => <PayoutForm id={id} accounts={accounts} />}</Loaded>
    </Page>
  );
}

function PayoutForm({ id, accounts }: { id?: string; accounts: readonly PayoutAccount[] }) {
  const { t } = useTranslation();
  // Filled in once: a list that arrives anew takes nothing away from what is being typed.
  const [known] = useState(accounts);
  // Ids are compared as text, since the given one is a string. Without an id nothing matches, and
  // the form starts as a new account.
  const held = known.find((account) => String(account.id) === id);
  const [{ step, account }, dispatch] = useLoggedReducer(payoutWizardReducer, () => startWizard(held));
  const changes = usePayoutChanges(known);
  // Handed to both changes, so a removal is announced with the same text as a save.
  const leadOn = () => {
    announce(t('HostProfile.Frame.saved'));
    browserHistory.returnTo(PAYOUT_PATH);
  };
  const saving = useChange({ ...changes.saving, leadOn });
  const removal = useChange({ ...changes.removal, leadOn });
  const isBusy = saving.isRunning || removal.isRunning;
  // An error of saving hides one of removal. That is why each action first resets the other: a
  // failed save would otherwise still be shown after a removal that failed later.
  const error = saving.error ?? removal.error;
  // Compared by content with a fresh start, so a value that was changed and put back counts as
  // unchanged.
  const isChanged = !deepEqual(account, startWizard(held).account);
  // A running request counts too: a removal can be under way with nothing edited.
  useUnloadQuestion(isBusy || isChanged);

  /** The browser has checked the fields by now. */
  function goOn(event: FormEvent) {
    event.preventDefault();
    // Before the last step a submit stores nothing; it only asks the reducer for the next step.
    if (step !== 'CONFIRM') return dispatch({ type: 'ON_NEXT' });
    // The form can be submitted again while a request runs, and a save must not overlap a removal
    // either.
    if (isBusy) return;
    removal.reset();
    void saving.run(account);
  }
  async function remove({ id: heldId }: PayoutAccount) {
    if (isBusy) return;
    saving.reset();
    await removal.run(heldId);
  }
  function goBack() {
    // Only the first step leads off the page, and it asks for confirmation only if there is
    // something to lose.
    if (step !== 'METHOD') dispatch({ type: 'ON_BACK' });
    else if (!isChanged || confirmLeaving()) browserHistory.goBack(PAYOUT_PATH);
  }
  // Past the first step this is active even without changes, because `goBack` then means one step
  // back and not leaving.
  useAskBeforeLeaving(step !== 'METHOD' || isChanged, goBack);

  // Removed on another device, or an old link.
  if (id && !held) return <Redirect to={PAYOUT_PATH} />;
  return (
    <form onSubmit={goOn} className={styles.PayoutForm}>
      {step === 'METHOD' && <MethodStep account={account} held={held} accounts={accounts} dispatch={dispatch} />}
      {step === 'DETAILS' && <DetailsStep details={account.details} dispatch={dispatch} />}
      {step === 'CONFIRM' && <ConfirmStep account={account} dispatch={dispatch} />}
      <ValidationError error={error && [t('HostPayoutForm.Form.failed'), error]} />
      <div className={styles.Buttons}>
        <Button type="button" invertedBorder className={styles.Button} onClick={goBack}>
          <ChevronIcon direction="left" width={8} height={12} />
          {t('UserEnvironment.Common.back')}
        </Button>
        {held && <RemoveButton isLoading={removal.isRunning} onRemove={() => remove(held)} />}
        {account.details.type && (
          <Button type="submit" gradient isLoading={saving.isRunning} className={styles.Button}>
            {t(step === 'CONFIRM' ? 'HostPayoutForm.Form.submit' : 'HostPayoutForm.Form.next')}
            <ChevronIcon width={8} height={12} />
          </Button>
        )}
      </div>
    </form>
  );
}

/** Asks once more before it removes. */
function RemoveButton({ isLoading, onRemove }: { isLoading: boolean; onRemove: () => Promise<void> }) {
  const { t } = useTranslation();
  const button = useRef<HTMLButtonElement>(null);
  const [isAsking, setIsAsking] = useState(false);
  // A click anywhere else withdraws the question, so a later press asks again.
  useClickOutside(button, () => setIsAsking(false));
  // The first press only changes the label to the question; the second one removes. The question
  // is withdrawn once `onRemove` has resolved.
  const press = () => (isAsking ? void onRemove().then(() => setIsAsking(false)) : setIsAsking(true));
  return (
    <Button ref={button} type="button" invertedBorder={!isAsking} isLoading={isLoading} className={styles.Button} onClick={press}>
      {t(isAsking ? 'HostPayoutForm.Form.sure' : 'HostPayoutForm.Form.remove')}
      <ChevronIcon width={8} height={12} />
    </Button>
  );
}
