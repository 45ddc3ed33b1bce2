import { storageCache } from 'core/browser/storage-cache';

/** What a host said when asked for a licence. Only this device knows: the backend keeps licences, not their absence. */
export type LicenseAnswer = 'yes' | 'no';

/** It outlasts a logout, after which nobody could give it back: each host has their own. */
const keyOf = (hostId: string) => `HAS_LICENSE ${hostId}`;
export const getLicenseAnswer = (hostId: string) => storageCache.get<LicenseAnswer>(keyOf(hostId));
export const keepLicenseAnswer = (hostId: string, answer: LicenseAnswer) => storageCache.set(keyOf(hostId), answer);
