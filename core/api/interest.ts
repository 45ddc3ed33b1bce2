import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';

/** What the backend keeps of somebody's app: its permissions, its phone, when it was opened. All are texts. */
export type InterestRecord = Partial<Record<string, string>>;

const interest = () => apiClient(address`/api/v1/account/interest`, { isUnasked: true });

export const fetchInterest = () => interest().get<InterestRecord>();

/** Adds to the record. */
export const sendInterest = (entries: InterestRecord) => interest().post(entries);
