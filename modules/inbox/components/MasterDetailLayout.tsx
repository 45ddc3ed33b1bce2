import type { ComponentType } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { matchPath } from 'core/navigation/find-route';
import { Switch, useLocation } from 'core/navigation/router';
import styles from './MasterDetailLayout.module.css';
import { RejectConfirmationModal } from './RejectConfirmationModal';

interface Props {
  /** The page's own path; an item's id follows it. */
  path: string;
  Master: ComponentType;
  /** Reads the route's `id`. */
  Detail: ComponentType;
  /** Stands for the detail until an item is chosen, and chooses the first one when there is one. */
  RedirectToFirst: ComponentType;
}

/** A list beside the item that is open; on a narrow window one of the two. */
export function MasterDetailLayout({ path, Master, Detail, RedirectToFirst }: Props) {
  const location = useLocation();
  const isMobile = useIsMobile();
  const isOpen = !!matchPath(location.pathname, `${path}/:id`);
  return (
    <div className={styles.Inbox}>
      {(!isMobile || !isOpen) && (
        <section key="master" className={styles.Master}>
          <Master />
        </section>
      )}
      {(!isMobile || isOpen) && (
        <section key="detail" className={styles.Detail}>
          <Switch
            location={location}
            routes={[
              { path: `${path}/:id`, render: () => <Detail /> },
              { path, render: () => <RedirectToFirst /> },
            ]}
          />
        </section>
      )}
      <Switch
        location={location}
        routes={[{ path: `${path}/:id/:messageId/reject`, render: () => <RejectConfirmationModal /> }]}
      />
    </div>
  );
}
