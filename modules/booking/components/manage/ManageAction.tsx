import clsx from 'clsx';
import type { ReactNode } from 'react';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import styles from './Manage.module.css';

interface Props {
  title: string;
  text?: string;
  /** It can't be done. What stands below says why. */
  isDisabled?: boolean;
  children?: ReactNode;
}

/** One thing that can be done with a booking. */
export const ManageAction = ({ title, text, isDisabled, children }: Props) => (
  <section className={clsx(styles.Action, isDisabled && styles.Disabled)}>
    <h3>{title}</h3>
    {text && <p>{text}</p>}
    {children}
  </section>
);

export const WarningLine = ({ children }: { children: ReactNode }) => (
  <p className={styles.Warning}>
    <WarningIcon width={16} height={15} />
    <span>{children}</span>
  </p>
);
