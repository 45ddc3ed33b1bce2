/*
 * Links a host to the invoice or the credit note of a booking. The status decides whether there is
 * a paper to ask for, and the payment to the host decides which of the two it is. Nothing is shown
 * until the data has arrived, nor if it fails to.
 */
import { Analytics } from 'core/analytics/analytics';
import { getInvoiceData } from 'core/api/finance';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Booking } from 'core/records/booking';
import { InvoiceLink } from 'modules/finance/components/invoices/InvoiceLink';
import styles from './Details.module.css';

const invoiceData = question(getInvoiceData);

/** The host's papers about a booking: its invoice, or the credit note after a cancellation for which the host isn't paid. */
export function BookingInvoiceLink({ booking: { id, status, payment } }: { booking: Booking }) {
  const { t } = useTranslation();
  // Looks for a part of the status, so CANCELLEDBYHOST counts as well.
  const isCancelled = status.includes('CANCELLED');
  const isBilled = isCancelled || status === 'CONFIRMED' || status === 'COMPLETED';
  // A cancelled booking that still pays the host something keeps its invoice. An amount of 0 or
  // none at all leads to the credit note.
  const isTakenBack = isCancelled && !payment.payment_to_host_amount;
  // Bookings without a paper ask for nothing, and an answer once loaded isn't taken as outdated.
  const { data } = useLoad(invoiceData(id), { staleTime: Infinity, enabled: isBilled });
  if (!isBilled || !data) return null;
  return (
    <InvoiceLink
      type={isTakenBack ? 'credit-note' : 'invoice'}
      number={isTakenBack ? data.creditNoteId : data.invoiceId}
      tripId={id}
      className={styles.Invoice}
      onClick={() => Analytics.track(window.currentPageCategory, 'View link', isTakenBack ? ' Credit note' : 'Invoice')}
    >
      {t(isTakenBack ? 'BookingDetails.Payment.viewCreditNote' : 'BookingDetails.Payment.viewInvoice')}
    </InvoiceLink>
  );
}
