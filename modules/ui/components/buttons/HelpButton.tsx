/*
 * Draws a native button whose open state the caller holds; `rest` is spread first, so it cannot
 * replace the type, the label or `aria-expanded`.
 */
import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './HelpButton.module.css';

interface Props extends Omit<ComponentProps<'button'>, 'type' | 'children'> {
  label: string;
  isOpen: boolean;
  small?: boolean;
}

/** A question mark that explains what it stands beside. */
export const HelpButton = ({ label, isOpen, small, className, ...rest }: Props) => (
  <button
    {...rest}
    type="button"
    aria-label={label}
    aria-expanded={isOpen}
    className={clsx(styles.HelpButton, small && styles.Small, className)}
  >
    ?
  </button>
);
