/*
 * Sets the host's status to active at the press of a button and shows the error if that fails.
 * useHostStatus does the sending, and useChange wraps it with the error and the step that follows.
 */
import { HostStatusType } from 'core/constants/host-status';
import { useChange } from 'core/queries/use-change';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { useHostStatus } from '../use-host-status';

/** Makes a host who is away bookable again, which may lead on from the page. */
export function ReactivateButton({ onActive }: { onActive?: () => void }) {
  const { isLoading, setHostStatus } = useHostStatus();
  // Without onActive there is no next step.
  const change = useChange({ send: () => setHostStatus({ status: { type: HostStatusType.ACTIVE } }), leadOn: onActive });
  return (
    <>
      <ValidationError error={change.error} />
      <Button size="S" isLoading={isLoading} onClick={() => void change.run()}>
        Reactivate your profile
      </Button>
    </>
  );
}
