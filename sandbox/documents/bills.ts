import type { Context } from 'hono';
import type { InvoiceData, InvoiceItem } from 'core/records/invoice';
import type { LocalDateTime } from 'core/records/trip';
import { localTime } from '../market/clock';
import { isHostPaid } from '../trips/refund';
import { allTrips, timeZoneOf, type StoredTrip } from '../trips/stored-trip';

export const isBilled = ({ status }: StoredTrip) => /^(CONFIRMED|COMPLETED|CANCELLED)/.test(status);

const DAY = 24 * 60 * 60 * 1000;
const FIRST_DAY = Date.parse('2020-01-01');

/** The numbers of what has been written about a trip. They grow from day to day. */
export function invoiceDataOf({ id, created }: StoredTrip): InvoiceData {
  const number = Math.floor((created - FIRST_DAY) / DAY) * 100 + (parseInt(id.slice(0, 6), 16) % 100);
  return { invoiceId: number, creditNoteId: number + 1 };
}

/** Before the sandbox began, hosts took a day at most. */
function confirmationOf(trip: StoredTrip): LocalDateTime {
  const { day, time } = localTime(timeZoneOf(trip), trip.confirmed ?? Math.min(trip.changed, trip.created + DAY));
  return `${day}T${time}:00`;
}

/** All that a host has got in writing: an invoice for each booking, and a credit note for those that aren't paid. */
export const billsOf = (c: Context, hostId: string): InvoiceItem[] =>
  allTrips(c)
    .filter((trip) => trip.hostId === hostId && isBilled(trip))
    .flatMap((trip) => {
      const { invoiceId, creditNoteId } = invoiceDataOf(trip);
      const about = { tripDate: `${trip.start}:00`, hostConfirmationDate: confirmationOf(trip), tripId: trip.id };
      const invoice: InvoiceItem = { itemType: 'invoice', invoiceId, ...about };
      if (isHostPaid(trip)) return [invoice];
      return [invoice, { ...invoice, itemType: 'credit-note' as const, creditNoteId }];
    });
