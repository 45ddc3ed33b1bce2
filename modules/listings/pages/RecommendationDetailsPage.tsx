/*
 * Finds one recommended tour by the id in the address and shows it, with the joining dialog under
 * the path "join". Joining takes the tour off the shared list, so this page can lose its own
 * subject while it is open. NoLongerRecommended then asks the host's itineraries whether the tour
 * was joined or was never there.
 */
import { useEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { PathDialog } from 'modules/page/components/PathDialog';
import { NothingToShow } from '../components/itinerary/NothingToShow';
import { JoinExperience } from '../components/recommendation/JoinExperience';
import { RecommendationDetails } from '../components/recommendation/RecommendationDetails';
import { useHostRecommendations } from '../use-host-recommendations';
import { useItineraries } from '../use-itineraries';

/** One of the tours that suit the host, and the way to join it. */
export default function RecommendationDetailsPage() {
  const { id = '' } = useParams<{ id: string }>();
  const { hasFailed, loading, recommendations, retry } = useHostRecommendations();
  // This has to come before the loading check: after a failure without a list, loading stays true,
  // and the page would wait forever.
  if (hasFailed) return <NothingToShow retry={retry} />;
  if (loading) return <PageLoading />;
  const recommendation = recommendations.find(({ hostItinerary }) => hostItinerary.itineraryId === id);
  if (!recommendation) return <NoLongerRecommended id={id} />;
  const { title } = recommendation.hostItinerary.propositions.tavendi;
  return (
    <Page column="none" lang="en" title={title}>
      <RecommendationDetails recommendation={recommendation} />
      <PathDialog
        hideClose
        lang="en"
        page={`/host/experiences/recommendation/${id}/`}
        path="join"
        aria-labelledby="joinExperience"
      >
        <JoinExperience itineraryId={id} experienceName={title} />
      </PathDialog>
    </Page>
  );
}

/** Whoever goes back after joining has nothing left to decide here. */
function NoLongerRecommended({ id }: { id: string }) {
  const { status, data } = useItineraries();
  const hasJoined = !!data?.some(({ itineraryId }) => itineraryId === id);
  // Leaving is a side effect, so it waits until after the render. It runs again when hasJoined
  // turns true, which can be well after the first render.
  useEffect(() => {
    if (hasJoined) browserHistory.returnTo('/host/experiences/');
  }, [hasJoined]);
  // A joined tour keeps the loading page until the navigation has happened, so that NothingToShow
  // doesn't flash up.
  return (data && !hasJoined) || status < 0 ? <NothingToShow /> : <PageLoading />;
}
