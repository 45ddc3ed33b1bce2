import type { ReactNode } from 'react';
import { getHostStatusLabel } from '../use-host-status';
import styles from './StatusTitle.module.css';

/** "Your status is Active" */
export const StatusTitle = ({ type, children }: { type: string | undefined; children?: ReactNode }) => (
  <>
    Your status is <em className={styles.Status}>{getHostStatusLabel(type) ?? 'Inactive'}</em> {children}
  </>
);
