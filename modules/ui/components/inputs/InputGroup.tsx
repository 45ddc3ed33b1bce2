import type { ReactNode } from 'react';
import styles from './InputGroup.module.css';

/** Fields of a form that belong together. */
export const InputGroup = ({ children }: { children: ReactNode }) => <div className={styles.inputGroup}>{children}</div>;
