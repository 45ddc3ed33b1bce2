/*
 * Makes the papers of a trip as PDF files: invoices and credit notes for its host, vouchers for
 * its guest. Each route goes through `withTrip` for access, then checks that the document exists,
 * and hands its lines to `show`. Invoice data is also given out as JSON.
 */
import { Hono, type Context } from 'hono';
import type { Booking } from 'core/records/booking';
import type { InvoiceData } from 'core/records/invoice';
import { notFound } from '../answers';
import { invoiceDataOf, isBilled } from '../documents/bills';
import { pdfOf } from '../documents/pdf';
import { withTrip } from '../trips/access';
import { hostShareOf } from '../trips/fees';
import { priceOf } from '../trips/price';
import { bookingOf } from '../trips/records';
import { isHostPaid } from '../trips/refund';

/** With the clock by which it is told: a video call begins at another hour for its guest. */
const startOf = ({ trip_date, time_zone }: Booking) => `${trip_date.replace('T', ', ')} (${time_zone})`;
const euros = (amount: number) => `EUR ${amount.toFixed(2)}`;

function show(c: Context, title: string, lines: readonly string[]) {
  // Curly quotes and long dashes are replaced by their plain forms before the text goes into the
  // PDF.
  const plainLines = lines.map((line) => line.replace(/[‘’]/g, "'").replace(/[“”]/g, '"').replace(/–/g, '-'));
  return c.body(pdfOf(title, plainLines), 200, { 'Content-Type': 'application/pdf', 'Content-Disposition': 'inline' });
}

/** What the host of a trip is paid; a credit note takes it back. */
const bill = (title: string, sign: 1 | -1, field: keyof InvoiceData) => (c: Context) =>
  withTrip(c, ['host', 'admin'], (trip) => {
    const number = invoiceDataOf(trip)[field];
    // An invoice needs a billed trip; a credit note also needs that the host isn't paid.
    const isWritten = isBilled(trip) && (sign > 0 || !isHostPaid(trip));
    // The number in the path must be the trip's own. It is compared as a number, so `0000012`
    // matches 12.
    if (!isWritten || Number(c.req.param('number')) !== number) return notFound(c, 'There is no such document');
    const booking = bookingOf(c, trip);
    // The cash is part of the host's share, and the rest is paid online. A share of 120 with 20 in
    // cash leaves 100; on a credit note the three read -20, -100 and -120.
    const [total, cash] = [hostShareOf(trip), priceOf(trip).host_cash_amount];
    return show(c, `${title} ${String(number).padStart(7, '0')}`, [
      booking.title,
      startOf(booking),
      `In cash: ${euros(sign * cash)}`,
      `Online: ${euros(sign * (total - cash))}`,
      `In total: ${euros(sign * total)}`,
    ]);
  });

/** Papers about a trip. */
export const documentRoutes = new Hono()
  .get('/api/v1/finance/host/trip/:id/invoice-data', (c) =>
    withTrip(c, ['host'], (trip) =>
      isBilled(trip) ? c.json<InvoiceData>(invoiceDataOf(trip)) : notFound(c, 'There is no invoice yet'),
    ),
  )
  .get('/pdfs/invoices/:number/:id/', bill('Invoice', 1, 'invoiceId'))
  .get('/pdfs/creditnotes/:number/:id/', bill('Credit note', -1, 'creditNoteId'))
  .get('/pdfs/vouchers/:id/:guestId/', (c) =>
    withTrip(c, ['guest', 'admin'], (trip) => {
      const booking = bookingOf(c, trip);
      // The guest in the path must be the guest of the trip, even when the staff open the voucher.
      if (trip.status !== 'CONFIRMED' || c.req.param('guestId') !== trip.guestId) return notFound(c, 'There is no such voucher');
      return show(c, `Voucher ${trip.id.slice(0, 8)}`, [
        booking.title,
        startOf(booking),
        `${booking.numberOfGuestsIncludingChildren} guests, with ${booking.host.fullName}`,
        booking.meeting_point,
      ]);
    }),
  );
