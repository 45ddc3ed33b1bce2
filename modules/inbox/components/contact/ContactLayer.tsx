import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useIsOverPage } from 'core/navigation/router';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import styles from './ContactLayer.module.css';

interface Props {
  /** Without it, only the program goes on. */
  onClose?: () => void;
  /** The window's width below which it is filled. */
  breakpoint?: number;
  portalId?: string;
  children: ReactNode;
}

/** A page of writing to a host: a dialog over the page on which the host was found, or the whole window. */
export function ContactLayer({ onClose, breakpoint = 992, portalId, children }: Props) {
  const isNarrow = useIsMobile(breakpoint);
  const fillsWindow = !useIsOverPage() || isNarrow;
  return (
    <Modal show className={styles.Layer} fullscreen={fillsWindow} hideClose={!onClose} portalId={portalId} onClose={onClose}>
      <ModalBody className={styles.Body}>
        <div className={styles.Column}>{children}</div>
      </ModalBody>
    </Modal>
  );
}
