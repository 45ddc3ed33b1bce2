/*
 * Reads and changes the status of a host at one shared address. Both ways end in a
 * `HostStatusRecord`, whatever the backend leaves out.
 */
import type { HostStatusType } from 'core/constants/host-status';
import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { HostStatusRecord } from 'core/records/host';
import { fillGaps } from './fill-gaps';

/** A host gives a reason when going away. */
export interface HostStatusChange {
  status: { type: HostStatusType };
  reason?: string;
}

const statusAddress = (accountId: string) => address`/api/v1/portfolio/host/${accountId}/status`;

/**
 * An answer of null becomes `{ status: {} }`: `status` can be read without a check, but its `type`
 * may be undefined.
 */
export const fetchHostStatus = async (accountId: string) =>
  fillGaps<HostStatusRecord>(await apiClient(statusAddress(accountId)).get<HostStatusRecord | null>(), { status: {} });

/** Whoever sends it repeats it. */
export async function putHostStatus(accountId: string, change: HostStatusChange): Promise<HostStatusRecord> {
  type Reply = HostStatusRecord & { content?: { outOfOfficeReason?: string } };
  const { status, content } = await apiClient(statusAddress(accountId), { repeat: false }).put<Partial<Reply>>(change);
  // Without a status in the reply, the one just sent stands in; a reason that was sent doesn't.
  return { status: status ?? change.status, reasons: content?.outOfOfficeReason };
}
