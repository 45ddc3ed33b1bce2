/*
 * Writes invoices and credit notes as table rows that link to the booking and to the document. The
 * same column flags go to the head and to each row, and both have to leave out the same cells for
 * the columns to line up. A row's key joins the type and the trip, so an invoice and a credit note
 * for one trip can stand in the same table.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { InvoiceItem } from 'core/records/invoice';
import { useTrackInvoices } from 'modules/finance/use-track-invoices';
import { Link } from 'modules/ui/components/buttons/Link';
import { InvoiceLink } from './InvoiceLink';
import styles from './InvoiceTable.module.css';

interface Columns {
  /**
   * For places where the booking is clear already.
   */
  noBookingNr?: boolean;
  /** Leaves the other date out. */
  confDateOnly?: boolean;
  /**
   * Leaves out the confirmation date. With both flags set, no date would be left.
   */
  tripDateOnly?: boolean;
}

/** Invoices and credit notes, each with its document. */
export const InvoiceTable = ({ items, ...columns }: Columns & { items: readonly InvoiceItem[] }) => (
  <table className={styles.InvoiceTable}>
    <InvoiceTableHead {...columns} />
    <tbody>
      {items.map((item) => (
        <InvoiceTableRow key={`${item.itemType} ${item.tripId}`} item={item} {...columns} />
      ))}
    </tbody>
  </table>
);

function InvoiceTableHead({ noBookingNr, confDateOnly, tripDateOnly }: Columns) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // The order of these cells is repeated in `InvoiceTableRow`. A new column needs its place and
  // its condition in both.
  return (
    <thead>
      <tr>
        {!noBookingNr && <th scope="col">{t('HostInvoices.Table.bookingNumber')}</th>}
        {!confDateOnly && <th scope="col">{t('HostInvoices.Table.tripDate')}</th>}
        {!tripDateOnly && (
          <th scope="col">{t(`HostInvoices.Table.${isMobile ? 'confirmationDateShort' : 'confirmationDate'}`)}</th>
        )}
        <th scope="col">{t('HostInvoices.Table.file')}</th>
      </tr>
    </thead>
  );
}

function InvoiceTableRow({ item, noBookingNr, confDateOnly, tripDateOnly }: Columns & { item: InvoiceItem }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const writeDate = useDateText();
  const trackAccount = useTrackInvoices();
  // An invoice may come without a credit note's number, and the 0 keeps `number` a number for the
  // type checker.
  const { itemType, invoiceId, creditNoteId = 0, tripId, tripDate, hostConfirmationDate } = item;
  const isInvoice = itemType === 'invoice';
  // Shown as it is, while `InvoiceLink` pads it in the address: 123 reads "123-IN" on a phone and
  // "0000123" in the link.
  const number = isInvoice ? invoiceId : creditNoteId;
  const form = isMobile ? 'short' : 'short with year';
  // Only the part of the trip's id before the first hyphen is shown, in capitals: "ab12-cd34"
  // reads "AB12". The link needs the whole id. Splitting gives at least one part, so the first one
  // exists even without a hyphen.
  return (
    <tr>
      {!noBookingNr && (
        <td>
          <Link to={`/schedule/${encodeURIComponent(tripId)}/`} onClick={() => trackAccount('Click booking ID')}>
            {tripId.split('-')[0]!.toUpperCase()}
          </Link>
        </td>
      )}
      {!confDateOnly && <td>{writeDate(tripDate, form)}</td>}
      {!tripDateOnly && <td>{writeDate(hostConfirmationDate, form)}</td>}
      <td>
        <InvoiceLink type={itemType} number={number} tripId={tripId} onClick={() => trackAccount(`Click ${itemType} ID`)}>
          {isMobile
            ? `${number}-${isInvoice ? 'IN' : 'CN'}`
            : t(`HostInvoices.Table.${isInvoice ? 'invoice' : 'creditNote'}`, { number })}
        </InvoiceLink>
      </td>
    </tr>
  );
}
