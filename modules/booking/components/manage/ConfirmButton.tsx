import { useState, type ComponentProps, type ReactNode } from 'react';
import { Button } from 'modules/ui/components/buttons/Button';
import { onSinglePress } from 'modules/ui/components/buttons/on-single-press';

interface Props extends Omit<ComponentProps<typeof Button>, 'onClick'> {
  /** Stands on the button once it has been pressed. */
  confirmLabel: ReactNode;
  onConfirm: () => void;
}

/** For what can't be undone: the first press only asks whether it is meant. A double click is one press. */
export function ConfirmButton({ children, confirmLabel, onConfirm, ...rest }: Props) {
  const [isArmed, setIsArmed] = useState(false);
  const press = onSinglePress(() => {
    if (isArmed) onConfirm();
    setIsArmed(true);
  });
  return (
    <Button type="button" {...rest} invertedBorder={!isArmed} onClick={press}>
      {isArmed ? confirmLabel : children}
    </Button>
  );
}
