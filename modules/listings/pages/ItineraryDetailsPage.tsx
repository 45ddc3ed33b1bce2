/*
 * Looks up the tour from the address in the host's own itineraries and shows it, with a modal on
 * top while the address is the success one. A list that is still on its way gives the loading
 * page, and a failure or an unknown id gives NothingToShow.
 */
import { LOADING_STATUS } from 'core/constants/loading-status';
import { matchPath } from 'core/navigation/find-route';
import { useLocation, useParams } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ItineraryDetails } from '../components/itinerary/ItineraryDetails';
import { JoinSuccessModal } from '../components/itinerary/JoinSuccessModal';
import { NothingToShow } from '../components/itinerary/NothingToShow';
import { useItineraries } from '../use-itineraries';

/** One of the centrally designed tours that the host leads. */
export default function ItineraryDetailsPage() {
  const { id } = useParams<{ id: string }>();
  const { pathname } = useLocation();
  const { status, data, retry } = useItineraries();
  const hasFailed = status < LOADING_STATUS.INITIAL;
  if (!data && !hasFailed) return <PageLoading />;
  const itinerary = data?.find(({ itineraryId }) => itineraryId === id);
  // A failure wins even if an older list is still there. Retry is handed over for a failure alone,
  // since asking again is no answer to an id that the loaded list lacks.
  if (hasFailed || !itinerary) return <NothingToShow retry={hasFailed ? retry : undefined} />;
  return (
    <Page column="none" lang="en" title={itinerary.propositions.tavendi.title}>
      <ItineraryDetails itinerary={itinerary} />
      {matchPath(pathname, '/host/experiences/:id/success', true) && <JoinSuccessModal />}
    </Page>
  );
}
