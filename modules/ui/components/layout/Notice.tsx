import clsx from 'clsx';
import type { ComponentProps, ReactNode } from 'react';
import { LineDrawing, type Drawing } from './LineDrawing';
import styles from './Notice.module.css';

interface Props extends Omit<ComponentProps<'div'>, 'title'> {
  drawing?: Drawing;
  drawingClassName?: string;
  /** The buttons that lead on. */
  actions?: ReactNode;
}

/** Stands in the place of what people came for: there is nothing yet, it couldn't be had, or it isn't there. */
export const Notice = ({ drawing, drawingClassName, actions, className, children, ...rest }: Props) => (
  <div {...rest} className={clsx(styles.Notice, className)}>
    {drawing && <LineDrawing of={drawing} className={clsx(styles.Drawing, drawingClassName)} />}
    {children}
    {actions && <div className={styles.Actions}>{actions}</div>}
  </div>
);
