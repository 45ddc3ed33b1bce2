import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useIsOverPage } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import styles from './ContactLayer.module.css';

interface Props {
  /** What the page is about, for the document's title and for who can't see the dialog. */
  title: string;
  /** Without it, only the program goes on. */
  onClose?: () => void;
  /** The window's width below which it is filled. */
  breakpoint?: number;
  portalId?: string;
  children: ReactNode;
}

/** A page of writing to a host: a dialog over the page on which the host was found, or the whole window. */
export function ContactLayer({ title, onClose, breakpoint = 992, portalId, children }: Props) {
  const isNarrow = useIsMobile(breakpoint);
  const fillsWindow = !useIsOverPage() || isNarrow;
  return (
    <Modal
      show
      aria-label={title}
      className={styles.Layer}
      fullscreen={fillsWindow}
      hideClose={!onClose}
      portalId={portalId}
      onClose={onClose}
    >
      <ModalBody className={styles.Body}>
        <Page title={title} column="none" className={styles.Column}>
          {children}
        </Page>
      </ModalBody>
    </Modal>
  );
}
