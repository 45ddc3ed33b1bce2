import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { Account, FullProfile } from 'core/records/account';
import type { HostPerformanceStat } from 'core/records/host';

export const peopleApi = {
  /** The account in use as it is now; `useAccount` has it for everybody who only shows it. */
  getOwnAccount: () => apiClient(address`/api/v1/account`).get<Account>(),
  getAccountById: (accountId: string) => apiClient(address`/api/v1/people/${accountId}`).get<Account>(),
  updateProfile: (accountId: string, changes: Partial<Account>) => apiClient(address`/api/v1/profile/${accountId}`).put(changes),
  replaceProfile: (accountId: string, profile: FullProfile) =>
    apiClient(address`/api/v2/profile/${accountId}/full`).put({ id: accountId, ...profile }),
  /** The country goes by its name in the list of countries. */
  updateCountry: (accountId: string, countryName: string) =>
    apiClient(address`/api/v2/profile/${accountId}/country/${countryName}`, { isUnasked: true }).put({}),
};

/** How the host who is logged in does by the platform's own measures. */
export const fetchHostPerformance = () => apiClient(address`/api/v1/account/host-performance`).get<HostPerformanceStat[]>();
