/*
 * Answers when an experience can be booked: by day, by day for each host, and by starting time on
 * one day, with a further view for the staff. Each route finds the offer by the id in its path and
 * answers not found without one. The calendar work is left to the agenda and market modules, and a
 * starting time is listed only while `isFree` accepts it for that host.
 */
import { Hono } from 'hono';
import type { Availability, AvailabilityByHost, StartingTimesByHost } from 'core/records/agenda';
import { daysLeft, daysLeftByHost } from '../agenda/days-left';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { isDay } from '../market/clock';
import { agendaOf, findOffer, timesOf } from '../market/market';
import { realPersonOf } from '../sessions';
import { isFree } from '../trips/reserve';

const NO_EXPERIENCE = "This experience doesn't exist";

/** When experiences can be booked. */
export const agendaRoutes = new Hono()
  .get('/api/v2/experience/agenda/availability/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    if (!offer) return notFound(c, NO_EXPERIENCE);
    return c.json<Availability>({ availability: daysLeft(c, offer) });
  })
  .get('/api/v2/experience/agenda/availability-by-host/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    return offer ? c.json<AvailabilityByHost>({ availability: daysLeftByHost(c, offer) }) : notFound(c, NO_EXPERIENCE);
  })
  .get('/api/v2/experience/agenda/times/:id/:day/:hostId?', (c) => {
    const { id, day, hostId } = c.req.param();
    const offer = findOffer(id);
    if (!offer) return notFound(c, NO_EXPERIENCE);
    if (!isDay(day)) return badRequest(c, `"${day}" is no day`);
    // Without a host in the path every host passes; an id that leads no part of this experience
    // leaves none, and the answer is an empty object.
    const hosts = offer.experience.hosts.filter((host) => !hostId || host.id === hostId);
    const isLeft = (host: string) => (time: string) => isFree(c, { offer, hostId: host, start: `${day}T${time}` });
    const times = hosts.map((host) => [host.id, timesOf(offer, host, day).filter(isLeft(host.id))] as const);
    // A host with no free start is left out altogether, so readers must expect a missing key, not
    // an empty list.
    return c.json<StartingTimesByHost>(Object.fromEntries(times.filter(([, starts]) => starts.length > 0)));
  })
  /** Why an experience can or can't be booked, for the staff. */
  .get('/api/v2/admin/experience/:id/agenda-debug', (c) => {
    // This check comes before the lookup, so others get the same answer whether or not the id
    // exists.
    const person = realPersonOf(c);
    if (!person) return notLoggedIn(c);
    if (!person.account.is_admin) return forbidden(c, 'Only the staff may do this');
    const offer = findOffer(c.req.param('id'));
    if (!offer) return notFound(c, NO_EXPERIENCE);
    const { experience, place, calendar } = offer;
    const { byHost } = agendaOf(offer);
    return c.json({
      title: experience.title,
      timeZone: place.timeZone,
      ...calendar,
      startingTimes: experience.lists.starting_times,
      hosts: experience.hosts.map(({ id, name }) => ({ id, name, days: byHost[id] })),
    });
  });
