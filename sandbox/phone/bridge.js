/* A small stand-in for the phone's bridge: it tells the platform, keeps values, and reports when it is ready. */
(() => {
  // Keeps the phone's values apart from whatever else this origin has in localStorage; keys and
  // clear go by it.
  const prefix = 'phone:';
  // The answer comes after the caller has returned, and a missing callback is passed over.
  const later = (callback, value) => callback && setTimeout(() => callback(value));
  const openPage = window.open.bind(window);
  const calls = [];
  // Makes a function that writes its call down: 'toast.show' with Saved becomes 'toast.show
  // Saved'. The value is left out for undefined alone, so false is still noted.
  const note = (name) => (value) => calls.push(value === undefined ? name : `${name} ${value}`);
  const isApple = /iphone|ipad/i.test(navigator.userAgent);
  window.phone = {
    platformId: isApple ? 'ios' : 'android',
    device: { platform: isApple ? 'iOS' : 'Android', manufacturer: 'Tavendi', model: 'Sandbox', uuid: 'sandbox-phone' },
    keyboard: { disableScroll: note('keyboard.disableScroll'), hideFormAccessoryBar: note('keyboard.hideFormAccessoryBar') },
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
    toast: {
      show({ message, addPixelsY }) {
        note('toast.show')(message);
        const toast = document.body.appendChild(document.createElement('output'));
        toast.textContent = message;
        // addPixelsY counts downwards, so -40 puts the toast 40px above the bottom edge.
        toast.style = `position:fixed;inset:auto 0 ${-addPixelsY}px;width:fit-content;margin:auto;padding:12px 20px;border-radius:24px;background:#333;color:#fff;z-index:99999`;
        setTimeout(() => toast.remove(), 2000);
      },
    },
    // Reports a completed share without opening anything.
    share: ({ url }, success) => {
      note('share')(url);
      later(success, { completed: true, app: 'com.example.notes' });
    },
  };

  /** Accounts of the phone: the same window asks as in a browser. */
  const ask = async (service) => (await import('/sandbox/sign-in/ask.js')).ask(service);
  // Turns the answer of the sign-in window into one of two callbacks. refused is taken out first,
  // so success gets the remaining fields.
  const account = async (service, success, failure) => {
    const { refused, ...visitor } = await ask(service);
    if (refused) failure('User cancelled');
    else success(visitor);
  };
  // The email serves as the user's id, so the same address is the same user again.
  const connected = ({ token, email }) => ({
    status: 'connected',
    authResponse: { accessToken: token, expiresIn: '5183999', userID: email },
  });
  // Who has signed in with Facebook. It lives as long as the page, so after a reload the status is
  // unknown again.
  let visitor;
  window.phone.facebook = {
    getLoginStatus: (success) => later(success, visitor ? connected(visitor) : { status: 'unknown' }),
    // Stores the person before answering, so getLoginStatus and api know them from then on.
    login: (_permissions, success, failure) => account('facebook', (person) => success(connected((visitor = person))), failure),
    api: (_path, _permissions, success) => later(success, { email: visitor?.email }),
  };
  window.phone.google = {
    login: (_options, success, failure) =>
      account(
        'google',
        ({ token, email }) => success({ accessToken: token, refreshToken: token, email, idToken: token }),
        failure,
      ),
  };
  // On other platforms window.phone.apple stays undefined.
  if (isApple) {
    window.phone.apple = {
      login: (_scopes, success, failure) =>
        account(
          'apple',
          ({ token, email, firstName, lastName }) =>
            success({
              authorizationCode: token,
              identityToken: token,
              email,
              fullName: { givenName: firstName, familyName: lastName },
            }),
          failure,
        ),
    };
  }
  window.phone.storage = {
    // Null from localStorage means that the key is absent. A stored null is kept as the text null,
    // so it counts as a success.
    getItem(key, success, failure) {
      const stored = localStorage.getItem(prefix + key);
      if (stored === null) later(failure, { code: 2, source: 'sandbox' });
      else later(success, JSON.parse(stored));
    },
    setItem(key, value, success) {
      localStorage.setItem(prefix + key, JSON.stringify(value));
      later(success, value);
    },
    // Looks before it removes, since removeItem does not tell whether the key was there.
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
      // Object.keys makes its list before the loop starts, so removing entries on the way skips
      // none.
      for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
      later(success);
    },
  };

  // Who asks later is told at once.
  const ready = new Event('deviceready');
  // The browser's own method, taken before the replacement below; without it the new function
  // would call itself without end.
  const listen = document.addEventListener.bind(document);
  let isReady = false;
  // Once ready, a listener for deviceready is called with the same event and not registered; other
  // types go on to the browser.
  document.addEventListener = (type, listener, options) =>
    type === ready.type && isReady ? later(listener, ready) : listen(type, listener, options);
  window.addEventListener('load', () =>
    setTimeout(() => {
      // Set before the event goes out. The browser does not call a listener that is added to the
      // document during this dispatch, so such a one must already find isReady true.
      isReady = true;
      document.dispatchEvent(ready);
    }, 50),
  );
})();
