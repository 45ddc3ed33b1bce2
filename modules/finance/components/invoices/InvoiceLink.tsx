import type { MouseEvent, ReactNode } from 'react';
import { getMailTokenUrl } from 'core/navigation/external-pages';
import type { InvoiceType } from 'core/records/invoice';
import { settings } from 'core/settings';
import { platformTests } from 'platform/device';

interface Props {
  type: InvoiceType;
  number: number;
  tripId: string;
  className?: string;
  onClick?: () => void;
  children: ReactNode;
}

/** Leads to an invoice or a credit note as it was sent to the host. */
export function InvoiceLink({ type, number, tripId, className, onClick, children }: Props) {
  const folder = type === 'invoice' ? 'invoices' : 'creditnotes';
  const url = `${settings.productOrigin}/pdfs/${folder}/${String(number).padStart(7, '0')}/${encodeURIComponent(tripId)}/`;
  const open = (event: MouseEvent) => {
    onClick?.();
    if (!platformTests.isAppBuild()) return;
    // The phone's browser doesn't know who is logged in here.
    event.preventDefault();
    void getMailTokenUrl(url).then((address) => window.open(address, '_system'));
  };
  return (
    <a href={url} target="_blank" rel="noopener noreferrer" className={className} onClick={open}>
      {children}
    </a>
  );
}
