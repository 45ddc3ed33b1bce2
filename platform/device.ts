const agent = () => globalThis.navigator?.userAgent ?? '';

/** Which build this is, and on what it runs. */
export const platformTests = {
  isAppBuild: () => IS_APP_BUILD,
  isWebBuild: () => !IS_APP_BUILD,
  isAndroid: () => /android/i.test(agent()),
  isIos: () => /iphone|ipad|ipod/i.test(agent()),
  /** The app on a phone: only there does the program name itself to the backend. */
  isNativePlatform: () => IS_APP_BUILD,
};

/** How the app names itself to the backend. */
export const appUserAgent = () => `Tavendi/${platformTests.isIos() ? 'ios' : 'android'} ${agent()}`;
