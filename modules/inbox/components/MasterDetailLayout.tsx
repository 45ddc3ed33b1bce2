import clsx from 'clsx';
import type { ComponentType } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Redirect } from 'core/navigation/redirect';
import { Switch, useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { useInbox } from 'modules/conversations/use-inbox';
import styles from './MasterDetailLayout.module.css';
import { RejectConfirmationModal } from './RejectConfirmationModal';

interface Props {
  /** The page's own path; an item's id follows it. */
  path: string;
  Master: ComponentType;
  /** Reads the route's `id`. */
  Detail: ComponentType;
  /** The part of the inbox that the list shows. On a wide window its first item opens by itself. */
  list: 'chatContacts' | 'actionsRequired' | 'upcomingBookings' | 'archivedBookings';
}

/** A list beside the item that is open; on a narrow window one of the two. */
export function MasterDetailLayout({ path, list, Master, Detail }: Props) {
  const location = useLocation();
  const isMobile = useIsMobile();
  const { t } = useTranslation();
  const isOfBookings = list === 'upcomingBookings' || list === 'archivedBookings';
  const { data, status, total } = useInbox()[list];
  const [first] = data;
  const isOpen = !!matchPath(location.pathname, `${path}/:id`);
  const isAlone = !isOpen && !first && (total === 0 || status === LOADING_STATUS.FAILED);
  return (
    <Page
      column="none"
      title={t(`Navbar.Buttons.${isOfBookings ? 'bookings' : 'messages'}`)}
      className={clsx(styles.Inbox, isAlone && styles.Alone)}
    >
      {(!isMobile || !isOpen) && (
        <section key="master" className={styles.Master}>
          <Master />
        </section>
      )}
      {(isMobile ? isOpen : !isAlone) && (
        <section key="detail" className={styles.Detail}>
          <Switch
            location={location}
            routes={[
              { path: `${path}/:id`, render: () => <Detail /> },
              { path, render: () => first && <Redirect to={withCurrentLanguagePrefix(`${path}/${first}/`)} /> },
            ]}
          />
        </section>
      )}
      <Switch
        location={location}
        routes={[{ path: `${path}/:id/:messageId/reject`, render: () => <RejectConfirmationModal /> }]}
      />
    </Page>
  );
}
