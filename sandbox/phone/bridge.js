/* A small stand-in for the phone's bridge: it tells the platform, keeps values, and reports when it is ready. */
(() => {
  const prefix = 'phone:';
  const later = (callback, value) => callback && setTimeout(() => callback(value));
  const openPage = window.open.bind(window);
  const calls = [];
  const note = (name) => (value) => calls.push(value === undefined ? name : `${name} ${value}`);
  window.phone = {
    platformId: 'android',
    /** What the program asked of the phone, for a look by hand and for walks. */
    calls,
    splashScreen: { hide: note('splashScreen.hide') },
    statusBar: {
      overlaysWebView: note('statusBar.overlaysWebView'),
      styleDefault: note('statusBar.styleDefault'),
      show: note('statusBar.show'),
    },
    userAgent: { get: (success) => later(success, navigator.userAgent), set: note('userAgent.set') },
    inAppBrowser: { open: (url) => openPage(url, '_blank') },
    printer: { print: note('printer.print') },
  };
  window.phone.storage = {
    getItem(key, success, failure) {
      const stored = localStorage.getItem(prefix + key);
      if (stored === null) later(failure, { code: 2, source: 'sandbox' });
      else later(success, JSON.parse(stored));
    },
    setItem(key, value, success) {
      localStorage.setItem(prefix + key, JSON.stringify(value));
      later(success, value);
    },
    remove(key, success, failure) {
      const known = localStorage.getItem(prefix + key) !== null;
      localStorage.removeItem(prefix + key);
      if (known) later(success);
      else later(failure, { code: 2, source: 'sandbox' });
    },
    keys(success) {
      later(
        success,
        Object.keys(localStorage)
          .filter((key) => key.startsWith(prefix))
          .map((key) => key.slice(prefix.length)),
      );
    },
    clear(success) {
      for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
      later(success);
    },
  };

  // Who asks later is told at once.
  const ready = new Event('deviceready');
  const listen = document.addEventListener.bind(document);
  let isReady = false;
  document.addEventListener = (type, listener, options) =>
    type === ready.type && isReady ? later(listener, ready) : listen(type, listener, options);
  window.addEventListener('load', () =>
    setTimeout(() => {
      isReady = true;
      document.dispatchEvent(ready);
    }, 50),
  );
})();
