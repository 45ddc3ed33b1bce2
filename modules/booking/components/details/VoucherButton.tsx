/*
 * Renders a button that opens a booking's voucher, a PDF whose address is built from the booking's
 * id and the guest's.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { openDocument } from 'core/navigation/external-pages';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import { Button } from 'modules/ui/components/buttons/Button';

/** Shows the paper that a guest can hand to the host. */
export function VoucherButton({ booking: { id, guest_id } }: { booking: Booking }) {
  const { t } = useTranslation();
  // Both ids are encoded, so a slash or question mark in one can't change the path.
  const url = `${settings.productOrigin}/pdfs/vouchers/${encodeURIComponent(id)}/${encodeURIComponent(guest_id)}/`;
  return (
    <Button invertedBorder onClick={() => void openDocument(url, 'Voucher.pdf')}>
      {t('UserEnvironment.Voucher.printVoucher')}
    </Button>
  );
}
