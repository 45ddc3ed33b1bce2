import type { ReactNode } from 'react';
import { HostNotificationsBanner } from 'modules/device/components/HostNotificationsBanner';
import { PushNotificationsBanner } from 'modules/device/components/PushNotificationsBanner';
import { useListPlace } from 'modules/inbox/use-list-place';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import styles from './List.module.css';

interface Props {
  title: string;
  /** Leads to the list that belongs to this one. */
  headerLink?: ReactNode;
  children: ReactNode;
}

/** The frame of the inbox's lists: the heading stays, the rest scrolls. */
export function InboxList({ title, headerLink, children }: Props) {
  useListPlace(title);
  return (
    <>
      <header className={styles.Header}>
        <h1>{title}</h1>
        {headerLink}
      </header>
      <div className={styles.Scroller}>
        <div className={styles.Prompts}>
          <PushNotificationsBanner />
          <HostNotificationsBanner />
        </div>
        {children}
      </div>
      <PushDown />
    </>
  );
}
