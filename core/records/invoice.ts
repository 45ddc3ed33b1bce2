/** The numbers of what a host gets in writing about a booking. */
export interface InvoiceData {
  invoiceId: number;
  creditNoteId: number;
}
