import type { ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage } from 'core/navigation/router';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import styles from './RouteModal.module.css';

const close = () => browserHistory.goBack();

/** Draws a page as a dialog when it was opened over another one, and as a page when its address was opened. */
export function RouteModal({ children }: { children: ReactNode }) {
  const isOverPage = useIsOverPage();
  return isOverPage ? (
    <Modal show className={styles.Modal} onClose={close}>
      <ModalBody className={styles.Page}>{children}</ModalBody>
    </Modal>
  ) : (
    children
  );
}
