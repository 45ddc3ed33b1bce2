/** What the phone tells of itself, as far as it does. */
export const deviceInfo = () => window.phone?.device;

export const isAndroidPhone = () => deviceInfo()?.platform === 'Android';
