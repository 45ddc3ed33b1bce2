import type { Account } from 'core/records/account';

export interface AccountState {
  /** Absent while loading. */
  account?: Account;
  loading: boolean;
  offline?: boolean;
  /** The record came from the device. */
  fromCache?: true;
}
