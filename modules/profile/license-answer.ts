import { accountCache } from 'core/browser/storage-cache';

/** What the host said when asked for a licence. Only this device knows: the backend keeps licences, not their absence. */
export type LicenseAnswer = 'yes' | 'no';

const KEY = 'HAS_LICENSE';
export const getLicenseAnswer = () => accountCache.get<LicenseAnswer>(KEY);
export const keepLicenseAnswer = (answer: LicenseAnswer) => accountCache.set(KEY, answer);
