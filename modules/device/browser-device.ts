import { NEVER } from 'rxjs';
import type { DeviceServices, Session } from './app-services';
import { trackLocation } from './location';
import { createWebPermissions } from './web-permissions';

/** The browser's half of the device services; it goes on for as long as the page lives. */
export function createBrowserDevice({ accountId$ }: Session): DeviceServices {
  const { permissions$, permissionFunctions } = createWebPermissions();
  const { location$, getLocation } = trackLocation({ permissions$, accountId$ });
  return {
    permissions$,
    pushEvents$: NEVER,
    location$,
    locationFunctions: { getLocation },
    permissionFunctions: { ...permissionFunctions, startPush: () => console.log('Starting push service on web will fail') },
  };
}
