import { withQueryValues } from 'core/http/address';
import type { ReservationRequest } from 'core/records/trip';

const count = (text: string | null) => (text && /^\d+$/.test(text) ? Number(text) : undefined);

/** A whole booking out of the query of an address; nothing when a part of it is missing. */
export function readBookingLink(search: string): ReservationRequest | undefined {
  const query = new URLSearchParams(search);
  const [experienceId, hostId, date, time] = ['experienceId', 'hostId', 'date', 'time'].map((name) => query.get(name));
  const numberOfPeople = count(query.get('nrOfPeople'));
  if (!experienceId || !hostId || !date || !time || !numberOfPeople) return undefined;
  return {
    experienceId,
    hostId,
    dateTime: `${date}T${time}`,
    numberOfPeople,
    numberOfChildren: count(query.get('nrOfChildren')) ?? 0,
    coupon_codes: query.getAll('coupon'),
    experienceExtrasIds: query.getAll('extras'),
  };
}

/** The experience that a link was to book, with the day and the group as the page of the experience reads them. */
export function experienceOfLink(search: string) {
  const query = new URLSearchParams(search);
  const experience = query.get('experienceId')?.split('-')[0];
  if (!experience) return '/s/';
  const children = count(query.get('nrOfChildren')) ?? 0;
  const adults = count(query.get('nrOfAdults')) ?? count(query.get('nrOfPeople'));
  const values = { adults, children, date: query.get('date') };
  return withQueryValues(`/experience/${encodeURIComponent(experience)}/`, values);
}
