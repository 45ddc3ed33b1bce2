import clsx from 'clsx';
import type { ComponentProps } from 'react';
import field from './Field.module.css';

interface Props extends ComponentProps<'input'> {
  /** Turns the border red. What is wrong can stand in a `FieldError` below. */
  error?: unknown;
}

/** A plain text field, without a label of its own. */
export const TextInput = ({ error, className, ...rest }: Props) => (
  <input
    autoCorrect="off"
    aria-invalid={!!error}
    {...rest}
    className={clsx(field.Field, !!error && field.FieldWrong, className)}
  />
);
