import type { Observable } from 'rxjs';
import { withoutDevice, type AppServicesApi } from './app-services';
import { createWebLocation } from './web-location';
import { createWebPermissions } from './web-permissions';

/** What a browser offers of a device: some permissions, and where it is. */
export function createBrowserServices(accountId$: Observable<string | null>): AppServicesApi {
  const nothing = withoutDevice();
  const { permissions$, permissionFunctions } = createWebPermissions();
  return {
    ...nothing,
    ...createWebLocation(permissions$, accountId$),
    permissions$,
    permissionFunctions: { ...nothing.permissionFunctions, ...permissionFunctions },
  };
}
