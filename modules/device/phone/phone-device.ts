import { NEVER } from 'rxjs';
import { keyboard } from 'platform/native/keyboard';
import { wakeUps$ } from 'platform/native/wake-ups';
import type { DeviceServices, Session } from '../app-services';
import { trackLocation } from '../location';
import { completePermissions } from '../permissions-interface';
import { handleBackButton } from './back-button';
import { deepLinks$, followUniversalLinks } from './deep-links';
import { keepInterest } from './interest';
import { locationInBackground } from './location-in-background';
import { createPhonePermissions } from './phone-permissions';
import { askForPush, followPushMessages, receivePushMessages } from './push-messages';
import { startService } from './start-service';

export { openSchemeLink } from './deep-links';

const noLocation = () => Promise.reject(new Error('This phone tells no location'));

/** Starts all that the app does on a phone; it goes on for as long as the page lives. */
export function startPhoneDevice({ authState$, accountId$ }: Session): DeviceServices {
  completePermissions();
  const { permissions$, permissionFunctions, refreshPermissions } = createPhonePermissions();
  const tracking = startService('BackgroundLocationTracking', () =>
    trackLocation({ permissions$, accountId$, wakeUps$, inBackground: locationInBackground(permissions$) }),
  );
  startService('BackButton', handleBackButton);
  startService('Keyboard', keyboard.resetKeyboard);
  startService('AppAnalytics', () => keepInterest(authState$, permissions$));
  startService('DeepLinking', followUniversalLinks);
  const messages = startService('OneSignal', () => receivePushMessages(accountId$));
  const pushEvents$ = messages && startService('PushMessageHandler', () => followPushMessages(messages, deepLinks$));

  return {
    permissions$,
    pushEvents$: pushEvents$ ?? NEVER,
    location$: tracking?.location$ ?? NEVER,
    locationFunctions: { getLocation: tracking?.getLocation ?? noLocation },
    permissionFunctions: { ...permissionFunctions, startPush: () => void askForPush(refreshPermissions) },
  };
}
