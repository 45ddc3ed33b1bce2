import { Analytics } from 'core/analytics/analytics';
import { getInvoiceData } from 'core/api/finance';
import type { TripStatus } from 'core/constants/trip-status';
import { useTranslation } from 'core/i18n/use-translation';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { InvoiceLink } from 'modules/finance/components/invoices/InvoiceLink';
import styles from './Details.module.css';

interface Props {
  status: TripStatus;
  bookingId: string;
}

const invoiceData = question('invoice data', getInvoiceData);

/** The host's papers about a booking: its invoice, or the credit note after a cancellation. */
export function BookingInvoiceLink({ status, bookingId }: Props) {
  const { t } = useTranslation();
  const isCancelled = status.includes('CANCELLED');
  const isBilled = isCancelled || status === 'CONFIRMED' || status === 'COMPLETED';
  const { data } = useLoad(invoiceData(bookingId), { staleTime: Infinity, enabled: isBilled });
  if (!isBilled || !data) return null;
  return (
    <InvoiceLink
      type={isCancelled ? 'credit-note' : 'invoice'}
      number={isCancelled ? data.creditNoteId : data.invoiceId}
      tripId={bookingId}
      className={styles.Invoice}
      onClick={() => Analytics.track(window.currentPageCategory, 'View link', isCancelled ? ' Credit note' : 'Invoice')}
    >
      {t(isCancelled ? 'BookingDetails.Payment.viewCreditNote' : 'BookingDetails.Payment.viewInvoice')}
    </InvoiceLink>
  );
}
