import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import { Button } from 'modules/ui/components/buttons/Button';
import { platformTests } from 'platform/device';
import { phone } from 'platform/phone';

/** Shows the paper that a guest can hand to the host. */
export function VoucherButton({ booking: { id, guest_id } }: { booking: Booking }) {
  const { t } = useTranslation();
  const url = `${settings.productOrigin}/pdfs/vouchers/${encodeURIComponent(id)}/${encodeURIComponent(guest_id)}/`;
  const open = () => {
    if (platformTests.isAppBuild()) phone.openDocument(url, 'Voucher.pdf');
    else window.open(url, '_blank', 'noopener');
  };
  return (
    <Button invertedBorder onClick={open}>
      {t('UserEnvironment.Voucher.printVoucher')}
    </Button>
  );
}
