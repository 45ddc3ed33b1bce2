import clsx from 'clsx';
import styles from './Button.module.css';

/** The look that buttons share with the links that look like them. */
export interface ButtonVariants {
  size?: 'S' | 'M' | 'L';
  inverted?: boolean;
  invertedBorder?: boolean;
  gradient?: boolean;
  /** No more than a pressable text, for what stands beside the main step. */
  plain?: boolean;
  className?: string;
}

export const buttonClass = (
  { size, inverted, invertedBorder, gradient, plain, className }: ButtonVariants,
  ...own: (string | false | undefined)[]
) =>
  clsx(
    styles.Button,
    ...own,
    size === 'S' && styles.Small,
    size === 'L' && styles.Large,
    inverted && styles.Inverted,
    invertedBorder && styles.InvertedBorder,
    gradient && styles.Gradient,
    plain && styles.Plain,
    className,
  );
