import { filter, firstValueFrom, timeout } from 'rxjs';
import { hub } from 'core/hub';

const PATIENCE = 5000;

/** Asks the backend whether the session still holds: true once it has said that nobody is logged in any more. */
export async function hasSessionEnded() {
  hub.authService.actions.refreshSession();
  const ended = hub.authState$.pipe(
    filter(({ authInfo, offline }) => !authInfo && !offline),
    timeout(PATIENCE),
  );
  return firstValueFrom(ended).then(
    () => true,
    () => false,
  );
}
