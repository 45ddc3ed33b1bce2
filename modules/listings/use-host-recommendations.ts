import { fetchHostRecommendations, getItineraries, joinItinerary } from 'core/api/itineraries';
import { HostListingStatus } from 'core/constants/host-status';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { isRefusal } from 'core/http/api-client';
import { retry } from 'core/http/retry';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { refreshAccount } from 'modules/auth/refresh-account';
import { useAccount } from 'modules/auth/use-account';
import { itineraries } from './use-itineraries';

const QUARTER_OF_AN_HOUR = 15 * 60 * 1000;
const hostRecommendations = question(fetchHostRecommendations);

/** Whether the backend refuses a join because the host leads that tour already. */
export function isAlreadyJoined(failure: unknown) {
  const body = isRefusal(failure) && (failure.parsedResponse as { message?: unknown } | null);
  return !!body && typeof body.message === 'string' && body.message.includes('host cannot join the itinerary');
}

/** Joins a tour, in three tries at most. One that seems to fail may have done it: the next one is then refused. */
async function join(itineraryId: string, accountId: string) {
  let isInDoubt = false;
  await retry(3, () =>
    joinItinerary(itineraryId, accountId).catch((failure: unknown) => {
      if (isInDoubt && isAlreadyJoined(failure)) return;
      if (!isRefusal(failure)) isInDoubt = true;
      throw failure;
    }),
  );
}

/** The centrally designed tours that suit the host in use, and the way to join one. All views share the list. */
export function useHostRecommendations() {
  const { account, loading: isAccountLoading } = useAccount();
  const read = hostRecommendations(account?.id ?? '');
  const load = useLoad(read, { enabled: !!account, staleTime: QUARTER_OF_AN_HOUR });
  const recommendations = load.data ?? [];

  /** Nobody recommends any longer what the host has joined. With the first tour, the account is no newcomer's. */
  function takeOff(itineraryId: string) {
    itineraries(account!.id).forget(); // whoever shows them next waits for the new list
    const list = read.entry.data;
    if (list) read.hold(list.filter(({ hostItinerary }) => hostItinerary.itineraryId !== itineraryId));
    void refreshAccount();
  }
  async function joinExperience(itineraryId: string) {
    await join(itineraryId, account!.id);
    takeOff(itineraryId);
  }
  async function hasJoined(itineraryId: string) {
    const list = await getItineraries(account!.id);
    const isThere = list.some((itinerary) => itinerary.itineraryId === itineraryId);
    if (isThere) takeOff(itineraryId);
    return isThere;
  }

  return {
    ...load,
    /** Also after a failure, as long as there is no list. */
    loading: account ? !load.data : isAccountLoading,
    hasFailed: load.status < LOADING_STATUS.INITIAL,
    hasExperiences: !!account?.experiences?.some(({ status }) => status === HostListingStatus.PUBLISHED),
    hasRecommendations: recommendations.length > 0,
    recommendations,
    /** Rejects when the backend refuses, or fails three times. */
    actions: { joinExperience, hasJoined },
  };
}
