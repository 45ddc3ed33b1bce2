import { deviceStorage } from 'core/browser/device-storage';
import { SESSION_KEY } from 'core/constants/device-keys';

/** The windows of a browser share one session. One that slept may not have heard yet that another account is in use. */
const accountInUse = () => deviceStorage.readJson<{ accountId: string }>(SESSION_KEY)?.accountId ?? window.tdAccountId;

/**
 * Tells later whether the account of this moment is still in use. What waits for its turn or for the line must not be done in the
 * name of somebody who has logged in since.
 */
export function watchAccountChange() {
  const { tdAccountId } = window;
  return { isInUse: () => !tdAccountId || tdAccountId === accountInUse() };
}
