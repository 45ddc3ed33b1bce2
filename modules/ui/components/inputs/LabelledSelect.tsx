import clsx from 'clsx';
import { useId, type ComponentProps } from 'react';
import field from './Field.module.css';
import input from './Input.module.css';
import styles from './LabelledSelect.module.css';

interface Props extends ComponentProps<'select'> {
  labelName: string;
  /** What is wrong with the choice. */
  error?: string | null;
  /** Stands there as long as nothing is chosen. */
  placeholderOption: string;
}

/** A choice from a long list, in the look of a text field. */
export function LabelledSelect({ labelName, error, placeholderOption, className, children, ...rest }: Props) {
  const id = useId();
  return (
    <div className={className}>
      <label htmlFor={id} className={input.InputLabel}>
        {labelName}
      </label>
      <select
        {...rest}
        id={id}
        aria-invalid={!!error}
        aria-describedby={error ? `${id}error` : undefined}
        className={clsx(field.Field, input.Input, styles.Select, !rest.value && styles.PlaceholderOption)}
      >
        <option value="">{placeholderOption}</option>
        {children}
      </select>
    </div>
  );
}
