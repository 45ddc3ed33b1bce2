import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';

/** A loaded value with how far its load has come: what stores keep, and what `useLoad` gives. */
export interface LoadEntry<Data> {
  status: LoadingStatus;
  data: Data;
}

/** A load that can be tried again. */
export interface Load<Data> extends LoadEntry<Data> {
  retry: () => void;
}

/** For a block that only comes when it has something to show. Of a failure it tells, so that it isn't taken for none. */
export const hasNothing = ({ status, data }: LoadEntry<readonly unknown[] | undefined>) =>
  status !== LOADING_STATUS.FAILED && !data?.length;
