import type { ReactNode } from 'react';
import type { InvoiceType } from 'core/records/invoice';
import { settings } from 'core/settings';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';

interface Props {
  type: InvoiceType;
  number: number;
  tripId: string;
  className?: string;
  onClick?: () => void;
  children: ReactNode;
}

/** Leads to an invoice or a credit note as it was sent to the host. */
export function InvoiceLink({ type, number, tripId, ...link }: Props) {
  const folder = type === 'invoice' ? 'invoices' : 'creditnotes';
  const url = `${settings.productOrigin}/pdfs/${folder}/${String(number).padStart(7, '0')}/${encodeURIComponent(tripId)}/`;
  return <ExternalAnchor {...link} href={url} target="_blank" />;
}
