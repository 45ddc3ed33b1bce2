import clsx from 'clsx';
import type { ComponentProps } from 'react';
import field from './Field.module.css';
import styles from './TextInput.module.css';

interface Props extends ComponentProps<'input'> {
  /** Turns the border red. */
  error?: unknown;
}

/** A plain text field, without a label of its own. */
export const TextInput = ({ error, className, ...rest }: Props) => (
  <input
    autoCorrect="off"
    aria-invalid={!!error}
    {...rest}
    className={clsx(field.Field, styles.Input, !!error && styles.Error, className)}
  />
);
