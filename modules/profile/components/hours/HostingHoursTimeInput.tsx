import { useState, type ComponentProps } from 'react';
import { TextInput } from 'modules/ui/components/inputs/TextInput';
import { TimePickerDialog } from './TimePickerDialog';

interface Props extends Omit<ComponentProps<typeof TextInput>, 'value' | 'min' | 'max' | 'onSelect'> {
  /** "H:mm", or nothing. */
  value: string;
  title: string;
  min?: string;
  max?: string;
  stepSize?: number;
  onSelect: (time: string) => void;
}

/** A time that is chosen in a dialog, which opens by a press or by Enter. */
export function HostingHoursTimeInput({ value, title, min, max, stepSize, onSelect, ...rest }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <TextInput
        {...rest}
        readOnly
        type="text"
        value={value}
        aria-haspopup="dialog"
        onClick={() => setIsOpen(true)}
        onKeyDown={(event) => {
          if (event.key !== 'Enter' && event.key !== ' ') return;
          // Neither sends the form nor reaches the dialog that it opens.
          event.preventDefault();
          event.stopPropagation();
          setIsOpen(true);
        }}
      />
      {isOpen && (
        <TimePickerDialog
          {...{ title, min, max, stepSize }}
          defaultValue={value}
          onClose={close}
          onSave={(time) => {
            close();
            onSelect(time);
          }}
        />
      )}
    </>
  );
}
