import type { ComponentProps, MouseEvent } from 'react';
import { buttonClass, type ButtonVariants } from './button-variants';
import styles from './Button.module.css';
import { LoadingDots } from '../layout/LoadingDots';

interface Props extends ButtonVariants, Omit<ComponentProps<'button'>, 'className'> {
  fullWidth?: boolean;
  /** Shows that the press is being worked on, and takes no further one. */
  isLoading?: boolean;
}

/** A form isn't sent either, neither by a press nor by Enter in one of its fields. */
function takeNoPress(event: MouseEvent) {
  event.preventDefault();
  event.stopPropagation();
}

/**
 * What can't be pressed now says so, and keeps the focus: with `disabled` the keyboard would lose its place with every form that
 * is sent.
 */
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
  onClick,
  children,
  ...rest
}: Props) {
  const look = buttonClass({ size, inverted, invertedBorder, gradient, plain, className }, fullWidth && styles.FullWidth);
  const isIdle = disabled || isLoading;
  return (
    <button {...rest} className={look} aria-disabled={isIdle || undefined} onClick={isIdle ? takeNoPress : onClick}>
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
