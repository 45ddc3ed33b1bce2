/** Cookies that keep what a visitor allowed, each "true" or "false". */
export const CONSENT_COOKIES = {
  CONSENT_SAVED: 'td-consent-saved',
  ADVERTISEMENT: 'td-consent-advertisement',
  SOCIAL: 'td-consent-social',
  LOCATION: 'td-consent-location',
} as const;

/** For every cookie that is to stay: a lifetime in days. */
export const CONSENT_COOKIE_OPTIONS = { expires: 9999 } as const;

/** Cookies that hold "true" once a banner was closed. */
export const BANNER_KEYS = { BANNER_CLOSED: 'td-business-banner-closed' } as const;

/** Under which the device keeps who is logged in. In a browser all windows share it. */
export const SESSION_KEY = 'authInfo';

/** Keys of the storage cache that several areas read. */
export const STORAGE_KEYS = { LOCATION: { APPROVED_LOCATIONS: 'approved_locations' } } as const;
