import type { ComponentProps } from 'react';
import { buttonClass, type ButtonVariants } from './button-variants';
import styles from './Button.module.css';
import { LoadingDots } from '../layout/LoadingDots';

interface Props extends ButtonVariants, Omit<ComponentProps<'button'>, 'className'> {
  fullWidth?: boolean;
  /** Shows that the press is being worked on, and takes no further one. */
  isLoading?: boolean;
}

export function Button({
  size,
  inverted,
  invertedBorder,
  gradient,
  plain,
  className,
  fullWidth,
  isLoading,
  disabled,
  children,
  ...rest
}: Props) {
  const look = buttonClass({ size, inverted, invertedBorder, gradient, plain, className }, fullWidth && styles.FullWidth);
  return (
    <button {...rest} className={look} disabled={disabled || isLoading}>
      {isLoading ? (
        <>
          <LoadingDots className={styles.Loading} isWhite={!inverted && !invertedBorder && !plain} />
          <span className={styles.Width}>{children}</span>
        </>
      ) : (
        children
      )}
    </button>
  );
}
