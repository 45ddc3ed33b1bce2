import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Availability } from 'core/records/agenda';
import type { Booking, BookingList, BookingsOfContacts, OfferedBooking } from 'core/records/booking';
import { withSign } from 'core/time/with-sign';
import { fillGaps } from './fill-gaps';
import { withPage } from './read-experience';

type SentBooking = Pick<Booking, 'id'> & Partial<Booking>;

/**
 * Where a booking doesn't tell its length in parts, its hours do, and where it doesn't count its adults or its children, its
 * guests do. Its host's page opens by their id, too.
 */
function toBooking(sent: SentBooking): Booking {
  const guests = sent.numberOfGuestsIncludingChildren ?? sent.number_of_guest ?? 0;
  const booking = fillGaps<Booking>(sent, {
    tripDuration: { days: 0, hours: sent.tripDuration ? 0 : (sent.duration ?? 0), minutes: 0 },
    number_of_adults: guests - (sent.number_of_children ?? 0),
    number_of_children: Math.max(0, guests - (sent.number_of_adults ?? guests)),
    location: { location: { lat: 0, lon: 0 } }, // no place
  });
  return { ...booking, host: booking.host && withPage(booking.host), zoneOffset: withSign(sent.zoneOffset ?? '') };
}

async function getList(address: string): Promise<BookingList> {
  const { data, ...list } = await apiClient(address).get<BookingList>();
  return { ...list, data: (data ?? []).map(toBooking) };
}

/** Pages count from 1. */
interface Page {
  page: number;
  pageSize: number;
}

export const getUpcomingBookings = ({ page, pageSize, onlyConfirmed = false }: Page & { onlyConfirmed?: boolean }) =>
  getList(
    withQueryValues(address`/api/v3/bookings/upcoming`, {
      page,
      per_page: pageSize,
      only_confirmed: onlyConfirmed ? 1 : undefined,
    }),
  );

export const getPreviousBookings = ({ page, pageSize }: Page) =>
  getList(withQueryValues(address`/api/v3/bookings/previous`, { page, per_page: pageSize }));

/** What the account and another one have booked with each other. */
export const getAccountBookings = ({ accountId, page, pageSize }: Page & { accountId: string }) =>
  getList(withQueryValues(address`/api/v3/bookings/${accountId}/bookings`, { page, per_page: pageSize }));

/** How the account stands with each of its contacts. */
export async function getBookingsForContacts({ contactIds }: { contactIds: readonly string[] }): Promise<BookingsOfContacts> {
  const url = withQueryValues(address`/api/v3/bookings`, { ids: contactIds, include: 'booking', page: 1, per_page: 10 });
  const { relations, ...list } = await apiClient(url).get<BookingsOfContacts>();
  return { ...list, relations: (relations ?? []).map((booking) => ({ ...booking, ...toBooking(booking) })) };
}

export const getBooking = async (id: string) => ({
  data: toBooking((await apiClient(address`/api/v3/booking/${id}`).get<{ data: SentBooking }>()).data),
});

export const approveBooking = ({ id }: { id: string }) => apiClient(address`/api/v1/bookings/approve/${id}`).post();

export const getRescheduleDays = async (id: string) =>
  fillGaps<Availability>(await apiClient(address`/api/v1/booking/reschedule/${id}/availabledays`).get(), { availability: [] });

/** Starting times on a day; the first five characters are "HH:mm". */
export const getRescheduleTimes = (id: string, day: string) =>
  apiClient(address`/api/v1/booking/reschedule/${id}/availabletimes/${day}`).get<string[]>();

export const BookingsV2Api = {
  /** A personalized offer, to be changed by its host; marked as complete, which the records of lists aren't. */
  getOne: async (id: string) => ({
    ...fillGaps<OfferedBooking>(await apiClient(address`/api/v2/bookings/${id}`).get<OfferedBooking>(), {
      number_of_children: 0,
      trip_details: { title: '', description: '', included: [], notIncluded: [], tripDuration: {} },
    }),
    isFullObject: true,
  }),
};
