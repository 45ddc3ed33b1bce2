import type { ReactNode } from 'react';
import styles from './ExperienceSectionTitle.module.css';

/** The heading of every section of the experience page. */
export const ExperienceSectionTitle = ({ children }: { children: ReactNode }) => <h2 className={styles.Title}>{children}</h2>;
