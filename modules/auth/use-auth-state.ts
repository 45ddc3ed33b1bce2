import { hub } from 'core/hub';
import { useStream } from 'core/streams/use-stream';
import { InitialAuthState } from './auth-state';

/** How the session stands. */
export const useAuthState = () => useStream(() => hub.authState$, InitialAuthState);
