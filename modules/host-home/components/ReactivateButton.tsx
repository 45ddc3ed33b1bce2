import { useState } from 'react';
import { HostStatusType } from 'core/constants/host-status';
import { failureText } from 'core/i18n/failure-text';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { useHostStatus } from '../use-host-status';

/** Makes a host who is away bookable again. */
export function ReactivateButton({ onActive }: { onActive?: () => void }) {
  const { isLoading, setHostStatus } = useHostStatus();
  const [error, setError] = useState<string>();
  const reactivate = () => {
    setError(undefined);
    setHostStatus({ status: { type: HostStatusType.ACTIVE } }).then(onActive, (failure) => setError(failureText(failure)));
  };
  return (
    <>
      <ValidationError error={error} />
      <Button size="S" isLoading={isLoading} onClick={reactivate}>
        Reactivate your profile
      </Button>
    </>
  );
}
