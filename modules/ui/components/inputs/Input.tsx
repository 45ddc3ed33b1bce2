import clsx from 'clsx';
import { useId, type ComponentProps } from 'react';
import field from './Field.module.css';
import { FieldError } from './FieldError';
import styles from './Input.module.css';

interface Props extends ComponentProps<'input'> {
  labelName: string;
  /** What is wrong with the value. */
  error?: string | null;
  /** Shows the label on wide screens too, where the placeholder names the field otherwise. */
  alwaysShowLabel?: boolean;
}

/** A text field with its label above and its error below. */
export function Input({ labelName, error, alwaysShowLabel, className, ...rest }: Props) {
  const ownId = useId();
  const { id = ownId } = rest;
  return (
    <div className={className}>
      <label htmlFor={id} className={clsx(styles.InputLabel, !alwaysShowLabel && styles.InputLabelConditionalHide)}>
        {labelName}
      </label>
      <input
        aria-invalid={!!error}
        aria-describedby={error ? `${id}error` : undefined}
        {...rest}
        id={id}
        className={clsx(field.Field, styles.Input, error && [field.FieldWrong, styles.InputWithError])}
      />
      {error && <FieldError id={`${id}error`}>{error}</FieldError>}
    </div>
  );
}
