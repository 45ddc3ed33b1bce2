import { useEffect, useState, type ReactNode } from 'react';
import { EMPTY, defaultIfEmpty, filter, switchMap, take } from 'rxjs';
import { hub } from 'core/hub';
import { LoadingPortal } from 'modules/page/components/LoadingPortal';

const loginToken = () => new URLSearchParams(window.location.search).get('logintoken');

/** An address with a login token shows nothing until the login is over, however it ends. Who is logged in already stays it. */
export function LoginTokenGate({ children }: { children: ReactNode }) {
  const [loading, setLoading] = useState(() => !!loginToken());
  useEffect(() => {
    const answer$ = hub.authState$.pipe(
      filter((state) => !state.loading),
      take(1),
      switchMap(({ authInfo }) => {
        const token = loginToken();
        return authInfo?.accountId || !token ? EMPTY : hub.authService.actions.loginWithToken(token).pipe(take(1));
      }),
      defaultIfEmpty(null),
    );
    const done = () => setLoading(false);
    const subscription = answer$.subscribe({ next: done, error: done });
    return () => subscription.unsubscribe();
  }, []);
  return loading ? <LoadingPortal /> : children;
}
