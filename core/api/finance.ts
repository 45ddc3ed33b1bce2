import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { InvoiceData } from 'core/records/invoice';

export const getInvoiceData = (bookingId: string) =>
  apiClient(address`/api/v1/finance/host/trip/${bookingId}/invoice-data`).get<InvoiceData>();
