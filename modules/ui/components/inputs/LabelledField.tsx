import clsx from 'clsx';
import type { ReactNode } from 'react';
import { FieldError } from './FieldError';
import styles from './LabelledField.module.css';

export interface FieldLabel {
  labelName: string;
  /** Says more below the label. */
  hint?: string;
  /** What is wrong with the value. */
  error?: string | null;
  /** Shows the label on wide screens too, where the placeholder names the field otherwise. */
  alwaysShowLabel?: boolean;
  /** Goes to the block around label, field and error. */
  className?: string;
}

/** What a field tells a screen reader about its error. */
export const errorOf = (id: string, error?: string | null) => ({
  'aria-invalid': !!error,
  'aria-describedby': error ? `${id}error` : undefined,
});

/** A field (the one child) with its label above and its error below, in room that is kept for it. */
export const LabelledField = ({
  id,
  labelName,
  hint,
  error,
  alwaysShowLabel,
  className,
  children,
}: FieldLabel & { id: string; children: ReactNode }) => (
  <div className={clsx(styles.LabelledField, className)}>
    <label htmlFor={id} className={clsx(styles.InputLabel, !alwaysShowLabel && styles.InputLabelConditionalHide)}>
      {labelName}
      {hint && <span className={styles.Hint}> {hint}</span>}
    </label>
    {children}
    {error && (
      <FieldError id={`${id}error`} className={styles.Error}>
        {error}
      </FieldError>
    )}
  </div>
);
