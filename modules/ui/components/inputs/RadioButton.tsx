import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './RadioButton.module.css';

interface Props extends Omit<ComponentProps<'input'>, 'size' | 'type'> {
  size?: 'S';
  /** Marks a choice that is missing. */
  error?: unknown;
  outerCircleClassName?: string;
  innerCircleClassName?: string;
}

/** One of several choices with the same name. Put it into a label with its text. */
export function RadioButton({ size, error, className, outerCircleClassName, innerCircleClassName, ...rest }: Props) {
  const { checked } = rest;
  const isSmall = size === 'S';
  // Callers that listen to clicks alone own the choice just as well.
  const owned = checked !== undefined && !rest.onChange && { readOnly: true };
  return (
    <span className={clsx(styles.RadioButton, styles.Container, isSmall && styles.ContainerSmall, className)}>
      <span
        className={clsx(
          styles.OuterCircle,
          isSmall && styles.OuterCircleSmall,
          checked && styles.OuterCircleChecked,
          !!error && styles.Error,
          outerCircleClassName,
        )}
      >
        <input {...owned} {...rest} type="radio" className={styles.Input} />
        <span
          className={clsx(
            styles.InnerCircle,
            isSmall && styles.InnerCircleSmall,
            checked && styles.InnerCircleChecked,
            innerCircleClassName,
          )}
        />
      </span>
    </span>
  );
}
