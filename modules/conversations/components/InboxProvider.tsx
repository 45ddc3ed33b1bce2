import { useEffect, useState, type ReactNode } from 'react';
import { from, Observable, switchMap } from 'rxjs';
import { importWithRetry } from 'core/browser/import-with-retry';
import { hub } from 'core/hub';
import { useAccount } from 'modules/auth/use-account';
import { createInboxPlace, InboxContext, type InboxPlace } from '../use-inbox';

/** Keeps an inbox up to date. What that takes is fetched only for somebody who has one. */
const newsFor = (place: InboxPlace, accountId: string) =>
  from(Promise.all([importWithRetry(() => import('../news')), place.open()])).pipe(
    switchMap(([{ listenForNews }, inbox]) => new Observable(() => listenForNews(inbox, accountId))),
  );

/** Stands once around all views, and begins anew with every account. */
export function InboxProvider({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState(createInboxPlace);
  const accountId = useAccount().account?.id;

  useEffect(() => {
    const leaving = hub.accountLeft$.subscribe(() => setPlace(createInboxPlace()));
    return () => leaving.unsubscribe();
  }, []);
  useEffect(() => {
    if (!accountId) return undefined;
    const listening = newsFor(place, accountId).subscribe();
    return () => listening.unsubscribe();
  }, [place, accountId]);

  return <InboxContext value={place}>{children}</InboxContext>;
}
