import type { ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage } from 'core/navigation/router';
import { Modal } from 'modules/ui/components/Modal';

const close = () => browserHistory.goBack();

/** Draws a page as a dialog when it was opened over another one, and as a page when its address was opened. */
export function RouteModal({ children }: { children: ReactNode }) {
  const isOverPage = useIsOverPage();
  return isOverPage ? (
    <Modal show onClose={close}>
      {children}
    </Modal>
  ) : (
    children
  );
}
