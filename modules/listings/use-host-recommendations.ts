import { useState } from 'react';
import { fetchHostRecommendations, joinItinerary } from 'core/api/itineraries';
import { HostListingStatus } from 'core/constants/host-status';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { insist } from 'core/http/insist';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { useAccount } from 'modules/auth/use-account';
import { itineraries } from './use-itineraries';

const QUARTER_OF_AN_HOUR = 15 * 60 * 1000;
const hostRecommendations = question('host recommendations', fetchHostRecommendations);

/** The centrally designed tours that suit the host in use, and the way to join one. All views share the list. */
export function useHostRecommendations() {
  const { account, loading: isAccountLoading } = useAccount();
  const [joinsUnderWay, setJoinsUnderWay] = useState(0);
  const read = hostRecommendations(account?.id ?? '');
  const load = useLoad(read, { enabled: !!account, staleTime: QUARTER_OF_AN_HOUR });
  const recommendations = load.data ?? [];

  async function joinExperience(itineraryId: string) {
    setJoinsUnderWay((count) => count + 1);
    try {
      const answer = await insist(3, () => joinItinerary(itineraryId, account!.id));
      itineraries(account!.id).forget(); // whoever shows them next waits for the new list
      const list = read.entry.data;
      if (list) read.hold(list.filter(({ hostItinerary }) => hostItinerary.itineraryId !== itineraryId));
      return answer;
    } finally {
      setJoinsUnderWay((count) => count - 1);
    }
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
    actions: { joinExperience },
    isSaving: joinsUnderWay > 0,
  };
}
