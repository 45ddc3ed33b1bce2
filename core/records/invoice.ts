import type { LocalDateTime } from './trip';

/** The numbers of what a host gets in writing about a booking. */
export interface InvoiceData {
  invoiceId: number;
  creditNoteId: number;
}

export type InvoiceType = 'invoice' | 'credit-note';

/** A line in the list of a host's invoices and credit notes. */
export interface InvoiceItem {
  itemType: InvoiceType;
  invoiceId: number;
  /** On credit notes. */
  creditNoteId?: number;
  tripDate: LocalDateTime;
  hostConfirmationDate: LocalDateTime;
  tripId: string;
}
