import { accountCache } from 'core/browser/storage-cache';
import type { Experience } from 'core/records/experience';

const KEY = 'recently-viewed-experiences';

/** The last three experiences that were opened on this device, newest first. */
export const RecentlyViewedExperiences = {
  getAll: () => accountCache.get<Experience[]>(KEY) ?? [],

  store(experience?: Experience | null) {
    if (!experience || this.getAll().some(({ id }) => id === experience.id)) return;
    accountCache.set(KEY, [experience, ...this.getAll()].slice(0, 3));
  },
};
