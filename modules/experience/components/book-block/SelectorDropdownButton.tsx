import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './SelectorDropdownButton.module.css';

interface Props extends ComponentProps<'button'> {
  /** Looks as if there were nothing to choose yet, but can be pressed. */
  disabled?: boolean;
  /** Something has to be chosen here. */
  error?: boolean;
  isOpen?: boolean;
}

/** Opens the choice of a day, a time or a group, and shows what was chosen. */
export const SelectorDropdownButton = ({ children, disabled, error, isOpen = false, className, ...rest }: Props) => (
  <button
    type="button"
    aria-haspopup="dialog"
    aria-expanded={isOpen}
    {...rest}
    className={clsx(
      styles.SelectorDropdownButton,
      disabled && styles.Disabled,
      error && styles.Error,
      isOpen && styles.Open,
      className,
    )}
  >
    {children}
    <ChevronIcon direction="bottom" width={12} height={7} className={styles.Chevron} />
  </button>
);
