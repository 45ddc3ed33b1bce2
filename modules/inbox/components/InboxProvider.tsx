import { useEffect, useMemo, useState, useSyncExternalStore, type ReactNode } from 'react';
import { defer, Observable, retry, switchMap } from 'rxjs';
import { hub } from 'core/hub';
import { useAccount } from 'modules/auth/use-account';
import { createInbox, type Inbox } from '../inbox';
import { InboxContext } from '../use-inbox';

/** Keeps an inbox up to date. What that takes is fetched only for somebody who has one, until it is there. */
const newsFor = (inbox: Inbox, accountId: string) =>
  defer(() => import('../news')).pipe(
    retry({ delay: 5000 }),
    switchMap(({ listenForNews }) => new Observable(() => listenForNews(inbox, accountId))),
  );

/** Stands once around all views, and begins anew with every account. */
export function InboxProvider({ children }: { children: ReactNode }) {
  const [inbox, setInbox] = useState(createInbox);
  const accountId = useAccount().account?.id;

  useEffect(() => {
    const leaving = hub.accountLeft$.subscribe(() => setInbox(createInbox()));
    return () => leaving.unsubscribe();
  }, []);
  useEffect(() => {
    if (!accountId) return undefined;
    const listening = newsFor(inbox, accountId).subscribe();
    return () => listening.unsubscribe();
  }, [inbox, accountId]);

  const state = useSyncExternalStore(inbox.subscribe, inbox.read);
  const value = useMemo(() => ({ ...state, actions: inbox.actions }), [state, inbox]);
  return <InboxContext value={value}>{children}</InboxContext>;
}
