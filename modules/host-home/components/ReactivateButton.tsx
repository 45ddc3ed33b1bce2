import { HostStatusType } from 'core/constants/host-status';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { useHostStatus } from '../use-host-status';

/** Makes a host who is away bookable again. */
export function ReactivateButton({ onActive }: { onActive?: () => void }) {
  const { isLoading, setHostStatus } = useHostStatus();
  const form = useForm({ start: {}, send: () => setHostStatus({ status: { type: HostStatusType.ACTIVE } }).then(onActive) });
  return (
    <>
      <ValidationError error={form.error} />
      <Button size="S" isLoading={isLoading} onClick={() => void form.submit()}>
        Reactivate your profile
      </Button>
    </>
  );
}
