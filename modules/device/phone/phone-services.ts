import { importWithRetry } from 'core/browser/import-with-retry';
import { phone } from 'platform/phone';
import type { AppServicesApi, Session } from '../app-services';
import { lateServices } from '../late-services';

declare global {
  interface Window {
    /** Called by the phone with each link of the form tavendi://… */
    handleOpenURL?: (url: string) => void;
  }
}

/** What the phone offers. Its services start as soon as its plug-ins are there, whether or not anybody asks. */
export function createPhoneServices(session: Session): AppServicesApi {
  const code = importWithRetry(() => import('./phone-device'));
  const device = phone.ready.then(async () => (await code).startPhoneDevice(session));
  window.handleOpenURL = (url) => void code.then(({ openSchemeLink }) => openSchemeLink(url));
  return lateServices(() => device);
}
