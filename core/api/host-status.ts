import type { HostStatusType } from 'core/constants/host-status';
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostStatusRecord } from 'core/records/host';

/** A host gives a reason when going away. */
export interface HostStatusChange {
  status: { type: HostStatusType };
  reason?: string;
}

const statusOf = (accountId: string) => apiClient(address`/api/v1/portfolio/host/${accountId}/status`);

export const fetchHostStatus = (accountId: string) => statusOf(accountId).get<HostStatusRecord>();

export async function putHostStatus(accountId: string, change: HostStatusChange): Promise<HostStatusRecord> {
  const { status, content } = await statusOf(accountId).put<HostStatusRecord & { content?: { outOfOfficeReason?: string } }>(
    change,
  );
  return { status, reasons: content?.outOfOfficeReason };
}
