import { useEffect, useState } from 'react';
import { hub } from 'core/hub';
import { InitialAuthState, type AuthState } from './auth-state';

/** How the session stands. */
export function useAuthState(): AuthState {
  const [state, setState] = useState(InitialAuthState);
  useEffect(() => {
    const subscription = hub.authState$.subscribe(setState);
    return () => subscription.unsubscribe();
  }, []);
  return state;
}
