import type { ReactNode } from 'react';
import { matchPath, type RouteParams } from 'core/navigation/find-route';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { Modal, type ModalProps } from 'modules/ui/components/layers/Modal';

interface Props extends Omit<ModalProps, 'show' | 'children'> {
  /** The page that the dialog belongs to, and where closing leads. */
  page: string;
  /** The rest of the address that opens it, with names for what varies: "request-review/:guestId". */
  path: string;
  children: ReactNode | ((params: RouteParams) => ReactNode);
}

/** A dialog with an address of its own below its page's. Open it with the state `OVER_ITS_PAGE`, so that the page stays put. */
export function PathDialog({ page, path, onClose = () => browserHistory.goBack(page), children, ...modal }: Props) {
  const params = matchPath(useLocation().pathname, `${page.replace(/\/$/, '')}/${path}`, true);
  if (!params) return null;
  return (
    <Modal {...modal} show onClose={onClose}>
      {typeof children === 'function' ? children(params) : children}
    </Modal>
  );
}
