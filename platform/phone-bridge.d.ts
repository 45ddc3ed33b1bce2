/** The phone's plug-ins, as its shell puts them on the window before the program starts. */
interface Phone {
  platformId: string;
  /** Absent where the shell tells nothing of the device. */
  device?: { platform: string; manufacturer?: string; model?: string; uuid?: string };
  exit(): void;
  permissions: PhonePermissions;
  dialogs: PhoneDialogs;
  /** Finds the place while the app isn't on screen. */
  backgroundLocation?: PhoneBackgroundLocation;
  /** Wakes the app from time to time: on Apple's phones … */
  backgroundFetch?: PhoneBackgroundFetch;
  /** … and on Androids. */
  jobScheduler?: PhoneJobScheduler;
  push?: PhonePush;
  universalLinks?: { subscribe(event: 'openUniversalLink', listener: (link: UniversalLink) => void): void };
  keyboard?: { disableScroll?(isDisabled: boolean): void; hideFormAccessoryBar?(isHidden: boolean): void };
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

/** Most plug-ins answer by one of two callbacks. */
type PhoneQuestion<Answer> = (success: (answer: Answer) => void, failure: (error: unknown) => void) => void;

type PhonePermission = 'not requested' | 'denied' | 'denied always' | 'granted when in use' | 'granted';

/** What the phone's owner lets the app do. */
interface PhonePermissions {
  /** Absent, as the next one is, where a phone needn't be asked. */
  getBackgroundRefresh?: PhoneQuestion<boolean>;
  getNotifications?: PhoneQuestion<PhonePermission>;
  getLocation: PhoneQuestion<PhonePermission>;
  isLocationOn: PhoneQuestion<boolean>;
  /** Of Androids. */
  getLocationMode: PhoneQuestion<string>;
  isWifiAvailable: PhoneQuestion<boolean>;
  isCameraAvailable: PhoneQuestion<boolean>;
  requestLocation(
    mode: 'always' | 'when in use',
    success: (answer: PhonePermission) => void,
    failure: (error: unknown) => void,
  ): void;
  requestHighAccuracy: PhoneQuestion<string>;
  onLocationChange(listener: () => void): void;
  /** The phone's own page about the app. */
  openSettings(): void;
}

interface PhoneDialogs {
  alert(message: string, closed: () => void, title: string, button: string): void;
  /** Tells which button was pressed, counted from one; zero when none was. */
  confirm(message: string, answered: (button: number) => void, title: string, buttons: string[]): void;
}

interface PhonePosition {
  coords: { latitude: number; longitude: number };
  /** One of several measurements on the way to a good one. */
  sample?: boolean;
}

interface PhoneBackgroundLocation {
  configure(options: object, success: (state: object) => void, failure: (error: unknown) => void): void;
  on(event: 'location', listener: (position: PhonePosition) => void): void;
  un(event: 'location', listener: (position: PhonePosition) => void): void;
  start: PhoneQuestion<unknown>;
  stop: PhoneQuestion<unknown>;
  getCurrentPosition(success: (position: PhonePosition) => void, failure: (error: unknown) => void, options: object): void;
}

interface PhoneBackgroundFetch {
  configure(woken: () => void, failure: (error: unknown) => void, options: object): void;
  /** The phone may sleep again. */
  finish(): void;
  stop(woken: () => void, failure: (error: unknown) => void): void;
}

interface PhoneJobScheduler {
  schedule(
    job: { interval: number; requiredNetworkType: number; callback: () => void },
    success: () => void,
    failure: (error: unknown) => void,
  ): void;
}

/** A notification, with what our backend has put into it. */
interface PhoneNotification {
  notification?: { payload?: { additionalData?: object } };
}

interface PhonePush {
  start(
    options: { appId: string; senderId: string; showsWhileOpen: boolean; iosSettings: Record<string, boolean> },
    opened: (event: PhoneNotification) => void,
    received: (event: PhoneNotification) => void,
  ): void;
  sendTag(name: string, value: string): void;
  setExternalUserId(id: string): void;
  getState: PhoneQuestion<{ hasPrompted: boolean }>;
  prompt(answered: (hasAccepted: boolean) => void): void;
}

/** A web link of the product that the phone has opened in the app. */
interface UniversalLink {
  url: string;
  scheme: string;
  host: string;
  path: string;
  hash: string;
  params: Record<string, string>;
}
