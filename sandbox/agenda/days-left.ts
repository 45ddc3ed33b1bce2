import type { Context } from 'hono';
import { agendaOf, timesOf, type Offer } from '../market/market';
import { takenStarts } from '../trips/reserve';
import { blockedStarts } from './blocked';

/** The bookable days of each host, without those that the host has blocked, that are too near, or on which others have booked. */
export const daysLeftByHost = (c: Context, offer: Offer) =>
  Object.fromEntries(
    offer.experience.hosts.map((host) => {
      const days = agendaOf(offer).byHost[host.id] ?? [];
      const isBlocked = blockedStarts(c, host.id, offer);
      const taken = takenStarts(c, host.id);
      const isLeft = (start: string) => !taken.has(start) && !isBlocked(start);
      return [host.id, days.filter((day) => timesOf(offer, host, day).some((time) => isLeft(`${day}T${time}`)))];
    }),
  );

/** The days on which at least one of them is there. */
export const daysLeft = (c: Context, offer: Offer) => [...new Set(Object.values(daysLeftByHost(c, offer)).flat())].sort();
