/* The libraries of the sign-in services in small: each asks in a window of its own and answers in its maker's shape. */
(() => {
  /** Fetched beforehand: some browsers block a window that opens later than its press. */
  const asking = import('/sandbox/sign-in/ask.js');
  const ask = async (vendor) => (await asking).ask(vendor);

  let visitor;
  const authResponse = () => visitor && { accessToken: visitor.token, expiresIn: '5183999', userID: visitor.email };
  const FACEBOOK_STATUS = { everything: 'not_authorized', email: 'no_permission' };
  window.FB = {
    init() {},
    getAuthResponse: () => authResponse() ?? null,
    async login(callback) {
      const { refused, ...person } = await ask('facebook');
      visitor = refused ? undefined : person;
      callback({ status: refused ? (FACEBOOK_STATUS[refused] ?? 'unknown') : 'connected', authResponse: authResponse() ?? null });
    },
    api: (_path, _values, callback) => callback({ email: visitor?.email, id: visitor?.email }),
  };

  const APPLE_FAILURE = { window: 'popup_blocked_by_browser', closed: 'popup_closed_by_user' };
  window.AppleID = {
    auth: {
      init(options) {
        this.state = options.state;
      },
      async signIn() {
        const { refused, token } = await ask('apple');
        if (refused) throw { error: APPLE_FAILURE[refused] ?? 'user_cancelled_authorize' };
        return { authorization: { code: token, id_token: token, state: this.state } };
      },
    },
  };
})();
