/*
 * Whoever holds the phone: `owner` on the console, and in walks. What the app asks, the phone shows; what its owner answers
 * and allows is kept, as on a phone, until the browser forgets it.
 */
(() => {
  const { phone } = window;
  const isApple = phone.platformId === 'ios';
  // Replies come through a timer, so a caller's own code has finished before its callback runs,
  // even though the value is already at hand.
  const later = (callback, value) => setTimeout(() => callback(value));
  // Makes a getter that calls `read` when the app asks, not when the phone is set up, so a
  // permission changed a moment ago is already in the reply.
  const answer = (read) => (success) => later(success, read());
  const happen = (name) => document.dispatchEvent(new Event(name, { cancelable: true }));

  const KEY = 'sandbox-phone';
  // What was stored is laid over the defaults, so a setting that the browser has not kept yet
  // still starts with a usable value.
  const settings = {
    location: 'not requested',
    notifications: 'not requested',
    isLocationOn: true,
    latitude: 52.3702,
    longitude: 4.8952,
    ...JSON.parse(localStorage.getItem(KEY) ?? '{}'),
  };
  const locationListeners = [];
  // Everything that alters the settings comes through here, so that memory and localStorage stay
  // alike. Location listeners are called without a value, and only when one of those two keys is
  // among the changes: a new latitude alone doesn't reach them.
  function change(changes) {
    Object.assign(settings, changes);
    localStorage.setItem(KEY, JSON.stringify(settings));
    if ('location' in changes || 'isLocationOn' in changes) for (const listener of locationListeners) later(listener);
  }

  // Sets properties, not attributes, which is why `onclick` can be a function here. Children may
  // be nodes or strings, as `append` turns strings into text.
  const element = (name, properties, ...children) => {
    const made = Object.assign(document.createElement(name), properties);
    made.append(...children);
    return made;
  };
  const BUTTON =
    'display:block;width:100%;padding:12px;border:0;border-top:1px solid #ddd;background:none;color:#06c;font:inherit';

  /** A dialog of the phone itself. Gives the number of the button, or 0. */
  const ask = (title, buttons, ...content) =>
    new Promise((resolve) => {
      // With the press, and not only once the browser tells of the closing: what was allowed holds as soon as the dialog is gone.
      const end = (button) => {
        // Closing makes the browser fire `close` afterwards, which calls `end(0)` a second time.
        // That does no harm, since a promise keeps its first result: pressing the second button
        // gives 2, and the later 0 is ignored.
        dialog.close();
        dialog.remove();
        resolve(button);
      };
      const dialog = element(
        'dialog',
        {
          ariaLabel: title,
          style: 'width:280px;margin:auto;padding:16px 0 0;border:0;border-radius:14px;font:15px/20px system-ui;color:#222',
        },
        element('div', { style: 'padding:0 16px 16px;white-space:pre-wrap' }, element('strong', {}, title), ...content),
        ...buttons.map((label, i) => element('button', { style: BUTTON, onclick: () => end(i + 1) }, label)),
      );
      // Covers a dialog that is closed without a button, as with Escape. Callers have to reckon
      // with this 0.
      dialog.onclose = () => end(0);
      document.body.append(dialog);
      dialog.showModal();
    });

  phone.dialogs = {
    alert: (message, closed, title, button) => void ask(title, [button], `\n${message}`).then(() => closed()),
    confirm: (message, answered, title, buttons) => void ask(title, buttons, `\n${message}`).then(answered),
  };

  // `options` maps the stored value to the words on the screen. A choice is saved as soon as it is
  // made, not when the settings are closed.
  const choice = (label, key, options) =>
    element(
      'label',
      { style: 'display:flex;justify-content:space-between;margin-top:16px' },
      label,
      element(
        'select',
        { onchange: ({ target }) => change({ [key]: target.value }) },
        ...Object.entries(options).map(([value, text]) => element('option', { value, selected: value === settings[key] }, text)),
      ),
    );
  // The app is paused while the settings are open and resumed when the dialog ends, as if its
  // owner had left for another screen and come back.
  async function openSettings() {
    happen('pause');
    const location = {
      'not requested': 'Ask',
      'denied always': 'Never',
      'granted when in use': 'While using',
      granted: 'Always',
    };
    const notifications = { 'not requested': 'Ask', denied: 'Off', granted: 'On' };
    await ask(
      'Settings: Tavendi',
      ['Back to Tavendi'],
      choice('Location', 'location', location),
      choice('Notifications', 'notifications', notifications),
    );
    happen('resume');
    happen('getLocation');
  }

  /** Apple's phones take the first no for an answer, Androids the second. */
  const refused = () => (isApple || settings.location === 'denied' ? 'denied always' : 'denied');
  phone.permissions = {
    getBackgroundRefresh: answer(() => true),
    getNotifications: answer(() => settings.notifications),
    getLocation: answer(() => settings.location),
    isLocationOn: answer(() => settings.isLocationOn),
    getLocationMode: answer(() => 'high accuracy'),
    isWifiAvailable: answer(() => true),
    isCameraAvailable: answer(() => true),
    requestHighAccuracy: answer(() => 'settings already satisfied'),
    onLocationChange: (listener) => void locationListeners.push(listener),
    openSettings: () => void openSettings(),
    // Asks only where the answer can still change something, then reports the setting as it
    // stands, whether or not a dialog was shown.
    async requestLocation(mode, success) {
      // 'denied' may be asked again, 'denied always' may not. On Android the first refusal gives
      // 'denied', the second 'denied always', and a third request is answered without a dialog; on
      // iOS this is so from the second request on.
      const isOpen = ['not requested', 'denied'].includes(settings.location);
      if (isOpen || (settings.location === 'granted when in use' && mode === 'always')) {
        const answers = { 'While using the app': 'granted when in use', "Don't allow": refused() };
        // The order of the keys is the order of the buttons, so button 1 is index 0: 'Always' in
        // this mode, otherwise 'While using the app'. A dismissed dialog gives 0, hence index -1
        // and no value, and counts as a refusal.
        const all = mode === 'always' ? { Always: 'granted', ...answers } : answers;
        const button = await ask('Let Tavendi use your location?', Object.keys(all));
        change({ location: Object.values(all)[button - 1] ?? refused() });
      }
      success(settings.location);
    },
  };

  const position = () => ({ coords: { latitude: settings.latitude, longitude: settings.longitude }, timestamp: Date.now() });
  // The browser's `navigator.geolocation` is a read-only accessor, so a plain assignment wouldn't
  // replace it; an own property hides it.
  Object.defineProperty(navigator, 'geolocation', {
    value: {
      getCurrentPosition(success, failure) {
        // The prefix covers both 'granted' and 'granted when in use'. Location switched off for
        // the whole phone fails with the same code as a refused permission.
        if (settings.isLocationOn && settings.location.startsWith('granted')) later(success, position());
        else later(failure, { code: 1, PERMISSION_DENIED: 1, message: 'The owner of the phone keeps it a secret' });
      },
    },
  });
  // Filled by `on`, emptied by `un` and called by `goTo`. Being a set, it needs the very same
  // function to remove a listener, and calls one that was added twice only once.
  const followers = new Set();
  phone.backgroundLocation = {
    configure: (options, success) => later(success, options),
    on: (_event, listener) => void followers.add(listener),
    un: (_event, listener) => void followers.delete(listener),
    start: (success) => later(success),
    stop: (success) => later(success),
    getCurrentPosition: (success) => later(success, position()),
  };

  // Holds the callback that the app registers through the plug-in of its platform. `owner.wake`
  // looks it up at the moment of the call, so it does nothing before the registration and follows
  // a later one.
  let wake = () => {};
  if (isApple) phone.backgroundFetch = { configure: (woken) => (wake = woken), finish() {}, stop: () => (wake = () => {}) };
  else
    phone.jobScheduler = {
      schedule({ callback }, success) {
        wake = callback;
        later(success);
      },
    };

  // Set when the app calls `push.start`, which has to happen before `owner.get` can deliver a
  // notification.
  let handlers;
  phone.push = {
    start: (_options, opened, received) => void (handlers = { opened, received }),
    sendTag: (name, value) => phone.calls.push(`push.sendTag ${name} ${value}`),
    setExternalUserId: (id) => phone.calls.push(`push.setExternalUserId ${id}`),
    getState: answer(() => ({ hasPrompted: settings.notifications !== 'not requested' })),
    // Only the first button allows. Dismissing the dialog gives 0 and is stored as 'denied', like
    // the second button.
    async prompt(answered) {
      const isAllowed = (await ask('Let Tavendi send you notifications?', ['Allow', "Don't allow"])) === 1;
      change({ notifications: isAllowed ? 'granted' : 'denied' });
      answered(isAllowed);
    },
  };

  const linkListeners = [];
  phone.universalLinks = { subscribe: (_event, listener) => void linkListeners.push(listener) };

  // However the dialog ends, the app is loaded afresh from its start page; the settings outlive
  // this in localStorage.
  phone.exit = async () => {
    phone.calls.push('exit');
    await ask('Tavendi is closed', ['Open it again']);
    window.location.assign('/');
  };

  window.owner = {
    /** In the phone's settings: owner.allow({ location: 'granted', notifications: 'denied', isLocationOn: false }) */
    allow: change,
    // The new place is kept in any case, but followers hear of it only with 'granted': 'granted
    // when in use' is not enough for following in the background.
    goTo(latitude, longitude) {
      change({ latitude, longitude });
      if (settings.location === 'granted') for (const follower of followers) follower(position());
    },
    /** A notification, which can be opened: owner.get('Giulia has written', { type: 'message', id: '…' }) */
    get(text, additionalData) {
      if (settings.notifications !== 'granted') {
        void ask('Tavendi may not notify you', ['Settings', 'Close']).then((button) => button === 1 && openSettings());
        return;
      }
      // One event serves both handlers: `received` at once, `opened` only if the note is pressed.
      const event = { notification: { payload: { additionalData } } };
      handlers.received(event);
      const note = element('button', {
        style:
          'position:fixed;inset:8px 8px auto;z-index:99999;padding:16px;border:0;border-radius:14px;background:#fff;box-shadow:0 2px 16px #0006;font:15px/20px system-ui;text-align:start',
        textContent: text,
        onclick() {
          note.remove();
          handlers.opened(event);
        },
      });
      document.body.append(note);
    },
    /** Another app opens a link: tavendi://favorites/, or one of the web site. */
    follow(link) {
      // Links with a scheme of the app's own go to its global handler; web links are taken apart
      // for the subscribers below.
      if (!link.startsWith('http')) return window.handleOpenURL(link);
      const { protocol, host, pathname: path, hash, searchParams } = new URL(link);
      const params = Object.fromEntries(searchParams);
      // `protocol` ends in a colon, which is cut off: 'https:' becomes 'https'. Of a repeated
      // query parameter the last one counts, so '?city=Rome&city=Oslo' gives { city: 'Oslo' }.
      for (const listener of linkListeners) listener({ url: link, scheme: protocol.slice(0, -1), host, path, hash, params });
    },
    pressBack: () => void happen('backbutton'),
    putAway: () => void happen('pause'),
    takeOut: () => void happen('resume'),
    /** The phone wakes the app, as it does every few hours. */
    wake: () => wake(),
  };
})();
