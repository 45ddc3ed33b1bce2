import { useEffect, useState, type ReactNode } from 'react';
import { filter, of, switchMap, take } from 'rxjs';
import { wasRefused } from 'core/http/api-client';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { withoutQueryValue } from 'core/navigation/paths';
import { AuthErrorEvent } from 'modules/auth/auth-events';
import { LoadingPortal } from 'modules/page/components/LoadingPortal';

const loginToken = () => new URLSearchParams(window.location.search).get('logintoken');

/**
 * Whoever copies the address shouldn't hand their account on with it. Who comes with a token that works no longer can log in
 * over the page.
 */
function forgetToken(isOver: boolean) {
  const { pathname, search, hash, state } = browserHistory.location;
  const rest = withoutQueryValue(search, 'logintoken');
  browserHistory.replace({ pathname, search: rest, hash, state });
  if (isOver) browserHistory.push('/login/', { modal: true, isLinkOver: true, returnPath: pathname, returnQuery: rest });
}

/** An address with a login token shows nothing until the login is over, however it ends. Who is logged in already stays it. */
export function LoginTokenGate({ children }: { children: ReactNode }) {
  const [loading, setLoading] = useState(() => !!loginToken());
  useEffect(() => {
    const answer$ = hub.authState$.pipe(
      filter((state) => !state.loading),
      take(1),
      switchMap(({ authInfo }) => {
        const token = loginToken();
        return authInfo?.accountId || !token ? of(null) : hub.authService.actions.loginWithToken(token).pipe(take(1));
      }),
    );
    const done = () => setLoading(false);
    const subscription = answer$.subscribe({
      next(answer) {
        const isOver = answer instanceof AuthErrorEvent;
        // A login that failed for lack of a network can be tried again by loading the page anew.
        if (loginToken() && (!isOver || wasRefused(answer.errorInput))) forgetToken(isOver);
      },
      error: done,
      complete: done,
    });
    return () => subscription.unsubscribe();
  }, []);
  return loading ? <LoadingPortal /> : children;
}
