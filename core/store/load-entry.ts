import type { LoadingStatus } from 'core/constants/loading-status';

/** A loaded value with how far its load has come: what stores keep, and what `useLoad` gives. */
export interface LoadEntry<Data> {
  status: LoadingStatus;
  data: Data;
}

/** A load that can be tried again. */
export interface Load<Data> extends LoadEntry<Data> {
  retry: () => void;
}
