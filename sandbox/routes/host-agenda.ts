/*
 * Serves a host's agenda, which joins the events that the host has entered with the bookings of
 * the host's trips. Reading combines both, while changing and deleting go through `withEvent`,
 * which lets just the host's own stored events pass. `apply` then changes the stored event in
 * place and gives either the events concerned or a text, which becomes a 400. A deleted event
 * stays in the store with `event` set to null, and the code that reads the store has to reckon
 * with that.
 */
import { Hono, type Context } from 'hono';
import type { AgendaChange, AgendaItem, AgendaItemMap } from 'core/records/agenda';
import { bookedEvents } from '../agenda/booked-events';
import { entryOf, eventsOfHost, momentOf, storedEvents, storeEvent, type StoredEvent } from '../agenda/stored-events';
import { VEvent, timeOf } from '../agenda/vevent';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { addDays, isDay } from '../market/clock';
import { findOffer } from '../market/market';
import { bodyOf, isText, queryOf } from '../requests';
import { accountOf } from '../sessions';
import { findTrip } from '../trips/stored-trip';

const NO_EVENT = 'This event doesn’t exist';
/**
 * Typed as `unknown` so that `includes` accepts an unchecked value from a request.
 */
const RECURRENCES: readonly unknown[] = ['', 'DAILY', 'WEEKLY', 'MONTHLY', 'YEARLY'];
/**
 * Seconds and fractions may be missing, but a zone may not be there: '2027-01-18T10:00' passes,
 * '2027-01-18T10:00Z' doesn't.
 */
const TIME = /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d(\.\d+)?)?$/;
/**
 * The pattern merely counts digits and would take '2027-13-45', so the day goes through `isDay` as
 * well.
 */
const isTime = (value: unknown): value is string => isText(value) && TIME.test(value) && isDay(value.slice(0, 10));

const itemOf = (event: StoredEvent): AgendaItem => ({ id: event.id, ...entryOf(event) });
const answerWith = (c: Context, ...events: StoredEvent[]) =>
  c.json<AgendaItemMap>(Object.fromEntries(events.map((event) => [event.id, entryOf(event)])));

/** Hands the host's own event that the path names to `answer`. Bookings are changed elsewhere. */
function withEvent(c: Context, answer: (event: StoredEvent & { event: VEvent }) => Response | Promise<Response>) {
  const account = accountOf(c);
  if (!account) return notLoggedIn(c);
  const id = c.req.param('id') ?? '';
  const stored = storedEvents(c).get(id);
  // Testing `event` turns deleted entries away and is what makes the cast true.
  if (stored?.hostId === account.id && stored.event) return answer(stored as StoredEvent & { event: VEvent });
  // A host's own booking gets a 403, but an event of another host gets the same 404 as an unknown
  // id.
  return findTrip(c, id)?.hostId === account.id ? forbidden(c, 'Bookings can’t be changed here') : notFound(c, NO_EVENT);
}

/**
 * Makes each field optional and `unknown`, so that the compiler asks for a check before a value
 * from the request is used.
 */
type Change = { [Name in keyof (AgendaChange & { [name: string]: unknown })]?: unknown };

/** Changes an event as it is told. Gives all events that this leaves behind, or what is wrong. */
function apply(c: Context, stored: StoredEvent & { event: VEvent }, change: Change): StoredEvent[] | string {
  const { event, experienceId, hostId } = stored;
  const { type, begin, end, summary, recurrence, from, exception } = change;
  stored.modified = momentOf();
  if (type === 'add_exception') {
    if (!isTime(exception)) return 'Which occurrence?';
    event.except(timeOf(exception));
    return [stored];
  }
  if (type === 'stop_recurrence') {
    if (!isTime(from)) return 'From when on?';
    // If `endBefore` gives a falsy value, the entry is kept without its event, which is how
    // deletions are stored too.
    if (!event.endBefore(from)) Object.assign(stored, { event: null });
    return [stored];
  }
  // ISO times can be compared as text. An event that ends at the minute it begins is let through
  // if both are written alike.
  if (!isTime(begin) || !isTime(end) || begin > end) return 'An event begins before it ends';
  if (typeof summary !== 'string' || !RECURRENCES.includes(recurrence)) return 'What is it, and how often?';
  const fields = { id: stored.id, begin, end, summary, recurrence: recurrence as '' | 'DAILY' };
  if (type === 'update') {
    event.change(fields);
    event.repeat(fields.recurrence);
    return [stored];
  }
  // From here on `from` has to be the start of an occurrence that exists. It is compared up to the
  // minute, so '10:00' and '10:00:00.000' mean the same.
  if (type !== 'update_recurring' || !isTime(from)) return 'What is to be done?';
  // As when a browser sends a change again by itself: the series has moved on by then.
  if (!event.spans(`${from.slice(0, 10)}T24`).some(({ start }) => start.slice(0, 16) === from.slice(0, 16))) return NO_EVENT;
  // Whatever else `recurrenceChange` says counts as a change of one occurrence.
  if (change.recurrenceChange === 'multi') {
    event.changeSeries({ ...fields, from });
    return [stored];
  }
  // The occurrence leaves the series and comes back as an event with an id of its own, which keeps
  // the series' host and experience. Without the exception both the old and the new time would
  // show. The caller gets both events, as both have changed.
  event.except(timeOf(from));
  const single = VEvent.create({ ...fields, id: crypto.randomUUID(), recurrence: '' });
  return [stored, storeEvent(c, hostId, single, experienceId)];
}

/** The host's own agenda: what is booked, and what the host has blocked. */
export const hostAgendaRoutes = new Hono()
  .get('/api/v3/agenda', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const query = queryOf(c);
    const [from, to, experienceId] = ['from', 'to', 'experienceId'].map((name) => query.get(name));
    if ((from && !isDay(from)) || (to && !isDay(to))) return badRequest(c, 'From when to when?');
    // An event that is under way at `from` counts, as its end is compared. `to` includes its whole
    // day: for '2027-01-31' a start has to lie before '2027-02-01', so 23:00 on the 31st is still
    // in.
    const isWithin = (start: string, end: string) => (!from || end >= from) && (!to || start < addDays(to, 1));
    const isMeant = (id: string | null) => !experienceId || id === experienceId;
    // A series may have no end, so `spans` needs one: the start of the day after `to`, or else the
    // year 2100.
    const last = `${to ? addDays(to, 1) : '2100-01-01'}T00:00:00`;
    // One occurrence within the time asked for is enough, and the series is then given whole. The
    // `!` relies on `eventsOfHost` leaving out deleted events.
    const events = eventsOfHost(c, account.id)
      .filter((stored) => isMeant(stored.experienceId))
      .filter(({ event }) => event!.spans(last).some(({ start, end }) => isWithin(start, end)));
    const bookings = bookedEvents(
      c,
      account.id,
      (trip) => isMeant(trip.experienceId) && isWithin(trip.start, addDays(trip.start.slice(0, 10), 1)),
    );
    return c.json<{ data: AgendaItem[] }>({ data: [...events.map(itemOf), ...bookings] });
  })
  /** Whether the host has ever used the agenda. */
  .get('/api/v3/calendar-event/exists', (c) => {
    const account = accountOf(c);
    return account ? c.json(eventsOfHost(c, account.id).length > 0) : notLoggedIn(c);
  })
  .get('/api/v3/agenda/:id', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const { id } = c.req.param();
    const stored = storedEvents(c).get(id);
    const own = stored?.event && stored.hostId === account.id ? itemOf(stored) : undefined;
    // Bookings are found by the id of their trip, and only if the id is no event of the host's
    // own.
    const item = own ?? bookedEvents(c, account.id, (trip) => trip.id === id)[0];
    // Older programs read the experience under its older name.
    return item ? c.json({ data: { ...item, experience_id: item.experienceId } }) : notFound(c, NO_EVENT);
  })
  .post('/api/v3/agenda', async (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const { ical, experienceId } = await bodyOf<{ ical: string; experienceId: string }>(c);
    const offer = isText(experienceId) ? findOffer(experienceId) : undefined;
    // An id that is given but isn't text leaves `offer` undefined and is refused here as well. A
    // missing one skips the check, and the event belongs to no experience.
    if (experienceId && !offer?.experience.hosts.some(({ id }) => id === account.id))
      return badRequest(c, 'This experience doesn’t exist');
    try {
      const event = new VEvent(String(ical));
      // The id comes from the client's iCal text, and deleted events keep theirs, so an id can't
      // be used a second time.
      if (storedEvents(c).has(event.id)) return badRequest(c, 'This event is there already');
      storeEvent(c, account.id, event, offer?.experience.id ?? null);
      return c.json({});
    } catch {
      return badRequest(c, 'This is no event');
    }
  })
  .put('/api/v3/agenda/:id', (c) =>
    withEvent(c, async (event) => {
      const changed = apply(c, event, await bodyOf<Change>(c));
      return typeof changed === 'string' ? badRequest(c, changed) : answerWith(c, ...changed);
    }),
  )
  .delete('/api/v3/agenda/:id', (c) =>
    withEvent(c, (stored) => {
      // Removing the entry instead would free its id and leave `answerWith` nothing to build its
      // answer from.
      Object.assign(stored, { event: null, modified: momentOf() });
      return answerWith(c, stored);
    }),
  );
