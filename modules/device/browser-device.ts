import type { Observable } from 'rxjs';
import { createWebLocation } from './web-location';
import { createWebPermissions } from './web-permissions';

/** The browser's half of the device services; it goes on for as long as the page lives. */
export function createBrowserDevice(accountId$: Observable<string | null>) {
  const { permissions$, permissionFunctions } = createWebPermissions();
  return { permissions$, permissionFunctions, ...createWebLocation(permissions$, accountId$) };
}
