import { useEffect, useMemo, useState, useSyncExternalStore, type ReactNode } from 'react';
import { hub } from 'core/hub';
import { useAccount } from 'modules/auth/use-account';
import { createInbox } from '../inbox';
import { listenForNews } from '../news';
import { InboxContext } from '../use-inbox';

/** Stands once around all views, and begins anew with every account. */
export function InboxProvider({ children }: { children: ReactNode }) {
  const [inbox, setInbox] = useState(createInbox);
  const accountId = useAccount().account?.id;

  useEffect(() => {
    const leaving = hub.accountLeft$.subscribe(() => setInbox(createInbox()));
    return () => leaving.unsubscribe();
  }, []);
  useEffect(() => (accountId ? listenForNews(inbox, accountId) : undefined), [inbox, accountId]);

  const state = useSyncExternalStore(inbox.subscribe, inbox.read);
  const value = useMemo(() => ({ ...state, actions: inbox.actions }), [state, inbox]);
  return <InboxContext value={value}>{children}</InboxContext>;
}
