/*
 * Turns a booking into one or more bills and writes each as a list of named amounts. The bills are
 * calculated elsewhere in euros, and the amounts are converted to the reader's currency when they
 * are written. Hosts also get the link to their invoice.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { PriceService } from 'core/prices/price-service';
import type { Booking } from 'core/records/booking';
import { useCurrency } from 'modules/currency/use-currency';
import { guestBill, hostBill } from 'modules/booking/booking-bill';
import { PriceRow } from '../checkout/PriceRow';
import { BookingInvoiceLink } from './BookingInvoiceLink';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';

/** What a booking earns its host, or has cost its guest. */
export function BookingPaymentDetails({ booking, isHost }: { booking: Booking; isHost: boolean }) {
  const { t } = useTranslation();
  const { currency } = useCurrency().state;
  // The guest's single bill is wrapped in a list, so both cases are drawn by the same loop.
  const bills = isHost ? hostBill(booking) : [guestBill(booking)];
  // A bill is known by the name of its first line, so none may be empty and no two may begin
  // alike.
  return (
    <DetailsBlock title={t('BookingDetails.Payment.title')}>
      {bills.map((lines) => (
        <dl key={lines[0]![0]} className={styles.Bill}>
          {lines.map(([name, euros]) => (
            <PriceRow
              key={name}
              label={t(`BookingDetails.Payment.${name}`)}
              value={PriceService.getPrettyPriceFromEur(euros, currency)}
            />
          ))}
        </dl>
      ))}
      {isHost && <BookingInvoiceLink booking={booking} />}
    </DetailsBlock>
  );
}
