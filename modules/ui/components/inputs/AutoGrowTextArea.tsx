import clsx from 'clsx';
import { useState, type ChangeEvent, type ComponentProps } from 'react';
import field from './Field.module.css';
import styles from './AutoGrowTextArea.module.css';

interface Props extends Omit<ComponentProps<'textarea'>, 'rows'> {
  /** Turns the border red. */
  error?: unknown;
  /** Read once. */
  initialRows?: number;
}

/** A field for longer texts that grows by a row whenever its text no longer fits. */
export function AutoGrowTextArea({ error, className, initialRows = 7, onChange, ...rest }: Props) {
  const [rows, setRows] = useState(initialRows);
  const change = (event: ChangeEvent<HTMLTextAreaElement>) => {
    onChange?.(event);
    const { scrollHeight, clientHeight } = event.currentTarget;
    if (scrollHeight > clientHeight) setRows(rows + 1);
  };
  return (
    <textarea
      aria-invalid={!!error}
      {...rest}
      rows={rows}
      className={clsx(field.Field, styles.TextArea, !!error && field.FieldWrong, className)}
      onChange={change}
    />
  );
}
