import { fetchHostStatus, putHostStatus, type HostStatusChange } from 'core/api/host-status';
import { HostStatusType } from 'core/constants/host-status';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { retry } from 'core/http/retry';
import { recoverLostAnswer } from 'core/http/recover-lost-answer';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';

/** Away or gone, guests can't book either way. */
export const getHostStatusLabel = (type?: string) =>
  type === HostStatusType.OUT_OF_OFFICE || type === HostStatusType.INACTIVE ? 'Inactive' : type;

const HALF_AN_HOUR = 30 * 60 * 1000;
const hostStatus = question(fetchHostStatus);

const setStatus = (id: string, change: HostStatusChange) =>
  recoverLostAnswer(
    retry(4, () => putHostStatus(id, change)),
    async () => {
      const now = await fetchHostStatus(id);
      return now.status.type === change.status.type && now;
    },
  );

/** The status of the host who is logged in, the same for all views. A change shows in all of them. */
export function useHostStatus() {
  const id = useAccount().account?.id ?? '';
  const load = useLoad(hostStatus(id), { staleTime: HALF_AN_HOUR, enabled: !!id });
  return {
    ...load,
    /** While it is read for the first time, and while a change is on its way. */
    isLoading: load.status === LOADING_STATUS.LOADING,
    type: load.data?.status.type,
    setHostStatus: (change: HostStatusChange) => hostStatus(id).change(() => setStatus(id, change)),
  };
}
