import type { Context } from 'hono';
import type { HostPerformanceStat } from 'core/records/host';
import { contactsOf, conversation } from '../inbox/messages';
import { agendaOf, findHost, market } from '../market/market';
import { withNewRatings } from '../market/ratings';
import { allTrips, HOUR } from '../trips/stored-trip';

const MONTH = 30 * 24 * HOUR;
/** The days of a month of which a host's agenda is judged. */
const DAYS = 30;

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1);
const round = (value: number) => Number(value.toFixed(1));
/** Whom no guest has rated or written to has no figure yet, rather than a bad one. */
const roundAny = (value: number) => round(value) || undefined;

/** Out of five, of all guests so far. */
function reviewScoreOf(id: string) {
  const record = findHost(id)?.record;
  const before = { count: record?.reviews_count ?? 0, mean: (record?.host_rating ?? 0) / 20 };
  return withNewRatings(before, ({ hostId }) => hostId === id).mean;
}

/** How many hours each guest who wrote had to wait for the host's next word. */
function waitsFor(c: Context, id: string) {
  return contactsOf(c, id).flatMap((guest) => {
    const said = conversation(c, id, guest).toReversed();
    return said.flatMap(({ from, created_at }, i) => {
      const next = said[i + 1];
      return from === guest && next?.from === id ? (next.created_at - created_at) / HOUR : [];
    });
  });
}

/** Of the coming month's days with one of the host's tours, those on which nobody can book it. */
function blockedShareOf(id: string) {
  const offers = market().offers.filter(({ experience }) => experience.hosts.some((host) => host.id === id));
  const until = new Date(Date.now() + MONTH).toISOString().slice(0, 10);
  const free = offers.map((offer) => agendaOf(offer).byHost[id]?.filter((day) => day < until) ?? []);
  return mean(free.map(({ length }) => 100 - (length / DAYS) * 100));
}

/** How a host does by the platform's own measures. */
export function performanceOf(c: Context, id: string): HostPerformanceStat[] {
  const calledOff = allTrips(c).filter(
    ({ hostId, status, changed }) => hostId === id && status === 'CANCELLEDBYHOST' && changed > Date.now() - MONTH,
  );
  return [
    { id: 'review_score', score: roundAny(reviewScoreOf(id)), lowerBound: 4.5 },
    { id: 'response_time', score: roundAny(mean(waitsFor(c, id))), upperBound: 24 },
    { id: 'cancels_transfers', score: calledOff.length, upperBound: 2 },
    { id: 'blocked_starting_times_percentage', score: round(blockedShareOf(id)), upperBound: 50 },
  ];
}
