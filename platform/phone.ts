import { appUserAgent, platformTests } from './device';

/** The phone's plug-ins that the app drives itself. In a browser there are none, and nothing happens. */
export const phone = {
  /** Settled once the plug-ins can be used; in a browser never. */
  ready: new Promise<void>((resolve) => document.addEventListener('deviceready', () => resolve(), { once: true })),
  platformId: () => window.phone?.platformId,
  /** Once the bridge is up: the web view names the app in every request, and pages open in the app's own browser. */
  prepare() {
    void phone.ready.then(() => {
      const plugins = window.phone;
      if (!plugins) return;
      plugins.userAgent.get(() => plugins.userAgent.set(appUserAgent()));
      window.open = plugins.inAppBrowser.open;
    });
  },
  /** Once there is something to see: takes the start picture away and gives the status bar its own place. */
  reveal() {
    window.phone?.splashScreen.hide();
    setTimeout(() => {
      const bar = window.phone?.statusBar;
      bar?.overlaysWebView(false);
      bar?.styleDefault();
      bar?.show();
    });
  },
  /** Androids show a document in their own browser; other phones print it, or keep it as a file. */
  openDocument(url: string, name: string) {
    void phone.ready.then(() => {
      if (platformTests.isAndroid()) window.open(url, '_system');
      else window.phone?.printer.print(url, { name });
    });
  },
  /** Leaves the app. */
  exit: () => window.phone?.exit(),
};
