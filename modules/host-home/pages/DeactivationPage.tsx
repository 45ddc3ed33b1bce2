/*
 * Leads a host through two steps at one address: the consequences of going offline, then a form
 * that asks for the reason. Local state decides which step shows, and the status from
 * useHostStatus decides whether the first step applies at all. Sending the form sets the status to
 * out of office together with the reason, and then moves on to the success page.
 */
import { useState } from 'react';
import { HostStatusType } from 'core/constants/host-status';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { RadioButton } from 'modules/ui/components/inputs/RadioButton';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { MarkedList } from '../components/MarkedList';
import { StatusPage } from '../components/StatusPage';
import { useHostStatus } from '../use-host-status';
import styles from './DeactivationPage.module.css';

/** Takes a host offline for a while: first what that means, then why. */
export default function DeactivationPage() {
  // Kept only in this component, so a reload starts again with the consequences.
  const [isDecided, setIsDecided] = useState(false);
  const { type } = useHostStatus();
  // Tested before the status, so that a status which changes while the form is open or being sent
  // can't redirect the host away from it.
  if (isDecided) return <Reasons />;
  // While the status isn't known yet, type is empty and the consequences show already. Only a
  // known status other than active redirects.
  if (type && type !== HostStatusType.ACTIVE) return <Redirect to="/host/manage-status/" />;
  return <Consequences onDecide={() => setIsDecided(true)} />;
}

function Consequences({ onDecide }: { onDecide: () => void }) {
  const isMobile = useIsMobile();
  return (
    <StatusPage label="Profile deactivation" heading="Temporarily going offline?">
      <p>This is what will happen once you deactivate your profile:</p>
      <MarkedList
        losses={['Your profile will not be shown on the Tavendi & partner websites', "Guests can't book experiences with you."]}
        gains={[
          'You can log into your account.',
          'You can re-activate your profile whenever you are ready to start hosting again.',
        ]}
      />
      <p>Are you sure you want to temporarily deactivate your profile?</p>
      <div className={styles.Buttons}>
        <Button size="S" onClick={onDecide}>
          Yes, deactivate my profile now
        </Button>
        <Button
          size="S"
          inverted={isMobile}
          invertedBorder={!isMobile}
          onClick={() => browserHistory.goBack('/host/manage-status/')}
        >
          No, take me back
        </Button>
      </div>
    </StatusPage>
  );
}

/**
 * Shared by the list of reasons, the text area that opens for it and the check on the button, so
 * that all three agree on one value.
 */
const OTHER = 'other';

/** The values are the backend's. */
const DEACTIVATION_REASONS = {
  'other-job': 'Other job(s)',
  'parental-leave': 'Parental leave',
  studies: 'Studies',
  'extended-leave': 'Extended leave',
  'prefer-not-to-say': 'Prefer not to say',
  [OTHER]: 'Other',
};

function Reasons() {
  const { setHostStatus } = useHostStatus();
  const form = useForm({
    start: { reason: '', other: '' },
    // Typed text wins over the chosen value: 'studies' is sent as it is, but 'other' with "Moving
    // abroad" typed in sends "Moving abroad". This relies on the radio buttons clearing the text
    // at each change; otherwise text left from an earlier choice would be sent in place of the new
    // reason.
    send: ({ reason, other }) => setHostStatus({ status: { type: HostStatusType.OUT_OF_OFFICE }, reason: other || reason }),
    // Replaces the form's entry in the history, so going back from the success page doesn't open
    // the finished form again.
    leadOn: () => browserHistory.replace('/host/manage-status/success/'),
    failed: 'Could not save. Please try again!',
  });
  const { reason, other } = form.values;
  return (
    <StatusPage
      label="Profile deactivation"
      heading={
        <>
          We are sad to see you go. <Emoji label="Disappointed face">😔</Emoji>
        </>
      }
    >
      <form {...form.props}>
        <fieldset className={styles.Reasons}>
          <legend>Please tell us why you are deactivating your host profile</legend>
          {Object.entries(DEACTIVATION_REASONS).map(([value, label]) => (
            <label key={value} className={styles.Reason}>
              <RadioButton
                name="reason"
                value={value}
                checked={reason === value}
                onChange={() => form.change({ reason: value, other: '' })}
              />
              {label}
            </label>
          ))}
          {reason === OTHER && (
            <AutoGrowTextArea {...form.field('other')} aria-label="Your reason" placeholder="Start typing..." initialRows={3} />
          )}
        </fieldset>
        <ValidationError error={form.error} />
        <Button size="S" type="submit" isLoading={form.isSending} disabled={!reason || (reason === OTHER && !other)}>
          Send to confirm deactivation
        </Button>
      </form>
    </StatusPage>
  );
}
