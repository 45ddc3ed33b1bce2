/*
 * Two small pieces that the admin rows share: a link that opens in a new tab without giving that
 * tab a handle on this page, and a toggle that reveals further links.
 */
import { useState, type ReactNode } from 'react';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './ExperienceAdmin.module.css';

export const ExternalTab = ({ href, children }: { href?: string; children: ReactNode }) => (
  <a href={href} target="_blank" rel="noopener noreferrer">
    {children}
  </a>
);

/** Further links that show on demand. */
export function More({ label, children }: { label: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  // Children are rendered only while open, not merely hidden.
  return (
    <>
      <button type="button" className={styles.More} aria-label={label} aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)}>
        <ChevronIcon direction={isOpen ? 'top' : 'bottom'} width={9} height={5} />
      </button>
      {isOpen && children}
    </>
  );
}
