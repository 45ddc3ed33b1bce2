import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './RoundButton.module.css';

interface Props extends Omit<ComponentProps<'button'>, 'type'> {
  /** What it does, as the icon in it is all that there is to see. */
  label: string;
  /** Stands out from a picture. */
  raised?: boolean;
}

/** An icon to press. */
export const RoundButton = ({ label, raised, className, ...rest }: Props) => (
  <button {...rest} type="button" aria-label={label} className={clsx(styles.RoundButton, raised && styles.Raised, className)} />
);
