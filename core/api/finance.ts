import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { InvoiceData, InvoiceItem, InvoiceType } from 'core/records/invoice';
import type { PayoutAccount, PayoutDraft, PayoutMethod } from 'core/records/payout';
import type { DateString } from 'core/time/days';
import { fillGaps } from './fill-gaps';

export const getInvoiceData = (bookingId: string) =>
  apiClient(address`/api/v1/finance/host/trip/${bookingId}/invoice-data`).get<InvoiceData>();

interface InvoiceQuery {
  page: number;
  pageSize: number;
  /** Which date of a document the days below mean. */
  dateType: 'tripDate' | 'confirmationDate';
  from: DateString;
  to: DateString;
  /** Without it, both. */
  type?: InvoiceType;
}

/** What the host who is logged in has got in writing within some days, oldest first. */
export function getInvoices({ page, pageSize, dateType, from, to, type }: InvoiceQuery) {
  const days =
    dateType === 'tripDate'
      ? { trip_date_from: from, trip_date_to: to }
      : { confirmation_date_from: from, confirmation_date_to: to };
  return apiClient(withQueryValues(address`/api/v1/finance/host/invoices`, { page, pagesize: pageSize, ...days, type })).get<
    InvoiceItem[]
  >();
}

export const fetchPayoutDetails = ({ accountId }: { accountId: string }) =>
  apiClient(address`/api/v1/finance/host/${accountId}/payout-details/`).get<{ data: PayoutAccount[] }>();

/** An account without an id is a new one. */
export const savePayoutDetails = ({ accountId, payoutAccount }: { accountId: string; payoutAccount: PayoutDraft }) =>
  payoutAccount.id === undefined
    ? apiClient(address`/api/v1/finance/host/${accountId}/payout-details/`, { repeat: false }).post(payoutAccount)
    : apiClient(address`/api/v1/finance/host/${accountId}/payout-details/${payoutAccount.id}`).put(payoutAccount);

export const deletePayoutDetails = ({ accountId, id }: { accountId: string; id: string }) =>
  apiClient(address`/api/v1/finance/host/${accountId}/payout-details/${id}`).delete();

/** The ways to be paid in a country. Not all of them have something to say for themselves, and only false rules one out. */
export async function getPayoutMethods(countryCode: string) {
  const { data } = await apiClient(address`/api/v1/finance/payout-methods/${countryCode}`).get<{ data?: PayoutMethod[] }>();
  return { data: (data ?? []).map((method) => fillGaps<PayoutMethod>(method, { enabled: true, benefits: [], description: '' })) };
}
