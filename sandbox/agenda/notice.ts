import type { Context } from 'hono';
import { HOST_IDS } from '../data/accounts';
import { market } from '../market/market';
import { worldState } from '../world';

const DAY = 24 * 60;
const USUAL_NOTICE = 3 * 60;

/** How many minutes before a start hosts want to know of it, by host, and by host and experience. */
export const bookAheadTimes = worldState(() => {
  const kitchen = market().offers.find(({ experience }) => experience.title.startsWith('Grandmother'))?.experience.id;
  return new Map([[`${HOST_IDS.giulia}/${kitchen}`, 2 * DAY]]);
});

/** The notice for one experience, else that for all of them. */
export const noticeOf = (c: Context, hostId: string, experienceId?: string) =>
  bookAheadTimes(c).get(`${hostId}/${experienceId}`) ?? bookAheadTimes(c).get(hostId) ?? USUAL_NOTICE;
