import { filter, firstValueFrom } from 'rxjs';
import { hub } from 'core/hub';

/** Whether somebody is logged in; at the very start, once that is known. */
export const isLoggedIn = async () =>
  !!(await firstValueFrom(hub.authState$.pipe(filter(({ loading }) => !loading)))).authInfo?.accountId;
