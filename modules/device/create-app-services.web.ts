import { importWithRetry } from 'core/browser/import-with-retry';
import type { AppServicesApi, DeviceServices, Session } from './app-services';
import { lateServices } from './late-services';

/** What a browser offers of a device: some permissions, and where it is. Fetched once somebody wants to know. */
export function createAppServices(session: Session): AppServicesApi {
  const create = () =>
    importWithRetry(() => import('./browser-device')).then(({ createBrowserDevice }) => createBrowserDevice(session));
  let device: Promise<DeviceServices> | undefined;
  return lateServices(() => (device ??= create()));
}
