import type { Context } from 'hono';
import type { Experience } from 'core/records/experience';
import type { LocalDateTime } from 'core/records/trip';
import { isOnLeave } from '../accounts/host-status';
import { localTime } from '../market/clock';
import type { Offer } from '../market/market';
import { noticeOf } from './notice';
import { eventsOfHost } from './stored-events';
import { timeOf } from './vevent';
import ICAL from 'ical.js';

/** How far ahead anybody asks. */
const DAYS_AHEAD = 800;

const hoursOf = ({ attributes: { duration_days, duration, duration_minutes } }: Experience) =>
  Number(duration_days ?? 0) * 24 + Number(duration) + Number(duration_minutes ?? 0) / 60;

/**
 * Whether a start ("yyyy-MM-dd'T'HH:mm") comes too soon for the host, or falls into time that the host has blocked, for
 * everything or for this experience. Hosts on leave have blocked all of it.
 */
export function blockedStarts(c: Context, hostId: string, { experience, place }: Offer) {
  if (isOnLeave(hostId)) return () => true;
  const { day, time } = localTime(place.timeZone, Date.now() + noticeOf(c, hostId, experience.id) * 60_000);
  const earliest = `${day}T${time}`;
  const events = eventsOfHost(c, hostId).filter(({ experienceId }) => !experienceId || experienceId === experience.id);
  const last = new Date(Date.now() + DAYS_AHEAD * 24 * 60 * 60 * 1000).toISOString();
  const spans = events.flatMap(({ event }) => event!.spans(last));
  const length = ICAL.Duration.fromSeconds(Math.round(hoursOf(experience) * 60 * 60));
  return (start: LocalDateTime) => {
    if (start < earliest) return true;
    if (spans.length === 0) return false;
    const end = timeOf(start);
    end.addDuration(length);
    return spans.some((span) => span.start < end.toString() && span.end > `${start}:00`);
  };
}
