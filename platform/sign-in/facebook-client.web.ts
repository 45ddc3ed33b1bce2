/*
 * Fulfils the sign-in's client interface with Facebook's browser script, which is loaded and set
 * up at first need; login and getEmail both pass through ready for that.
 */
import { settings } from 'core/settings';
import { loadScript } from '../load-script';
import type { FacebookClient, FacebookStatus } from './facebook';

interface Library {
  init(options: object): void;
  login(callback: (status: FacebookStatus) => void, options: object): void;
  api(path: string, values: object, callback: (answer: { email?: string }) => void): void;
}

let library: Library | undefined;

async function ready() {
  await loadScript(settings.facebookScript);
  // Checked after the wait, not before: of two calls that waited together, the first sets the
  // library up and the second finds it here, so init runs once.
  if (library) return library;
  library = (window as { FB?: Library }).FB!;
  library.init({ appId: settings.facebookAppId, xfbml: false, status: true, cookie: true, version: 'v2.12' });
  return library;
}

/** Facebook in the browser. It asks at each sign-in, in a window of its own. */
export const facebookClient: FacebookClient = {
  prepare: ready,
  // Without an authResponse this never counts as known, so signInWithFacebook goes on to login.
  getLoginStatus: () => Promise.resolve({ status: 'not connected' }),
  async login() {
    const facebook = await ready();
    return new Promise((resolve) =>
      facebook.login(resolve, { scope: 'email,public_profile', return_scopes: true, auth_type: 'rerequest' }),
    );
  },
  async getEmail() {
    const facebook = await ready();
    return new Promise((resolve) => facebook.api('/me', { fields: 'email' }, ({ email }) => resolve(email)));
  },
};
