import { postCustomTripDryRun } from 'core/api/custom-trips';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { CustomTrip, OfferRequest } from 'core/records/offer';

const USUAL_GUESTS = 4;

const offerFee = question(async (experienceId: string | null, isOnline: boolean) => {
  const { feePercentage } = await postCustomTripDryRun(experienceId, USUAL_GUESTS, isOnline);
  return feePercentage;
});

/**
 * The platform's share of an offer in percent, null until it is known. It follows what the offer is based on, and whether it
 * takes place online; an offer that was sent keeps its own share as long as neither changes.
 */
export function useOfferFee({ experience_id, trip_details }: CustomTrip, request: OfferRequest) {
  const isOnline = !!trip_details.attributes?.isOnline;
  const isAsSent = (request.experience_id ?? null) === experience_id && !!request.isOnline === isOnline;
  const own = (isAsSent && request.tdFee) || null;
  const found = useLoad(offerFee(experience_id, isOnline), { enabled: own === null, staleTime: Infinity });
  const fee = own ?? found.data ?? null;
  return { fee, retryFee: fee === null && found.status === LOADING_STATUS.FAILED ? found.retry : undefined };
}
