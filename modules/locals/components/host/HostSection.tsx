/*
 * Wraps a part of the host's page in a section with a header, and hands the ref on to that element
 * so that callers can watch when it comes into view.
 */
import type { ReactNode, Ref } from 'react';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import styles from './HostSection.module.css';

interface Props {
  title: string;
  ref?: Ref<HTMLElement>;
  children: ReactNode;
}

/** One subject of a host's page. */
export const HostSection = ({ title, ref, children }: Props) => (
  <section ref={ref} className={styles.HostSection}>
    <SectionHeader>{title}</SectionHeader>
    {children}
  </section>
);
