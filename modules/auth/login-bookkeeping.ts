import { Analytics } from 'core/analytics/analytics';
import { authEventCategory } from 'core/analytics/auth-event-category';
import { deviceStorage } from 'core/browser/device-storage';
import { NativeStorageWrapper } from 'platform/native-storage';
import type { LoginReply } from 'core/records/session';
import { platformTests } from 'platform/device';

export type LoginMethod = 'Email' | 'PasswordToken' | 'facebook' | 'google' | 'Apple';

const KEY = 'FirstTimeLogin';

/** Marks the device's first login and tells whether this one is it. */
async function isFirstLogin() {
  if (platformTests.isAppBuild()) {
    const storage = new NativeStorageWrapper();
    if (await storage.getOrElse(KEY, false)) return false;
    await storage.set(KEY, true);
    return true;
  }
  if (deviceStorage.read(KEY) === 'true') return false;
  deviceStorage.write(KEY, 'true');
  return true;
}

/** Lets the request client send the new session at once, before it is confirmed, and reports the login. */
export async function onLoginSuccess(reply: LoginReply, method: LoginMethod) {
  window.tdAuthToken = reply.authenticator.id;
  window.tdAccountId = reply.account.id;
  const category = authEventCategory();
  Analytics.track(category, 'Logged in', method);
  if (await isFirstLogin()) Analytics.track(category, 'First log in', method);
}
