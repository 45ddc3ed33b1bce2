/*
 * Draws its children in a dialog above the page for as long as the caller says so. It holds no
 * state of its own: Escape and a press on the backdrop merely call `onClose`, and the caller must
 * then turn `show` off.
 */
import { useEffect, type ReactNode } from 'react';
import { createPortal } from 'react-dom';
import styles from './Modal.module.css';

interface Props {
  show: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A dialog over the page. Escape and a press outside close it. */
export function Modal({ show, onClose, children }: Props) {
  // Stays above the early return, because hooks must run in every render.
  useEffect(() => {
    if (!show) return undefined;
    const close = (event: KeyboardEvent) => event.key === 'Escape' && onClose();
    window.addEventListener('keyup', close);
    return () => window.removeEventListener('keyup', close);
  }, [show, onClose]);
  if (!show) return null;
  return createPortal(
    // oxlint-disable-next-line jsx-a11y/no-static-element-interactions, jsx-a11y/click-events-have-key-events
    <div className={styles.Modal} onClick={(event) => event.target === event.currentTarget && onClose()}>
      <div role="dialog" aria-modal="true" className={styles.Content}>
        {children}
      </div>
    </div>,
    document.getElementById('overlay-container') ?? document.body,
  );
}
