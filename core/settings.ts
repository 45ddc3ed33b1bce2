// Everything that a build may set from outside, with defaults for one machine and its sandbox: here what the whole
// program needs, in the files of `settings/` what comes with the pages that need it.
// `VITE_PRODUCT_ORIGIN=https://… npm run build` overrides one; no key or token stands in the sources.

/** Where this build is served; on one machine the sandbox answers there, too. */
export const ownOrigin = globalThis.location?.origin ?? 'http://localhost:3000';
/** A page in place of the sites that this machine lacks: whoever follows a link there finds the way back. */
export const sandboxSites = `${ownOrigin}/sandbox/sites`;
/** A service for which there is no id of ours is played by the sandbox. */
const sandboxSignIn = `${ownOrigin}/sandbox/sign-in/vendors.js`;

/** Where the backend answers, and beside it this build: links to the product's own pages lead there. */
export const productOrigin: string = import.meta.env.VITE_PRODUCT_ORIGIN || ownOrigin;

/** Stands before the ids by which the backend names pictures. */
export const pictures: string = import.meta.env.VITE_PICTURES || '/cloudinary/image/upload/';
/** The same for films. */
export const films: string = import.meta.env.VITE_FILMS || '/cloudinary/video/upload/';

export const settings = {
  productOrigin,
  /** The public web site's host, on which canonical addresses are built. */
  webHost: import.meta.env.VITE_WEB_HOST || 'www.tavendi.example',
  version: '8.3.0',
  environment: import.meta.env.VITE_ENVIRONMENT || 'production',
  /** Passed to analytics with the version. */
  platformName: import.meta.env.VITE_PLATFORM_NAME || (IS_APP_BUILD ? 'android' : 'web'),
  /** Where errors of the program are reported, as JSON; without it nobody hears of them. */
  errorTracker: import.meta.env.VITE_ERROR_TRACKER || '',
  errorTrackerToken: import.meta.env.VITE_ERROR_TRACKER_TOKEN || '',
  tagManagerId: import.meta.env.VITE_TAG_MANAGER_ID || '',
  facebookAppId: import.meta.env.VITE_FACEBOOK_APP_ID || '',
  facebookScript: import.meta.env.VITE_FACEBOOK_APP_ID ? 'https://connect.facebook.net/en_US/sdk.js' : sandboxSignIn,
  googleClientId: import.meta.env.VITE_GOOGLE_CLIENT_ID || '',
  googleSignIn: import.meta.env.VITE_GOOGLE_CLIENT_ID
    ? 'https://accounts.google.com/o/oauth2/v2/auth'
    : `${ownOrigin}/sandbox/sign-in/google/`,
  googleUserInfo: import.meta.env.VITE_GOOGLE_CLIENT_ID
    ? 'https://openidconnect.googleapis.com/v1/userinfo'
    : `${ownOrigin}/sandbox/sign-in/google/user-info`,
  appleServiceId: import.meta.env.VITE_APPLE_SERVICE_ID || '',
  appleScript: import.meta.env.VITE_APPLE_SERVICE_ID
    ? 'https://appleid.cdn-apple.com/appleauth/static/jsapi/appleid/1/en_US/appleid.auth.js'
    : sandboxSignIn,
  /** Unit tests have none, so that their events stay with them. */
  eventTracker: import.meta.env.VITE_EVENT_TRACKER || (import.meta.env.MODE === 'test' ? '' : `${ownOrigin}/sandbox/events`),
  /** All hosts under it share the visitor's id. */
  webDomain: import.meta.env.VITE_WEB_DOMAIN || 'tavendi.example',
  /** Part of the host names on which the program is tried out: errors stay there. */
  developmentHost: import.meta.env.VITE_DEVELOPMENT_HOST || 'dev.tavendi.example',
  helpCenter: import.meta.env.VITE_HELP_CENTER || `${sandboxSites}/help`,
  supportEmail: import.meta.env.VITE_SUPPORT_EMAIL || 'support@tavendi.example',
  pictures,
  films,
  brandVideo: import.meta.env.VITE_BRAND_VIDEO || `${films}website/brand/film`,
  /** Its opening picture. */
  brandVideoPoster: import.meta.env.VITE_BRAND_VIDEO_POSTER || `${pictures}tavendi-video-poster`,
  /** For a place without a picture of its own. */
  defaultPlacePicture: import.meta.env.VITE_DEFAULT_PLACE_PICTURE || `${pictures}lisbon/header.jpg`,
  defaultAvatar: import.meta.env.VITE_DEFAULT_AVATAR || `${pictures}faces/nobody.jpg`,
  olderDefaultAvatar: import.meta.env.VITE_OLDER_DEFAULT_AVATAR || `${pictures}faces/somebody.jpg`,
  teamsPage: import.meta.env.VITE_TEAMS_PAGE || `${sandboxSites}/teams`,
  /** The account of the host who makes tours entirely to measure. */
  travelExpertId: import.meta.env.VITE_TRAVEL_EXPERT_ID || 'a0000000-0000-4000-8000-000000000013',
  /** Of the customer service, as people read it. */
  customerPhone: import.meta.env.VITE_CUSTOMER_PHONE || '+31 20 000 00 00',
  appStoreId: import.meta.env.VITE_APP_STORE_ID || '1000000000',
  playStorePackage: import.meta.env.VITE_PLAY_STORE_PACKAGE || 'example.tavendi.app',
} as const;

/** True on the public web site, where the console stays quiet. */
export const isProductionHost = () => globalThis.location?.host === settings.webHost;
