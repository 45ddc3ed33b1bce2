import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './ProgressButton.module.css';

interface Props extends ComponentProps<typeof Button> {
  /** From 0 to 100. At 100 it can be pressed. */
  progress: number;
  color?: 'pink' | 'green';
  children: string;
}

/** A button that fills as what it stands for is being done. */
export const ProgressButton = ({ progress, color = 'pink', className, children, ...rest }: Props) => (
  <Button
    {...rest}
    disabled={progress < 100}
    className={clsx(styles.ProgressButton, color === 'green' && styles.Green, progress === 0 && styles.Empty, className)}
  >
    {children}
    <span aria-hidden className={styles.Rest} style={{ clipPath: `inset(0 0 0 ${progress}%)` }}>
      {children}
    </span>
  </Button>
);
