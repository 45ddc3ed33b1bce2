import type { LoadingStatus } from 'core/constants/loading-status';

/** A loaded value as the stores keep it. */
export interface LoadEntry<Data> {
  status: LoadingStatus;
  data: Data;
}
