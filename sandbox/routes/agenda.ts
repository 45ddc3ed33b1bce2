import { Hono, type Context } from 'hono';
import type { Availability, AvailabilityByHost, StartingTimesByHost } from 'core/records/agenda';
import { blockedStarts } from '../agenda/blocked';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { isDay } from '../market/clock';
import { agendaOf, findOffer, timesOf, type Offer } from '../market/market';
import { realPersonOf } from '../sessions';
import { isFree } from '../trips/reserve';

const NO_EXPERIENCE = "This experience doesn't exist";

/** The bookable days of each host, without those that the host has blocked. */
const daysLeft = (c: Context, offer: Offer) =>
  Object.fromEntries(
    offer.experience.hosts.map((host) => {
      const days = agendaOf(offer).byHost[host.id] ?? [];
      const isBlocked = blockedStarts(c, host.id, offer.experience);
      if (!isBlocked) return [host.id, days];
      return [host.id, days.filter((day) => timesOf(offer, host, day).some((time) => !isBlocked(`${day}T${time}`)))];
    }),
  );

/** When experiences can be booked. */
export const agendaRoutes = new Hono()
  .get('/api/v2/experience/agenda/availability/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    if (!offer) return notFound(c, NO_EXPERIENCE);
    return c.json<Availability>({ availability: [...new Set(Object.values(daysLeft(c, offer)).flat())].sort() });
  })
  .get('/api/v2/experience/agenda/availability-by-host/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    return offer ? c.json<AvailabilityByHost>({ availability: daysLeft(c, offer) }) : notFound(c, NO_EXPERIENCE);
  })
  .get('/api/v2/experience/agenda/times/:id/:day/:hostId?', (c) => {
    const { id, day, hostId } = c.req.param();
    const offer = findOffer(id);
    if (!offer) return notFound(c, NO_EXPERIENCE);
    if (!isDay(day)) return badRequest(c, `"${day}" is no day`);
    const hosts = offer.experience.hosts.filter((host) => !hostId || host.id === hostId);
    const isLeft = (host: string) => (time: string) => isFree(c, { offer, hostId: host, start: `${day}T${time}` });
    const times = hosts.map((host) => [host.id, timesOf(offer, host, day).filter(isLeft(host.id))] as const);
    return c.json<StartingTimesByHost>(Object.fromEntries(times.filter(([, starts]) => starts.length > 0)));
  })
  /** Why an experience can or can't be booked, for the staff. */
  .get('/api/v2/admin/experience/:id/agenda-debug', (c) => {
    const person = realPersonOf(c);
    if (!person) return notLoggedIn(c);
    if (!person.account.is_admin) return forbidden(c, 'Only the staff may do this');
    const offer = findOffer(c.req.param('id'));
    if (!offer) return notFound(c, NO_EXPERIENCE);
    const { experience, place, weekdays } = offer;
    const { byHost } = agendaOf(offer);
    return c.json({
      title: experience.title,
      timeZone: place.timeZone,
      weekdays,
      startingTimes: experience.lists.starting_times,
      hosts: experience.hosts.map(({ id, name }) => ({ id, name, days: byHost[id] })),
    });
  });
