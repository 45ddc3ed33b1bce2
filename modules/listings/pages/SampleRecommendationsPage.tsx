/*
 * Runs the trial flow on state that lives in SampleRecommendationsProvider, which has to stay
 * above Flow because the routes read it too. Flow waits for a loaded list, then picks the page by
 * the address and lays the modals beside it. The list, the form and the detail page thus work on
 * the same recommendations and the same selection.
 */
import type { ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { matchPath } from 'core/navigation/find-route';
import { Redirect } from 'core/navigation/redirect';
import { Switch, useLocation, useParams } from 'core/navigation/router';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { PageLoading } from 'modules/page/components/PageLoading';
import { ApplicationConfirmationModal } from '../components/sample/ApplicationConfirmationModal';
import { RecommendationsHowItWorksModal, WhyDeclinedModal } from '../components/sample/Explanations';
import { MotivationForm } from '../components/sample/MotivationForm';
import { RecommendationPage } from '../components/sample/RecommendationPage';
import { RecommendationsListPage } from '../components/sample/RecommendationsListPage';
import { SampleRecommendationsProvider, useSampleRecommendations } from '../components/sample/SampleRecommendationsProvider';

const BASE = '/host-recommendations';

/** A trial of how hosts could apply for tours, from the list to the thanks. Nothing of it reaches the backend. */
export default function SampleRecommendationsPage() {
  return (
    <SampleRecommendationsProvider>
      <div lang="en">
        <Flow />
      </div>
    </SampleRecommendationsProvider>
  );
}

const withWayBack = (above: string, page: ReactNode) => (
  <>
    <AppTopBar above={above} />
    {page}
  </>
);

/**
 * The fixed paths stand before ":id", a pattern that "all" and "submit" would fit as well. The
 * bare base comes last and leads to the list.
 */
const pages = [
  { path: `${BASE}/all`, render: () => withWayBack('/host/home/', <RecommendationsListPage />) },
  { path: `${BASE}/submit`, render: () => withWayBack(`${BASE}/all/`, <SubmitApplicationsPage />) },
  { path: `${BASE}/:id`, render: () => <RecommendationDetailRoute /> },
  { path: BASE, render: () => <Redirect to={`${BASE}/all/`} /> },
];

function Flow() {
  const location = useLocation();
  const { status } = useSampleRecommendations().state.recommendations;
  // Statuses below INITIAL are failures. INITIAL itself falls through to the next line and counts
  // as loading.
  if (status < LOADING_STATUS.INITIAL) return <NotFoundPage />;
  if (status !== LOADING_STATUS.LOADED) return <PageLoading />;
  // The address on which the explanations open: "/host-recommendations/2" gives
  // "/host-recommendations/2/", and an address without an id gives "/host-recommendations/all/".
  const page = `${BASE}/${matchPath(location.pathname, `${BASE}/:id`)?.id ?? 'all'}/`;
  return (
    <>
      <Switch routes={pages} location={location} />
      <RecommendationsHowItWorksModal page={page} />
      <WhyDeclinedModal page={page} />
      {matchPath(location.pathname, `${BASE}/submit/confirmation`) && <ApplicationConfirmationModal />}
    </>
  );
}

function SubmitApplicationsPage() {
  const { recommendations, selectedRecommendations } = useSampleRecommendations().state;
  // The form gets the list's order, not the order of choosing: with "4" and then "1" selected, it
  // receives 1 and 4. Without a selection, as when somebody opens the address directly, there is
  // nothing to submit and the list comes back.
  const selected = recommendations.data.filter(({ id }) => selectedRecommendations.includes(id));
  return selected.length > 0 ? <MotivationForm recommendations={selected} /> : <Redirect to={`${BASE}/all/`} />;
}

function RecommendationDetailRoute() {
  const { id } = useParams<{ id: string }>();
  // Ids are compared as text, and one that isn't in the list ends at the not-found page.
  const recommendation = useSampleRecommendations().state.recommendations.data.find((one) => one.id === id);
  return recommendation ? <RecommendationPage recommendation={recommendation} /> : <NotFoundPage />;
}
