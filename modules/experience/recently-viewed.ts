import { storageCache } from 'core/browser/storage-cache';
import type { Experience } from 'core/records/experience';

const KEY = 'recently-viewed-experiences';

let viewed: readonly Experience[] | undefined;

/** The last three experiences that were opened on this device, newest first. */
export const RecentlyViewedExperiences = {
  getAll: () => (viewed ??= storageCache.get<Experience[]>(KEY) ?? []),

  store(experience?: Experience | null) {
    if (!experience || this.getAll().some(({ id }) => id === experience.id)) return;
    viewed = [experience, ...this.getAll()].slice(0, 3);
    storageCache.set(KEY, viewed);
  },
};
