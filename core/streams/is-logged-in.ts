import { filter, firstValueFrom, skip } from 'rxjs';
import { hub } from 'core/hub';

/** Whether somebody is logged in; at the very start, once that is known. */
export const isLoggedIn = async () =>
  !!(await firstValueFrom(hub.authState$.pipe(filter(({ loading }) => !loading)))).authInfo?.accountId;

/** Each login from now on, by the account that it leads to. */
export const logIns = () => hub.accountId$.pipe(skip(1), filter(Boolean));
