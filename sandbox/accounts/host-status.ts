import { tryGetContext } from 'hono/context-storage';
import type { HostStatusRecord } from 'core/records/host';
import { HOST_IDS } from '../data/accounts';
import { worldState } from '../world';

export type Status = HostStatusRecord['status']['type'];

/** Who isn't on this list can be booked. */
export const hostStatuses = worldState(
  () =>
    new Map<string, { type: Status; reason?: string }>([[HOST_IDS.rafael, { type: 'OutOfOffice', reason: 'extended-leave' }]]),
);

/** Whether a host has taken leave, in the world of whoever is asking: then guests neither find nor book them. */
export function isOnLeave(hostId: string) {
  const context = tryGetContext();
  const status = context && hostStatuses(context).get(hostId);
  return !!status && status.type !== 'Active';
}
