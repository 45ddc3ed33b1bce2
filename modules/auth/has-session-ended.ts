import { filter, firstValueFrom, timeout } from 'rxjs';
import { hub } from 'core/hub';

const PATIENCE = 5000;

/** Asks the backend whether the session still holds: true once nobody is logged in any more. */
export async function hasSessionEnded() {
  hub.authService.actions.refreshSession();
  const ended = hub.authInfo$.pipe(
    filter((session) => !session),
    timeout(PATIENCE),
  );
  return firstValueFrom(ended).then(
    () => true,
    () => false,
  );
}
