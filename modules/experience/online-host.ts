import type { Experience } from 'core/records/experience';

/** Who leads an online experience: of several hosts the first. */
export const getOnlineHost = ({ is_originals, hosts, account }: Pick<Experience, 'is_originals' | 'account' | 'hosts'>) =>
  (is_originals && hosts?.[0]) || account;
