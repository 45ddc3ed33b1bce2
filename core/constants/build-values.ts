import { settings } from 'core/settings';

/** For guests without a photo. */
export const DEFAULT_AVATAR_URL = settings.defaultAvatar;

/** A photo with one of these addresses counts as none. */
export const DEFAULT_AVATAR_URLS: readonly string[] = [settings.defaultAvatar, settings.olderDefaultAvatar];

export const APP_STORE_URL = `https://apps.apple.com/app/id${settings.appStoreId}`;
export const PLAY_STORE_URL = `https://play.google.com/store/apps/details?id=${settings.playStorePackage}`;
