import type { MouseEvent } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { getInvoiceData } from 'core/api/finance';
import type { TripStatus } from 'core/constants/trip-status';
import { useTranslation } from 'core/i18n/use-translation';
import { getMailTokenUrl } from 'core/navigation/external-pages';
import { useLoad } from 'core/queries/use-load';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';
import styles from './Details.module.css';

interface Props {
  status: TripStatus;
  bookingId: string;
}

const numberText = (number: number) => String(number).padStart(7, '0');

/** The host's papers about a booking: its invoice, or the credit note after a cancellation. */
export function BookingInvoiceLink({ status, bookingId }: Props) {
  const { t } = useTranslation();
  const isCancelled = status.includes('CANCELLED');
  const isBilled = isCancelled || status === 'CONFIRMED' || status === 'COMPLETED';
  const { data } = useLoad(['invoice data', bookingId], () => getInvoiceData(bookingId), {
    staleTime: Infinity,
    enabled: isBilled,
  });
  if (!isBilled || !data) return null;
  const [folder, number] = isCancelled ? ['creditnotes', data.creditNoteId] : ['invoices', data.invoiceId];
  const url = `${settings.productOrigin}/pdfs/${folder}/${numberText(number)}/${encodeURIComponent(bookingId)}/`;
  const open = (event: MouseEvent) => {
    Analytics.track(window.currentPageCategory, 'View link', isCancelled ? ' Credit note' : 'Invoice');
    if (!platformTests.isAppBuild()) return;
    // The phone's browser doesn't know who is logged in here.
    event.preventDefault();
    void getMailTokenUrl(url).then((address) => window.open(address, '_system'));
  };
  return (
    <a href={url} target="_blank" rel="noopener noreferrer" className={styles.Invoice} onClick={open}>
      {t(isCancelled ? 'BookingDetails.Payment.viewCreditNote' : 'BookingDetails.Payment.viewInvoice')}
    </a>
  );
}
