/** Set by the bundler: true in the build for the phone's web view. */
declare const IS_APP_BUILD: boolean;

/** What the start page, the phone's shell and the pre-renderer leave on the window for everybody. */
interface Window {
  /** Token and current account of the stored session. */
  tdAuthToken?: string | null;
  tdAccountId?: string | null;
  /** True while an outside host renders the page for search engines. */
  isPreRender?: boolean;
  /** Logs missing texts once more. */
  debugTranslations?: boolean;
  langCode?: string;
  /** What the tag manager reads. */
  dataLayer?: object[];
  /** Page names for analytics: of this page, and of the last one before logging in or signing up. */
  currentPageCategory?: string;
  previousNonAuthPageCategory?: string;
  /** The phone's bridge to its plug-ins, in the app build. */
  phone?: Phone;
}

interface Phone {
  platformId: string;
  storage: PhoneStorage;
  splashScreen: { hide(): void };
  statusBar: { overlaysWebView(overlays: boolean): void; styleDefault(): void; show(): void };
  userAgent: { get(success: (agent: string) => void): void; set(agent: string): void };
  inAppBrowser: { open: typeof window.open };
  share?: (
    shared: { message: string; subject: string; url: string; chooserTitle: string },
    success: (result: { completed: boolean; app?: string }) => void,
    failure: (message: unknown) => void,
  ) => void;
  printer: { print(url: string, options: { name: string }): void };
  toast?: { show(options: { message: string; duration: string; position: string; addPixelsY: number }): void };
  facebook: PhoneFacebook;
  google: {
    login(
      options: object,
      success: (account: { accessToken: string; refreshToken: string; email: string; idToken: string }) => void,
      failure: (error: unknown) => void,
    ): void;
  };
  /** On Apple's phones only. */
  apple?: PhoneApple;
}

/** Facebook's own account on the phone. */
interface PhoneFacebook {
  getLoginStatus(success: (status: FacebookLoginStatus) => void, failure: (error: unknown) => void): void;
  login(permissions: string[], success: (status: FacebookLoginStatus) => void, failure: (error: unknown) => void): void;
  api(
    path: string,
    permissions: string[],
    success: (answer: { email?: string }) => void,
    failure: (error: unknown) => void,
  ): void;
}

interface FacebookLoginStatus {
  status: string;
  authResponse?: { accessToken: string; expiresIn: number | string; userID: string };
}

interface PhoneApple {
  login(
    scopes: string[],
    success: (account: {
      authorizationCode: string;
      identityToken: string;
      email?: string;
      fullName?: { givenName?: string; middleName?: string; familyName?: string };
    }) => void,
    failure: (error: unknown) => void,
  ): void;
}

/** The phone's key-value store. Every operation answers through one of its two callbacks. */
interface PhoneStorage {
  getItem(key: string, success: (value: string) => void, failure: (error: unknown) => void): void;
  setItem(key: string, value: string, success: (value: unknown) => void, failure: (error: unknown) => void): void;
  remove(key: string, success: () => void, failure: (error: unknown) => void): void;
  clear(success: () => void, failure: (error: unknown) => void): void;
  keys(success: (keys: string[]) => void, failure: (error: unknown) => void): void;
}
