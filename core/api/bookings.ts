import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Availability } from 'core/records/agenda';
import type { Booking, BookingList, BookingsOfContacts, OfferedBooking } from 'core/records/booking';

/** Pages count from 1. */
interface Page {
  page: number;
  pageSize: number;
}

export const getUpcomingBookings = ({ page, pageSize, onlyConfirmed = false }: Page & { onlyConfirmed?: boolean }) =>
  apiClient(
    withQueryValues(address`/api/v3/bookings/upcoming`, {
      page,
      per_page: pageSize,
      only_confirmed: onlyConfirmed ? 1 : undefined,
    }),
  ).get<BookingList>();

export const getPreviousBookings = ({ page, pageSize }: Page) =>
  apiClient(withQueryValues(address`/api/v3/bookings/previous`, { page, per_page: pageSize })).get<BookingList>();

/** What the account and another one have booked with each other. */
export const getAccountBookings = ({ accountId, page, pageSize }: Page & { accountId: string }) =>
  apiClient(withQueryValues(address`/api/v3/bookings/${accountId}/bookings`, { page, per_page: pageSize })).get<BookingList>();

/** How the account stands with each of its contacts. */
export const getBookingsForContacts = ({ contactIds }: { contactIds: readonly string[] }) =>
  apiClient(
    withQueryValues(address`/api/v3/bookings`, { ids: contactIds, include: 'booking', page: 1, per_page: 10 }),
  ).get<BookingsOfContacts>();

export const getBooking = (id: string) => apiClient(address`/api/v3/booking/${id}`).get<{ data: Booking }>();

export const approveBooking = ({ id }: { id: string }) => apiClient(address`/api/v1/bookings/approve/${id}`).post();

export const getRescheduleDays = (id: string) =>
  apiClient(address`/api/v1/booking/reschedule/${id}/availabledays`).get<Availability>();

/** Starting times on a day; the first five characters are "HH:mm". */
export const getRescheduleTimes = (id: string, day: string) =>
  apiClient(address`/api/v1/booking/reschedule/${id}/availabletimes/${day}`).get<string[]>();

export const BookingsV2Api = {
  /** A personalized offer, to be changed by its host; marked as complete, which the records of lists aren't. */
  getOne: async (id: string) => ({
    ...(await apiClient(address`/api/v2/bookings/${id}`).get<OfferedBooking>()),
    isFullObject: true,
  }),
};
